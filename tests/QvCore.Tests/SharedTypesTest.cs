/*
 * Checks small helpers that the puzzle shares: turning and measuring coordinates, sorting without
 * reordering equals, and turning a drag into commands.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.Command;
using QvCore.Puzzle.Ingame.IngameScene;

namespace QvCore.Tests;

public sealed class SharedTypesTest
{
    /// <summary>
    /// A quarter turn maps (x, y) to (y, -x), so (1, 0) becomes (0, -1); 270 degrees maps it to
    /// (-y, x).
    /// </summary>
    [Theory]
    [InlineData(2, 1, 0, 2, 1)]
    [InlineData(1, 0, 90, 0, -1)]
    [InlineData(2, 1, 180, -2, -1)]
    [InlineData(2, 1, 270, -1, 2)]
    public void An_offset_turns(int x, int y, float degrees, int turnedX, int turnedY) =>
        Assert.Equal(new QVCoordinate(turnedX, turnedY), QVCoordinate.Rotate(new QVCoordinate(x, y), degrees));

    /// <summary>
    /// Both results are the larger of the two offsets plus 1: 0 + 1 and 4 + 1.
    /// </summary>
    [Fact]
    public void A_cell_is_at_distance_1_from_itself()
    {
        Assert.Equal(1, QVCoordinate.Distance(new QVCoordinate(3, 4), new QVCoordinate(3, 4)));
        Assert.Equal(5, QVCoordinate.Distance(new QVCoordinate(0, 0), new QVCoordinate(3, 4)));
    }

    [Fact]
    public void Sorting_keeps_the_order_of_equals()
    {
        var random = new System.Random(1);
        // 200 items share 9 keys, so many are equal, and Place remembers where each one stood.
        // OrderBy is stable and can therefore serve as the measure.
        List<(int Key, int Place)> list = [.. Enumerable.Range(0, 200).Select(place => (random.Next(9), place))];
        var expected = list.OrderBy(item => item.Key).ToList();
        StableSort.Sort(list, (a, b) => a.Key - b.Key);
        Assert.Equal(expected, list);
    }

    [Fact]
    public void One_drag_asks_for_a_swap_with_every_block_that_it_crosses()
    {
        var commands = new List<(QvInputCommandType, uint, uint)>();
        var input = new QvPlayerInputController(command => commands.Add((command.CommandType, command.Value1, command.Value2)));
        // Without a source this sends nothing, and neither does a swap of block 1 with itself. The
        // source stays 1 for the whole drag, so blocks 2 and 3 are both paired with it.
        input.Swap(5);
        input.SetSwapSrcID(1);
        input.Swap(1);
        input.Swap(2);
        input.Swap(3);
        input.SelectBlock(4);

        Assert.Equal(
            [(QvInputCommandType.SrcSelectSwapBlock, 1, 0), (QvInputCommandType.SwapBlock, 1, 2), (QvInputCommandType.SwapBlock, 1, 3), (QvInputCommandType.SelectBlock, 4, 0)],
            commands);
    }
}
