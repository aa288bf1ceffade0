using System.Collections;
using Game.Battle.Effects;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Units;
using Game.Settings;
using QvCore.Puzzle.Common;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <content>Skills of both sides, and the enemy whom the player has marked.</content>
public partial class IngameStageManager
{
    private long _curTarget;
    private int _puzzleSkills;

    /// <summary>A hero's skill is changing the board.</summary>
    public bool PuzzleProcessing => _puzzleSkills > 0;

    public TargetInfo GetTargetInfo(long casterId, long selectedId) => TeamManager.GetTargetInfo(casterId, selectedId, _curTarget);

    public bool CanUsePuzzleSkill(FunctionType functionType, BlockType blockType)
    {
        var board = Match3GameSystem.Board;
        return functionType switch
        {
            FunctionType.PuzzleSplashDamageNormalPct or FunctionType.PuzzleGatlingGun or FunctionType.PuzzleDamageNormalPct
                or FunctionType.PuzzleEnhancedGatlingGun or FunctionType.PuzzleBlockReinforceAndDestroy or FunctionType.PuzzleDevilArrowBlock
                or FunctionType.PuzzleVenakaVerticalHorizontalBlock => Has(BlockTypeExt.Normal),
            FunctionType.PuzzleAddMissileBlockAndDestroy => Has(BlockTypeExt.Normal) || Has(BlockTypeExt.Missile),
            FunctionType.PuzzleSoldierBlock or FunctionType.PuzzlePurpleWitchBlock => board.GetBlockCountByBlockType(BlockType.Purple, BlockTypeExt.Normal) > 0,
            FunctionType.PuzzleChangeRandomBlockColor => board.GetColoredBlockCount() > 0,
            _ => true,
        };

        bool Has(BlockTypeExt extType) => board.GetBlockTypeExtCount(extType) > 0;
    }

    public virtual IEnumerator UseEnemySkill(FieldUnit caster, ActiveSkillType skillType)
    {
        if (!caster.HasSkill(skillType, out var skill)) yield break;
        var info = GetTargetInfo(caster.UId, PullOutTarget().UId);
        var effects = ApplySkill(info, skillType, skill.Data);
        effects.RemoveAll(effect => effect.Hits.Count == 0);
        if (effects.Count > 0) yield return ShowSkill(caster, skillType, effects);
        PostUse(caster, skillType);
    }

    /// <summary>At whom an enemy aims its skill.</summary>
    protected virtual UnitBase PullOutTarget() => TeamManager.GetRandomUnit(TeamType.Card);

    /// <summary>Marks an enemy for everything that does not choose by itself. A second tap takes the mark away.</summary>
    protected virtual void SetTarget(long uId)
    {
        if (uId != _curTarget && TeamManager.GetUnitById(TeamType.Field, uId) is { IsHpZero: false } enemy)
        {
            _curTarget = uId;
            Show.MarkTarget(enemy);
        }
        else
        {
            ReleaseTarget();
        }
    }

    protected void ReleaseTarget()
    {
        _curTarget = 0;
        Show.MarkTarget(null);
    }

    /// <summary>What follows the last of the skills that the player has set going.</summary>
    protected virtual IEnumerator PostUseSkill()
    {
        if (TeamManager.HasDeadTeam)
        {
            yield return EndBattle();
            yield break;
        }

        foreach (var hero in TeamManager.GetAliveUnits(TeamType.Card)) hero.InvokePassiveCondition();
    }

    private void OnSetTarget(string text, long uId, long second, float third, float fourth) => SetTarget(uId);

    private void OnShowUnitInfo(string text, long uId, long second, float third, float fourth)
    {
        // A figure can be held while it leaves.
        var unit = TeamManager.GetUnitById(TeamType.Field, uId) ?? TeamManager.GetUnitById(TeamType.Card, uId);
        if (!Ended && unit != null) Show.ShowUnit(unit);
    }

    private void OnUnitDead(string text, long uId, long second, float third, float fourth)
    {
        if (uId == _curTarget) ReleaseTarget();
    }

    private void OnUseActiveSkillEvent(string text, long uId, long second, float third, float fourth)
    {
        // Who shall get up again is for the player to say, unless the battle plays by itself.
        if (_autoPlay == AutoPlayMode.Off && TeamManager.GetUnitById(TeamType.Card, uId) is { } hero && hero.CanUse(ActiveSkillType.Mana, out var skill, out _)
            && Array.Find(skill.Functions, static function => function.Data.FunctionType == FunctionType.InstantResurrection) is { } revival
            && revival.Data.FunctionTarget == FunctionTarget.OwnSelectedDead)
        {
            ShowFunctionTarget(UseFunctionCategory.Skill, uId, revival);
            return;
        }

        // Between two waves there is nobody to aim at.
        if (TeamManager.HasUnits(TeamType.Field)) UseActiveSkill(GetTargetInfo(uId, 0));
    }

    private void UseActiveSkill(TargetInfo info)
    {
        if (Ended || TeamManager.HasFallenTeam || BattleState != eBattleState.CardTeamPhaseStart) return;
        if (info.Caster.CanUse(ActiveSkillType.Mana, out var skill, out bool toastMsg))
        {
            bool isPuzzle = skill.Data.Data.Category == ActiveSkillCategory.Puzzle;
            var use = StartRoutine(isPuzzle ? UsePuzzleSkill(info, skill.Data) : UseHeroSkill(info, skill.Data));
            StartRoutine(RunAsync(use, isPuzzle ? AsyncPostPriority.UsePuzzleSkill : AsyncPostPriority.UseBasicSkill));
        }
        else if (toastMsg)
        {
            Show.Notify("Ingame_Toast_UnalbeSkillUse_Trigger");
        }
    }

    private IEnumerator UseHeroSkill(TargetInfo info, ActiveSkillCustomData skill)
    {
        info.Caster.UseMana();
        var effects = ApplySkill(info, ActiveSkillType.Mana, skill);
        CloseBoardWhenNobodyStands();
        yield return ShowSkill(info.Caster, ActiveSkillType.Mana, effects);
        PostUse(info.Caster, ActiveSkillType.Mana);
    }

    /// <summary>The board is closed until the skill has done its part.</summary>
    private IEnumerator UsePuzzleSkill(TargetInfo info, ActiveSkillCustomData skill)
    {
        int round = CloseBoard();
        try
        {
            info.Caster.UseMana();
            yield return ShowSkill(info.Caster, ActiveSkillType.Mana, ApplySkill(info, ActiveSkillType.Mana, skill));
            yield return PlayWithBoard(info.Caster, info.Caster.ActiveSkill!.Functions);
            PostUse(info.Caster, ActiveSkillType.Mana);
        }
        finally
        {
            OpenBoard(round);
        }
    }

    /// <returns>What <see cref="OpenBoard"/> needs to know.</returns>
    protected int CloseBoard()
    {
        _puzzleSkills++;
        SetPuzzleTouchMask(TouchMask.BattleState, enable: false);
        Show.SetTouch(BattleTouch.Targets);
        return _round;
    }

    protected void OpenBoard(int round)
    {
        _puzzleSkills--;
        if (round == _round) OpenBoardIfFree();
    }

    /// <summary>The player goes on, unless a skill still changes the board, no enemy stands or the time is up.</summary>
    protected void OpenBoardIfFree()
    {
        if (PuzzleProcessing || IsTimeUp || TeamManager.GetAliveUnits(TeamType.Field).Count == 0) return;
        SetPuzzleTouchMask(TouchMask.BattleState, enable: true);
        Show.SetTouch(BattleTouch.Everything);
    }

    /// <summary>The wave is won, or its boss will rise again. Moves and skills of meanwhile would hit nobody.</summary>
    private void CloseBoardWhenNobodyStands()
    {
        if (TeamManager.GetAliveUnits(TeamType.Field).Count > 0) return;
        SetPuzzleTouchMask(TouchMask.BattleState, enable: false);
        Show.SetTouch(BattleTouch.Targets);
    }

    /// <summary>Lets all functions of a skill act. Those that change the board are only shown: their effect does it.</summary>
    private static List<FxHits> ApplySkill(TargetInfo info, ActiveSkillType skillType, ActiveSkillCustomData skill)
    {
        var record = skillType == ActiveSkillType.Mana ? HitRecord.UnitSkill : HitRecord.UnitNormal;
        return [.. skill.Functions.Select(function => new FxHits(
            function.GetFxPath(info.Caster.CostumeMetaId),
            function.Data.FunctionTarget == FunctionTarget.Board ? [] : IngameUtil.ApplyFunction(info, record, function)))];
    }

    private IEnumerator ShowSkill(UnitBase caster, ActiveSkillType skillType, List<FxHits> effects)
    {
        yield return StartRoutine(caster.StartFx(skillType, effects));
        RunDeadFx();
        foreach (var hit in effects.SelectMany(static effect => effect.Hits)) yield return StartRoutine(Show.AnotherHit(hit));
    }

    private static void PostUse(UnitBase caster, ActiveSkillType skillType)
    {
        if (!caster.HasFunction<IFunctionPostUse>(out var functions)) return;
        foreach (var function in functions) function.Post(caster, skillType);
    }
}
