using Game.Board.Blocks;
using Game.Board.States;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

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

    public override void UpdateRenderBlockRootActive(int startY, int endY)
    {
        foreach (QvRenderBlock block in RenderBlockManager.All) block.SetActiveRootObject(startY - 1 <= block.CoordY && block.CoordY <= endY);
    }

    public override void UpdateSwampNeighborInfo()
    {
        foreach (QvRenderBlock block in RenderBlockManager.All)
        {
            if (block.BlockTypeExt == BlockTypeExt.Swamp) block.JoinSwamps();
        }
    }

    /// <summary>
    /// Shows what has become of a block that was struck. The rules have finished their step by now, so they know: mostly it is gone,
    /// but a cover may have saved it, or the same step has made a special block of it.
    /// </summary>
    internal void ShowFate(QvRenderBlock block, BurstKind burst)
    {
        BlockLook fate = Board.GetBlockByID(block.ID) is { } ruled ? BlockLook.Of(ruled) : BlockLook.Empty;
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
