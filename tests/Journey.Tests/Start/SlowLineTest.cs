using System.Globalization;
using Game.Data;
using Game.Features.Shops.Packages;
using Game.Requests;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Guild.Raid;
using QvApiModels.LogMq.Common.ClientLog;
using QvEngine.Input;
using QvEngine.Storage;
using Showings;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>Answers that are long under way, come in another order than they were asked for, or are lost while nobody needs them.</summary>
public sealed class SlowLineTest
{
    private const string Letters = "/postbox/list";

    /// <summary>What a battle tells of its turns, and what is asked for after a victory or a purchase.</summary>
    private static readonly (string Path, Action Ask)[] Trifles =
    [
        ("/campaign/client/log/campaign/wave", static () => Network.Campaign.ClientWaveAsync(new LogUpdate(), new LogEnemy())),
        ("/guild/war/battle/update", static () => Network.Guild.UpdateWarBattleAsync(1, 1, [], 1, null)),
        ("/guild/raid/battle/update", static () => Network.Guild.UpdateRaidAsync(new RaidUpdateRequest(), null)),
        ("/league/top-honor/tournament/battle/update", static () => Network.TopHonorTournament.TournamentUpdateAsync(1, 1, 1, [])),
        ("/advent/raid/update", static () => Network.Advent.UpdateRaidAsync(1, 1, 1, 1, 1, 1, 1, 1, 1, null)),
        ("/skyisland/stage/curse", static () => Network.SkyIsland.CursedHerosAsync(1, [], null, null)),
        ("/inventory/ap/mono-current", static () => Data.Ap.RequestInventoryMonoAp(ApDataManager.DefaultApId, null)),
        ("/contents-unlock/ContentsInfo", static () => Data.ContentUnlock.RequestContentsInfo()),
    ];

    private static DataManager Data => GameService.Instance.DataManager;

    private static NetworkHandler Network => GameService.Instance.NetworkHandler;

    private static bool MayTap => !TouchBlock.Reasons.Any();

    [Fact]
    public void Answers_that_come_late_disturb_nobody()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        game.Player.ClearScreen();
        game.Player.Until(static () => MayTap);
        NobodyHearsOfTrifles(game);
        ThanksNeedNoDates(game);
        TheLastAnswerFreesTheHands(game);
        WhatWasTakenStaysTaken(game);
        LessonsFindTheirDoorOpen(game);
        LessonsThatHadToWaitComeOneByOne(game);
    }

    /// <summary>What is lost is sent again, and then the server breaks down over it.</summary>
    private static void NobodyHearsOfTrifles(PlayedGame game)
    {
        foreach (var (trifle, ask) in Trifles)
        {
            int sent = 0;
            game.Line.Decide = path => path != trifle ? null : sent++ == 0 ? Trouble.CutAfter : Trouble.Breakdown;
            ask();
            Assert.True(MayTap, trifle);
            game.Player.Until(() => sent > 1, () => trifle);
            game.Player.Pass(30);
            Assert.True(MayTap && GameService.Instance.PopupManager.GetTopPopup() == null && GameService.Instance.GamePopupManager.GetTopPopup() == null, trifle);
        }

        game.Line.Decide = static _ => null;
    }

    private static void ThanksNeedNoDates(PlayedGame game)
    {
        const int DailyFree = 1023;
        game.Line.Decide = static path => path == "/store/package/expiries" ? Trouble.CutBefore : null;
        var shop = ContentBase.OfScene<PackageshopMainContent>();
        var opening = shop.OpenAsync(DailyFree);
        game.Player.Until(() => opening.IsCompleted && shop.IsOpen);
        _ = shop.ReqBuyItem(DailyFree, null, null);
        game.Player.Until(static () => GameService.Instance.PopupManager.IsOpenPopup(PopupId.CommonMessageConfirm));
        game.Line.Decide = static _ => null;
        GameService.Instance.PopupManager.CloseAll();
    }

    private static void TheLastAnswerFreesTheHands(PlayedGame game)
    {
        var letters = new TaskCompletionSource();
        game.Line.Hold = path => path == Letters ? letters.Task : Task.CompletedTask;
        bool hasLetters = false;
        Network.Inbox.ListAsync(_ => hasLetters = true);
        var profile = Network.Member.GetProfileAsync();
        game.Player.Until(() => profile.IsCompleted);
        Assert.False(MayTap || hasLetters);
        letters.SetResult();
        game.Player.Until(() => hasLetters);
        Assert.True(MayTap);
    }

    /// <summary>The town asks for the letters, and while the answer is under way the player empties them.</summary>
    private static void WhatWasTakenStaysTaken(PlayedGame game)
    {
        var inbox = Data.Inbox;
        var (read, arrival) = (new TaskCompletionSource(), new TaskCompletionSource());
        game.Line.Hold = path =>
        {
            if (path != Letters) return Task.CompletedTask;
            read.TrySetResult();
            return arrival.Task;
        };
        Network.InBackground(inbox.RequestMailList);
        game.Player.Until(() => read.Task.IsCompleted);
        bool isTaken = false;
        Network.Inbox.ReceiveManyAsync(_ => isTaken = true, null);
        game.Player.Until(() => isTaken);
        inbox.SetInboxList(null);
        arrival.SetResult();
        game.Player.Until(() => inbox.InBoxItems!.Count > 0);
        Assert.All(inbox.InBoxItems!, static letter => Assert.True(letter.AlreadyReceived));
    }

    /// <summary>The third stage opens the town. That answer is lost over the result, and again on the way back.</summary>
    private static void LessonsFindTheirDoorOpen(PlayedGame game)
    {
        game.Line.Hold = static _ => Task.CompletedTask;
        ComeFromBattle(game, stages: 3, static sent => sent == 0 ? Trouble.Breakdown : Trouble.CutBefore);
        game.Player.Until(static () => ScreenSearch.Find("Try Again", out _) != null);
        game.Line.Decide = static _ => null;
        game.Player.Tap("Try Again");
        game.Player.FollowLesson();
        Assert.Equal(PageId.TavernSwipe, GameService.Instance.PageManager.CurrentPage!.GetId());
    }

    /// <summary>Nobody can say what the fourth stage has opened, and more are won until then.</summary>
    private static void LessonsThatHadToWaitComeOneByOne(PlayedGame game)
    {
        const int AboutTroop = 4, AboutMarket = 5;
        ComeFromBattle(game, stages: 4, static _ => Trouble.Breakdown);
        Assert.Equal(0, LessonInTown(game));
        foreach (int lesson in (int[])[AboutTroop, AboutMarket, 0])
        {
            ComeFromBattle(game, stages: 7, static _ => null);
            Assert.Equal(lesson, LessonInTown(game));
        }
    }

    private static int LessonInTown(PlayedGame game)
    {
        game.Player.Until(static () => Player.IsInTown);
        return GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame)
            ? int.Parse(Preferences.GetString($"FiredOutgameTutorial_{Data.User.UserId}").Split(',')[^1], CultureInfo.InvariantCulture)
            : 0;
    }

    /// <summary>A battle ends with so many stages won, and the player goes back to the road.</summary>
    /// <param name="trouble">That of the requests for what is open, by their number.</param>
    private static void ComeFromBattle(PlayedGame game, int stages, Func<int, Trouble?> trouble)
    {
        const string Unlocks = "/contents-unlock/ContentsInfo";
        var scenes = GameService.Instance.SceneController;
        game.Player.ClearScreen();
        var leaving = TownStage.OpenTrial();
        game.Player.Until(() => leaving.IsCompletedSuccessfully);
        scenes.OpenScene(SceneId.Ingame);
        game.Player.Until(() => !scenes.IsBusy && scenes.GetCurScene()?.GetId() == SceneId.Ingame);
        var winning = TownStage.WinStages(stages);
        game.Player.Until(() => winning.IsCompletedSuccessfully);
        int sent = 0;
        game.Line.Decide = path => path == Unlocks ? trouble(sent++) : null;
        Network.Campaign.GetCurrentClearedStageAsync(answer => Data.Campaign.UpdateCampaignStage(answer.CurrentClearedStage!));
        game.Player.Until(() => sent > 0);
        scenes.OpenScene(SceneId.Lobby, (int)NextActionInLobby.ToLobby);
    }
}
