using ContentBuilder.Art;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;
using ContentBuilder.Kit;

namespace ContentBuilder.Figures.Monsters;

/// <summary>A monster: the class that it fights like, its colours, how it moves ("hop", "walk", "fly" or "heavy"), and who puts its parts together.</summary>
internal sealed record Monster(int Number, string Name, Role Role, string Skin, string Accent, string Eyes, string Gait, Action<Critter> Build)
{
    public Gaze Gaze { get; init; }
    public Jaw Jaw { get; init; }

    /// <summary>Width and height of what can be hit.</summary>
    public (float Width, float Height) Size { get; init; } = (110, 110);

    /// <summary>How much larger than painted it is shown.</summary>
    public float Grow { get; init; } = 1;

    /// <summary>Where its element shows: in the skin, or in the accent of a cap, of wings, of icing.</summary>
    public Dyed Dyed { get; init; }

    public float Pace { get; init; } = 1;
    public float Vigour { get; init; } = 1;

    /// <summary>The same monster of an element.</summary>
    public Monster Of(Element element) => this with
    {
        Skin = Dyed == Dyed.Accent ? Skin : Dye.Of(element, Skin),
        Accent = Dyed == Dyed.Skin ? Accent : Dye.Of(element, Accent),
    };

    public Puppet ToPuppet()
    {
        var critter = new Critter(this);
        Build(critter);
        foreach (string animation in new[] { "idle", "attack", "skill", "hit", "win", "fall", "run", "paralyzed" }) critter.Puppet.Moves[animation] = $"{Gait}_{animation}";
        if (Gait == "heavy") MoveBook.AddBoss(critter.Puppet);
        Flourish.AddDust(critter.Puppet, Size.Width);
        Expressions.AddTo(critter.Puppet);
        return critter.Puppet;
    }

    /// <summary>All that is data, as text.</summary>
    public override string ToString() => FormattableString.Invariant($"{Number} {Name} {Role} {Skin} {Accent} {Eyes} {Gait} {Gaze} {Jaw} {Size} {Grow} {Dyed} {Pace} {Vigour}");
}
