namespace Game.Battle.Skills;

/// <summary>Who stands behind a hit.</summary>
public enum HitRecord
{
    /// <summary>Blocks, and the attacks of enemies.</summary>
    UnitNormal,
    UnitSkill,
    Helper,
    StageEffect,
}
