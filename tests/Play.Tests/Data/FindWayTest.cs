using Game.Features.Events;
using Game.Features.FindWay;
using Game.Requests;
using Game.Services;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Event.Enums;
using QvApiModels.Mission.MiniGame;
using QvEngine;
using QvEngine.Input;
using QvSdk;
using QvSdk.RsaAlgorithm;
using DirectionType = Game.Features.FindWay.FindWayContent.DirectionType;

namespace Play.Tests.Data;

/// <summary>"Which Way?" from the event's page and back, with a real server that counts the points.</summary>
[Collection(nameof(SignedInGame))]
public sealed class FindWayTest : IDisposable
{
    private const int Event = 23;
    private const int EventCoins = 9100015;
    private const float SecondsToThink = 0.3f;

    private readonly SignedInGame _game = new();
    private int _thumb;

    private static NetworkHandler Network => GameService.Instance.NetworkHandler;

    private static FindWayContent Game => ContentBase.OfScene<FindWayContent>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_game_is_played_with_two_keys_paid_once_and_stands_in_the_ranking()
    {
        _game.Arrive();
        var popups = _game.OpenStage();
        WaitForPlayingTime();
        var opening = ContentBase.OfScene<EventContent>().OnReqGetEventInfo(Event);
        _game.Until(() => opening.IsCompleted);
        _game.Tap("_btnStartAble");
        _game.Until(static () => Game.State == FindWayContent.GameState.Playing);

        // No tap counts until the server has noted the start, and a slow answer must not take up the whole game.
        for (; TouchBlock.Reasons.Any(); FrameLoop.Step()) MainThread.Rest(Time.Step);

        Send(isRight: false);
        Send(isRight: true);
        Assert.Equal(0, Game.CurrentScore);                                 // the keys rest after a wrong answer
        Pass(1);
        int answers = 0;
        for (; Game.State == FindWayContent.GameState.Playing; Pass(SecondsToThink))
        {
            int before = Game.CurrentScore;
            Send(isRight: true);
            if (Game.CurrentScore > before) answers++;
            if (answers == 20) Assert.Single(Game.Info!.CenterMinimi.Distinct()); // a stampede is of one kind
            if (answers == 30) RestForALongTime(popups, () => _game.Tap("_btnPause"));
            if (answers == 40) RestForALongTime(popups, static () => ApplicationEvents.SetFocus(false));
        }

        Lift();
        int score = Game.CurrentScore;
        Assert.Equal(10 * answers * (answers + 1) / 2, score);
        Assert.Equal(3, Game.Info!.LeftMinimi.Count);                         // many points bring many people
        _game.Clock.Ahead += TimeSpan.FromMinutes(1);                       // the test plays faster than anybody
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.Equal(10, SignedInGame.Data.Inventory.GetAmount(QvMetaTable.Defines.RewardType.Currency, EventCoins));
        popups.GetTopPopup()!.Close();
        _game.Tap("_btnConfirm");
        Assert.Null(Game.Info);
        Assert.True(ReadLobby() is { ClearCount: 1, RankOrder: > 0 } lobby && lobby.Point == score);
        Assert.Equal(QvApiModels.ErrorCodes.QvErrorCode.ECM_MISSION_MINIGAME_DUPLICATED_RESULT_REQUEST, Refusal("10"));
    }

    [Fact]
    public void A_score_that_nobody_could_have_is_refused()
    {
        _game.Arrive();
        WaitForPlayingTime();
        SignedInGame.Data.Event.MiniGamePublicKey = _game.Ask<FindWayPrepareResponse>(static done => Network.FindWay.GetPrepareAsync(EventType.FindWay, Event, done)).PublicKey;
        foreach (string forged in new[] { "500000", "15", "-10" })
            Assert.Equal(QvApiModels.ErrorCodes.QvErrorCode.ECM_MISSION_MINIGAME_RSA_VALUE_INVALID, Refusal(forged));
        Assert.True(ReadLobby() is { ClearCount: 0, Point: 0, RankOrder: 0 });
    }

    private static void Pass(float seconds)
    {
        for (double end = Time.Now + seconds; Time.Now < end;) FrameLoop.Step();
    }

    /// <summary>Touches the key of the side to which the first in the queue belongs, or the other one, while the other thumb still rests on its key.</summary>
    private void Send(bool isRight)
    {
        bool isLeft = Game.Info!.GetDirectionType(Game.Info.CenterMinimi[0]) == DirectionType.Left;
        var key = ScreenSearch.Find(isLeft == isRight ? "_btnLeft" : "_btnRight", out string problem);
        Assert.True(key != null, problem);
        InputFeed.TouchDown(1 - _thumb, key.Transform.ToWorld(key.Transform.Rect.Center));
        FrameLoop.Step();
        Lift();
        _thumb = 1 - _thumb;
    }

    private void Lift()
    {
        InputFeed.TouchUp(_thumb, default);
        FrameLoop.Step();
    }

    /// <summary>No time goes by in a pause, and no tap counts.</summary>
    private void RestForALongTime(PopupManager popups, Action pause)
    {
        int score = Game.CurrentScore;
        Lift();
        pause();
        _game.Until(() => popups.IsOpenPopup(PopupId.MinigameFindWayPause));
        Pass(60);
        ApplicationEvents.SetFocus(true);
        Assert.Equal((FindWayContent.GameState.Playing, score), (Game.State, Game.CurrentScore));
        _game.Tap("_btnContinue");
    }

    /// <summary>On the last day of each season the points are counted.</summary>
    private void WaitForPlayingTime()
    {
        var lobby = ReadLobby();
        long now = Util.GetCurrentTimeStampMilliseconds();
        if (now > lobby.RewardAt - TimeSpan.FromHours(1).TotalMilliseconds) _game.Clock.Ahead += TimeSpan.FromMilliseconds(lobby.EndAt - now + 60_000);
    }

    private MiniGameLobbyResponse ReadLobby() => _game.Ask<MiniGameLobbyResponse>(static done => Network.MiniGame.GetRankAsync(EventType.FindWay, Event, done));

    private int Refusal(string score)
    {
        string point = RSACryptoService.RSAEncrypt(score, SignedInGame.Data.Event.MiniGamePublicKey!);
        var refusal = Assert.Throws<QvApiException>(() => _game.Get(() => Network.Client!.Mission.GetResultAsync(NetworkHandler.TransactionId, point, EventType.FindWay, Event)));
        return refusal.ResultCode;
    }
}
