using Game.Battle.Flow;
using Game.Battle.Units;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvMetaTable.Defines;

namespace Journey.Tests.Afternoon;

/// <summary>How somebody looks at a board who has listened to the lessons: for large matches right below the enemies, in colours that hurt them.</summary>
/// <param name="dice">What is overlooked, and how well the rest is judged.</param>
internal sealed class BoardEye(Random dice)
{
    private const double Overlooked = 0.25, Misjudged = 0.25;
    private const double Beside = 0.25, WithoutHero = 0.2, Strong = 1.5, Weak = 0.7;

    private QV3MBoard _board = null!;
    private double[,] _worth = new double[0, 0];

    /// <summary>The move that looks best. The same cell twice is a tap.</summary>
    public (QVCoordinate From, QVCoordinate To)? Choose(IngameStageManager battle)
    {
        _board = battle.Match3GameSystem.Board;
        Weigh(battle);
        var moves = FindMoves().ToList();
        if (moves.Count == 0) return null;
        var seen = moves.FindAll(_ => dice.NextDouble() > Overlooked);
        var best = (seen.Count > 0 ? seen : moves).MaxBy(move => move.Worth * (1 + ((dice.NextDouble() - 0.5) * 2 * Misjudged)));
        return (best.From, best.To);
    }

    private static bool Beats(ColorType one, ColorType other) => (one, other) is (ColorType.Red, ColorType.Green) or (ColorType.Green, ColorType.Blue) or (ColorType.Blue, ColorType.Red)
        or (ColorType.Yellow, ColorType.Purple) or (ColorType.Purple, ColorType.Yellow);

    /// <summary>What a block of each kind is worth in each column.</summary>
    private void Weigh(IngameStageManager battle)
    {
        int columns = battle.Match3GameSystem.BoardSizeX;
        float width = 2f * QvPuzzleDefines.INGAME_BOARD_SIZE_X / columns;
        _worth = new double[columns, (int)BlockType.MaxCount];
        var enemies = battle.TeamManager.GetAliveUnits(TeamType.Field).OfType<FieldUnit>().ToList();
        var heroes = battle.TeamManager.GetAliveUnits(TeamType.Card);
        foreach (var type in (BlockType[])[BlockType.Red, BlockType.Green, BlockType.Blue, BlockType.Yellow, BlockType.Purple])
        {
            var color = Enum.Parse<ColorType>($"{type}");
            double own = heroes.Exists(hero => hero.ColorType == color) ? 1 : WithoutHero;
            for (int x = 0; x < columns; x++)
            {
                var above = enemies.Where(enemy => enemy.Volume.X < (x + 1) * width && enemy.Volume.MaxX > x * width).MinBy(static enemy => enemy.Volume.Center.Y);
                double hit = above == null ? Beside : Beats(color, above.ColorType) ? Strong : Beats(above.ColorType, color) ? Weak : 1;
                if (above != null && above.CurrentTurn <= 1) hit *= 1.2;
                _worth[x, (int)type] = own * hit;
            }
        }
    }

    private IEnumerable<(QVCoordinate From, QVCoordinate To, double Worth)> FindMoves()
    {
        int columns = _worth.GetLength(0), rows = _board.MaxHeight;
        for (int y = 0; y < rows; y++)
            for (int x = 0; x < columns; x++)
            {
                if (_board.GetBlock(x, y) is not { } block) continue;
                if (block.IsPossibleSelectActiveBlock()) yield return (new(x, y), new(x, y), WorthOfTap(x, y, block));
                if (!block.IsPossibleSwapBlock()) continue;
                foreach (var (toX, toY) in ((int, int)[])[(x + 1, y), (x, y + 1)])
                {
                    if (_board.GetBlock(toX, toY) is not { } other || !other.IsPossibleSwapBlock()) continue;
                    double worth = block.IsMergeableBlock() && other.IsMergeableBlock() ? 14 : WorthOfSwap(x, y, toX, toY);
                    if (worth > 0) yield return (new(x, y), new(toX, toY), worth);
                }
            }
    }

    private double WorthOfTap(int x, int y, QV3MBlock block)
    {
        int columns = _worth.GetLength(0), rows = _board.MaxHeight;
        double all = 0;
        switch (block.GetBlockTypeExt())
        {
            case BlockTypeExt.Horizontal:
                for (int i = 0; i < columns; i++) all += At(i, y, i);
                return all + 1;
            case BlockTypeExt.Vertical:
                for (int i = 0; i < rows; i++) all += At(x, i, x);
                return all;
            case BlockTypeExt.Missile:
                return 2.5;
            default:
                return 6;
        }

        double At(int column, int row, int worthAt) => _board.GetBlock(column, row) is { } one ? _worth[worthAt, (int)one.GetBlockType()] : 0;
    }

    private double WorthOfSwap(int x, int y, int toX, int toY)
    {
        var burst = new HashSet<(int, int)>();
        double extra = Add(toX, toY, KindAt(x, y)) + Add(x, y, KindAt(toX, toY));
        return burst.Sum(cell => _worth[cell.Item1, (int)Swapped(cell.Item1, cell.Item2)]) + (burst.Count > 0 ? extra : 0);

        BlockType Swapped(int column, int row) => (column, row) == (x, y) ? KindAt(toX, toY) : (column, row) == (toX, toY) ? KindAt(x, y) : KindAt(column, row);

        double Add(int atX, int atY, BlockType kind)
        {
            if (kind is < BlockType.Red or > BlockType.Blue) return 0;
            var across = Line(1, 0);
            var down = Line(0, 1);
            double special = 0;
            if (across.Count >= 3) burst.UnionWith(across);
            if (down.Count >= 3) burst.UnionWith(down);
            int longest = Math.Max(across.Count, down.Count);
            if (longest >= 5) special = 5;
            else if (across.Count >= 3 && down.Count >= 3) special = 3;
            else if (longest == 4) special = 2.5;
            foreach (var (cornerX, cornerY) in ((int, int)[])[(atX, atY), (atX - 1, atY), (atX, atY - 1), (atX - 1, atY - 1)])
            {
                (int, int)[] square = [(cornerX, cornerY), (cornerX + 1, cornerY), (cornerX, cornerY + 1), (cornerX + 1, cornerY + 1)];
                if (!Array.TrueForAll(square, cell => Swapped(cell.Item1, cell.Item2) == kind)) continue;
                burst.UnionWith(square);
                special = Math.Max(special, 1.5);
            }

            return special;

            List<(int, int)> Line(int stepX, int stepY)
            {
                List<(int, int)> line = [(atX, atY)];
                for (int i = 1; Swapped(atX + (i * stepX), atY + (i * stepY)) == kind; i++) line.Add((atX + (i * stepX), atY + (i * stepY)));
                for (int i = 1; Swapped(atX - (i * stepX), atY - (i * stepY)) == kind; i++) line.Add((atX - (i * stepX), atY - (i * stepY)));
                return line;
            }
        }
    }

    private BlockType KindAt(int x, int y) => _board.GetBlock(x, y) is { } block && QV3MBlockUtil.IsMatchBlockType(block.GetBlockType()) ? block.GetBlockType() : BlockType.None;
}
