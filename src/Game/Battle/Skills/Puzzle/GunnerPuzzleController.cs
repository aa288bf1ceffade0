using Game.Battle.Units;
using QvCore.Puzzle.Common;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Installs a gatling below the marked enemy. It hits those in front of it, and harder the higher it has risen.</summary>
internal class GunnerPuzzleController(PuzzleSkill skill) : TurretPuzzleController(skill)
{
    protected override BlockTypeExt ExtType => BlockTypeExt.Special_Gatling;

    protected sealed override void Install()
    {
        var area = ((FieldUnit)Skill.StageManager.GetTargetInfo(0, 0).Enemy).Volume;
        float column = Skill.StageManager.ColumnWidth;
        int left = (int)(area.X / column);
        if ((FindCell(left, left + (int)(area.Width / column)) ?? FindCell(0, Board.BoardSizeX)) is { } cell) Board.ChangeBlockAt(cell, Gun, Source);
        else Board.MatchBlocks();
    }

    protected sealed override List<HitInfo> Shoot(QVCoordinate cell)
    {
        var targets = GetTargets(cell.x);
        List<HitInfo> hits = [];
        foreach (var function in Skill.Caster.ActiveSkill!.Functions)
        {
            var shot = function.Clone();
            var values = function.Values;
            bool isOfGun = function.Data.FunctionType == Skill.Function.Data.FunctionType;
            shot.SetValue(0, values[0] + (isOfGun ? GetBonus(cell.y, values[1], values[2]) : 0));
            hits.AddRange(Apply(shot, targets));
        }

        return hits;
    }

    protected virtual List<UnitBase> GetTargets(int x) => Skill.StageManager.GetGunTargets(x, isThrough: false);

    /// <summary>What the gun gains near the top of the board.</summary>
    private static float GetBonus(int row, float perRow, float onTop) => row switch
    {
        0 => (3 * perRow) + onTop,
        < 4 => (4 - row) * perRow,
        _ => 0,
    };

    /// <summary>An ordinary block in the lowest row that has one between two columns.</summary>
    private QVCoordinate? FindCell(int from, int to)
    {
        for (int y = Board.BoardSizeY - 1; y >= 0; y--)
        {
            List<QVCoordinate> cells = [];
            for (int x = from; x < to; x++)
            {
                if (Board.Can_ChangeBlockAt(x, y)) cells.Add(new QVCoordinate(x, y));
            }

            if (cells.Count > 0) return cells[Skill.StageManager.Dice.Next(cells.Count)];
        }

        return null;
    }
}
