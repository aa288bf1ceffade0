namespace Game.Battle.Hud;

/// <summary>What the number of a blow tells beside its amount. The layout has a mark for each but the first, in this order.</summary>
public enum HitLook
{
    Normal,
    Critical,

    /// <summary>The better colour.</summary>
    Strong,

    /// <summary>The worse colour.</summary>
    Weak,

    /// <summary>Blocks for which no hero strikes.</summary>
    NoHero,
    Miss,
    Heal,
    Mana,
    ManaLoss,
}
