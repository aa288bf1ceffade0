using Game.Battle.Hud;
using Game.Battle.Units;
using Game.Settings;
using Game.Shell;
using Game.Stories;
using QvMetaTable.Custom;

namespace Game.Battle.Flow;

/// <content>Automatic play, and the choice of whom something is for.</content>
public partial class IngameStageManager
{
    private FunctionTargetManager _functionTargetManager = null!;
    private AutoPlayMode _autoPlay;

    /// <summary>How far the battle plays by itself. The player's part of a turn belongs to the player only where it does not.</summary>
    public AutoPlayMode AutoPlay
    {
        get => _autoPlay;
        set
        {
            _autoPlay = value;
            SetPuzzleTouchMask(TouchMask.AutoMode, value == AutoPlayMode.Off);
        }
    }

    /// <summary>A lesson, a question or a guide lies over the battle. The sign of a row of battles does not count: it stays.</summary>
    private bool IsInterrupted
    {
        get
        {
            if (IngameScene == null) return false;
            var (lessons, popups) = (GameService.Instance.TutorialManager, GameService.Instance.PopupManager);
            return lessons.IsPlaying(TutorialType.InGame) || lessons.IsPlaying(TutorialType.Prologue) || (popups.GetTopPopup() is { } top && popups.CanDimmedClose(top));
        }
    }

    /// <summary>Marks everybody whom a skill or a boost can be for. The player's choice uses it.</summary>
    /// <returns>How many there are.</returns>
    public int ShowFunctionTarget(UseFunctionCategory category, long id, SkillFunctionCustomData function, params int[] param) =>
        _functionTargetManager.Show(category, id, function, TeamType.Card, param);

    internal void SelectTarget(SelectTargetContainer info)
    {
        // The choice may be the end of the lesson.
        bool isTrial = IngameScene != null && GameService.Instance.TutorialManager.IsPlaying(TutorialType.InGame);
        EventManager.FireEvent(HudEvents.SelectUseTarget);
        _functionTargetManager.Close();
        if (info.Category == UseFunctionCategory.Boost) UseBoost(info, isTrial);
        if (info.Category == UseFunctionCategory.Skill) UseActiveSkill(GetTargetInfo(info.Id, info.TargetId));
    }

    /// <summary>
    /// Uses the next skill that is ready. Where none is, it makes the move, or leaves that to the player. Asked anew in each frame, so that nothing
    /// that ends late or not at all can stop it.
    /// </summary>
    private void InvokeAutoPlay()
    {
        if (_autoPlay == AutoPlayMode.Off || _pendingTasks > 0 || BattleState != eBattleState.CardTeamPhaseStart || !Match3GameSystem.IsInputOpen) return;
        if (Ended || IsTimeUp || (_touchMask & TouchMask.BattleState) == 0 || TeamManager.HasDeadTeam || IsInterrupted) return;
        if (Array.Find(TeamManager.GetUnits(TeamType.Card), static hero => hero.CanUse(ActiveSkillType.Mana, out _, out _)) is { } ready)
        {
            ready.UseSkill(ActiveSkillType.Mana);
        }
        else if (_autoPlay == AutoPlayMode.Full)
        {
            StartMatchProcess();
            Match3GameSystem.ExecuteAutoPlayMatching();
        }
        else if (!Touchable)
        {
            SetPuzzleTouchMask(TouchMask.AutoMode, enable: true);
        }
    }

    private void OnToggleAutoPlay(string text, long mode, long second, float third, float fourth) => AutoPlay = (AutoPlayMode)mode;

    private void OnCloseTargets(string text, long first, long second, float third, float fourth) => _functionTargetManager.Close();
}
