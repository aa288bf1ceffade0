using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>Shuffles: the plain blocks of an area change places until no match stands ready and the player has a move.</summary>
internal sealed partial class QvPuzzleBlockProcess
{
    private const int MaxShuffles = 10000;
    private const int MaxShufflesInTurn = 20000;

    private readonly List<QV3MBlock> _shuffleBlocks = new(QV3MBlockDefines.MaxBlockCount);

    /// <summary>Shuffles a new board.</summary>
    /// <returns>Whether the area has enough plain blocks to shuffle.</returns>
    public bool ShuffleOnBoardSetting(int minX, int maxX, int minY, int maxY, bool withRender) =>
        ShuffleArea(minX, maxX, minY, maxY, withRender, MaxShuffles, out _);

    /// <summary>Shuffles because a hero skill asks for it.</summary>
    /// <inheritdoc cref="ShuffleOnBoardSetting"/>
    public bool ShuffleOnSkillUsing(int minX, int maxX, int minY, int maxY, bool withRender) =>
        ShuffleArea(minX, maxX, minY, maxY, withRender, MaxShuffles, out _);

    /// <summary>Shuffles between the player's moves, and tells the listeners when no arrangement with a move was found.</summary>
    /// <inheritdoc cref="ShuffleOnBoardSetting"/>
    public bool ShuffleWithFailMsg(int minX, int maxX, int minY, int maxY, bool withRender)
    {
        bool isShuffled = ShuffleArea(minX, maxX, minY, maxY, withRender, MaxShufflesInTurn, out bool hasGivenUp);
        if (hasGivenUp) _messages.Send(new QVMsgNotFoundMatchPossible { SuffleLoopCount = MaxShufflesInTurn });
        return isShuffled;
    }

    private bool ShuffleArea(int minX, int maxX, int minY, int maxY, bool withRender, int maxShuffles, out bool hasGivenUp)
    {
        _board.SetShuffleFlagAllBlocks(false);
        foreach (QV3MBlock block in FindBlocks(minX, maxX, minY, maxY)) block.SetShuffle(true);

        bool isShuffled = Shuffle();
        if (isShuffled && (_finder.CanShuffleMakeMove() || _finder.IsExistMatchDepthFindAll(minX, maxX, minY, maxY)))
        {
            int count = 0;
            while (count < maxShuffles && !IsPlayable(minX, maxX, minY, maxY))
            {
                Shuffle();
                count++;
            }
            hasGivenUp = count == maxShuffles;
        }
        else hasGivenUp = !_finder.IsExistMatchDepthFindAll(minX, maxX, minY, maxY);

        if (withRender) _render.PlayShuffleDirect(minX, maxX, minY, maxY, 0);
        _board.SetShuffleFlagAllBlocks(false);
        _lists.ClearCacheIndexAll();
        return isShuffled;
    }

    private bool IsPlayable(int minX, int maxX, int minY, int maxY) =>
        !_finder.IsExistMatch(minX, maxX, minY, maxY) && _finder.IsExistMatchDepthFindAll(minX, maxX, minY, maxY);

    /// <summary>Exchanges random pairs of the marked plain blocks. Fewer than three stay where they are.</summary>
    private bool Shuffle()
    {
        _shuffleBlocks.Clear();
        foreach (QV3MBlock block in _board.BlockList)
        {
            if (block.IsPossibleShuffleBlock()) _shuffleBlocks.Add(block);
        }
        if (_shuffleBlocks.Count < 3) return false;

        for (int i = 0; i < 2 * _board.BlockCount; i++)
        {
            QV3MBlock a = _shuffleBlocks[DrawIndex(_shuffleBlocks.Count)];
            QV3MBlock b = _shuffleBlocks[DrawIndex(_shuffleBlocks.Count)];
            if (a == b) continue;
            QVCoordinate cellA = a.GetCoord();
            QVCoordinate cellB = b.GetCoord();
            _board.SetBlock(cellA.x, cellA.y, b);
            _board.SetBlock(cellB.x, cellB.y, a);
        }
        return true;
    }
}
