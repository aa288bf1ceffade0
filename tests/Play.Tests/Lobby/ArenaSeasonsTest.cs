using Game.Features.Leagues;
using LocalServer.Inventory;
using LocalServer.League.Tiers;
using LocalServer.People;
using Play.Tests.Data;
using QvApiModels.Common;
using QvApiModels.League;
using QvApiModels.League.TopHonor;

namespace Play.Tests.Lobby;

/// <summary>Two seasons of the league and the tournament that falls into them, by the server's clock.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ArenaSeasonsTest : ArenaWalk
{
    private DateTimeOffset _monday;

    [Fact]
    public void Every_season_ends_once_whatever_the_player_does_then_and_pays_what_the_tables_say()
    {
        BeginOnMonday();
        Enter(static () => Game.SceneController.LobbyScene!.Outside.OnStartLeagueSelectAsync());
        Visitor.Tap("Bronze League");
        Visitor.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true });

        // Up a league on the first day.
        Pays(static rules => rules.PromotionRewardId, LeagueType.BRONZE, () =>
        {
            for (int match = 0; match < 3; match++) Assert.False(FightMatch().Failed);
        });
        Assert.True(League.GetLeagueLobby()!.LeagueUser!.HasPromotioned);

        // The first season ends in the middle of a battle, which still counts for it.
        WaitUntil(day: 6, hour: 19);
        Assert.Equal(0, SeasonEndsSeen());
        Assert.Equal(LeagueType.SILVER, User.LeagueType);
        int ends = 0;
        Pays(static rules => rules.SeasonRewardId, LeagueType.SILVER, () =>
        {
            FightMatch(amid: () => WaitUntil(day: 6, hour: 23));
            ends = SeasonEndsSeen();
        });
        Assert.Equal((1, true), (ends, ContentOf<LeagueLobbyContent>().IsPeriod));
        Assert.False(ContentOf<LeagueLobbyContent>().IsReadyForBattle);

        // Down again with the next one.
        WaitUntil(day: 7, hour: 9);
        Assert.Equal(0, SeasonEndsSeen());
        Assert.Equal((LeagueType.BRONZE, 0, 0), (User.LeagueType, User.WinCount, User.LoseCount));
        FightMatch();

        // The tournament's guests cheer for somebody.
        GoToHonour(TopHonorState.Betting);
        Tap("_btnVote", "_players", "_btnVoteFinished");
        Visitor.Until(static () => TopHonorBettingContent.Selected > 0);

        // The cheering ends while they think anew: the page closes, and the first choice stands.
        Tap("_btnVoteChange");
        WaitUntilJustBefore(DateTimeOffset.FromUnixTimeMilliseconds(ContentOf<TopHonorBettingContent>().EndAt));
        Visitor.Until(static () => Game.PageManager.CurrentPage is not TopHonorBettingPage { IsOpened: true });

        // The second season ends while the player looks at it.
        WaitUntil(day: 13, hour: 19);
        Enter(ContentOf<LeagueSelectContent>().OnStartLeagueLobbyAsync);
        Assert.Equal(0, SeasonEndsSeen());
        Pays(static rules => rules.SeasonRewardId, LeagueType.BRONZE, () =>
        {
            WaitUntilJustBefore(_monday.AddDays(13).AddHours(23));
            Visitor.Until(static () => Game.PopupManager.GetTopPopup() is LeagueLobbyEndPopup { IsOpened: true });
            ends = SeasonEndsSeen();
        });
        Assert.Equal(1, ends);

        GoToHonour(TopHonorState.Prepare);
        var rewards = ContentOf<TopHonorRewardContent>();
        Enter(rewards.OnReqRewardInfoAsync);
        var cheer = rewards.Datas[TopHonorReward.Vote];
        Assert.True(cheer.CanTake);
        Pays(Look(player => Goods.OfReward(player.Call.Tables, Game.MetaTableManager.TopHonorTournamentCheerRewardRepository.GetOrThrow(cheer.MetaId).RewardId)), () =>
        {
            Visitor.Tap("_btnRewardGet");
            Visitor.Until(() => !rewards.Datas[TopHonorReward.Vote].CanTake);
            Enter(rewards.OnReqRewardInfoAsync);
        });
        Assert.False(rewards.Datas[TopHonorReward.Vote].CanTake);
    }

    private static LeagueUser User => League.GetLeagueLobby()!.LeagueUser!;

    /// <summary>The world opens on a Monday morning, so that the whole tournament falls into the second season and the days after it.</summary>
    private void BeginOnMonday()
    {
        var now = Session.Clock.GetUtcNow();
        _monday = new DateTimeOffset(now.Date, TimeSpan.Zero).AddDays(8 - (int)now.DayOfWeek);
        WaitUntil(day: 0, hour: 9);
        Session.Arrange(static player => player.Call.World<WorldState>().FoundedAt = player.Call.NowMs);
        Arrive();
    }

    private void WaitUntil(int day, int hour) => Session.Clock.Ahead += _monday.AddDays(day).AddHours(hour) - Session.Clock.GetUtcNow();

    /// <summary>The last seconds pass by themselves, and the game knows how late it is.</summary>
    private void WaitUntilJustBefore(DateTimeOffset time)
    {
        Session.Clock.Ahead += time.AddSeconds(-2) - Session.Clock.GetUtcNow();
        Session.Ask<SelectTopHonorResponse>(static done => Game.NetworkHandler.TopHonor.GetLeagueSelectTopHonorAsync(done));
    }

    private void Pays(Func<QvMetaTable.Tables.LeagueWarData, int> rewardId, LeagueType league, Action events) =>
        Pays(Look(player => Goods.OfReward(player.Call.Tables, rewardId(Contender.RulesOf(player.Call, league)))), events);

    /// <summary>The player's money grows by just that, at the server and in the game.</summary>
    private void Pays(List<Goods> goods, Action events)
    {
        var money = goods.FindAll(static one => one.Type == TransactionItemType.Currency);
        Assert.NotEmpty(money);
        var due = money.ConvertAll(one => Look(player => player.Bag.Currency(one.Id)) + one.Count);
        events();
        Assert.Equal(due, money.ConvertAll(one => Look(player => player.Bag.Currency(one.Id))));
        Assert.Equal(due, money.ConvertAll(static one => SignedInGame.Data.Inventory.GetCurrencyAmount(one.Id)));
    }

    private T Look<T>(Func<LocalServer.Player, T> read)
    {
        T? found = default;
        Session.Arrange(player => found = read(player));
        return found!;
    }
}
