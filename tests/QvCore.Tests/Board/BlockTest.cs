using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;

namespace QvCore.Tests.Board;

public sealed class BlockTest
{
    // By number, so that an extension that moves in its enumeration is found, too: stage maps and messages hold the numbers.
    [Theory]
    [InlineData(nameof(QV3MBlock.IsMatchExtType), "1-10 19 22 23 25-31 33-35")]
    [InlineData(nameof(QV3MBlock.IsHpBlock), "0-10 15-19 22 23 25-35")]
    [InlineData(nameof(QV3MBlock.IsUseTurnBlock), "6 8-14 20 21 24 26 30 31")]
    [InlineData(nameof(QV3MBlock.IsDestroyByTurnBlock), "8-13 20 21 24")]
    [InlineData(nameof(QV3MBlock.IsZeroTurnProcessBlock), "11-14 20 21 24 30 31")]
    [InlineData(nameof(QV3MBlock.IsInstallTurnProcessBlock), "11 12 20 21 24")]
    [InlineData(nameof(QV3MBlock.IsFallBlock), "0-15 17 19-35")]
    [InlineData(nameof(QV3MBlock.IsMergeableBlock), "2-5")]
    [InlineData(nameof(QV3MBlock.IsPossibleSelectActiveBlock), "2-5 34 35")]
    [InlineData(nameof(QV3MBlock.IsRuplicatePossibleTargetBlock), "0-10 15-17 19 22 23 25-35")]
    public void An_extension_decides_what_a_block_can_do(string predicate, string extensions)
    {
        var expected = extensions.Split(' ').Select(range => range.Split('-').Select(int.Parse).ToArray())
            .SelectMany(range => Enumerable.Range(range[0], range[^1] - range[0] + 1)).Select(number => (BlockTypeExt)number);
        var actual = Enumerable.Range(0, (int)BlockTypeExt.VenakaHorizontal + 1).Select(number => (BlockTypeExt)number).Where(ext =>
        {
            var block = new QV3MBlock();
            block.SetBlockInfo(BlockType.Red, ext, BlockCoveredType.None, 1, 0);
            return (bool)typeof(QV3MBlock).GetMethod(predicate)!.Invoke(block, null)!;
        });
        Assert.Equal(expected, actual);
    }

    [Theory]
    [InlineData(BlockDamagedByAroundType.ColorBlue, BlockType.Blue, true)]
    [InlineData(BlockDamagedByAroundType.ColorPurple, BlockType.Blue, false)]       // the two enumerations order the colours differently
    [InlineData(BlockDamagedByAroundType.ColorPurple, BlockType.Purple, true)]
    [InlineData(BlockDamagedByAroundType.AnyBlock, BlockType.Gold, true)]
    [InlineData(BlockDamagedByAroundType.None, BlockType.Blue, false)]
    public void A_box_is_hit_by_neighbours_of_its_colour(BlockDamagedByAroundType damagedBy, BlockType destroyed, bool isHit)
    {
        var box = new QV3MBlock();
        box.SetBlockInfo(BlockType.Gimmick, BlockTypeExt.Box, BlockCoveredType.None, 5, 0);
        box.SetBlockDamagedByAroundType(damagedBy);
        Assert.Equal(isHit, box.IsPossibleDamageByArroundBlockDestroyed(destroyed));

        box.SetBlockTypeProp(BlockCoveredType.Chain);
        Assert.False(box.IsPossibleDamageByArroundBlockDestroyed(destroyed));
    }

    [Fact]
    public void Hit_points_end_at_0()
    {
        var block = new QV3MBlock();
        block.InitHPInfo(3);
        block.ModCurrHP(-5);
        Assert.Equal((0, 3), (block.CurrHp, block.MaxHp));
    }
}
