using System.Diagnostics;
using Game.Battle.Flow;
using Game.Battle.Results;
using Game.Data;
using Game.Features.Decks;
using Game.Shell;
using Game.Ui.Levelups;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Routines;

namespace Game.Battle.Repeat;

/// <content>The four steps of each battle, and the waits between them.</content>
public sealed partial class RepeatBattleContent
{
    private const float LongestStep = 300;
    private const int Countdown = 3;

    private bool _isWaitSkipped;

    private static IngameStageManager? Battle => SceneController.GetCurScene() is IngameScene scene && scene != null ? scene.StageManager : null;

    private static bool IsInLobby => !SceneController.IsBusy && SceneController.GetCurScene()?.GetId() == SceneId.Lobby;

    private async Task StateLobbyToIngame()
    {
        CurrentState = State.LobbyToIngame;
        if (_view != null) _view.OnLoading();
        await Until(static () => IsInLobby);
        CheckAp();
        await Until(static () => PageManager.CurrentPage is { } page && page != null && page.GetId() == PageId.DeckSetup);
        CheckAp();
        if (RepeatBattleService.IsPlayerNeededNext) Stop(RepeatStop.Lesson);
        await NextFrame();
        var troop = OfScene<DeckSetupContent>();
        if (!troop.Processor.IsReadyForBattle(out var fail))
        {
            Stop(RepeatStop.Refused);
            fail?.Invoke();
            await NextFrame();
        }

        troop.StartBattle();
        await Until(static () => !SceneController.IsBusy && Battle != null);
    }

    /// <summary>A lost battle ends the run only if the player wants that.</summary>
    private async Task StateIngame()
    {
        CurrentState = State.Ingame;
        if (_view != null) _view.OnStartIngame();
        await Until(static () => Battle is { } battle && battle != null && (battle.Failed || (battle.Ended && IsResultSeen())), isShort: false);
        _repeatBattleService.CloseSettingPopup();
        if (Battle!.Failed && _repeatBattleService.IsStopOnFail)
        {
            Stop(RepeatStop.Defeat);
            return;
        }

        // A lost battle has cost as much as a won one, of which the service counts the price.
        if (Battle.Failed) ApUsed += DataManager.GameMode.NeedCurrencyCost;
        CurrentCount++;
        if (Mode.IsOverRequestCount(CurrentCount, ApUsed)) Stop(RepeatStop.Completed);
        UpdateCount();
    }

    /// <summary>Time to see how it went, and to stop. A run that ends here ends when the result is on the screen, so that its sum lies above it.</summary>
    private async Task StateWaitResultPopup()
    {
        CurrentState = State.WaitResultPopup;
        await Wait.Until(() => Battle == null || IsResultSeen() || (_stop & ~(RepeatStop.Completed | RepeatStop.Defeat)) != RepeatStop.None);
        if (_view != null) _view.OnFinishedIngame(isLost: Battle is { Failed: true });
        _isWaitSkipped = false;
        Pause(_isAsking);
        for (int left = Countdown; left >= 0; left--)
        {
            if (_view != null) _view.ShowCountdown(left);
            while (!_isWaitSkipped && PopupManager.GetTopPopup() is IngameResultPopup { IsComingIn: true }) await NextFrame();
            for (float passed = 0; passed < 1 && !_isWaitSkipped; passed += Time.Delta) await NextFrame();
        }

        // The player may have set less aside meanwhile.
        if (Mode.IsOverRequestCount(CurrentCount, ApUsed)) Stop(RepeatStop.Completed);
        await NextFrame();
    }

    private async Task StateIngameToLobby()
    {
        CurrentState = State.IngameToLobby;
        if (_view != null) _view.OnLoading();

        // The window of a new level goes with its battle, whether somebody has read it or not. Its presents are told at the end.
        if (Get<UserLevelupContent>() is { } level && level != null && !level.IsViewClose()) _repeatBattleService.AquiredClearRewards.AddRange(level.Rewards);
        if (SceneController.GetCurScene() is IngameScene scene && scene != null) scene.ToLobbyRepeatBattleMode();
        await Until(static () => IsInLobby);
    }

    private static bool IsResultSeen() => PopupManager.GetTopPopup() is IngameResultPopup popup && popup != null;

    /// <summary>The run ends where the energy does. The way to more of it opens by itself.</summary>
    private void CheckAp()
    {
        if (RepeatGameMode.IsEnoughAp) return;
        Stop(RepeatStop.NoEnergy);
        DataManager.Ap.OpenApChargingPopup(DataManager.GameMode.NeedCurrencyId, ChargeApOpenType.NotEnough);
        throw new OperationCanceledException();
    }

    /// <summary>Scenes load by the clock, not by the game's time.</summary>
    private async Task Until(Func<bool> condition, bool isShort = true)
    {
        long start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (isShort && Stopwatch.GetElapsedTime(start).TotalSeconds > LongestStep) Stop(RepeatStop.TooLong);
            await NextFrame();
        }
    }

    private async Task NextFrame()
    {
        if (_stop != RepeatStop.None || IsGone) throw new OperationCanceledException();
        await Wait.Frames(1);
    }
}
