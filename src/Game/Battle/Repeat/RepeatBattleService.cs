using System.Globalization;
using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Data;
using Game.Settings;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvEngine;
using QvEngine.Storage;

namespace Game.Battle.Repeat;

/// <summary>
/// Battles in a row, which the troop fights alone. It outlives the scenes between which such a run goes back and forth. Everybody else speaks to it:
/// whoever offers a run, who tells of a won battle, and who needs the player meanwhile.
/// </summary>
public sealed class RepeatBattleService : Component
{
    /// <summary>Until here the road is there to be learned.</summary>
    private const int LastStageByHand = 2000014;

    private RepeatBattleContent _repeatBattleContent = null!;
    private RepeatBattleSettingContent _repeatBattleSettingContent = null!;
    private Task _run = Task.CompletedTask;

    /// <summary>All that the battles of the run have brought.</summary>
    public List<RewardItem> AquiredClearRewards { get; } = [];

    /// <summary>The rules of the run, which the settings have chosen.</summary>
    public RepeatGameMode GameMode { get; private set; } = new(QvMetaTable.Defines.GameMode.Campaign);

    /// <summary>Whether the lobby goes on with the run.</summary>
    public bool KeepPlay { get; set; }

    public bool IsRepeatRunning => _repeatBattleContent != null && _repeatBattleContent.CurrentState != RepeatBattleContent.State.None;

    /// <summary>Whether no run is left of which the player has still to be told.</summary>
    public bool IsToldOf => _run.IsCompleted;

    /// <summary>Whether a battle of the run is under way.</summary>
    public bool IsFighting => _repeatBattleContent.IsFighting;

    public int CurrentCount => _repeatBattleContent.CurrentCount;

    public int LeftCount => GameMode.RequestCount - (GameMode.IsRoad ? _repeatBattleContent.ApUsed : CurrentCount);

    public bool IsStopOnFail
    {
        get => GetFlag("RepeatBattleStopOnFail");
        set => SetFlag("RepeatBattleStopOnFail", value);
    }

    public bool IsVibrateOnResult
    {
        get => GetFlag("RepeatBattleVibrateOnFinished");
        set => SetFlag("RepeatBattleVibrateOnFinished", value);
    }

    /// <summary>Only what the player has won by hand is repeated.</summary>
    public static bool IsPossibleRepeatBattleStage => Data.GameMode.GameMode switch
    {
        QvMetaTable.Defines.GameMode.Campaign => Data.Campaign.ClearedStage?.StageId > LastStageByHand,
        QvMetaTable.Defines.GameMode.Sky_Island => Data.SkyIsland.SkyIslandStageData is { } stage && Data.SkyIsland.ClearedStages.Contains(stage.Id),
        QvMetaTable.Defines.GameMode.Challenge_Tower => Data.ChallengeTower.GetClearedData(Data.ChallengeTower.CurrentPlayingStageId) != null,
        _ => false,
    };

    /// <summary>Whether the next battle of the road has something to explain or to tell, which is lost on somebody who does not look.</summary>
    public static bool IsPlayerNeededNext =>
        Data.GameMode.GameMode == QvMetaTable.Defines.GameMode.Campaign
        && Data.Campaign.ClearedStage?.NextStageId is { } next
        && (IsIngameTutorialInvokable(next) || GameService.Instance.StoryManager.IsStageStoryDue(next));

    /// <summary>Whether the last won stage of the road still has a lesson for town.</summary>
    public static bool IsOutGameTutorialInvokable =>
        Data.Campaign.ClearedStage is { } stage && GameService.Instance.TutorialManager.IsDueInTown(stage.StageId, isRepeating: false, out _);

    private static bool IsLastStage => Data.GameMode.GameMode == QvMetaTable.Defines.GameMode.Campaign && Data.Campaign.ClearedStage is { NextStageId: 0 };

    /// <summary>Whether a run could set off now.</summary>
    public static bool CanSetOff => ReasonToStay == null;

    /// <summary>The key of the text that says why no run can set off, or null.</summary>
    public static string? ReasonToStay =>
        IsLastStage ? "Contents_Btn_Last_Stage"
        : IsPlayerNeededNext ? "RepeatBattle_Toast_Msg_Lesson"
        : !IsPossibleRepeatBattleStage ? "RepeatBattle_Toast_Msg_Clear_Stage"
        : AutoPlayToggle.IgnoreCondition ? GameConfig.LockedMessage
        : null;

    private static DataManager Data => GameService.Instance.DataManager;

    public void OnInitialize()
    {
        _repeatBattleContent = GameObject.GetOrAdd<RepeatBattleContent>();
        _repeatBattleContent.Initialize(this);
        _repeatBattleSettingContent = GameObject.GetOrAdd<RepeatBattleSettingContent>();
        _repeatBattleSettingContent.Initialize(this);
        Clear();
    }

    /// <summary>Whether a stage of the road begins with a lesson.</summary>
    public static bool IsIngameTutorialInvokable(int campaignStageId)
    {
        var lessons = GameService.Instance.TutorialManager;
        return lessons.Invokable(TutorialType.Prologue, campaignStageId).IsInvokable || lessons.Invokable(TutorialType.InGame, campaignStageId).IsInvokable;
    }

    public void OpenSettingPopupOnDeckSetup()
    {
        Begin();
        _repeatBattleSettingContent.Open(null);
    }

    /// <summary>The battle is over already, so the way leads over the lobby.</summary>
    public void OpenSettingPopupOnIngameResultPopup()
    {
        Begin();
        _repeatBattleSettingContent.Open(static () =>
        {
            if (GameService.Instance.SceneController.GetCurScene() is IngameScene scene && scene != null) scene.ToLobbyRepeatBattleMode();
        });
    }

    /// <param name="actionOnClose">When the player is done with the settings.</param>
    public void OpenSettingPopupOnIngame(Action actionOnClose) => _repeatBattleSettingContent.Open(null, actionOnClose);

    public void CloseSettingPopup() => _repeatBattleSettingContent.OnEndContent();

    /// <summary>So much is still to be done, whatever has been done so far.</summary>
    public void AddRequestCount(int addRequestCount)
    {
        GameMode.RequestCount += addRequestCount - LeftCount;
        _repeatBattleContent.UpdateCount();
    }

    /// <summary>Sets off, unless the troop is on its way already.</summary>
    public void ApplyRepeatBattleSetting()
    {
        if (!IsRepeatRunning && GameMode.RequestCount > 0 && GameMode.CanStart) _run = _repeatBattleContent.StartRepeatGame();
    }

    /// <summary>A battle of the run was won. What it cost counts now: the next stage may cost more.</summary>
    public void OnIngameCleared(List<RewardItem>? clearRewards)
    {
        if (!IsRepeatRunning) return;
        AquiredClearRewards.AddRange(clearRewards ?? []);
        _repeatBattleContent.ApUsed += Data.GameMode.NeedCurrencyCost;
    }

    /// <summary>All that the run has brought so far: each thing once, with all that there is of it, the finest first.</summary>
    public List<RewardListItem.RewardListItemData> SumUpRewards()
    {
        var sums = UIUtils.GetRewardList(
        [
            .. AquiredClearRewards.GroupBy(static reward => (reward.Type, reward.MetaId)).Select(static same => new RewardItem
            {
                Type = same.Key.Type, MetaId = same.Key.MetaId, Amount = same.Sum(static reward => reward.Amount),
            }),
        ]);
        return [.. sums.OrderBy(static row => row.ItemData == null).ThenByDescending(static row => row.ItemData?.ItemGrade).ThenBy(static row => row.ItemData?.Id)];
    }

    public void OnWaveStart()
    {
        if (IsRepeatRunning) _repeatBattleContent.UpdateTooltipButtons();
    }

    public void Stop(RepeatStop reason)
    {
        if (!IsRepeatRunning) return;
        if (reason == RepeatStop.PlayerNeeded) KeepPlay = false;
        _repeatBattleContent.Stop(reason);
    }

    private void Begin()
    {
        var mode = Data.GameMode.GameMode;
        if (!RepeatGameMode.CanRepeat(mode)) throw new InvalidOperationException($"{mode} has no battles in a row.");
        Clear();
        GameMode = new RepeatGameMode(mode);
    }

    private void Clear()
    {
        _repeatBattleContent.Clear();
        AquiredClearRewards.Clear();
        GameMode.RequestCount = 0;
    }

    private static string KeyOf(string name) => string.Create(CultureInfo.InvariantCulture, $"{name}_{Data.User.UserId}");

    private static bool GetFlag(string name) => Preferences.GetInt(KeyOf(name)) > 0;

    private static void SetFlag(string name, bool value) => Preferences.SetInt(KeyOf(name), value ? 1 : 0);
}
