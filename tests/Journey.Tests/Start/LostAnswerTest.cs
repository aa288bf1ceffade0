using Game.Data;
using Game.Features.Advent.Shops;
using Game.Features.Expeditions;
using Game.Features.Leagues;
using Game.Features.Postbox;
using Game.Features.Shops;
using Game.Features.Tavern;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using LocalServer.Campaign;
using QvApiModels.League.TopHonor;
using QvApiModels.Store;
using QvEngine.Input;
using Showings;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>
/// The line is cut after the server has carried out what the player did, or for good. The player reads so and has a way on, and whatever they
/// do then, it counts once.
/// </summary>
public sealed class LostAnswerTest
{
    private const int Ticket = 9100016;

    private static readonly string[] LevelUp = ["Heroes", "HeroListItemLarge#1", "ChooseLevel", "LevelUp"], Draw = ["Town", "Tavern", "Call Heroes", "_one"];

    /// <summary>Each is once tried again, and once the player ends the program. Only the letter can be emptied but once.</summary>
    private static readonly (string Path, string[] Way, Func<long> Count, int Change, bool TriesAgain)[] Deeds =
    [
        ("/hero/levelup", LevelUp, Levels, 1, true),
        ("/hero/levelup", LevelUp, Levels, 1, false),
        ("/postbox/receive-many", ["Mail", "_btnReceiveAll"], Tickets, 10, true),
        ("/tavern/gacha/hero", Draw, Tickets, -1, true),
        ("/tavern/gacha/hero", Draw, Tickets, -1, false),
    ];

    private static DataManager Data => GameService.Instance.DataManager;

    [Fact]
    public void What_was_done_counts_once()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        var winning = TownStage.WinStages(4);
        game.Player.Until(() => winning.IsCompletedSuccessfully);
        game.BreakOff();
        foreach (var (path, way, count, change, triesAgain) in Deeds)
        {
            long expected = count() + change;
            LoseAnswer(game, path, way);
            if (triesAgain) game.Player.Tap("Try Again");
            else game.BreakOff();
            game.Player.Until(() => count() == expected, () => $"{path}: {count()} in place of {expected}");
            string after = Holdings();
            game.BreakOff();
            Assert.Equal(after, Holdings());
        }

        Assert.Empty(game.Differences);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Whoever_tries_again_comes_in()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        game.Player.ClearScreen();
        game.Arrange(static player => player.State<CampaignState>().ClearedStageId = 2000026);
        (string Path, Func<Task> Enter, PageId Page)[] doors =
        [
            ("/tavern/gacha/list", ContentBase.OfScene<TavernContent>().OnStartContentAsync, PageId.Tavern),
            ("/store/shop-type/Normal", static () => ContentBase.OfScene<ShopContent>().OpenAsync(ShopType.Normal), PageId.Shop),
            ("/postbox/list", ContentBase.OfScene<InboxContent>().OnStartContentAsync, PageId.Inbox),
            ("/expedition/list", ContentBase.OfScene<ExpeditionContent>().OnStartContentAsync, PageId.Expedition),
            ("/league/select/info", ContentBase.OfScene<LeagueSelectContent>().OnReqSelect, PageId.LeagueSelect),
            ("/league/v2/lobby", LeagueSelectContent.OnClickLeagueLobby, PageId.LeagueLobby),
            ("/advent/store/list", ContentBase.OfScene<AdventShopContent>().OnReqAdventShop, PageId.AdventShop),
        ];
        foreach (var (path, enter, page) in doors)
        {
            game.Line.Decide = asked => asked == path ? Trouble.CutBefore : null;
            _ = enter();
            game.Player.Until(static () => ScreenSearch.Find("Try Again", out _) != null);
            game.Line.Decide = static _ => null;
            game.Player.Tap("Try Again");
            game.Player.Until(() => GameService.Instance.PageManager.CurrentPage is { } open && open.GetId() == page, () => path);
        }

        // Whoever would rather begin anew leaves nobody waiting at the door.
        game.Line.Decide = static _ => Trouble.CutBefore;
        var entering = doors[0].Enter();
        game.Player.Tap("Cancel");
        game.Player.Until(() => entering.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_line_that_is_cut_for_good_leads_back_to_the_title()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        string before = Holdings();
        game.Line.Decide = static _ => Trouble.CutBefore;
        game.Player.Tap("Mail");
        game.Player.Tap("Try Again");
        game.Player.Tap("Cancel");
        game.Player.Tap("Tap to begin");
        game.Player.Until(static () => PlayedGame.Sees("The server cannot be reached."));
        game.Player.Tap("OK");
        game.Line.Decide = static _ => null;
        game.Player.Tap("Tap to begin");
        game.Player.Until(static () => Player.IsInTown);
        Assert.Equal(before, Holdings());
    }

    [Fact]
    public void What_cheering_has_brought_is_the_players_after_a_second_try()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        game.Arrange(static player => player.State<CampaignState>().ClearedStageId = 2000026);
        TournamentStateResponse? tournament = null;
        GameService.Instance.NetworkHandler.TopHonorTournament.GetMatchAsync(answer => tournament = answer);
        game.Player.Until(() => tournament is not null);
        var cheering = GameService.Instance.NetworkHandler.Client!.League.PutBettingAsync(tournament!.Participants![0].UserId);
        game.Player.Until(() => cheering.IsCompletedSuccessfully);

        game.Clock.Ahead = TimeSpan.FromDays(6);
        var rewards = ContentBase.OfScene<TopHonorRewardContent>();
        var looking = rewards.OnReqRewardInfoAsync();
        game.Player.Until(() => looking.IsCompleted && rewards.Datas.GetValueOrDefault(TopHonorReward.Vote) is { CanTake: true });
        var gain = rewards.Datas[TopHonorReward.Vote].RewardDatas[0];
        long expected = Data.Inventory.GetCurrencyAmount(gain.MetaId) + gain.Amount;

        game.Line.Decide = static path => path.Contains("/top-honor/reward", StringComparison.Ordinal) ? Trouble.CutAfter : null;
        var taking = rewards.OnRewardGet(TopHonorReward.Vote);
        game.Player.Until(static () => ScreenSearch.Find("Try Again", out _) != null);
        game.Line.Decide = static _ => null;
        game.Player.Tap("Try Again");
        game.Player.Until(() => taking.IsCompleted && !rewards.Datas[TopHonorReward.Vote].CanTake);
        Assert.Equal(expected, Data.Inventory.GetCurrencyAmount(gain.MetaId));
    }

    private static long Levels() => Data.Hero.GetHeroInventoryUnits().Sum(static hero => hero.Level);

    private static long Tickets() => Data.Inventory.GetCurrencyAmount(Ticket);

    /// <summary>Goes the way on which the request is sent, up to the message that its answer was lost.</summary>
    private static void LoseAnswer(PlayedGame game, string path, string[] way)
    {
        game.Player.ClearScreen();
        game.Line.Decide = asked => asked == path ? Trouble.CutAfter : null;
        foreach (string step in way) game.Player.Tap(step);
        game.Player.Until(static () => ScreenSearch.Find("Try Again", out _) != null);
        game.Line.Decide = static _ => null;
    }

    /// <summary>All that the player has, but for the lunches, which time brings.</summary>
    private static string Holdings()
    {
        const int Lunches = 9100001;
        return string.Join(
            ' ',
            [
                .. Data.Inventory.GetCurrencies().Where(static currency => currency.Count != 0 && currency.CurrencyId != Lunches).Select(static currency => $"{currency.CurrencyId}:{currency.Count}").Order(),
                .. Data.Inventory.GetItems().Where(static item => item.Count != 0).Select(static item => $"{item.ItemMetaId}:{item.Count}").Order(),
                .. Data.Hero.GetHeroInventoryUnits().Select(static hero => $"{hero.UnitMetaId}:{hero.Level}").Order(),
            ]);
    }
}
