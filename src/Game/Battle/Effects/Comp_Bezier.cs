using System.Numerics;
using Game.Services.Sounds;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>Something that flies: straight, or in a bow that its layout gives it. It always arrives.</summary>
public sealed class Comp_Bezier : ProjectileBase
{
    private const string SoundFolder = "Sounds/Ingame/";
    private const float Tolerance = 0.00001f;
    private const float ExplosionSeconds = 0.5f;

    /// <summary>What is seen where it arrives, if anything. It lies hidden below this object, and the flight is over when it has been seen.</summary>
    [Bind] private GameObject? _explosion;

    private Vector2 _from;
    private Vector2 _bow;
    private Vector2 _to;
    private float _seconds;
    private float _time;
    private Action<GameObject>? _arrived;

    /// <summary>A flight ends in any case: at its aim, or when the object is hidden or destroyed.</summary>
    public bool IsFlying => _arrived is not null;

    /// <summary>The point that pulls the way to itself, from the start. 0 flies straight.</summary>
    public Vector2 Bow { get; set; }

    /// <summary>Whether the bow may also go to the other side.</summary>
    public bool RandomFlip { get; set; }

    /// <summary>By which share each bow may differ from the others.</summary>
    public float Spread { get; set; } = 0.25f;

    /// <summary>Whether its nose points along the way.</summary>
    public bool Turns { get; set; } = true;

    /// <summary>Above 1 it gains speed on its way, below 1 it loses some.</summary>
    public float Haste { get; set; } = 1;

    /// <summary>How fast it is, where 1 takes the time that it was given. Each flight draws its own.</summary>
    public Between Pace { get; set; } = new(1);

    /// <summary>What is heard when it arrives. An <see cref="IngameFxSound"/> beside it is heard when it sets off.</summary>
    public string HitSound { get; set; } = "";

    /// <summary>Begins the flight from where the object is, and shows it.</summary>
    /// <param name="arrived">Is called once, also when the object is hidden or destroyed on its way.</param>
    public void Play(Vector2 target, float seconds, Action<GameObject> arrived)
    {
        (_from, _to, _seconds, _time, _arrived) = (Transform.Position, target, Math.Max(seconds / Pace.Pick(), Time.Step), 0, arrived);
        if (_explosion != null) _explosion.SetActive(false);
        var bow = Bow * Chance.Range(1 - Spread, 1 + Spread);
        if (RandomFlip && Chance.Range(0, 2) == 1) bow.X = -bow.X;
        _bow = Bow == default ? Vector2.Lerp(_from, _to, 0.5f) : _from + bow;
        if (Turns) TurnTo(_bow - _from);
        GameObject.SetActive(true);

        // On a canvas that is hidden nothing moves.
        if (!IsActiveAndEnabled) Arrive();
    }

    protected override void OnFrame()
    {
        if (_arrived is null) return;
        _time += Time.Delta;
        float way = MathF.Pow(Math.Min(1, _time / _seconds), Haste);
        var place = QuadractiCurve(_from, _bow, _to, way);
        if (Turns) TurnTo(place - Transform.Position);
        Transform.Position = place;
        if (_time < _seconds) return;
        if (_explosion != null && _time < _seconds + ExplosionSeconds)
        {
            _explosion.SetActive(true);
            return;
        }

        if (HitSound.Length > 0) SoundManager.Play_SoundClipOneInSameTime(SoundFolder, HitSound);
        Arrive();
    }

    protected override void OnHidden() => Arrive();

    private void TurnTo(Vector2 way)
    {
        if (way.LengthSquared() > Tolerance) Transform.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }

    private void Arrive()
    {
        if (_arrived is not { } arrived) return;
        _arrived = null;
        arrived(GameObject);
    }
}
