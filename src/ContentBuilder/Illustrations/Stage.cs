using ContentBuilder.Art;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Illustrations.People;
using SkiaSharp;

namespace ContentBuilder.Illustrations;

/// <summary>Where the pieces of an illustration come together: as a still picture, and as a skeleton that breathes.</summary>
internal sealed class Stage
{
    private readonly List<Layer> _layers = [];
    private int _winds;

    public Stage(Illustration hero)
    {
        Hero = hero;
        Body = new Body(hero.Pose, hero.Build);
        var pose = hero.Pose;
        Puppet = new Puppet { Area = hero.Area };
        Joint("root", null, default);
        Joint("body", "root", pose.Crotch);
        Joint("chest", "body", pose.Waist);
        Joint("head", "chest", pose.Neck);
        Joint("float", "root", pose.Head);
        Joint("arm", "chest", Body.RightShoulder);
        Joint("arm2", "chest", Body.LeftShoulder);
    }

    public Illustration Hero { get; }

    public Body Body { get; }

    public Puppet Puppet { get; }

    public static Stage Set(Illustration hero)
    {
        var stage = new Stage(hero);
        foreach (var piece in hero.Pieces) piece(stage);
        Layer.Shade(stage._layers, stage.Puppet.Area);
        return stage;
    }

    /// <summary>Paints the still picture, with the standing foot at (0, 0).</summary>
    public void Paint(SKCanvas c)
    {
        foreach (var slot in Puppet.Parts.GroupBy(static part => part.Slot)) slot.First().Paint(c);
    }

    /// <summary>Adds a piece that moves stiffly with a joint.</summary>
    /// <param name="slot">Its name.</param>
    /// <param name="joint">What it follows.</param>
    /// <param name="paint">Its painter.</param>
    /// <param name="seam">Where it grows out of what lies below, and so throws no shadow.</param>
    public void Add(string slot, string joint, Action<SKCanvas> paint, SKPoint? seam = null) => Puppet.Add(slot, joint, Lit(paint, seam: seam));

    /// <summary>Adds what lies flat on a piece, such as eyes: it throws no shadow.</summary>
    public void AddFlat(string slot, string joint, Action<SKCanvas> paint, string? look = null) => Puppet.Add(slot, joint, Lit(paint, isFlat: true), look);

    /// <summary>Adds something that is light itself.</summary>
    public void AddLight(string slot, string joint, Action<SKCanvas> paint) => Puppet.Add(slot, joint, Lit(paint, isLight: true));

    /// <summary>Adds a soft light or shadow: it takes a fraction of the pixels.</summary>
    public void AddGlow(string slot, string joint, Action<SKCanvas> paint) => Puppet.Add(new Part(slot, slot, Puppet[joint], Lit(paint, isLight: true)) { Sharpness = .3f });

    /// <summary>Adds a piece that bends from one joint to another.</summary>
    public void Bend(string slot, string from, SKPoint start, string to, SKPoint end, Action<SKCanvas> paint) =>
        Puppet.Bend(slot, Lit(paint), new Anchor(Puppet[from], start.X, start.Y), new Anchor(Puppet[to], end.X, end.Y));

    /// <summary>Adds hair or cloth that the wind moves: it hangs on a joint at the start, and its end is free.</summary>
    public void Swing(string slot, string joint, SKPoint start, SKPoint end, Action<SKCanvas> paint)
    {
        string name = FormattableString.Invariant($"wind{++_winds}");
        SKPoint middle = Between(start, end, .5f), first = Between(start, end, .3f), second = Between(start, end, .85f);
        var upper = Puppet.Joint(name, joint, start.X, start.Y);
        var lower = Puppet.Joint(name + "_end", name, middle.X, middle.Y);
        Puppet.Bend(slot, Lit(paint), new Anchor(Puppet[joint], start.X, start.Y), new Anchor(upper, first.X, first.Y), new Anchor(lower, second.X, second.Y));
    }

    /// <summary>From head units to the picture.</summary>
    public SKPoint OnHead(float x, float y)
    {
        var pose = Hero.Pose;
        float turn = pose.HeadTilt * MathF.PI / 180, side = pose.LooksLeft ? -x : x, size = pose.HeadSize;
        return new(pose.Head.X + (size * ((side * MathF.Cos(turn)) - (y * MathF.Sin(turn)))), pose.Head.Y + (size * ((side * MathF.Sin(turn)) + (y * MathF.Cos(turn)))));
    }

    public Action<SKCanvas> OnHead(Action<SKCanvas> paint)
    {
        var pose = Hero.Pose;
        return c => c.At(pose.Head.X, pose.Head.Y, pose.HeadSize, () => paint(c), pose.HeadTilt, pose.LooksLeft);
    }

    private void Joint(string name, string? parent, SKPoint place) => Puppet.Joint(name, parent, place.X, place.Y);

    private Action<SKCanvas> Lit(Action<SKCanvas> paint, bool isFlat = false, bool isLight = false, SKPoint? seam = null)
    {
        var layer = new Layer(paint, Hero) { IsFlat = isFlat, IsLight = isLight, Seam = seam };
        _layers.Add(layer);
        return layer.Draw;
    }

    private static SKPoint Between(SKPoint from, SKPoint to, float way) => new(from.X + ((to.X - from.X) * way), from.Y + ((to.Y - from.Y) * way));
}
