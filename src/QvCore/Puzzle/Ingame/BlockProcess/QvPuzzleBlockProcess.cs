using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.MatchingFinder;
using QvCore.Puzzle.Ingame.RenderProcess;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>
/// The rules that change the board: matches, special blocks, merges, gimmicks, skills and shuffles.
/// Every operation runs to its end at once; the delays that it hands out only let the presentation and the listeners follow in order.
/// </summary>
/// <remarks>Lists that it returns are scratch lists: read them at once, the next step reuses them.</remarks>
internal sealed partial class QvPuzzleBlockProcess
{
    private readonly QvPuzzleBlockListCache _lists = new();
    private readonly QV3MBoard _board;
    private readonly QvPuzzleInfoData _infoData;
    private readonly QvRenderProcess _render;
    private readonly QVBlockMatchingFinder _finder;
    private readonly QVPuzzleRandom _random;
    private readonly QVMessageDelivery _messages;
    private readonly QvPuzzlePropertyData _timing;

    public QvPuzzleBlockProcess(QV3MBoard board, QvPuzzleInfoData puzzleInfoData, QvRenderProcess renderProcess,
        QVBlockMatchingFinder blockFinder, QVPuzzleRandom random, QVMessageDelivery messageDelivery, QvPuzzlePropertyData timing)
    {
        _board = board;
        _infoData = puzzleInfoData;
        _render = renderProcess;
        _finder = blockFinder;
        _random = random;
        _messages = messageDelivery;
        _timing = timing;
    }

    /// <summary>Forgets everything that belongs to the board played so far.</summary>
    public void ResetInfo()
    {
        ClearContainerAll();
        ClearMatchedProcessListAll();
        _hintIndex = 0;
    }

    private void ClearContainerAll()
    {
        _hintCells.Clear();
        _matchStartCells.Clear();
        _lists.ClearCacheIndexAll();
    }

    /// <summary>Ends a step that handled input: every block may be hit and matched again.</summary>
    public void ClearIgnoreMatchFalseFlagAllBlocksAndModified()
    {
        _board.ClearProcessFlagsAllBlocks();
        _lists.ClearCacheIndexAll();
    }

    /// <summary>Ends a match step.</summary>
    public void ProcessPostBlockProcessAndClearFlagAll() => ClearIgnoreMatchFalseFlagAllBlocksAndModified();

    private QV3MBlock? BlockAt(QVCoordinate cell) => _board.GetBlock(cell);

    /// <summary>The blocks of an area column by column, each from the top down.</summary>
    private List<QV3MBlock> FindBlocks(int startX, int endX, int startY, int endY)
    {
        List<QV3MBlock> blocks = _lists.GetCurrCacheBlockList();
        for (int x = startX; x < endX; x++)
        {
            for (int y = startY; y < endY; y++) AddBlockAt(x, y, blocks);
        }
        return blocks;
    }

    private List<QV3MBlock> FindActiveBlocks() => FindBlocks(_board.StartX, _board.EndX, _board.StartY, _board.EndY);

    private void AddBlockAt(int x, int y, List<QV3MBlock> blocks)
    {
        QV3MBlock? block = _board.GetBlock(x, y);
        if (block != null) blocks.Add(block);
    }

    private QV3MBlockExtInfo Snapshot(QV3MBlock block, float delayTime = 0) => _board.CreateBlockExtInfo(block, delayTime);

    private void ShowBlock(QV3MBlock block, float delayTime) => _render.PlayUpdateBlockType(Snapshot(block), delayTime, true);

    /// <summary>An uncovered special block: it fires when something destroys it or the player taps it.</summary>
    private static bool IsLiveSpecial(QV3MBlock block) => !block.IsCoveredBlock() && block.IsDestroyPossibleSpecialBlock();

    /// <summary>An area effect passes over cannons and gatlings. A rotating cannon that it reaches turns by one step.</summary>
    private bool PassesOver(QV3MBlock block, float delayTime)
    {
        if (block.IsPossibleDamageBySpecialBlockEffects()) return false;
        if (block.IsIncreaseValue2OnDamage()) TurnCannon(block, delayTime);
        return true;
    }

    private void TurnCannon(QV3MBlock block, float delayTime)
    {
        block.ModGimmickCurrValue02(1);
        ShowBlock(block, delayTime);
    }
}
