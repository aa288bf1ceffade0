using System.Collections;
using Game.Battle.Skills.Puzzle;
using Game.Battle.Units;
using QvMetaTable.Custom;

namespace Game.Battle.Flow;

/// <content>Skills that play with the board.</content>
public partial class IngameStageManager
{
    private long _lastBoardSkillId;
    private bool _isBoardTaken;

    /// <summary>Waited for at the end of a turn, as the blows of all blocks are.</summary>
    internal void RunBlockFx(IEnumerator show) => _blockFxThread.Run(show);

    /// <summary>
    /// The enemies above a gun's own column. Where nobody stands there, it turns to the nearest column with somebody, to the left if both sides are as near:
    /// a hero's skill is never wasted on a gap.
    /// </summary>
    /// <param name="isThrough">Whether those behind others count.</param>
    internal List<UnitBase> GetGunTargets(int x, bool isThrough)
    {
        for (int away = 0; away < Match3GameSystem.BoardSizeX; away++)
        {
            var targets = GetAbove(x - away);
            if (targets.Count == 0) targets = GetAbove(x + away);
            if (targets.Count > 0) return targets;
        }

        return [];

        List<UnitBase> GetAbove(int column) => isThrough ? GetThroughTargetUnits(column, OneColumn) : GetTargetUnits(column, OneColumn);
    }

    /// <summary>Lets a hero's skill do all that it does to the board. Only one plays with it at a time.</summary>
    private IEnumerator PlayWithBoard(UnitBase caster, SkillFunctionCustomData[] functions)
    {
        int round = _round;
        foreach (var function in functions)
        {
            if (FxPuzzleControllerBase.Create(new PuzzleSkill(this, caster, function, --_lastBoardSkillId)) is not { } controller) continue;
            while (_isBoardTaken && round == _round) yield return null;
            if (round != _round || TeamManager.HasDeadTeam) yield break;
            _isBoardTaken = true;
            try
            {
                yield return controller.Prepare();
                bool isAtRest = false;
                _driver!.BeginSkill(controller.Answer, () =>
                {
                    isAtRest = true;
                    controller.End();
                });
                controller.Begin();
                while (round == _round && !(isAtRest && controller.FinishedFx)) yield return null;
                yield return _blockFxThread.Wait();
            }
            finally
            {
                _isBoardTaken = false;
            }
        }
    }
}
