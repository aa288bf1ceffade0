using System.Collections;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Skills.Puzzle;
using Game.Battle.Units;
using Game.Services;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <content>The helper's blocks and boosts.</content>
public partial class IngameStageManager
{
    private HelperInfluencer? _helper;

    /// <summary>Fires a boost of the helper at the one whom the player has chosen.</summary>
    /// <param name="isTrial">A lesson has asked for it: the boost stays with the helper.</param>
    public void UseBoost(SelectTargetContainer info, bool isTrial = false)
    {
        int slot = info.Params[0];
        if (_helper == null || _helper.LimitUse(slot)) return;
        if (Ended || TeamManager.HasFallenTeam || BattleState != eBattleState.CardTeamPhaseStart) return;
        if (!isTrial)
        {
            _helper.UseBoostSlot(slot);
            _log.CountBoost(slot);
        }

        OnBoostUsed((int)info.Id, slot);
        var use = StartRoutine(UseBoost(_helper, Tables.BoostCustomRepository.Get((int)info.Id), GetTargetInfo(0, info.TargetId)));
        StartRoutine(RunAsync(use, AsyncPostPriority.None));
    }

    /// <summary>The helper has fired one of the boosts that he brought.</summary>
    protected virtual void OnBoostUsed(int boostId, int slot) { }

    /// <summary>What follows a boost when no skill was under way with it.</summary>
    protected virtual IEnumerator PostUseBoost()
    {
        if (TeamManager.HasDeadTeam) yield return EndBattle();
    }

    /// <summary>The back key ends a choice that is open.</summary>
    public bool EndsChoice() => _helper?.EndsChoice() == true;

    private void AddHelper()
    {
        if (Setting.Helper == null) return;
        _helper = new HelperInfluencer(this, Setting.Helper);
        _stateController.AddObserver(_helper);
    }

    private IEnumerator UseBoost(HelperInfluencer helper, BoostCustomData boost, TargetInfo target)
    {
        var functions = boost.Functions;
        var group = new EnumeratorThread(this);
        foreach (var function in functions)
            group.Run(helper.StartFx(function.GetFxPath(0), IngameUtil.ApplyFunction(target, HitRecord.Helper, function)));
        CloseBoardWhenNobodyStands();
        group.Run(ShuffleBoard(target.Caster, functions));
        yield return group.Wait();
        RunDeadFx();
    }

    private IEnumerator ShuffleBoard(UnitBase caster, SkillFunctionCustomData[] functions)
    {
        if (!Array.Exists(functions, static function => function.Data.FunctionType == FunctionType.BoardShuffleManaHeal)) yield break;
        int round = CloseBoard();
        try
        {
            yield return PlayWithBoard(caster, functions);
        }
        finally
        {
            OpenBoard(round);
        }
    }

    /// <summary>After each fall the helper may add blocks, which are matched with the others.</summary>
    private void MakeHelperBlocks(Action goOn)
    {
        if (_helper == null || !_helper.MakeSpecialBlocks(out int count, out var from, out var type, out var extType))
        {
            goOn();
            return;
        }

        Match3GameSystem.MakeSpecialBlocks(
            count,
            0.2f,
            new SkillBlock(type, extType) { Value01 = (int)MakeSpecialBlockType.Helper },
            new SkillSource { StartWorldPosition = new QVVector3(from.X, from.Y, 0) });
    }
}
