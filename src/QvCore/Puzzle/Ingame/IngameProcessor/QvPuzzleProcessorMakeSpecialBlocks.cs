/*
 * Collects the ordinary blocks that are free, scrambles them, and changes as many from the front
 * of the list as the arguments ask for. The board data changes at once, within a single step,
 * while the presentation receives a growing delay for each block. Execute then returns true, so
 * the phase stays open for a further step before the end message goes out.
 */
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Turns random ordinary blocks into special blocks.</summary>
internal sealed class QvPuzzleProcessorMakeSpecialBlocks(QvPuzzleProcessorParts parts)
    : QvPuzzleTaskProcessor(QvPuzzleProcessorType.MakeSpecialBlocks, parts)
{
    private static readonly BlockType[] RandomColors = [BlockType.Red, BlockType.Green, BlockType.Purple, BlockType.Yellow, BlockType.Blue];

    private static readonly BlockTypeExt[] RandomSpecials = [BlockTypeExt.Horizontal, BlockTypeExt.Vertical, BlockTypeExt.ColorGem, BlockTypeExt.Missile];

    private readonly List<QV3MBlock> _candidates = new(64);
    private QvPuzzleProcessorArgsMakeSpecialBlocks _args = null!;

    private protected override void Begin(QvPuzzleProcessorArgs? args) => _args = (QvPuzzleProcessorArgsMakeSpecialBlocks)args!;

    private protected override bool Execute()
    {
        FindCandidates();
        float delay = _args.Source.StartDelayTime;
        // The shorter limit wins: with 3 candidates and a MakeCount of 5, three blocks change.
        for (int i = 0; i < _candidates.Count && i < _args.MakeCount; i++)
        {
            QV3MBlock block = _candidates[i];
            // The mark keeps later candidate searches from picking this block while it is set.
            block.SetIgnoreProcessBlock(true);

            // The extension is drawn before the colour.
            BlockTypeExt ext = _args.Block.BlockTypeExt == BlockTypeExt.Random01 ? RandomSpecials[Random.GetRandomRangeInt(0, 3)] : _args.Block.BlockTypeExt;
            // Both draws use the index of the last entry as upper bound, so a change to either
            // array needs a matching bound here.
            BlockType type = _args.Block.BlockType == BlockType.Random ? RandomColors[Random.GetRandomRangeInt(0, 4)] : _args.Block.BlockType;
            block.SetBlockType(type);
            block.SetBlockTypeExt(ext);
            block.InitHPInfo(1);
            block.InitGimmickValue(0, _args.Block.Value01, _args.Block.Value02);

            // Added before use, so with a start delay of 1 and 0.5 per block the first shows at
            // 1.5 and the second at 2.
            delay += _args.SecondsPerBlock;
            RenderProcess.PlayChangeSpecialBlock(_args.Source.ChunkType, Board.CreateBlockExtInfo(block, 0), _args.Source.StartWorldPosition, delay);
        }

        return true;
    }

    private void FindCandidates()
    {
        _candidates.Clear();
        for (int i = 0; i < Board.BlockCount; i++)
        {
            QV3MBlock block = Board.BlockList[i];
            if (block.IsNormalBlock() && !block.IsIgnoreProcessBlock()) _candidates.Add(block);
        }

        QVPuzzleUtil.Scramble(_candidates, Random);
    }

    /// <summary>
    /// The message repeats the request, so a random extension is reported as Random01 and not as
    /// the one drawn.
    /// </summary>
    private protected override void Do_Exit() =>
        Messages.Send(new QVMsgEndMakeSpecialBlocks { makeCount = _args.MakeCount, value = _args.Block.Value01, BlockTypeExt = _args.Block.BlockTypeExt });
}
