namespace Game.Battle.Units;

/// <summary>The two sets of a unit's values.</summary>
public enum StatCategory
{
    /// <summary>What the unit has at most, and what it is without any change.</summary>
    Base,
    Current,
}
