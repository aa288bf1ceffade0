using System.Collections;
using Game.Services;
using Game.Services.Sounds;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine.Routines;
using QvMetaTable.Tables;

namespace Game.Features.FindWay;

/// <summary>
/// "Which Way?": whoever is first in the queue wants to go where their like stands. Each right answer in a row is worth more than the one
/// before. The event's page prepares a game at the server and starts it here.
/// </summary>
public sealed partial class FindWayContent : ContentBase
{
    private FindWayInfo? _findWayInfo;
    private EventMiniGameFindWayData? _metaData;
    private FindWayPage? _findingWayPage;
    private Routine? _timeProcessRoutine;
    private Routine? _eventEndRoutine;
    private GameState _gameState;
    private int _groupNum;
    private bool _isPause;

    public enum GameState
    {
        Ready,
        Playing,
        Result,
    }

    /// <summary>How many stand at the sides.</summary>
    public enum MinimiState
    {
        Two,
        Four,
        Six,
    }

    public enum DirectionType
    {
        Left,
        Right,
    }

    /// <summary>The running game, or null.</summary>
    public FindWayInfo? Info => _findWayInfo;

    public GameState State => _gameState;

    private EventMiniGameFindWayData MetaData => _metaData ?? throw new InvalidOperationException("No game was started.");

    private FindWayPage Board => _findingWayPage != null ? _findingWayPage : throw new InvalidOperationException("The board is not open.");

    /// <param name="groupNum">The event's group.</param>
    internal void SetGroupNum(int groupNum) => _groupNum = groupNum;

    public override void OnStartContent()
    {
        CloseFindWay();
        _metaData = MetaTableManager.EventMiniGameFindWayRepository.GetGroupData(_groupNum);
        if (_metaData == null)
        {
            ToastManager.ShowSystemMsgStringId("Event_Close_Msg");
            return;
        }

        _findWayInfo = new FindWayInfo(_metaData);
        _prevHighestScore = _highestScore = DataManager.Event.MiniGameLobbyResponse?.Point ?? 0;
        ResetScore();
        ResetLog();
        PageManager.OpenPage(PageId.FindWay, page =>
        {
            SoundManager.Stop_BGM();
            _findingWayPage = (FindWayPage)page;
            _findingWayPage.Initialize(_findWayInfo, _highestScore, _metaData.PlayTimeSecond, OnClick_DirectionButton, StartGame, Pause);
        });
        if (DataManager.Event.MiniGameLobbyResponse is { } lobby) _eventEndRoutine = StartRoutine(CheckEventEnd(lobby.EndAt));
    }

    /// <summary>Stops the clocks until the player comes back from the pause.</summary>
    public void Pause()
    {
        if (_gameState != GameState.Playing || _isPause) return;
        _isPause = true;
        StopRoutine(_timeProcessRoutine);
        PopupManager.OpenPopup(PopupId.MinigameFindWayPause, popup => ((PopupFindWayPause)popup).OnInitialize(this), false);
    }

    public void Resume()
    {
        if (_findWayInfo != null && _isPause) StartClock();
    }

    /// <summary>Leaves the game for the page before it.</summary>
    public void CloseFindWay()
    {
        var board = _findingWayPage;
        Release();
        if (board != null && board.IsOpened) board.Close();
    }

    protected override void OnDestroyed() => Release();

    private void Release()
    {
        StopRoutine(_timeProcessRoutine);
        StopRoutine(_eventEndRoutine);
        if (_findingWayPage != null) _findingWayPage.Clear();
        (_findWayInfo, _findingWayPage, _gameState, _isPause) = (null, null, GameState.Ready, false);
    }

    private void StartGame()
    {
        _gameState = GameState.Playing;
        PlayNormalBGM();
        SoundManager.PlayUISound(SoundManager.Efx.MiniGameGoAcademy);
        StartClock();
    }

    private void StartClock()
    {
        _isPause = false;
        _timeProcessRoutine = StartRoutine(Co_TimeProgress());
    }

    /// <summary>The event may end while somebody plays.</summary>
    private IEnumerator CheckEventEnd(long endAt)
    {
        var second = Wait.RealSeconds(1);
        while (Util.GetCurrentTimeStampMilliseconds() < endAt) yield return second;
        CloseFindWay();
        if (PopupManager.GetTopPopup() is { } popup and (PopupFindWayPause or FindWayResultPopup)) popup.Close();
        ToastManager.ShowSystemMsgStringId("Event_Mini_Game_Event_Close");
    }

    private static void PlayNormalBGM() => SoundManager.Play_BGM("BGM_Event_MiniGame", 0);

    private static void PlayFeverBGM() => SoundManager.Play_BGM("BGM_Event_MiniGame_Fever", 0);
}
