using QvCore.Puzzle.Common;
using QvCore.Puzzle.Maps;
using QvCore.Random;

namespace QvCore.Tests.Maps;

/// <summary>From a designer's text to the puzzle's settings.</summary>
public sealed class PuzzleMapReaderTest
{
    [Fact]
    public void Cells_queue_and_repeats_reach_the_settings()
    {
        const string Text = "# note\r\nR| stone3 x .\r\n\r\nBbox2 turret3 . . # why\r\n. . . Gbomb+web2\r\nqueue Y P-\r\nevery 3 turns 2 of oak2 Rfly\r\n";

        var map = PuzzleMapReader.Read("a.txt", Text).CreateSettingData().StageMapInfo;

        var cells = map.BlockInfoList;
        Assert.Equal((4, 3), (map.BorderSizeX, map.BorderSizeY));
        Assert.Equal(Enumerable.Range(0, 12), cells.Select(cell => cell.X + cell.Y * 4));
        Assert.Equal((BlockType.Red, BlockTypeExt.Vertical), (cells[0].BlockType, cells[0].BlockTypeExt));
        Assert.Equal((BlockType.Gimmick, BlockTypeExt.Stone, 3), (cells[1].BlockType, cells[1].BlockTypeExt, cells[1].Hp));
        Assert.Equal((BlockType.Unusable, BlockType.Empty), (cells[2].BlockType, cells[3].BlockType));
        Assert.Equal((BlockDamagedByAroundType.ColorBlue, 2), (cells[4].dmgByAroundBlockType, cells[4].Hp));
        Assert.Equal(3, cells[5].Value2);
        Assert.Equal((BlockTypeExt.ColorBomb, BlockCoveredType.SpiderWeb, 2), (cells[11].BlockTypeExt, cells[11].BlockCoveredType, cells[11].PropHp));
        Assert.Equal([BlockType.Yellow, BlockType.Purple], map.SupplyGenQueueList.Select(block => block.BlockType));
        Assert.Equal((3, 2), (map.RepeatBlockTurn, map.RepeatBlockCreateAmount));
        Assert.Equal([BlockTypeExt.Oak, BlockTypeExt.ButterFly], map.RepeatBlockList.Select(block => block.BlockTypeExt));
    }

    [Theory]
    [InlineData(". . rock", "'rock' is no block")]
    [InlineData(". .", "2 cells, the first has 3")]
    [InlineData(". . bomb", "needs a colour")]
    [InlineData(". . Rstone", "takes no colour")]
    [InlineData(". . stone4", "from 1 to 3")]
    [InlineData(". . .+web", "needs a block under it")]
    [InlineData(". . R+", "is no cover")]
    [InlineData("queue R box", "cannot enter")]
    [InlineData("every 0 turns 1 of R", "no number")]
    [InlineData("every 3 R", "Write it like this")]
    [InlineData("# no third row", "at least 3 rows")]
    public void A_fault_names_file_and_line(string thirdLine, string expected)
    {
        var fault = Assert.Throws<PuzzleMapException>(() => PuzzleMapReader.Read("a.txt", ". . .\n. . .\n" + thirdLine));

        Assert.StartsWith("a.txt(3): ", fault.Message);
        Assert.Contains(expected, fault.Message);
    }

    [Fact]
    public void A_fresh_map_has_a_block_in_every_cell_and_none_is_blue()
    {
        var random = new QVPuzzleRandom(new HeadlessPuzzleClock());
        random.InitRandomSeed(1);
        var map = new PuzzleMapData { RepeatTurn = 2 };

        map.UpdateSize(new QVCoordinate(9, 10), random);
        map.Initialize(random);

        Assert.Equal((8, 9, 0), (map.Blocks[^1].X, map.Blocks[^1].Y, map.RepeatTurn));
        Assert.Equal([BlockType.Red, BlockType.Green, BlockType.Purple, BlockType.Yellow], map.Blocks.Select(block => block.Type).Distinct().Order());
    }
}
