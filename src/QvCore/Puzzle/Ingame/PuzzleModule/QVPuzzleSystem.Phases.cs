using QvCore.Puzzle.Ingame.Command;
using QvCore.Puzzle.Ingame.IngameProcessor;

namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>
/// The phases that a driver asks for, and the skills. A phase starts at once when nothing runs, and its end message asks for the next.
/// </summary>
public abstract partial class QVPuzzleSystem
{
    internal void StartTurn()
    {
        _ingameProcess.AddProcess(QvPuzzleProcessorType.StartTurn);
        _ingameProcess.AddProcess(QvPuzzleProcessorType.InputIdle);
    }

    public void MatchBlocks() => _ingameProcess.AddProcess(QvPuzzleProcessorType.MatchBlocks);

    public void FullstepdownBlocks() => _ingameProcess.AddProcess(QvPuzzleProcessorType.FullstepDownBlocks);

    public void EndTurn() => _ingameProcess.AddProcess(QvPuzzleProcessorType.EndTurn);

    internal void StartBlockTurnProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.TurnProcess);

    internal void StartButterflyMoveProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.ButterflyMove);

    internal void StartDestroyTopRechedBlockProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.TopReachedBlockDestroy);

    internal void StartReplicateProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.Replicate);

    /// <summary>Lets the player move again without a new turn.</summary>
    public void AddUserInputIdleProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.InputIdle);

    public void ProcessForceShuffle() => _ingameProcess.AddProcess(QvPuzzleProcessorType.ForceShuffle);

    /// <summary>Plays recorded inputs again: unseen and all at once or, for whoever wants to look, step by step with all effects.</summary>
    public void ProcessPlayCommandData(List<QvInputCommandData> inputCommandDatas, bool showRendering = false) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsPlayCommandData(inputCommandDatas, showRendering));

    /// <summary>Makes the best move for the player. It is the turn's move.</summary>
    public void ExecuteAutoPlayMatching() => _ingameProcess.AddProcess(QvPuzzleProcessorType.AutoPlayMatch);

    /// <summary>Makes a number of matching swaps as a skill, which cost the player no move.</summary>
    public void ExecuteAutoMatching(int matchCount, long entityId = 0) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsAutoMatchTimes(matchCount, entityId));

    /// <summary>Gives every block of one colour another one.</summary>
    public void ChangeBlockSameColor(BlockType fromColor, BlockType toColor, SkillSource source) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsChangeBlockColorAll(fromColor, toColor, source));

    /// <summary>Puts a block in the place of any ordinary one.</summary>
    public void ChangeBlockRandom(SkillBlock block, SkillSource source) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsCreateGimickBlockBySkill(CreateGimickPositionType.Random, block, source));

    /// <summary>Puts a block in the place of any ordinary one of the bottom row.</summary>
    public void ChangeBlockAtBottom(SkillBlock block, SkillSource source) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsCreateGimickBlockBySkill(CreateGimickPositionType.AtBottom, block, source));

    public void ChangeBlockAt(QVCoordinate cell, SkillBlock block, SkillSource source) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsCreateGimickBlockBySkill(CreateGimickPositionType.AtPosition, block, source, cell));

    /// <summary>Changes a number of random ordinary blocks of a colour, or of any colour for <see cref="BlockType.None"/>.</summary>
    public void ChangeBlocksInNormalBlockType(BlockType searchType, int changeCount, SkillBlock block, SkillSource source) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsChangeBlocksAtNormalBlockType(searchType, changeCount, block, source));

    /// <summary>Changes the ordinary blocks of the row and the column through a cell, from there outwards.</summary>
    public void ChangeBlocksStripeStripe(QVCoordinate srcCoord, float secondsPerBlock, SkillBlock block, SkillSource source) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsChangeBlocksStripeStripe(srcCoord, secondsPerBlock, block, source));

    /// <summary>
    /// Turns random ordinary blocks into special ones. The end message repeats the block's first value, by which its sender knows it again;
    /// the third has no effect.
    /// </summary>
    public void MakeSpecialBlocks(int makeCount, float secondsPerBlock, SkillBlock block, SkillSource source) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsMakeSpecialBlocks(makeCount, secondsPerBlock, block, source));

    public void DestroyAllSpecialBlocks() => _ingameProcess.AddProcess(QvPuzzleProcessorType.DestroyAllSpecialBlocks);

    public void Process_DestroySameColorBlock(BlockType blockColor) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsDestroySameColorBlocks(blockColor));

    public void Process_DestroySameExtBlocksAll(
        BlockTypeExt[] blockTypeExts, QVCoordinate destroyStartCoordinate, float destroyInterval, float destroyIntervalAcc) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsDestroySameExtBlocksAll(
            blockTypeExts, destroyStartCoordinate, destroyInterval, destroyIntervalAcc));

    /// <summary>Makes a gimmick that counts turns act now.</summary>
    public bool ForceTurnExecuteBlockByID(uint blockId, float delayTime) => _blockProcess.ForceTurnExecuteBlockByID(blockId, delayTime);
}
