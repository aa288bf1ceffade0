/*
 * Gathers the butterflies in Begin, swaps them upwards one by one in Execute and reports on exit
 * whether anything moved. Both lists outlive a run, so Begin has to empty them.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Every butterfly flies one row up and changes places with the block above it, when that block can move.</summary>
internal sealed class QvPuzzleProcessorButterFlyBlockMove(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.ButterflyMove, parts)
{
    private readonly List<QV3MBlock> _butterflies = [];
    private readonly List<QV3MBlock> _movedBlocks = [];

    private protected override void Begin(QvPuzzleProcessorArgs? args)
    {
        _movedBlocks.Clear();
        _butterflies.Clear();
        for (int i = 0; i < Board.BlockCount; i++)
        {
            QV3MBlock block = Board.BlockList[i];
            if (!block.IsIgnoreProcessBlock() && block.GetBlockTypeExt() == BlockTypeExt.ButterFly) _butterflies.Add(block);
        }
    }

    private protected override bool Execute()
    {
        foreach (QV3MBlock butterfly in _butterflies)
        {
            // Read only now, since an earlier swap may have moved this butterfly.
            QVCoordinate from = butterfly.GetCoord();
            QV3MBlock? above = Board.GetBlock(from.x, from.y - 1);
            // SwapBlock stands last because it changes the board; a refused swap records nothing.
            if (above == null || !above.IsFallBlock() || !Board.SwapBlock(from.x, from.y, from.x, from.y - 1)) continue;
            AddMoved(above);
            AddMoved(butterfly);
        }

        if (_movedBlocks.Count == 0) return false;
        RenderProcess.PlaySound(QVIngameSoundSystem.ClipName.BLOCK_BUTTERFLY_MOVE, 0);

        // A block that two butterflies have moved is shown once, on its way to the last cell.
        foreach (QV3MBlock block in _movedBlocks) RenderProcess.PlayMoveBlockCoordDirect(block.GetID(), block.GetCoord().x, block.GetCoord().y);
        return false;
    }

    private void AddMoved(QV3MBlock block)
    {
        // With butterflies at (3,5) and (3,4), the upper one handled first, the block from (3,3)
        // goes to (3,4) and then (3,5). It is listed once, so one animation takes it straight to
        // (3,5).
        if (!_movedBlocks.Contains(block)) _movedBlocks.Add(block);
    }

    private protected override void Do_Exit() =>
        Messages.Send(new QVMsgEndButterflyBlockMoveProcess { IsSuccess = _movedBlocks.Count > 0, DestroyedBlockCount = 0 });
}
