using Game.Features.FindWay;
using Game.Services;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Mission.MiniGame;
using QvEngine;
using QvEngine.Input;
using QvMetaTable.Defines;
using DirectionType = Game.Features.FindWay.FindWayContent.DirectionType;

namespace Showings.Interface;

/// <summary>"Which Way?" at some moments of a game.</summary>
internal static class FindWayExamples
{
    private const long Day = 86_400_000;

    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["WhichWay"] = static _ => OpenEvent(0),
        ["WhichWayRules"] = static _ => Tap(0, "Find_Way_Rules"),
        ["WhichWayPresents"] = static _ => Tap(0, "Find_Way_Prizes"),
        ["WhichWayPrizes"] = static _ =>
        {
            Tap(0, "Find_Way_Prizes");
            PageExamples.Tap("Find_Way_For_Place");
        },
        ["WhichWayOver"] = static _ => OpenEvent(6),
        ["WhichWayStart"] = static _ => Start(),
        ["WhichWayStampede"] = static _ => Play(20),
        ["WhichWayCrowd"] = static _ => Play(39),
        ["WhichWayOops"] = static _ =>
        {
            Play(14);
            Answer(false);
            Finger.Pass(0.3f);
        },
    };

    public static Dictionary<PopupId, Action<PopupManager>> Popups { get; } = new()
    {
        [PopupId.MinigameFindWayPause] = static _ =>
        {
            Play(12);
            Content.Pause();
        },
        [PopupId.MinigameFindWayResult] = static popups => popups.OpenPopup(PopupId.MinigameFindWayResult, static popup => ((FindWayResultPopup)popup).Initialize(
            new FindWayResultPopup.PopupData { Score = 19_850, HighScore = 19_850, PrevHighScore = 18_420, MaxCombo = 27, MaxReward = 5, RewardValue = 4.92f }, static () => { }), false),
    };

    private static FindWayContent Content => ContentBase.OfScene<FindWayContent>();

    /// <summary>The event's page after so many days.</summary>
    private static void OpenEvent(int days)
    {
        long start = Util.GetCurrentTimeStampMilliseconds() - (days * Day);
        GameService.Instance.DataManager.Event.SetMiniGameLobbyResponse(new MiniGameLobbyResponse
        {
            StartAt = start,
            RewardAt = start + (6 * Day),
            EndAt = start + (7 * Day),
            RankOrder = 214,
            TotalUser = 2_300,
            Point = 18_420,
            AccumulatePoint = 124_300 + (days * 14_000),
            TopRankList = [.. new[] { "Signpost Sue", "Left Otto", "Turnaround Tess", "Marigold", "Wrong-Way Wim" }.Select(static (name, i) => new MiniGameRankList
            {
                UserId = i + 2,
                RankOrder = i + 1,
                Score = 98_760 - (i * 5_480),
                Level = 63 - (4 * i),
                NickName = name,
                ThumbnailMetaId = 1009 + i,
                FrameMetaId = i + 2,
            })],
        });
        PopupExamples.OpenEvent(EventType.FindWay);
    }

    private static void Tap(int days, string key)
    {
        OpenEvent(days);
        PageExamples.Tap(key);
    }

    /// <summary>Plays on to where so many right answers in a row have been given.</summary>
    public static void Play(int answers)
    {
        Start();
        while (Content.State == FindWayContent.GameState.Ready) FrameLoop.Step();
        for (int i = 0; i < answers; i++)
        {
            Answer(true);
            Finger.Pass(0.25f);
        }
    }

    private static void Start()
    {
        long now = Util.GetCurrentTimeStampMilliseconds();
        GameService.Instance.DataManager.Event.SetMiniGameLobbyResponse(new MiniGameLobbyResponse { StartAt = now - 1, RewardAt = now + 500_000_000, EndAt = now + 600_000_000, Point = 18_420 });
        Content.SetGroupNum(GameService.Instance.MetaTableManager.EventRepository.GetEventData(EventType.FindWay)!.GroupNum);
        Content.OnStartContent();
    }

    private static void Answer(bool isRight)
    {
        var info = Content.Info!;
        bool isLeft = info.GetDirectionType(info.CenterMinimi[0]) == DirectionType.Left;
        Content.OnClick_DirectionButton(isLeft == isRight ? DirectionType.Left : DirectionType.Right);
    }
}
