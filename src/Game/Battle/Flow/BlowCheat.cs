namespace Game.Battle.Flow;

/// <summary>The switches of the developers' console for blows.</summary>
[Flags]
public enum BlowCheat
{
    None = 0,

    /// <summary>Every blow takes one point.</summary>
    Least = 1,

    /// <summary>Every blow takes all the health that is left.</summary>
    Most = 2,

    /// <summary>Every skill misses.</summary>
    Miss = 4,
}
