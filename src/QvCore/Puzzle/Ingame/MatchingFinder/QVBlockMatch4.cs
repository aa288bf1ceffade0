namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>Four in a line; it makes a stripe.</summary>
internal sealed class QVBlockMatch4(QV3MBoard board) : QVBlockMatchBase(board, QVBlockMatchType.Line4, Patterns, BlockTypeExt.Horizontal)
{
    private static readonly MatchPattern[] Patterns = MatchPattern.Turned(
        [
            new((1, 0), (2, 0), (3, 0)),
            new((-1, 0), (1, 0), (2, 0)),
        ]);

    /// <summary>Four in a row make a vertical stripe, four in a column a horizontal one.</summary>
    private protected override BlockTypeExt GetSpecialExt(QVCoordinate target, BlockType blockType) =>
        CountInRow(target, -1, blockType) + CountInRow(target, 1, blockType) > 2 ? BlockTypeExt.Vertical : BlockTypeExt.Horizontal;

    private int CountInRow(QVCoordinate target, int step, BlockType blockType)
    {
        int count = 0;
        for (int x = target.x + step; Board.GetBlock(x, target.y) is { } block && block.GetBlockType() == blockType; x += step) count++;

        return count;
    }
}
