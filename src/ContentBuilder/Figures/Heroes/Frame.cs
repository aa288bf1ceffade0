namespace ContentBuilder.Figures.Heroes;

/// <summary>The build under the head: how broad, how high, how long the arms, how big the head is, compared with most people.</summary>
internal readonly record struct Frame(float Wide, float High, float Arm = 1, float Head = 1)
{
    public static readonly Frame Regular = new(1, 1);
    public static readonly Frame Strong = new(1.1f, 1.1f, 1.08f);
    public static readonly Frame Stout = new(1.26f, .92f, 1.04f, 1.03f);
    public static readonly Frame Huge = new(1.42f, 1.08f, 1.3f, 1.04f);
    public static readonly Frame Tall = new(1.0f, 1.2f, 1.12f, .97f);
    public static readonly Frame Slim = new(.9f, 1.08f, 1.04f, .98f);
    public static readonly Frame Small = new(.9f, .8f, .88f, 1.0f);
    public static readonly Frame Round = new(1.14f, .86f, .9f, 1.02f);
}
