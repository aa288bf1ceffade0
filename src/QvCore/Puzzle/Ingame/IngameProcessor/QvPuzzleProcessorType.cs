namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>The phases of a puzzle. Each has one processor, which is used again every time the phase runs.</summary>
internal enum QvPuzzleProcessorType
{
    None = 0,
    StartTurn = 1,
    FullstepDownBlocks = 2,
    MatchBlocks = 3,
    MakeSpecialBlocks = 4,
    InputIdle = 5,
    TurnProcess = 6,
    DestroyAllSpecialBlocks = 7,
    Destroy_SameColorBlocks = 8,
    ChangeBlockColorAll = 9,
    CreateGimickBlockBySkill = 10,
    AutoMatchTimes = 11,
    AutoPlayMatch = 12,
    EndTurn = 13,
    PlayCommandData = 14,
    ForceShuffle = 15,
    ButterflyMove = 16,
    Replicate = 17,
    ChangeBlocksAtNormalColorBlock = 18,
    TopReachedBlockDestroy = 19,
    DestroySameExtBlocksAll = 20,
    ChangeBlocksStripeStripe = 21,
    MaxCount = 22,
}
