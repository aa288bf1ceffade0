using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Maps;
using QvCore.Puzzle.QVMessagePack;
using QvCore.Tests.Puzzle;

namespace QvCore.Tests.Maps;

/// <summary>Plays the boards of content/Maps.</summary>
public sealed class ShippedMapsTest
{
    private const int GamesPerMap = 8;
    private const int TurnsPerGame = 25;

    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "Maps");

    /// <summary>All but the very first match, which is nine blocks with one move and no battle around them.</summary>
    public static TheoryData<string> Names =>
        [.. Directory.GetFiles(Folder, "*.txt").Select(file => Path.GetFileNameWithoutExtension(file)).Where(static name => name != "first_match")];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_board_starts_as_drawn_and_never_runs_out_of_moves(string name)
    {
        PuzzleMapData map = Read(name);
        var puzzle = new PuzzlePlayer();
        for (uint seed = 1; seed <= GamesPerMap; seed++)
        {
            puzzle.SettingIngame(map.CreateSettingData(), seed);
            foreach (MapBlock drawn in map.Blocks.Where(static block => block.Type != BlockType.Empty))
            {
                QV3MBlock block = puzzle.Board.GetBlock(drawn.X, drawn.Y)!;
                Assert.Equal((drawn.ExtType, drawn.coveredType), (block.GetBlockTypeExt(), block.GetBlockCoveredType()));
            }

            for (int turn = 1; turn <= TurnsPerGame; turn++)
            {
                puzzle.PlayTurn();
                Assert.False(puzzle.IsLost, $"No move is left after turn {turn} with seed {seed}.");
            }
        }

        Assert.Empty(puzzle.Errors);
    }

    [Theory]
    [InlineData("prologue_1", 2, 1, 2, 0, new BlockTypeExt[0])]
    [InlineData("prologue_2", 3, 1, 3, 0, new BlockTypeExt[0])]
    [InlineData("lesson_three", 3, 3, 3, 2, new BlockTypeExt[0])]
    [InlineData("lesson_four", 2, 3, 2, 2, new[] { BlockTypeExt.Vertical })]
    [InlineData("lesson_square", 4, 2, 3, 2, new[] { BlockTypeExt.Missile })]
    [InlineData("lesson_five", 3, 3, 3, 2, new[] { BlockTypeExt.ColorGem })]
    public void The_move_of_a_lesson_makes_what_it_teaches(string name, int x, int y, int toX, int toY, BlockTypeExt[] expected)
    {
        var made = new List<BlockTypeExt>();
        var puzzle = new PuzzlePlayer();
        puzzle.Received = packet =>
        {
            if (packet is QVMsgOnMakeSpecialBlock special) made.Add(special.BlockTypeExt);
        };
        puzzle.SettingIngame(Read(name).CreateSettingData(), 1);
        puzzle.BeginTurn();

        Assert.True(puzzle.InputProcessor.ProcessInputSwap(puzzle.IdAt(x, y), puzzle.IdAt(toX, toY)));
        puzzle.FinishTurn();

        Assert.Equal(expected, made);
    }

    private static PuzzleMapData Read(string name) => PuzzleMapReader.Read(name, File.ReadAllText(Path.Combine(Folder, name + ".txt")));
}
