/*
 * Grows webs and swamps by converting a block that is already on the board. Process_SpiderWeb and
 * ProcessSwamp both scan the board for sources with a free neighbour, let ChooseSpreadTarget draw
 * a source and then a cell, and change the block found there. HasCellToSpread and
 * ChooseSpreadTarget share FindSpreadTarget, so both agree on what counts as free.
 * Install_SpiderWebs_Random skips the neighbour search and covers blocks from anywhere on the
 * board.
 */
using ClipName = QvCore.Puzzle.Common.QVIngameSoundSystem.ClipName;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Spider webs and swamps: unless the player damaged one during the turn, one of them grows into a neighbouring cell.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    private const int FullWebHp = 2;
    private const int SwampHp = 2;
    private const float SwampGrowTime = 0.8f;

    /// <summary>
    /// The order matters as much as the rates: ChooseSpreadTarget adds them up in this order, and
    /// the last free entry sets the range of its draw.
    /// </summary>
    private static readonly CoordRateInfo[] SpreadOffsets =
    [
        new(0.1f, new QVCoordinate(0, -1)),
        new(0.25f, new QVCoordinate(-1, 0)),
        new(0.25f, new QVCoordinate(1, 0)),
        new(0.4f, new QVCoordinate(0, 1)),
    ];

    /// <returns>Whether a web grew into a new cell.</returns>
    public bool Process_SpiderWeb()
    {
        // Damage to a web stops the thickening below as well as the growth.
        if (_infoData.SpiderPropDamaged) return false;
        List<QV3MBlock> spreading = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (block.GetBlockCoveredType() != BlockCoveredType.SpiderWeb) continue;

            // A thin web thickens first.
            if (block.PropCurrHP < FullWebHp)
            {
                // Each thin web gains a point in the same pass, but the else keeps it from being a
                // source until a later call finds it at full strength.
                block.ModPropCurrHP(1);
                ShowBlock(block, 0);
            }
            else if (HasCellToSpread(block)) spreading.Add(block);
        }
        // Webs that only thickened also end here, with false and without the sound.
        if (spreading.Count == 0) return false;

        _render.PlaySound(ClipName.BLOCK_SPIDERWEB_INCREASE, 0);
        // The new web starts at 1, below FullWebHp, so it has to thicken before it can spread
        // itself.
        CoverWithWeb(ChooseSpreadTarget(spreading), 1);
        return true;
    }

    /// <returns>Whether a swamp grew into a new cell.</returns>
    public bool ProcessSwamp()
    {
        if (_infoData.SwampBlockDamaged) return false;
        List<QV3MBlock> swamps = _lists.GetCurrCacheBlockList();
        // Enclosed swamps cannot spread but stay in the first list, because the new swamp's
        // neighbours are looked up there.
        List<QV3MBlock> spreading = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (block.GetBlockTypeExt() != BlockTypeExt.Swamp) continue;
            swamps.Add(block);
            if (HasCellToSpread(block)) spreading.Add(block);
        }
        if (spreading.Count == 0) return false;

        QV3MBlock target = ChooseSpreadTarget(spreading);
        // The block object stays and only its state changes; the snapshot for the renderer is
        // taken after these steps so that it shows the swamp.
        target.InitHPInfo(SwampHp);
        target.ClearPropHPInfo();
        target.SetBlockType(BlockType.Gimmick);
        target.SetBlockTypeExt(BlockTypeExt.Swamp);
        _render.PlayUpdateBlockType(Snapshot(target), SwampGrowTime, false);
        _render.UpdateSwampNeighborInfo();
        _render.PlaySwampReplicate(target.GetCoord(), FindNeighbourCells(target.GetCoord(), swamps));
        return true;
    }

    /// <summary>Lays webs on random blocks that a web can grow into.</summary>
    public void Install_SpiderWebs_Random(int countToInstall)
    {
        List<QV3MBlock> targets = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (block.IsRuplicatePossibleTargetBlock()) targets.Add(block);
        }

        // Taking the first entries after the shuffle covers each block at most once; a count above
        // the number of targets covers them all.
        QVPuzzleUtil.Scramble(targets, _random);
        for (int i = 0; i < targets.Count && i < countToInstall; i++) CoverWithWeb(targets[i], FullWebHp);
    }

    private void CoverWithWeb(QV3MBlock block, int hp)
    {
        block.SetBlockTypeProp(BlockCoveredType.SpiderWeb);
        block.InitPropHPInfo(hp);
        ShowBlock(block, 0);
    }

    private bool HasCellToSpread(QV3MBlock block)
    {
        foreach (CoordRateInfo offset in SpreadOffsets)
        {
            if (FindSpreadTarget(block, offset) != null) return true;
        }
        return false;
    }

    /// <summary>
    /// Null means that the offset leads to no block or to one that cannot be taken over.
    /// </summary>
    private QV3MBlock? FindSpreadTarget(QV3MBlock block, CoordRateInfo offset)
    {
        QV3MBlock? target = BlockAt(block.GetCoord() + offset.Coord);
        return target != null && target.IsRuplicatePossibleTargetBlock() ? target : null;
    }

    /// <summary>Draws one of the blocks, each of which has a cell to spread to, and then that cell.</summary>
    private QV3MBlock ChooseSpreadTarget(List<QV3MBlock> spreading)
    {
        // The list must not be empty; both callers return before this when it is.
        QV3MBlock source = spreading[DrawIndex(spreading.Count)];

        // The rate of the last free neighbour scales the draw, not the sum of all: with four free neighbours the web never grows downwards.
        float lastRate = 0;
        foreach (CoordRateInfo offset in SpreadOffsets)
        {
            if (FindSpreadTarget(source, offset) != null) lastRate = offset.Rate;
        }

        // With only the left and lower cells free, lastRate is 0.4. A threshold of 0.2 stops at
        // the left cell (sum 0.25), one of 0.3 goes on to the lower cell (sum 0.65).
        float threshold = _random.GetRandomValueRate(lastRate);
        float sum = 0;
        QV3MBlock? target = null;
        foreach (CoordRateInfo offset in SpreadOffsets)
        {
            QV3MBlock? free = FindSpreadTarget(source, offset);
            if (free == null) continue;
            target = free;
            sum += offset.Rate;
            if (sum >= threshold) break;
        }
        // Not null, because HasCellToSpread accepted the source and the board has not changed
        // since.
        return target!;
    }

    /// <summary>
    /// The remainder keeps the index inside the list: a draw of 7 among 3 blocks gives 1.
    /// </summary>
    private int DrawIndex(int count) => (int)(_random.GetRandomValue() % count);

    private static List<QVCoordinate> FindNeighbourCells(QVCoordinate cell, List<QV3MBlock> blocks)
    {
        var cells = new List<QVCoordinate>(4);
        foreach (QV3MBlock block in blocks)
        {
            // The steps along both axes must add up to 1, which leaves out diagonal cells (2) and
            // the cell itself (0).
            QVCoordinate away = block.GetCoord() - cell;
            if (Math.Abs(away.x) + Math.Abs(away.y) == 1) cells.Add(block.GetCoord());
        }
        return cells;
    }
}
