using Game.Battle.Hud;
using Game.Battle.Results;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Input;
using QvEngine.Platform;
using QvEngine.Routines;
using QvSdk;

namespace Game.Battle.Repeat;

/// <summary>
/// Leads through battles in a row: from the troop's page into battle, past its result, and back. Whatever asks for the end of it is heard at the
/// next wait, so that a run never stops half way through a step.
/// </summary>
public sealed partial class RepeatBattleContent : ContentBase
{
    private RepeatBattleService _repeatBattleService = null!;
    private IngameRepeatBattlePopup? _view;
    private RepeatStop _stop;

    /// <summary>A question or the settings are open.</summary>
    private bool _isAsking;

    /// <summary>Where the run is.</summary>
    public enum State
    {
        None,
        LobbyToIngame,
        Ingame,
        WaitResultPopup,
        IngameToLobby,
    }

    public State CurrentState
    {
        get;
        private set
        {
            field = value;
            GameLoop.WorksUnseen = value != State.None;
        }
    }

    /// <summary>Whether a battle is under way. When it ends, it counts as done.</summary>
    public bool IsFighting => CurrentState == State.Ingame && Battle is { Ended: false };

    /// <summary>Battles that are over.</summary>
    public int CurrentCount { get; private set; }

    /// <summary>Energy that its battles have cost.</summary>
    public int ApUsed { get; set; }

    private RepeatGameMode Mode => _repeatBattleService.GameMode;

    public void Initialize(RepeatBattleService repeatBattleService)
    {
        _repeatBattleService = repeatBattleService;
        NetworkHandler.OnNetworkExceptionAction -= HandleException;
        NetworkHandler.OnNetworkExceptionAction += HandleException;
    }

    public void Clear()
    {
        (CurrentCount, ApUsed) = (0, 0);
        CurrentState = State.None;
    }

    public void Stop(RepeatStop reason) => _stop |= reason;

    public void UpdateCount()
    {
        if (_view != null) _view.UpdateCount(CurrentCount);
    }

    /// <summary>The enemies of a wave stand on the field.</summary>
    public void UpdateTooltipButtons()
    {
        if (_view != null && Battle is { } battle && battle != null) _view.UpdateTooltipButtons(battle);
    }

    /// <summary>The run, from its first battle until the sum of what it has brought is on the screen.</summary>
    public async Task StartRepeatGame()
    {
        if (CurrentState != State.None || AutoPlayToggle.IgnoreCondition) return;
        Clear();
        _stop = RepeatStop.None;
        _repeatBattleService.KeepPlay = true;
        CurrentState = State.LobbyToIngame;
        GamePopupManager.Instance.OpenPopup(PopupId.IngameRepeatBattle, popup =>
        {
            _view = (IngameRepeatBattlePopup)popup;
            _view.OnInitialize(this);
            _view.StartRepeatBattle(Mode);
        }, isDimmedCloseable: false);
        try
        {
            while (!Mode.IsOverRequestCount(CurrentCount, ApUsed))
            {
                await StateLobbyToIngame();
                await StateIngame();
                await StateWaitResultPopup();
                await StateIngameToLobby();
            }
        }
        catch (OperationCanceledException)
        {
            // One of the reasons to stop. What they ask for comes below.
        }
        catch (Exception fault)
        {
            Log.Error("Battles in a row", fault);
        }

        var rewards = _repeatBattleService.SumUpRewards();
        int count = CurrentCount;
        OnEndContent();
        await Tell(rewards, count);
    }

    public override void OnEndContent()
    {
        // A battle that goes on keeps its pace.
        Pause(false);
        Clear();
        _repeatBattleService.KeepPlay = false;
        if (_view != null) _view.Close();
        _view = null;
        if (PopupManager.GetTopPopup() is IngameResultPopup result && result != null) result.UpdateRepeatBattleButtons();

        // A battle that is still undecided goes on by itself.
        if (Battle is not { Ended: false } && Scenes.Find<AutoPlayToggle>() is { } toggle && toggle != null) toggle.GiveBack();
    }

    /// <summary>Between two battles the countdown waits for the answer.</summary>
    public void AskStopByUser()
    {
        Pause(true);
        GamePopupManager.Instance.OpenMessagePopup_ConfirmCancel(
            Mode.Text("Campaign_Auto_Progress_Quit", "RepeatBattle_Quit_Title"), Mode.Text("Campaign_Auto_Progress_Notice_Quit", "RepeatBattle_Quit_Body"),
            LocalText.GetString("RepeatBattle_Popup_Btn_End"), LocalText.GetString("Common_Btn_Cancel"),
            () =>
            {
                Stop(RepeatStop.ByPlayer);
                Pause(false);
            },
            () => Pause(false));
    }

    public void OpenSetting()
    {
        Pause(true);
        _repeatBattleService.OpenSettingPopupOnIngame(() => Pause(false));
    }

    /// <summary>The player does not want to wait for the next battle.</summary>
    public void SkipWait() => _isWaitSkipped = true;

    private void HandleException(Exception error)
    {
        if (CurrentState != State.None) Stop(error is QvApiException ? RepeatStop.Refused : RepeatStop.Network);
    }

    private void Pause(bool isPaused)
    {
        _isAsking = isPaused;
        if (CurrentState == State.WaitResultPopup) Time.Scale = isPaused ? 0 : 1;
    }

    /// <summary>The story or the lesson that has ended the run comes first, and whatever follows it by itself.</summary>
    private async Task WaitUntilAllIsTold()
    {
        const int StillFrames = 30;
        for (int still = 0; still < StillFrames && !IsGone; still = IsQuiet() ? still + 1 : 0) await Wait.Frames(1);

        static bool IsQuiet() =>
            IsInLobby && GameService.Instance.TutorialManager.IsPlaying(TutorialType.None) && !TouchBlock.Reasons.Any()
            && GameService.Instance.EscapeManager.GetLastBackView() is Page;
    }

    /// <summary>The last battle's result comes first, with the new level that it may have brought. Floors and islands on the way have left theirs for now.</summary>
    private async Task WaitUntilAllIsSeen()
    {
        await Wait.Until(() => IsGone || Battle is not { IsResultShown: false });
        var levels = GameService.Instance.UserLevelupNotify;
        if (IsGone || levels.IsViewClose()) return;
        _ = levels.StartRoutine(levels.CO_ShowUserLevelup());
        await Wait.Until(() => IsGone || levels.IsViewClose());
    }

    private async Task Tell(List<RewardListItem.RewardListItemData> rewards, int count)
    {
        // Without a reason to stop there was no battle to fight.
        // Another run may set off while this one is told of.
        var stop = _stop;
        if (stop == RepeatStop.None || stop.HasFlag(RepeatStop.Restart)) return;

        // Between two scenes there is nothing on which it could be read, and a result comes in with a sound of its own.
        await Wait.Until(() => IsGone || (!SceneController.IsBusy && PopupManager.GetTopPopup() is not IngameResultPopup { IsComingIn: true }));
        if (IsGone) return;

        // A computer cannot buzz, but it can chime. That comes first, because all else waits for the player.
        if (!stop.HasFlag(RepeatStop.ByPlayer) && _repeatBattleService.IsVibrateOnResult) SoundManager.PlayUISound(SoundManager.Efx.UserLevelUp);
        if (rewards.Count > 0 && Mode.IsRoad && stop.HasFlag(RepeatStop.PlayerNeeded) && Battle == null) await WaitUntilAllIsTold();
        await WaitUntilAllIsSeen();
        if (IsGone) return;
        var sum = Task.CompletedTask;
        if (rewards.Count > 0)
        {
            string road = stop.HasFlag(RepeatStop.Lesson) ? "Campaign_Auto_Progress_Lesson" : "Campaign_Auto_Progress_Complete_Reward";

            // The lost battle that ends a run is not among those that are counted.
            sum = PopupManager.OpenRewardPopupWithMessage(
                Mode.Text("Campaign_Auto_Progress_Complete", "RepeatBattle_Popup_End_Repeat_Title"),
                stop.HasFlag(RepeatStop.Defeat) ? LocalText.GetStringFormat("RepeatBattle_Popup_End_Defeat_Body", count)
                    : Mode.Text(road, "RepeatBattle_Popup_End_Repeat_Body", count), rewards);
        }

        if (stop.HasFlag(RepeatStop.Network)) Say("RepeatBattle_Popup_End_Repeat_Title", "RepeatBattle_Popup_Close_Repeat_Body_Network");

        // After a request that failed nobody knows whether the stage has gone, and the player has read what went wrong.
        if ((stop & (RepeatStop.StageGone | RepeatStop.Refused | RepeatStop.Network)) == RepeatStop.StageGone && !Mode.IsRoad)
        {
            Say("RepeatBattle_Popup_Close_Repeat_Title", Mode.GameMode == QvMetaTable.Defines.GameMode.Sky_Island
                ? "RepeatBattle_Popup_Close_Repeat_Body_Skyisland"
                : "RepeatBattle_Popup_Close_Repeat_Body_Tower");
        }

        await sum;

        static void Say(string title, string body) => GamePopupManager.Instance.OpenMessagePopup(LocalText.GetString(title), LocalText.GetString(body), null);
    }
}
