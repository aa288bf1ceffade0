namespace Game.Battle.Units;

/// <summary>The sides of a battle.</summary>
public enum TeamType
{
    /// <summary>The player's heroes.</summary>
    Card,

    /// <summary>The enemies.</summary>
    Field,
}
