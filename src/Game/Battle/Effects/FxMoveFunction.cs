using System.Collections;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvValues;

namespace Game.Battle.Effects;

/// <summary>Slides pictures of an effect across the whole screen, from beyond one edge to beyond the other.</summary>
public sealed class FxMoveFunction : Component
{
    [Bind] private Transform[] _objects = [];
    [Bind] private float _delay;
    [Bind] private float _moveDuration = 1;

    /// <summary>How far beyond the edges, as a share of the screen.</summary>
    [Bind] private float _initPosCorrection = 0.2f;

    public InitDirection InitDir { get; set; }

    /// <summary>From the part of the time to the part of the way.</summary>
    public Curve? AnimCurve { get; set; }

    protected override void OnShown() => StartRoutine(Move());

    private IEnumerator Move()
    {
        float end = Screen.Width * (0.5f + _initPosCorrection) * (InitDir == InitDirection.Left ? 1 : -1);
        Place(-end);
        if (_delay > 0) yield return Wait.Seconds(_delay);
        for (float time = 0; time < _moveDuration;)
        {
            yield return null;
            time += Time.Delta;
            float part = Math.Min(1, time / _moveDuration);
            Place(end * ((2 * Math.Clamp(AnimCurve?.Evaluate(part) ?? part, 0, 1)) - 1));
        }
    }

    private void Place(float x)
    {
        foreach (var moved in _objects) moved.Position = moved.Position with { X = x };
    }
}
