using Game.Features.Decks;
using Game.Features.Leagues;
using LocalServer.Inventory;
using LocalServer.League.Honor;
using LocalServer.League.Tiers;
using Play.Tests.Data;
using QvApiModels.Inventory.Private;
using QvApiModels.League;
using QvApiModels.League.TopHonor;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>The arena as a player walks through it, with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ArenaTest : ArenaWalk
{
    [Fact]
    public void From_the_door_into_a_match_and_back_and_the_season_is_settled_once()
    {
        Arrive();
        EnterLeague();

        // The road leads to what heroes grow on, and the league's door lets in whoever comes back.
        Game.SceneController.LobbyScene!.OnSelectCampaign(true);
        Assert.Null(Game.PageManager.GetHasOpenedPage<LeagueLobbyPage>());
        EnterLeague();

        // Whoever takes a look at the tower before still fights here.
        Enter(static () => Game.SceneController.LobbyScene!.Outside.OnStartChallengeTowerAsync());
        Game.PageManager.CurrentPage!.Close();
        var battle = FightMatch();
        var user = League.GetLeagueLobby()!.LeagueUser!;
        Assert.Equal((1, battle.Failed ? 0 : 1), (user.WinCount + user.LoseCount, user.WinCount));

        // The season ends while the player looks at the league.
        Session.Clock.Ahead += TimeSpan.FromDays(7);
        Assert.Equal(1, SeasonEndsSeen());
        Assert.Equal(0, League.GetLeagueLobby()!.LeagueUser!.WinCount);
    }

    /// <summary>The master league goes on at midnight, but its tries come anew.</summary>
    [Fact]
    public void Who_looks_at_the_arena_over_midnight_sees_the_new_days_tries()
    {
        Arrive();
        Session.Arrange(static player =>
        {
            var contender = Contender.Today(player);
            contender.Career.Tier = LeagueType.MASTER;
            player.Pay(TransactionReason.Test, Goods.Energy(contender.Battle.Entry(1).Id, contender.Challenges));
        });
        Enter(static () => Game.SceneController.LobbyScene!.Outside.OnStartLeagueSelectAsync());
        var arena = ContentOf<LeagueSelectContent>();
        Assert.Equal((LeagueType.MASTER, 0), (arena.LeagueData!.LeagueType, arena.LeagueData.Count));

        PassMidnight();
        Visitor.Until(() => arena.LeagueData is { } league && league.Count == league.MaxCount);
    }

    /// <summary>The troop's page closes then. A league that has not heard of the new day would close it again and again.</summary>
    [Fact]
    public void Who_chooses_a_troop_over_midnight_comes_back_to_the_new_day()
    {
        Arrive();
        Session.Arrange(static player => Contender.Today(player).Career.Tier = LeagueType.MASTER);
        Enter(static () => Game.SceneController.LobbyScene!.Outside.OnStartLeagueLobbyAsync());
        Tap("_btnStartBattle");
        Visitor.Until(static () => Game.PageManager.CurrentPage is DeckSetupPage { IsOpened: true });
        PassMidnight();
        Visitor.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true } && League.GetRestTimeOfNextLeague() > TimeSpan.Zero);
    }

    /// <summary>The page asks some seconds later what the new day has brought. By then somebody may be on the way into a match, and has not left it.</summary>
    [Fact]
    public void A_match_that_begins_right_after_midnight_counts()
    {
        Arrive();
        Enter(static () => Game.SceneController.LobbyScene!.Outside.OnStartLeagueLobbyAsync());
        Tap("_btnStartBattle");
        Visitor.Until(static () => Game.PageManager.CurrentPage is DeckSetupPage { IsOpened: true } && ContentOf<DeckSetupContent>().Processor.OpponentHeroDeck != null);
        PassMidnight();
        Visitor.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true });

        // So that the question would fall between the page of the two who meet and the board.
        Visitor.Pass(130);
        Tap("_btnStartBattle");
        Visitor.Until(static () => Game.PageManager.CurrentPage is DeckSetupPage { IsOpened: true });
        ContentOf<DeckSetupContent>().StartBattle();
        var battle = Fight();
        Visitor.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true });
        Assert.Equal(battle.Failed ? 0 : 1, League.GetLeagueLobby()!.LeagueUser!.WinCount);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_best_of_the_league_of_honour_fight_in_the_tournament_and_the_others_cheer(bool isAmongBest)
    {
        Arrive();
        GoToHonour(TopHonorState.Prepare);
        TapWithTroop("_btnParticipate");
        Visitor.Until(static () => Game.PageManager.CurrentPage is TopHonorParticipatePage { IsOpened: true } && ContentOf<TopHonorParticipateContent>().Data!.IsParticipate);
        Tap("_btnDeckChange", "Save Defence");
        Visitor.Until(static () => Game.PageManager.CurrentPage is TopHonorParticipatePage { IsOpened: true } && Player.Texts().Contains("Your defence is saved."));

        GoToHonour(TopHonorState.League);
        TapWithTroop("Fight");
        Fight();
        Visitor.Until(static () => Game.PageManager.CurrentPage is TopHonorLeaguePage { IsOpened: true });
        var league = ContentOf<TopHonorLeagueContent>().Data!;
        Assert.Single(league.ItemDatas, static rival => !rival.CanAttack);
        Tap("_btnRecord");
        Visitor.Until(static () => Game.PopupManager.GetTopPopup() is TopHonorLeagueRecordPopup { IsOpened: true });
        Game.PopupManager.CloseAll();

        if (isAmongBest) Session.Arrange(static player =>
        {
            var bout = HonorSeason.Now(player.Call).Book.Bouts.Find(bout => bout.AttackerId == player.Id)!;
            (bout.Worth, bout.IsWon) = (9000, true);
        });
        GoToHonour(TopHonorState.Betting);
        var betting = ContentOf<TopHonorBettingContent>();
        Assert.Equal(isAmongBest, betting.IsParticipate);
        if (!isAmongBest)
        {
            Tap("_btnVote", "Cheer for Nobody", "_btnVote", "_players", "_btnVoteFinished");
            Visitor.Until(static () => TopHonorBettingContent.Selected > 0);
            Tap("_btnVoteChange", "Cheer for Nobody");
            Visitor.Until(static () => TopHonorBettingContent.Selected < 1);
            return;
        }

        TapWithTroop("_btnDeckSetup", "Set Up");
        Visitor.Until(() => betting.DeckSetupItemDatas[0].HeroIconDatas.Count == 5);
        Tap("Clear");
        Visitor.Until(() => betting.DeckSetupItemDatas[0].HeroIconDatas.Count == 0);
        Game.PopupManager.CloseAll();

        GoToHonour(TopHonorState.Tournament16);
        Assert.True(ContentOf<TopHonorTournamentContent>().CanAttack);
        TapWithTroop("_btnBattle", "Fight");
        Fight();
        Visitor.Until(static () => Game.PageManager.CurrentPage is TopHonorTournamentPage { IsOpened: true });
        Assert.Equal(1, ContentOf<TopHonorTournamentContent>().AttackCount);
    }

    private void PassMidnight() => Session.PassTo(Session.Clock.NextDay);

    private void EnterLeague()
    {
        Enter(static () => Game.SceneController.LobbyScene!.Outside.OnStartLeagueSelectAsync());
        Visitor.Tap("Bronze League");
        Visitor.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true });
    }
}
