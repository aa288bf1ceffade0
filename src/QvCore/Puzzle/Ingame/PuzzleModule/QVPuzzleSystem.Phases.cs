using QvCore.Puzzle.Ingame.Command;
using QvCore.Puzzle.Ingame.IngameProcessor;

namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>The phases that a driver asks for. A phase starts at once when nothing runs, and its end message asks for the next.</summary>
public abstract partial class QVPuzzleSystem
{
    public void StartTurn()
    {
        _ingameProcess.AddProcess(QvPuzzleProcessorType.StartTurn);
        _ingameProcess.AddProcess(QvPuzzleProcessorType.InputIdle);
    }

    public void MatchBlocks() => _ingameProcess.AddProcess(QvPuzzleProcessorType.MatchBlocks);

    public void FullstepdownBlocks() => _ingameProcess.AddProcess(QvPuzzleProcessorType.FullstepDownBlocks);

    public void EndTurn() => _ingameProcess.AddProcess(QvPuzzleProcessorType.EndTurn);

    public void StartBlockTurnProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.TurnProcess);

    public void StartButterflyMoveProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.ButterflyMove);

    public void StartDestroyTopRechedBlockProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.TopReachedBlockDestroy);

    public void StartReplicateProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.Replicate);

    /// <summary>Lets the player move again without a new turn.</summary>
    public void AddUserInputIdleProcess() => _ingameProcess.AddProcess(QvPuzzleProcessorType.InputIdle);

    public void ProcessForceShuffle() => _ingameProcess.AddProcess(QvPuzzleProcessorType.ForceShuffle);

    /// <summary>Plays recorded inputs again, unseen and all at once.</summary>
    public void ProcessPlayCommandData(List<QvInputCommandData> inputCommandDatas) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsPlayCommandData(inputCommandDatas));

    public void ExecuteAutoPlayMatching() => _ingameProcess.AddProcess(QvPuzzleProcessorType.AutoPlayMatch);

    public void ExecuteAutoMatching(int matchCount, long entityId = 0) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsAutoMatchTimes(matchCount, entityId));

    public void ChangeBlockSameColor(
        QvPuzzleChunkType chunkType, float startDelayTime, BlockType fromColor, BlockType toColor,
        float fxStartWorldPosX, float fxStartWorldPosY, long createdEntityId = 0) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsChangeBlockColorAll(
            chunkType, new QVVector3(fxStartWorldPosX, fxStartWorldPosY, 0), startDelayTime, fromColor, toColor, createdEntityId));

    public void ChangeBlockRandom(
        QvPuzzleChunkType chunkType, float startDelayTime, BlockType blockType, BlockTypeExt blockTypeExt,
        int hp, int value01, int value02, int value03, float fxStartWorldPosX, float fxStartWorldPosY, long createdEntityId = 0) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsCreateGimickBlockBySkill(
            null, chunkType, new QVVector3(fxStartWorldPosX, fxStartWorldPosY, 0), startDelayTime,
            blockType, blockTypeExt, hp, value01, value02, value03, createdEntityId));

    public void ChangeBlockAt(
        QvPuzzleChunkType chunkType, int coordX, int coordY, float startDelayTime, BlockType blockType, BlockTypeExt blockTypeExt,
        int hp, int value01, int value02, int value03, float fxStartWorldPosX, float fxStartWorldPosY, long createdEntityId = 0) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsCreateGimickBlockBySkill(
            new QVCoordinate(coordX, coordY), chunkType, new QVVector3(fxStartWorldPosX, fxStartWorldPosY, 0), startDelayTime,
            blockType, blockTypeExt, hp, value01, value02, value03, createdEntityId));

    public void ChangeBlocksInNormalBlockType(
        QvPuzzleChunkType chunkType, float startDelayTime, BlockType searchType, int changeCount, BlockType blockType, BlockTypeExt blockTypeExt,
        int hp, int value01, int value02, int value03, long createdEntityId = 0,
        float effectStartWorldPositionX = 0, float effectStartWorldPositionY = 0) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsChangeBlocksAtNormalBlockType(
            chunkType, startDelayTime, searchType, changeCount, blockType, blockTypeExt, hp, value01, value02, value03, createdEntityId,
            effectStartWorldPositionX, effectStartWorldPositionY));

    public void ChangeBlocksStripeStripe(
        QvPuzzleChunkType chunkType, QVCoordinate srcCoord, BlockType blockType, BlockTypeExt blockTypeExt,
        int hp, int value01, int value02, int value03, float startDelay, float interval, long entityId = 0) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsChangeBlocksStripeStripe(
            chunkType, srcCoord, blockType, blockTypeExt, hp, value01, value02, value03, startDelay, interval, entityId));

    /// <summary>Turns random ordinary blocks into special blocks. These have no third value, so value03 has no effect.</summary>
    public void MakeSpecialBlocks(
        QvPuzzleChunkType chunkType, int makeCount, BlockType blockType, BlockTypeExt blockTypeExt,
        float makeSpecialBlockIntervalSec, QVVector3 makeStartWorldPos, int value01, int value02, int value03) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsMakeSpecialBlocks(
            chunkType, makeCount, makeSpecialBlockIntervalSec, makeStartWorldPos, blockType, blockTypeExt, value01, value02));

    public void DestroyAllSpecialBlocks() => _ingameProcess.AddProcess(QvPuzzleProcessorType.DestroyAllSpecialBlocks);

    /// <summary>Destroys every block of a colour. The unit that causes it has no part in it; its own messages name it.</summary>
    public void Process_DestroySameColorBlock(BlockType blockColor, long entityId) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsDestroySameColorBlocks(blockColor));

    public void Process_DestroySameExtBlocksAll(
        BlockTypeExt[] blockTypeExts, QVCoordinate destroyStartCoordinate, float destroyInterval, float destroyIntervalAcc, long entityId) =>
        _ingameProcess.AddProcess(new QvPuzzleProcessorArgsDestroySameExtBlocksAll(
            blockTypeExts, destroyStartCoordinate, destroyInterval, destroyIntervalAcc));

    /// <summary>Makes a gimmick that counts turns act now.</summary>
    public bool ForceTurnExecuteBlockByID(uint blockId, float delayTime) => InputProcessor.ForceTurnExecuteBlockByID(blockId, delayTime);
}
