namespace Game.Battle.Flow;

/// <summary>What the player has set going. When several things end together, the highest decides what follows.</summary>
public enum AsyncPostPriority
{
    None,
    UseBasicSkill,
    UsePuzzleSkill,
    BlockMatch,
}
