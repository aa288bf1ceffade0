/*
 * Turns the rules' reports of destruction, special blocks, merges and gimmicks into events on the
 * render queue; nothing is drawn here. Each report asks Queue for an event of its own type, passes
 * the delay if it has one, and fills the event in. Queue gives null while events are ignored or
 * skipped, so the filling hangs on a null check and the report is then simply dropped. Queuing an
 * event also marks the board as directing, which IsBlockDirecting tells the rules.
 */
using System.Numerics;
using Game.Board.Effects;
using Game.Board.Events;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board;

/// <summary>Matches, special blocks, merges, gimmicks and skills.</summary>
public sealed partial class QvClientRenderProcess
{
    public override void PlayBlockDestroyList(List<QV3MBlockExtInfo> destroyList, float delayTime, bool isNeedSound = true) =>
        Queue<QvPuzzleRenderProcessorDataBlockDestroyList>(delayTime)?.Set(destroyList, isNeedSound);

    /// <summary>
    /// Matched blocks have an event type of their own, apart from PlayBlockDestroyList. The rules
    /// give no delay for it, so it is queued with 0.
    /// </summary>
    public override void PlayMatchedBlockDestroyList(List<QV3MBlockExtInfo> destroyBlockList) =>
        Queue<QvPuzzleRenderProcessorDataMatchedBlockDestroyList>()?.Set(destroyBlockList);

    public override void PlayWillMakeSpecialBlock(List<QV3MBlockWillMakeSpecialInfo> willMakeSpecialInfos) =>
        Queue<QvPuzzleRenderProcessorDataMakeSpecialBlock>()?.Set(willMakeSpecialInfos);

    public override void PlayUpdateBlockType(QV3MBlockExtInfo extInfo, float delayTime = 0, bool shouldCreateMatchEffect = true) =>
        Queue<QvPuzzleRenderProcessorDataUpdateBlockType>(delayTime)?.Set(extInfo);

    public override void PlayChangeSpecialBlock(QvPuzzleChunkType chunkType, QV3MBlockExtInfo info, QVVector3 startWorldPosition, float delayTime) =>
        Queue<QvPuzzleRenderProcessorDataChangeSpecialBlock>(delayTime)?.Set(chunkType, info, startWorldPosition);

    /// <summary>
    /// Goes past the ignore switch, unlike the other reports here: the end of a chunk's setup is
    /// queued even while events are ignored. Only skipping drops it, since that is all
    /// QueueEvenIfIgnoring checks.
    /// </summary>
    public override void PlayChunkSetupDone(QvPuzzleChunkType chunk, QVCoordinate coord, float delay) =>
        QueueEvenIfIgnoring<QvRenderProcessorDataChunkSetupDone>(delay)?.Set(chunk, coord);

    /// <summary>
    /// The event learns the cell and the two block types, not the id. Horizontal and vertical have
    /// separate event types, so the method called settles the direction and no flag is needed.
    /// </summary>
    public override void PlayProcessSpecialHorizontal(uint id, QVCoordinate coord, BlockType blockType, BlockTypeExt blockTypeExt, float delayTime) =>
        Queue<QvPuzzleRenderProcessorDataProcessSpecialBlock01>(delayTime)?.Set(coord, blockType, blockTypeExt);

    public override void PlayProcessSpecialVertical(uint id, QVCoordinate coord, BlockType blockType, BlockTypeExt blockTypeExt, float delayTime) =>
        Queue<QvPuzzleRenderProcessorDataProcessSpecialBlock02>(delayTime)?.Set(coord, blockType, blockTypeExt);

    /// <summary>
    /// Of the special block only its cell and block type are handed on, along with the list of
    /// blocks it destroys.
    /// </summary>
    public override void PlayProcessSpecialColorGem(QV3MBlockExtInfo specialBlock, List<QV3MBlockExtInfo> destroyBlockList, float delayTime) =>
        Queue<QvPuzzleRenderProcessorDataProcessSpecialBlock03>(delayTime)?.Set(specialBlock.Coord, specialBlock.BlockType, destroyBlockList);

    public override void PlayProcessSpecialMissile(QVCoordinate coordinate, float delayTime) =>
        Queue<QvPuzzleRenderProcessorDataProcessSpecialBlock04>(delayTime)?.Set(coordinate);

    public override void PlayDestroySameColorBlock(List<QV3MBlockExtInfo> destroyBlockList, float delayTime) =>
        Queue<QvPuzzleRenderProcessorDataProcessDestroySameColorBlock>(delayTime)?.Set(destroyBlockList);

    public override void PlayMergeSuccess(QV3MBlockExtInfo srcSpecialBlock, QV3MBlockExtInfo destSpecialBlock, float delayDestroyTime) =>
        Queue<QvPuzzleRenderProcessorDataMergeSuccess>()?.Set(srcSpecialBlock, destSpecialBlock);

    public override void PlayProcessMergeStripeStripe(BlockType blockType, QVCoordinate coordinate, float startDelayTime) =>
        Queue<QvPuzzleRenderProcessorDataProcessStripeStripe>(startDelayTime)?.Set(blockType, coordinate);

    /// <summary>
    /// One event type serves both directions here, so the flag has to go along. The block type
    /// comes from srcBlockType, not from either block info.
    /// </summary>
    public override void PlayProcessMergeStripeColorGem(
        QV3MBlockExtInfo srcSpecialBlock, QV3MBlockExtInfo destSpecialBlock, BlockType srcBlockType,
        QVCoordinate startStripeCoord, float startDelayTime, bool horizontal) =>
        Queue<QvPuzzleRenderProcessorDataProcessStripeColorGem>(startDelayTime)?.Set(srcBlockType, startStripeCoord, horizontal);

    public override void PlayProcessMergeColorGemColorGem(QVCoordinate coord, float startDelayTime) =>
        Queue<QvPuzzleRenderProcessorDataProcessMergeColorGemColorGem>(startDelayTime)?.Set(coord);

    /// <summary>
    /// The two halves of the merge are mixed: the cell is that of the destination block, the block
    /// type that of the source.
    /// </summary>
    public override void PlayProcessMergeSpecialMissile(
        BlockType srcBlockType, QV3MBlockExtInfo destSpecialBlock, List<QV3MBlockExtInfo> changeBlockList, float startDelayTime) =>
        Queue<QvPuzzleRenderProcessorDataProcessMergedMissile>(startDelayTime)?.Set(destSpecialBlock.Coord, srcBlockType, changeBlockList);

    public override void PlayProcessMergeMissileMissile(QVCoordinate startStripeCoord, float startDelayTime) =>
        Queue<QvPuzzleRenderProcessorDataProcessMissileMissile>(startDelayTime)?.Set(startStripeCoord);

    public override void PlaySwampReplicate(QVCoordinate targetCoord, List<QVCoordinate> neighborSwampCoord) =>
        Queue<QVIngameRenderProcessorData_SwampReplicate>()?.Set(targetCoord, neighborSwampCoord);

    public override void PlayHpDecreaseFx(BlockTypeExt blockTypeExt, QVCoordinate coord, float delayTime)
    {
        // A kind whose face has no splinters queues nothing, so it does not hold up the rules. The
        // cell is converted now, when the hit is reported, not when the delay has run out.
        if (BlockFaces.Of(blockTypeExt).Splinters is { } splinters) PlayCreateFx(splinters, _services.Cells.ConvertCellPosToWorldPosition(coord), delayTime);
    }

    /// <summary>
    /// Takes a position, not a cell, so a caller that knows only the cell must convert it first, as
    /// PlayHpDecreaseFx does.
    /// </summary>
    public void PlayCreateFx(QvPuzzleUIEffectType effectType, Vector2 position, float delayTime) =>
        Queue<QVIngameRenderProcessorData_CreateFx>(delayTime)?.Set(effectType, position);

    public override void PlayBlockDestroyAnimation(uint blockID, float delayTime) => PlayAnimation(blockID, QvUIBlockAnimationState.DestroyBlock, delayTime);

    public override void PlayAnimation(uint blockID, BlockTypeExt blockTypeExt, float delayTime) =>
        PlayAnimation(blockID, QvPuzzleUIUtils.ConvertBlockAnimationState(blockTypeExt), delayTime);

    public override void PlayAnimation(uint blockID, BlockCoveredType blockCoveredType, float delayTime)
    {
        // Only an unbroken chain is animated, with the shake aimed at the chain object instead of
        // the default target. For another cover no event is queued.
        if (blockCoveredType == BlockCoveredType.ChainUnbroken) PlayAnimation(blockID, QvUIBlockAnimationState.Shake, delayTime, QvUIBlockObjectType.ChainUnbroken);
    }

    /// <summary>
    /// The other animation reports end here, each having chosen a state first. They differ in how
    /// they choose it: fixed, from the block's kind or from its cover.
    /// </summary>
    public void PlayAnimation(uint blockID, QvUIBlockAnimationState animationState, float delayTime, QvUIBlockObjectType target = QvUIBlockObjectType.None) =>
        Queue<QvPuzzleRenderProcessorDataPlayBlockAnimation>(delayTime)?.Set(blockID, animationState, target);

    /// <summary>
    /// A sound is an event, too: it waits for its delay in the same queue as the pictures, and the
    /// board counts as directing meanwhile.
    /// </summary>
    public override void PlaySound(string clipName, float delayTime) => Queue<QvPuzzleRenderProcessorDataPlaySound>(delayTime)?.SetClipName(clipName);
}
