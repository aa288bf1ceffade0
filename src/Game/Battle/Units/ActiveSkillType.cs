namespace Game.Battle.Units;

/// <summary>The skills that a unit uses by itself.</summary>
public enum ActiveSkillType
{
    /// <summary>The one that costs all mana.</summary>
    Mana,

    /// <summary>The attack of an enemy.</summary>
    Normal,
}
