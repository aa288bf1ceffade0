using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace QvCore.Tests.Board;

public sealed class MatchingFinderTest
{
    [Fact]
    public void The_moves_are_the_swaps_that_leave_a_match()
    {
        for (uint seed = 1; seed <= 300; seed++)
        {
            var game = new BoardWithGenerator(". . . . . . / . . . O . . / . x . . . . / . . . . . . / . . . . . .", seed, colors: 4);
            game.Generator.FillBlocks(game.Finder, false);
            game.Board.ClearProcessFlagsAllBlocks();
            List<string> expected = FindSwapsByTrying(game);
            var found = game.Finder.FindPossibleMatchInfoAllCheckOverlapCoord(0, 6, 0, 5)
                .Select(move => NameSwap(move.SrcCell, move.DestCell)).Distinct().Order().ToList();

            Assert.Equal(expected, found);
            Assert.Equal(expected.Count > 0, game.Finder.IsExistMatchDepthFindAll(0, 6, 0, 5));
            Assert.Equal(expected.Count > 0, game.Finder.GetPossibleMatchCount(0, 6, 0, 5) > 0);
        }
    }

    [Theory]
    [InlineData("R R R", 0, 0, QVBlockMatchType.Line3, "1,0 2,0")]
    [InlineData("R R R", 1, 0, QVBlockMatchType.Line3, "1,0 -1,0")]
    [InlineData("R R R", 2, 0, QVBlockMatchType.Line3, "-1,0 -2,0")]
    [InlineData("R / R / R / R", 0, 1, QVBlockMatchType.Line4, "0,-1 0,1 0,2")]
    [InlineData("R R / R R", 1, 1, QVBlockMatchType.Line2x2, "-1,0 -1,-1 0,-1")]
    [InlineData("R R R R R", 2, 0, QVBlockMatchType.Line5, "-1,0 -2,0 1,0 2,0")]
    [InlineData("G R G / R R R / G R G", 1, 1, QVBlockMatchType.Cross5, "1,0 -1,0 0,-1 0,1")]
    [InlineData("R R R / G R G / G R G", 1, 2, QVBlockMatchType.Tree5, "-1,-2 1,-2 0,-1 0,-2")]
    [InlineData("R R R / R G G / R G G", 0, 2, QVBlockMatchType.RightAngle5, "0,-1 0,-2 1,-2 2,-2")]
    [InlineData("R R wR", 0, 0, QVBlockMatchType.Line3, "1,0 2,0")]                 // a cover does not keep a block from matching
    [InlineData("R R S", 0, 0, QVBlockMatchType.Line3, null)]
    public void A_shape_stands_around_a_cell(string board, int x, int y, QVBlockMatchType shape, string? offsets)
    {
        var game = new BoardWithGenerator(board);
        List<QVCoordinate>? match = game.Finder.GetMatchFinderAt((int)shape)!.FindMatchBlock(new QVCoordinate(x, y), BlockType.Red);
        Assert.Equal(offsets, match == null ? null : string.Join(' ', match.Select(offset => $"{offset.x},{offset.y}")));
    }

    [Theory]
    [InlineData("R G / G Y", "")]
    [InlineData("Ro G* / G Y", "0,0>1,0 Line2 1100")]                               // one record of the merge, not two
    [InlineData("G Ro Y Y / R G R- R", "1,0>1,1 Line4 1001; 0,1>1,1 Line3 1")]                       // the larger shape of one swap
    [InlineData("R R G R / G Y R B", "2,1>2,0 Line4 0; 3,0>2,0 Line3 0")]
    public void Moves_are_ranked(string board, string expected)
    {
        var game = new BoardWithGenerator(board);
        var moves = game.Finder.FindPossibleMatchInfoAllCheckOverlapCoord(0, game.Board.EndX, 0, game.Board.EndY)
            .Select(move => $"{move.SrcCell.x},{move.SrcCell.y}>{move.DestCell.x},{move.DestCell.y} {move.MatchType} {move.MatchImportantPoint}");
        Assert.Equal(expected, string.Join("; ", moves));
    }

    [Fact]
    public void A_line_is_found_once_at_its_first_cell()
    {
        var game = new BoardWithGenerator("G G G R / Y B Y R / B Y B R");
        var starts = new List<QVCoordinate>();
        game.Finder.FindMinimumMatchCoordList(0, 4, 0, 3, starts);

        Assert.Equal([new QVCoordinate(0, 0), new QVCoordinate(3, 0)], starts);
        Assert.True(game.Board.GetBlock(3, 0)!.IsIgnoreProcessBlock());
    }

    [Fact]
    public void The_moved_block_becomes_the_special_one_and_else_the_one_that_fell_last()
    {
        var game = new BoardWithGenerator("R wR R* R");
        List<QV3MBlock> match = [.. game.Board.BlockList];
        match[3].AddMovePath(2, default, default, false, -1);

        Assert.Same(match[0], game.Finder.FindMakeSpecielTargetBlock(new QVCoordinate(1, 0), new QVCoordinate(0, 0), match));
        Assert.Same(match[3], game.Finder.FindMakeSpecielTargetBlock(QVCoordinate.ErrorCoord, QVCoordinate.ErrorCoord, match));
        Assert.Null(game.Finder.FindMakeSpecielTargetBlock(new QVCoordinate(1, 0), new QVCoordinate(2, 0), match[1..3]));
    }

    [Fact]
    public void A_search_allocates_nothing()
    {
        var game = new BoardWithGenerator(". . . . . . . / . . . . . . . / . . . . . . . / . . . . . . . / . . . . . . .");
        game.Generator.FillBlocksUntilSpecialMatchPossile(game.Finder, false);
        Assert.Equal(0, Allocation.Of(() =>
        {
            for (int i = 0; i < 10; i++)
            {
                game.Finder.FindPossibleMatchInfoAllCheckOverlapCoord(0, 7, 0, 5);
                game.Finder.IsExistMatchDepthFindAll(0, 7, 0, 5);
                game.Finder.IsExistMatch(0, 7, 0, 5);
            }
        }));
    }

    private static List<string> FindSwapsByTrying(BoardWithGenerator game)
    {
        var swaps = new List<string>();
        foreach (QV3MBlock block in game.Board.BlockList.ToArray())
        {
            QVCoordinate from = block.GetCoord();
            foreach (QVCoordinate to in (QVCoordinate[])[from + new QVCoordinate(1, 0), from + new QVCoordinate(0, 1)])
            {
                QV3MBlock? other = game.Board.GetBlock(to);
                if (other == null || !block.IsPossibleSwapBlock() || !other.IsPossibleSwapBlock()) continue;

                game.Board.SwapBlock(from.x, from.y, to.x, to.y);
                if (game.Generator.CheckMatchForSettingBoard(from.x, from.y) || game.Generator.CheckMatchForSettingBoard(to.x, to.y)) swaps.Add(NameSwap(from, to));
                game.Board.SwapBlock(from.x, from.y, to.x, to.y);
            }
        }

        return [.. swaps.Order()];
    }

    private static string NameSwap(QVCoordinate a, QVCoordinate b) =>
        a.x + a.y < b.x + b.y ? $"{a.x},{a.y}-{b.x},{b.y}" : $"{b.x},{b.y}-{a.x},{a.y}";
}
