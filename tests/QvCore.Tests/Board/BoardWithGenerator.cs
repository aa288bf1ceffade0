using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.MatchingFinder;
using QvCore.Puzzle.Module.Message;
using QvCore.Random;

namespace QvCore.Tests.Board;

/// <summary>A board with its generator and finder, without the rest of a puzzle system.</summary>
internal sealed class BoardWithGenerator
{
    public BoardWithGenerator(string board, uint seed = 1, int colors = 5)
    {
        var clock = new HeadlessPuzzleClock();
        Board = BoardText.Create(board);
        Random = new QVPuzzleRandom(clock);
        Random.InitRandomSeed(seed);
        Finder = new QVBlockMatchingFinder(Board);
        Generator = new QVBlockGenerator(Board, Random, Info, new QVMessageDelivery(clock));
        for (int i = 0; i < colors; i++) Generator.GetBlockGeneratorInfo().AddBlockGenTypeInfo(BlockType.Red + i, BlockTypeExt.Normal, 0.2f);
        for (int x = 0; x < Board.EndX; x++) Board.SetSupplyType(x, Board.EndY - 1, SupplyType.Normal);
    }

    public QV3MBoard Board { get; }

    public QVPuzzleRandom Random { get; }

    public QvPuzzleInfoData Info { get; } = new();

    public QVBlockMatchingFinder Finder { get; }

    public QVBlockGenerator Generator { get; }

    /// <summary>The steps that a block went in the last fall.</summary>
    public static string PathOf(QV3MBlock block) => string.Join(' ', Enumerable.Range(0, block.GetMovePathLength()).Select(block.GetMovePath)
        .Select(step => $"{step.turn}:{step.sCoord.x},{step.sCoord.y}>{step.eCoord.x},{step.eCoord.y}{(step.IsSideSteped ? "/" : "")}"));
}
