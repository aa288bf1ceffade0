namespace ContentBuilder.Figures.Puppets;

/// <summary>How hair, cloth and ears follow: as a weight on a spring.</summary>
/// <param name="Speed">Swings a second if nothing held it.</param>
/// <param name="Damping">0: swings for ever, 1: comes to rest at once.</param>
/// <param name="Length">The shorter, the more it is thrown about.</param>
/// <param name="Hang">0: keeps its angle to the body, 1: hangs down however the body leans.</param>
internal sealed record Sway(float Speed, float Damping = .35f, float Length = 60, float Hang = 0)
{
    public static readonly Sway Hair = new(1.9f, .32f, 70, .35f);
    public static readonly Sway Cloth = new(1.5f, .36f, 80, .4f);
    public static readonly Sway Ear = new(3.4f, .28f, 60);
    public static readonly Sway Tip = new(2.6f, .26f, 60);
}
