using Game.Board.Blocks;
using Game.Board.States;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;

namespace Game.Board;

/// <summary>What is done to the drawn blocks at once: building them, and keeping them true to the rules' board.</summary>
public sealed partial class QvClientRenderProcess
{
    /// <summary>How often a block had to be put right after the events had been shown. Only an event that failed or was skipped raises it.</summary>
    internal int RepairCount { get; private set; }

    public override void SettingRenderBlockList()
    {
        RenderBlockManager.ClearAllRenderBlock();
        RenderBlockManager.InitRenderBlockContainerInCoord();
        foreach (QV3MBlock block in Board.BlockList) Put(RenderBlockManager.CreateRenderBlock(block.GetID()), block);
        UpdateSwampNeighborInfo();
    }

    public override void ClearRenderBlockAll() => RenderBlockManager.ClearAllRenderBlock();

    public override void SetRenderBlockType(QV3MBlockExtInfo blockInfo) => RenderBlockManager.GetRenderBlock(blockInfo.ID)?.SetBlockInfo(BlockLook.Of(blockInfo));

    /// <summary>Draws blocks that cannot be chosen in grey.</summary>
    public void SetCantSelectBlock(IEnumerable<QV3MBlock>? blocks)
    {
        foreach (QV3MBlock block in blocks ?? []) RenderBlockManager.GetRenderBlock(block.GetID())?.SetActiveSelectLocker(true);
    }

    public override void UpdateRenderBlockRootActive(int startY, int endY)
    {
        foreach (QvRenderBlock block in RenderBlockManager.All) block.SetActiveRootObject(startY - 1 <= block.CoordY && block.CoordY <= endY);
    }

    /// <returns>Seconds. 0 for a block that is not drawn.</returns>
    public float GetRenderBlockObjectAnimationLength(uint id, QvUIBlockObjectType objectType, QvUIBlockAnimationState state) =>
        RenderBlockManager.GetRenderBlock(id)?.GetBlockObjectAnimationLength(objectType, state) ?? 0;

    public override void UpdateSwampNeighborInfo()
    {
        foreach (QvRenderBlock block in RenderBlockManager.All)
        {
            if (block.BlockTypeExt == BlockTypeExt.Swamp) block.JoinSwamps();
        }
    }

    /// <summary>
    /// What the block will be when all waiting events have been shown. The rules finish a step before any of it is seen, and begin the
    /// next only afterwards. Events come by their delays, not in the order in which they happened, so none may lead past this.
    /// </summary>
    internal BlockLook FateOf(QvRenderBlock block) => Board.GetBlockByID(block.ID) is { } ruled ? BlockLook.Of(ruled) : BlockLook.Empty;

    /// <summary>Ends a block that was struck, unless a cover has saved it or the same step has made a special block of it.</summary>
    internal void ShowFate(QvRenderBlock block, BurstKind burst)
    {
        BlockLook fate = FateOf(block);
        if (fate.IsDrawn) block.ChangeTo(fate);
        else block.SetCurrentState(block.States.Burst, burst);
    }

    /// <summary>Whenever the board comes to rest it must be the rules' board, whatever went wrong on the way.</summary>
    private void CatchUpWithRules()
    {
        foreach (QV3MBlock ruled in Board.BlockList)
        {
            if (RenderBlockManager.GetRenderBlock(ruled.GetID()) is not { } block || block.Shows(ruled)) continue;
            RepairCount++;
            Log.Warning($"The block at {ruled.GetCoord()} was drawn as {block.Look} at {block.Coord}, but is {BlockLook.Of(ruled)}.");
            Put(block, ruled);
        }
    }

    private void Put(QvRenderBlock block, QV3MBlock ruled)
    {
        RenderBlockManager.SetRenderBlockInCoord(block, ruled.GetCoord());
        block.ResetInfo();
        block.SetBlockInfo(BlockLook.Of(ruled));
        block.SetVisible(block.Look.IsDrawn);
    }
}
