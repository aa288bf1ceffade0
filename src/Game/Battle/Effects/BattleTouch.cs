namespace Game.Battle.Effects;

/// <summary>What the player may touch beside the board.</summary>
public enum BattleTouch
{
    Nothing,

    /// <summary>The enemies and the buttons: blocks are falling, or a skill is at work.</summary>
    Targets,
    Everything,
}
