using QvCore.Puzzle.Ingame;

namespace QvCore.Tests.Board;

public sealed class FallTest
{
    [Fact]
    public void Blocks_rise_to_the_top_row_and_new_ones_enter_below()
    {
        var game = new BoardWithGenerator(". / R / G / .");
        QV3MBlock red = game.Board.GetBlock(0, 1)!;
        QV3MBlock green = game.Board.GetBlock(0, 2)!;

        Assert.True(game.Generator.FullStepDown());
        Assert.Equal([red, green], [game.Board.GetBlock(0, 0), game.Board.GetBlock(0, 1)]);
        Assert.Equal("0:0,1>0,0", BoardWithGenerator.PathOf(red));
        Assert.Equal("0:0,14>0,3 1:0,3>0,2", BoardWithGenerator.PathOf(game.Board.GetBlock(0, 2)!));
        Assert.Equal("1:0,14>0,3", BoardWithGenerator.PathOf(game.Board.GetBlock(0, 3)!));
        Assert.False(game.Generator.FullStepDown());
    }

    [Fact]
    public void Around_a_box_blocks_step_aside_from_the_right_and_next_time_from_the_left()
    {
        var game = new BoardWithGenerator("R . Y / G O B / P P P");
        foreach (string path in (string[])["0:2,1>1,0/", "0:0,1>1,0/"])
        {
            game.Generator.FullStepDown();
            Assert.Equal(path, BoardWithGenerator.PathOf(game.Board.GetBlock(1, 0)!));
            game.Board.SubBlock(game.Board.GetBlock(1, 0));
        }
    }

    [Fact]
    public void A_column_that_its_own_blocks_will_fill_takes_no_others()
    {
        var game = new BoardWithGenerator("R . Y / G . B / P B P / P B P");
        game.Generator.FullStepDown();

        Assert.StartsWith("1:1,1>1,0", BoardWithGenerator.PathOf(game.Board.GetBlock(1, 0)!).Split(' ', 2)[1]);
        Assert.Equal("", BoardWithGenerator.PathOf(game.Board.GetBlock(0, 0)!) + BoardWithGenerator.PathOf(game.Board.GetBlock(2, 0)!));
    }

    [Fact]
    public void Without_a_block_to_make_the_fall_ends()
    {
        var game = new BoardWithGenerator(". . / R G", colors: 0);

        Assert.True(game.Generator.FullStepDown());
        Assert.Equal(BoardText.Tidy("R G / . ."), BoardText.Write(game.Board));
        Assert.False(game.Generator.FullStepDown());
    }
}
