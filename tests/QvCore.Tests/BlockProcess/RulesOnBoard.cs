using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.BlockProcess;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.MatchingFinder;
using QvCore.Puzzle.Module;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;
using QvCore.Random;

namespace QvCore.Tests.BlockProcess;

/// <summary>The block rules on a board that is given as text, with what they showed and what they told the listeners.</summary>
internal sealed class RulesOnBoard
{
    private const uint Seed = 7;

    private static readonly HeadlessPuzzleClock Clock = new();

    private readonly QVMessageDelivery _bus = new(Clock);
    private readonly List<QVMessagePacket> _messages = [];

    public RulesOnBoard(string board)
    {
        Board = BoardText.Create(board);
        Finder = new QVBlockMatchingFinder(Board);
        Rules = new QvPuzzleBlockProcess(Board, Info, Shown, Finder, Random, _bus, new QvPuzzlePropertyData());
        _bus.RegistReceiver<QVMessagePacket>(_messages.Add);
    }

    public QV3MBoard Board { get; }

    public QVBlockMatchingFinder Finder { get; }

    public QvPuzzleInfoData Info { get; } = new();

    public QVPuzzleRandom Random { get; } = NewRandom();

    public ShownEvents Shown { get; } = new();

    public QvPuzzleBlockProcess Rules { get; }

    /// <summary>Every block destroyed since the last call, in the order of the reports.</summary>
    public List<QVMsgBlockDestroyInfoList.BlockDestroyInfo> Destroyed => Messages<QVMsgBlockDestroyInfoList>().SelectMany(list => list.BlockDestroyInfos).ToList();

    public QV3MBlock this[int x, int y] => Board.GetBlock(x, y)!;

    /// <summary>The board's random numbers from the start.</summary>
    public static QVPuzzleRandom NewRandom()
    {
        var random = new QVPuzzleRandom(Clock);
        random.InitRandomSeed(Seed);
        return random;
    }

    public List<T> Messages<T>()
    {
        _bus.SendImmediateOnAllList();
        List<T> found = _messages.OfType<T>().ToList();
        _messages.RemoveAll(message => message is T);
        return found;
    }

    /// <summary>Makes a block a turn-counting gimmick that was there before this turn.</summary>
    public QV3MBlock Place(int x, int y, BlockTypeExt ext, int turns, int value02 = 0)
    {
        QV3MBlock block = this[x, y];
        block.SetBlockInfo(BlockType.Gimmick, ext, BlockCoveredType.None, 1, 0);
        block.InitGimmickValue(turns, value02, 0);
        block.CheckIsCreateTurnAndDoNotDecreaseTurnBlock();
        Info.Register_UseTurnBlock(block);
        return block;
    }

    public void Hit(QV3MBlock block)
    {
        Rules.DestroyBlockList([block], 0, EBlockDestroyReason.ThroughSkill, true);
        Rules.ClearIgnoreMatchFalseFlagAllBlocksAndModified();
    }

    public void AssertBoard(string expected) => Assert.Equal(BoardText.Tidy(expected), BoardText.Write(Board));
}
