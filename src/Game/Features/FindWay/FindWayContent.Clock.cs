/*
 * Runs the clock of a game and takes it from the last second to the result. Co_TimeProgress
 * advances once a frame, counts down either the game or the stampede, and ends in EndGame, which
 * sends the last report and asks the server for the result after the end animation. It shares the
 * score, combo and stampede fields with the taps. StartClock begins the routine anew after a
 * pause, so the time left lives in a field and not in the routine.
 */
using System.Collections;
using System.Globalization;
using Game.Data;
using Game.Lobby;
using Game.Requests;
using Game.Services.Sounds;
using Game.Shell;
using Game.Ui.Popups;
using QvApiModels.Event.Enums;
using QvApiModels.Mission.MiniGame;
using QvEngine;
using QvSdk.RsaAlgorithm;

namespace Game.Features.FindWay;

/// <content>The clock, the reports that go with it, and what comes when it has run out.</content>
public sealed partial class FindWayContent
{
    private const float CountdownSeconds = 5;
    private const float LogRequestTerm = 10;

    private float _currentLeftTime;
    private string _logTraceID = "";
    private float _logPlayTime;
    private int _logInputCount;
    private int _logCorrectCount;

    private void ResetLog() => (_logPlayTime, _logInputCount, _logCorrectCount) = (0, 0, 0);

    /// <summary>Counts the game's time, however many pictures of it are seen.</summary>
    private IEnumerator Co_TimeProgress()
    {
        int logs = 0;
        float lastTick = CountdownSeconds;
        while (_currentLeftTime > 0)
        {
            yield return null;
            if (_findingWayPage == null || !_findingWayPage.IsActiveAndEnabled)
            {
                // Whoever was led elsewhere has given up.
                CloseFindWay();
                yield break;
            }

            _logPlayTime += Time.Delta;
            // In a fresh game the first report goes out as soon as any time has passed, the next
            // ones once play time exceeds 10 and 20 seconds.
            if (_logPlayTime / LogRequestTerm > logs)
            {
                SendLog(false);
                logs++;
            }

            // A stampede holds the game's own clock, while the play time for the reports has
            // already been counted above.
            if (IsFeverTime)
            {
                _currentLeftFeverTime -= Time.Delta;
                if (_currentLeftFeverTime <= 0) OnEndFeverTime();
                continue;
            }

            _currentLeftTime = Math.Max(0, _currentLeftTime - Time.Delta);
            Board.SetTimer(_currentLeftTime);
            if (_currentLeftTime > CountdownSeconds) continue;
            // Sounds when the whole second changes: from 5 to 4.98 it does, from 4.98 to 4.5 it
            // does not.
            if ((int)_currentLeftTime != (int)lastTick) SoundManager.PlayUISound(SoundManager.Efx.MiniGameOverCount);
            lastTick = _currentLeftTime;
            Board.ShowCountdown(_currentLeftTime);
        }

        EndGame();
    }

    private void EndGame()
    {
        // Set first, because taps and pauses are accepted only while Playing.
        _gameState = GameState.Result;
        SendLog(true);
        SoundManager.PlayUISound(SoundManager.Efx.MiniGameTimesUp);
        Board.ShowEndAnim(() => _ = OnReqGetResultAsync());
    }

    private void SendLog(bool isClear)
    {
        if (GameService.Instance.CDNConfig.InGameLog)
            NetworkHandler.MiniGame.ClientFindWayUpdateAsync(_logTraceID, isClear, (int)(_logPlayTime * 1000), _logInputCount, _logCorrectCount, _maxCombo, _currentScore);
    }

    private async Task OnReqGetResultAsync()
    {
        // Kept to tell after the wait whether the same game is still there; a game started
        // meanwhile must not be closed by this answer.
        var game = _findWayInfo;
        // Filled before the request, since a new game resets the score and the combo.
        var data = new FindWayResultPopup.PopupData
        {
            Score = _currentScore,
            PrevHighScore = _prevHighestScore,
            MaxCombo = _maxCombo,
            MaxReward = MetaData.MaxPlayRewardCount,
            RewardValue = (float)_currentScore / MetaData.PointPerPlayReward,
        };
        string rsaPoint = RSACryptoService.RSAEncrypt(_currentScore.ToString(CultureInfo.InvariantCulture), DataManager.Event.MiniGamePublicKey ?? "");
        var answer = await NetworkHandler.FindWay.GetResultAsync(NetworkHandler.TransactionId, rsaPoint, EventType.FindWay, _groupNum, answer => ShowResult(data, answer));

        // The player was told why, and there is nothing left to do on the board.
        if (answer == null && !IsGone && ReferenceEquals(game, _findWayInfo)) CloseFindWay();
    }

    private void ShowResult(FindWayResultPopup.PopupData data, FindWayResultResponse answer)
    {
        // The rewards are booked even when the content is gone; only the popup is left out.
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.ClearAcquires);
        if (IsGone) return;
        (data.HighScore, data.ClearAcquires) = (answer.MaxPoint, answer.ClearAcquires ?? []);
        PopupManager.OpenPopup(PopupId.MinigameFindWayResult, popup => ((FindWayResultPopup)popup).Initialize(data, ReturnToEvent), false);
    }

    /// <summary>Back to where the game was chosen, with the ranking as it is now.</summary>
    public void ReturnToEvent()
    {
        CloseFindWay();
        int eventId = MetaTableManager.EventRepository.GetEventData(QvMetaTable.Defines.EventType.FindWay)?.Id ?? 0;
        LobbyScene.Run(lobby => _ = lobby.OnSelectEvent(eventId));
    }
}
