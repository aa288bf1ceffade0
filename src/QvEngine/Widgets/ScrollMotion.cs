using QvEngine.Platform;

namespace QvEngine.Widgets;

/// <summary>How one axis of a scroll view moves: held by a finger, rolling out, springing back, or on its way to a place.</summary>
internal sealed class ScrollMotion
{
    /// <summary>What is left of the speed after a second of rolling.</summary>
    private const float Roll = 0.135f;
    private const float SpringSeconds = 0.07f;
    private const float SlowestSpeed = 8;

    /// <summary>What is left of a held content's speed after an update.</summary>
    private const float Brake = 0.8f;

    private float _heldAt;
    private float _from;
    private float _to;
    private float _way;
    private float _seconds;

    /// <summary>How fast the finger's last movement was, and how many updates it took.</summary>
    private (float Speed, int Updates) _movement;

    /// <summary>Updates since then.</summary>
    private int _silence;

    /// <summary>How far the content has moved: 0 shows its beginning.</summary>
    public float Offset { get; private set; }

    /// <summary>The largest offset that leaves no gap at the end.</summary>
    public float Limit { get; private set; }

    public float Speed { get; private set; }

    public bool IsHeld { get; private set; }

    /// <summary>On its way to a place that code asked for.</summary>
    public bool IsGliding => _seconds > 0;

    /// <summary>Where the last way to such a place ends or ended. It may be set on the way.</summary>
    public float Goal
    {
        get => _to;
        set => _to = value;
    }

    public bool IsMoving => IsHeld || IsGliding || Speed != 0 || Beyond != 0;

    /// <summary>How far the content was pulled beyond its beginning (below 0) or its end.</summary>
    public float Beyond => Offset - Math.Clamp(Offset, 0, Limit);

    public void Place(float offset)
    {
        Offset = offset;
        Speed = _seconds = 0;
    }

    /// <summary>Moves the content along with something that changed its length before the visible part.</summary>
    public void Shift(float by)
    {
        Offset += by;
        _heldAt += by;
        _from += by;
        _to += by;
    }

    public void GlideTo(float offset, float seconds) => (_from, _to, _way, _seconds, Speed) = (Offset, offset, 0, seconds, 0);

    public void Hold()
    {
        IsHeld = true;
        Speed = _seconds = 0;
        _heldAt = Offset;
        (_movement, _silence) = (default, 0);
    }

    /// <summary>Follows the finger, beyond the ends more and more unwillingly.</summary>
    public void Pull(float way, float room, bool isElastic)
    {
        float wanted = _heldAt + way;
        float inside = Math.Clamp(wanted, 0, Limit);
        float beyond = wanted - inside;
        float given = isElastic ? MathF.Sign(beyond) * (1 - (1 / ((MathF.Abs(beyond) * 0.55f / room) + 1))) * room : 0;
        float moved = inside + given - Offset;
        Offset += moved;

        // Where few pictures are drawn one hears of the finger only every few updates: it took them all for its way. Before that it rested.
        Count(_movement.Updates);
        int updates = Math.Min(_silence, FramePacer.MostAtOnce);
        Speed *= MathF.Pow(Brake, _silence - updates);
        _movement = (moved / (Math.Max(1, updates) * Time.Step), updates);
        _silence = 0;
    }

    public void LetGo()
    {
        if (!IsHeld) return;
        IsHeld = false;

        // The finger left somewhere within its last movement, or in the silence after it. One that rests before it lifts throws nothing.
        Count(_silence == 0 ? Math.Min(1, _movement.Updates) : _movement.Updates);
        if (_silence > 0) Speed *= MathF.Pow(Brake, Math.Max(1, _silence - _movement.Updates + 1));
    }

    /// <summary>One frame. False: nothing moved.</summary>
    public bool Step(float limit, bool isElastic, bool rolls)
    {
        Limit = limit;
        float before = Offset;
        if (IsHeld)
        {
            _silence++;
        }
        else if (_seconds > 0)
        {
            _way = MathF.Min(1, _way + (Time.Step / _seconds));
            Offset = _from + ((_to - _from) * Ease.OutCubic(_way));
            if (_way >= 1) (Offset, _seconds) = (_to, 0);
        }
        else
        {
            Run(isElastic, rolls);
        }

        return Offset != before;
    }

    /// <summary>Lets the last movement change the speed as if each of its updates had told of its part.</summary>
    private void Count(int updates)
    {
        for (; updates > 0; updates--) Speed = float.Lerp(Speed * Brake, _movement.Speed, 0.35f);
    }

    private void Run(bool isElastic, bool rolls)
    {
        if (!rolls) Speed = 0;
        Offset += Speed * Time.Step;
        float beyond = Beyond;
        if (beyond != 0 && !isElastic)
        {
            Place(Offset - beyond);
            return;
        }

        // Beyond the end the speed is used up quickly while a spring draws the content back.
        Speed *= MathF.Pow(beyond == 0 ? Roll : 1e-6f, Time.Step);
        Offset -= beyond * (1 - MathF.Exp(-Time.Step / SpringSeconds));
        if (MathF.Abs(Speed) < SlowestSpeed) Speed = 0;
        if (Speed == 0 && MathF.Abs(Beyond) < 0.3f) Offset -= Beyond;
    }
}
