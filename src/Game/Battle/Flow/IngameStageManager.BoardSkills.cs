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

    /// <summary>The enemies above a gun, which like every block hits nobody below a gap.</summary>
    /// <param name="isThrough">Whether those behind others count.</param>
    internal List<UnitBase> GetGunTargets(int x, bool isThrough) => isThrough ? GetThroughTargetUnits(x, OneColumn) : GetTargetUnits(x, OneColumn);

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
                if (round != _round) yield break;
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
