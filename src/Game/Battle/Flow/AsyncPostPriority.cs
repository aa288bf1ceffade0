namespace Game.Battle.Flow;

/// <summary>What the player has set going. When several things end together, the highest decides what follows.</summary>
public enum AsyncPostPriority
{
    /// <summary>A boost of the helper, or nothing at all.</summary>
    None,
    UseBasicSkill,
    UsePuzzleSkill,
    BlockMatch,
}
