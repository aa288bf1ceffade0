namespace Game.Battle.Hud;

/// <summary>A value that runs after its goal and stops there without swinging, like a door with a good spring.</summary>
internal struct Damping
{
    private const float Tolerance = 0.0005f;

    private float _velocity;

    /// <summary>One frame of the way.</summary>
    /// <param name="now">Where the value is.</param>
    /// <param name="goal">Where it wants to be.</param>
    /// <param name="seconds">About how long it takes.</param>
    /// <param name="delta">The length of the frame.</param>
    public float Step(float now, float goal, float seconds, float delta)
    {
        float away = now - goal;
        if (MathF.Abs(away) < Tolerance || delta <= 0)
        {
            if (delta > 0) _velocity = 0;
            return delta > 0 ? goal : now;
        }

        float pull = 2 / seconds;
        float push = (_velocity + (pull * away)) * delta;
        float fade = MathF.Exp(-pull * delta);
        _velocity = (_velocity - (pull * push)) * fade;
        float next = goal + ((away + push) * fade);
        if (next - goal > 0 == away > 0) return next;
        _velocity = 0;
        return goal;
    }
}
