namespace QvCore.Puzzle.QVMessagePack;

/// <summary>The messages of the puzzle bus.</summary>
public enum MsgType
{
    None = 0,
    UserInputSuccessSwap = 1,
    EndMergeBlock = 2,
    OnSpecialBlockPang = 3,
    BlockCreate = 4,
    BlockDestroyInfoList = 5,
    OnComboIncrease = 6,
    EndMatchBlocks = 7,
    UserInputSuccessSkill = 8,
    EndSameColorBlockDestroy = 9,
    EndFullstepDownBlocks = 10,
    EndMakeSpecialBlocks = 11,
    SuccessEndTurn = 12,
    BlockExecute = 13,
    BlockGimmickValueChanged = 14,
    EndBlockTurnProcess = 15,
    EndSpecialBlocksDestroy = 16,
    RequestSkillGuage = 17,
    ExecutedUserCommandData = 18,
    OnMakeSpecialBlock = 19,
    StartTurn = 20,
    EndForceShuffle = 21,
    NotFoundMatchPossible = 22,
    EndButterFlyBlockMoveProcess = 23,
    EndButterflyBlockReachedDestroyProcess = 24,
    EndReplicateBlockProcess = 25,
    EndSameExtBlocksAllDestroy = 26,
}
