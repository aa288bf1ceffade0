using Game.Board.Blocks;
using Game.Board.Effects;
using Game.Board.Events;
using Game.Board.States;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace Game.Board.Processors.Destruction;

/// <summary>Shows one hit on each block of a list: a cover or a sturdy block loses a point, any other block bursts or joins a new special one.</summary>
internal abstract class DestroyProcessor<TData> : ProcessorOf<TData>
    where TData : BlockListData
{
    protected void StartDestroyBlockDirect(BurstKind burst)
    {
        foreach (BlockSnapshot hit in Data.Blocks)
        {
            // Hits are shown by their delays, not in the order in which they fell: an earlier one may find its block gone.
            if (Blocks.GetRenderBlock(hit.ID) is { IsLeaving: false } block) DestroyBlock(block, hit, burst);
        }
    }

    private void DestroyBlock(QvRenderBlock block, in BlockSnapshot hit, BurstKind burst)
    {
        if (hit.IsWillMakeSpecialBlock) DirectMakeSpecialInfo(block, hit, block);
        else if (hit.Look.Cover != BlockCoveredType.None) DestroyHPPropBlock(block, hit.Look.Cover);
        else if (QV3MBlockUtil.IsHpBlockType(hit.Look.BlockTypeExt) && hit.Look.CurrHp > 1) DestroyHPBlock(block, hit);
        else if (Blocks.GetRenderBlock(hit.SpecialToMake?.TargetMakeSpecialBlockID ?? 0) is { } special) DirectMakeSpecialInfo(block, hit, special);
        else Services.RenderProcess.ShowFate(block, burst);
    }

    private void DestroyHPPropBlock(QvRenderBlock block, BlockCoveredType cover)
    {
        if (QV3MBlockUtil.IsUnbreakableCoveredType(cover)) return;

        BlockLook fate = Services.RenderProcess.FateOf(block);
        if (block.Look.PropCurrHP > (fate.Cover == BlockCoveredType.None ? 0 : fate.PropCurrHP)) block.ModPropHP(-1);
        var splinters = cover == BlockCoveredType.Chain ? QvPuzzleUIEffectType.ChainBlockHpDecrease : QvPuzzleUIEffectType.SpiderBlockHpDecrease;
        Services.RenderProcess.PlayCreateFx(splinters, block.UIWorldPosition, 0);
    }

    private static void DestroyHPBlock(QvRenderBlock block, in BlockSnapshot hit)
    {
        if (block.BlockTypeExt == hit.Look.BlockTypeExt && block.Look.CurrHp > 1) block.ModHP(-1);
        block.ThrowMud();
    }

    private static void DirectMakeSpecialInfo(QvRenderBlock block, in BlockSnapshot hit, QvRenderBlock target)
    {
        var special = new BlockLook(hit.SpecialToMake!.BlockType, hit.SpecialToMake.BlockExtType) { CurrHp = 1 };
        var args = new QvRenderBlockStateArgsMakeSpecialBlock(target, special, Tuning.m_MakeSpecialBlockStartDelayTime, Tuning.m_MakeSpecialBlockMoveTime);
        block.SetCurrentState(block.States.MakeSpecialBlock, args);
    }
}
