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

    public float Pace { get; init; } = 1;
    public float Vigour { get; init; } = 1;

    public Puppet ToPuppet()
    {
        var critter = new Critter(this);
        Build(critter);
        foreach (string animation in new[] { "idle", "attack", "skill", "hit", "win", "fall", "run", "paralyzed" }) critter.Puppet.Moves[animation] = $"{Gait}_{animation}";
        if (Gait == "heavy") critter.Puppet.Moves["exit"] = "heavy_exit";
        Expressions.AddTo(critter.Puppet);
        return critter.Puppet;
    }

    /// <summary>All that is data, as text.</summary>
    public override string ToString() => FormattableString.Invariant($"{Number} {Name} {Role} {Skin} {Accent} {Eyes} {Gait} {Gaze} {Jaw} {Size} {Grow} {Pace} {Vigour}");
}
