namespace Game.Battle.Flow;

/// <summary>Who has a say in whether the player may move. The board is open when all agree.</summary>
[Flags]
public enum TouchMask
{
    None = 0,
    BattleState = 1,
    Tutorial = 2,

    /// <summary>Automatic play leaves the move to the player.</summary>
    AutoMode = 4,
    All = BattleState | Tutorial | AutoMode,
}
