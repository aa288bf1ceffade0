namespace Game.Battle.Skills;

/// <summary>In which way blocks strike.</summary>
public enum BlockCategory
{
    Missile,

    /// <summary>Four in a square.</summary>
    Line2x2,
    Normal,
    ButterflyHeal,
    EggHeal,
    DevilArrow,
}
