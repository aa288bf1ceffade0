using System.Collections;
using System.Numerics;
using Game.Battle.Skills;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvValues;

namespace Game.Battle.Effects;

/// <summary>A beam from the caster that runs along the whole row of those whom it hits.</summary>
public sealed class BeamMage_Controller : FxCustomControllerBase
{
    private const float RestSeconds = 0.2f;

    /// <summary>From beyond the left edge to just before the right one, as shares of the screen from its middle.</summary>
    private const float Start = -0.7f;
    private const float End = 0.4f;

    [Bind] private Transform _cast;
    [Bind] private Transform _head;

    /// <summary>The crack that the beam leaves along the row.</summary>
    [Bind] private Transform _crack;
    [Bind] private Polyline[] _lines;
    [Bind] private float _lifeTime = 1.2f;

    public Curve? AnimCurve { get; set; }

    internal override void Play(FxCaster caster, IReadOnlyList<HitInfo> hits)
    {
        if (hits.Count > 0) StartRoutine(Sweep(caster.Place, hits[0].Target.UI.CenterPos.Y));
        else FinishFx();
    }

    private IEnumerator Sweep(Vector2 from, float row)
    {
        _cast.Position = from;
        _crack.Position = new Vector2(0, row);
        for (float time = 0; ; time += Time.Delta)
        {
            float part = Math.Min(1, time / _lifeTime);
            part = Math.Clamp(AnimCurve?.Evaluate(part) ?? part, 0, 1);
            var head = new Vector2(Screen.Width * float.Lerp(Start, End, part), row);
            _head.Position = head;
            foreach (var line in _lines) (line.Points[0], line.Points[1]) = (from, head);
            if (time >= _lifeTime) break;
            yield return null;
        }

        yield return Wait.Seconds(RestSeconds);
        FinishFx();
    }
}
