using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.IngameData;

namespace QvCore.Tests.Board;

public sealed class BoardTest
{
    [Fact]
    public void A_board_that_was_played_on_is_as_good_as_a_new_one()
    {
        var board = new QV3MBoard();
        board.InitBoardInfo(9, 10);
        foreach (QV3MBlock block in board.BlockList)
        {
            QvPuzzleUtil.SetBlockSettingInfo(block, new QVIngameSettingBlockInfo(
                0, 0, BlockType.Gimmick, BlockTypeExt.EnemyCanon, 7, BlockCoveredType.Chain, 2, BlockDamagedByAroundType.ColorRed, 5));
            block.SetIgnoreMatchBlock(true);
            block.AddMovePath(1, default, default, false, -1);
            block.SetMergegMark();
        }

        board.SwapBlock(0, 0, 5, 5);
        board.InitBoardInfo(7, 5);

        var fresh = new QV3MBoard();
        fresh.InitBoardInfo(7, 5);
        Assert.Equal(Describe(fresh), Describe(board));
    }

    [Fact]
    public void Ids_go_with_the_blocks()
    {
        QV3MBoard board = BoardText.Create("R G / . B");
        Assert.False(board.MoveBlock(0, 0, 1, 0));              // not onto a block
        Assert.False(board.MoveBlock(0, 1, 0, 0));              // no empty one
        Assert.False(board.MoveBlock(0, 0, -1, 0));
        Assert.True(board.MoveBlock(0, 0, 0, 1));
        Assert.True(board.SwapBlock(0, 1, 1, 1));
        Assert.True(board.SubBlock(board.GetBlock(1, 0)));
        Assert.False(board.SubBlock(board.GetBlock(1, 0)));

        Assert.Equal(BoardText.Tidy(". . / B R"), BoardText.Write(board));
        Assert.Equal([3u, 2u, 4u, 1u], board.BlockList.ToArray().Select(block => block.GetID()));
        Assert.Equal(new QVCoordinate(1, 1), board.GetBlockCoordByID(1));
        Assert.Equal(QVCoordinate.ErrorCoord, board.GetBlockCoordByID(9));
    }

    [Fact]
    public void A_swamp_knows_its_neighbours()
    {
        QV3MBoard board = BoardText.Create("M M R / R M R");
        board.GetBlock(1, 1)!.ModCurrHP(-1);

        Assert.Null(board.GetNeighborSwampBlockInfo(2, 0));
        Assert.Equal([[0, 0, 0], [0, 2, 0], [0, 2, 1]], board.GetNeighborSwampBlockInfo(0, 0));
    }

    // Gimmicks that count turns must not begin with none, or they are gone after the first turn.
    [Theory]
    [InlineData(BlockType.Red, BlockTypeExt.Normal, 1, 0)]
    [InlineData(BlockType.Gimmick, BlockTypeExt.Stone, 7, 0)]
    [InlineData(BlockType.Red, BlockTypeExt.ColorBomb, 1, 3)]
    [InlineData(BlockType.Red, BlockTypeExt.ColorClown, 1, 3)]
    [InlineData(BlockType.Red, BlockTypeExt.ColorBerry, 1, 3)]
    [InlineData(BlockType.Gimmick, BlockTypeExt.EnemyCanon, 7, 4)]
    [InlineData(BlockType.Gimmick, BlockTypeExt.Special_EnhancedGatling, 7, 4)]
    public void A_block_of_the_stage_map_has_its_values(BlockType type, BlockTypeExt ext, int hp, int turns)
    {
        var block = new QV3MBlock();
        QvPuzzleUtil.SetBlockSettingInfo(block, new QVIngameSettingBlockInfo(0, 0, type, ext, 7, BlockCoveredType.SpiderWeb, 2));

        Assert.Equal((hp, hp, turns, turns, 2), (block.CurrHp, block.MaxHp, block.CurrRemainTurn, block.GimmickMaxTurn, block.PropCurrHP));
    }

    private static string Describe(QV3MBoard board)
    {
        var texts = new List<string>();
        foreach (QV3MBlock block in board.BlockList)
        {
            QV3MBlockExtInfo info = board.CreateBlockExtInfo(block, 0);
            texts.Add(string.Join(' ', typeof(QV3MBlockExtInfo).GetProperties().Select(property => property.GetValue(info)))
                + block.IsIgnoreMatchBlock() + block.GetMergePoint() + block.GetMovePathLength());
        }

        return string.Join('\n', texts);
    }
}
