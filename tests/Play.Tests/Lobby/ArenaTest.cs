using Game.Battle.Flow;
using Game.Data;
using Game.Features.Leagues;
using Game.Lobby;
using Game.Shell;
using Game.Ui;
using LocalServer.Campaign;
using LocalServer.Inventory;
using LocalServer.League.Honor;
using Play.Tests.Data;
using Play.Tests.Start;
using QvApiModels.Inventory.Private;
using QvApiModels.League.TopHonor;
using QvEngine.Storage;
using QvMetaTable.Defines;

namespace Play.Tests.Lobby;

/// <summary>The arena as a player walks through it, with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ArenaTest : IDisposable
{
    private readonly SignedInGame _game = new();
    private readonly Player _player = new();
    private readonly Fighter _fighter = new();

    private static GameService Game => GameService.Instance;

    private static LeagueDataManager League => SignedInGame.Data.League;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void From_the_door_into_a_match_and_back_and_the_season_is_settled_once()
    {
        Arrive();
        Enter(static () => Game.SceneController.LobbyScene!.Outside.OnStartLeagueSelectAsync());
        _player.Tap("Bronze League");
        _player.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true });
        _player.Tap("_btnStartBattle");
        _player.Until(static () => League.CurrentOpponent != null);
        _player.Tap("_btnStart");
        _player.Until(static () => Game.PageManager.CurrentPage is LeagueMatchingPage { IsOpened: true });
        Assert.False(Game.PageManager.CurrentPage!.OnClick_Escape());
        var battle = Fight();
        _player.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true });
        var user = League.GetLeagueLobby()!.LeagueUser!;
        Assert.Equal((1, battle.Failed ? 0 : 1), (user.WinCount + user.LoseCount, user.WinCount));

        // The season ends while the player looks at the league.
        _game.Clock.Ahead += TimeSpan.FromDays(7);
        int seen = 0;
        for (int visit = 0; visit < 2; visit++)
        {
            var way = ContentOf<LeagueLobbyContent>().OnReqLeagueLobbyAsync();
            _player.Until(() =>
            {
                if (Game.PopupManager.GetTopPopup() is not { IsOpened: true } popup) return way.IsCompleted;
                if (popup is LeagueLobbyEndPopup) seen++;
                popup.Close();
                return false;
            });
        }

        Assert.Equal(1, seen);
        Assert.Equal(0, League.GetLeagueLobby()!.LeagueUser!.WinCount);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_best_of_the_league_of_honour_fight_in_the_tournament_and_the_others_cheer(bool isAmongBest)
    {
        Arrive();
        GoToHonour(TopHonorState.Prepare);
        Tap("_btnParticipate", "_btnFillDeck", "_btnStart");
        _player.Until(static () => Game.PageManager.CurrentPage is TopHonorParticipatePage { IsOpened: true } && ContentOf<TopHonorParticipateContent>().Data!.IsParticipate);

        GoToHonour(TopHonorState.League);
        Tap("Fight", "_btnFillDeck", "_btnStart");
        Fight();
        _player.Until(static () => Game.PageManager.CurrentPage is TopHonorLeaguePage { IsOpened: true });
        var league = ContentOf<TopHonorLeagueContent>().Data!;
        Assert.Single(league.ItemDatas, static rival => !rival.CanAttack);
        Tap("_btnRecord");
        _player.Until(static () => Game.PopupManager.GetTopPopup() is TopHonorLeagueRecordPopup { IsOpened: true });
        Game.PopupManager.CloseAll();

        if (isAmongBest) _game.Arrange(static player =>
        {
            var bout = HonorSeason.Now(player.Call).Book.Bouts.Find(bout => bout.AttackerId == player.Id)!;
            (bout.Worth, bout.IsWon) = (9000, true);
        });
        GoToHonour(TopHonorState.Betting);
        var betting = ContentOf<TopHonorBettingContent>();
        Assert.Equal(isAmongBest, betting.IsParticipate);
        if (!isAmongBest)
        {
            Tap("_btnVote", "_players", "_btnVoteFinished");
            _player.Until(static () => TopHonorBettingContent.Selected > 0);
            Tap("_btnVoteChange", "_btnVoteFinished");
            _player.Until(static () => TopHonorBettingContent.Selected < 1);
            return;
        }

        Tap("_btnDeckSetup", "Set Up", "_btnFillDeck", "_btnStart");
        _player.Until(() => betting.DeckSetupItemDatas[0].HeroIconDatas.Count == 5);
        Tap("Clear");
        _player.Until(() => betting.DeckSetupItemDatas[0].HeroIconDatas.Count == 0);
        Game.PopupManager.CloseAll();

        GoToHonour(TopHonorState.Tournament16);
        Assert.True(ContentOf<TopHonorTournamentContent>().CanAttack);
        Tap("_btnBattle", "Fight", "_btnFillDeck", "_btnStart");
        Fight();
        _player.Until(static () => Game.PageManager.CurrentPage is TopHonorTournamentPage { IsOpened: true });
        Assert.Equal(1, ContentOf<TopHonorTournamentContent>().AttackCount);
    }

    private static T ContentOf<T>() where T : ContentBase, new() => ContentBase.OfScene<T>();

    private IngameStageManager Fight()
    {
        _player.Until(static () => Fighter.Battle != null);
        var battle = Fighter.Battle!;
        _player.Until(() =>
        {
            _fighter.Move(battle);
            return battle.Ended;
        });
        _player.Until(Fighter.Leave);
        return battle;
    }

    private void Tap(params string[] names)
    {
        foreach (string name in names) _player.Tap(name);
    }

    /// <summary>Waits for a stage of the season, and goes where the arena leads then.</summary>
    private void GoToHonour(TopHonorState state)
    {
        var arena = ContentOf<LeagueSelectContent>();
        while (_game.Ask<SelectTopHonorResponse>(Game.NetworkHandler.TopHonor.GetLeagueSelectTopHonorAsync).TopHonor!.TopHonorState != state) _game.Clock.Ahead += TimeSpan.FromHours(6);
        while (Game.PageManager.CurrentPage is ArenaPage { IsOpened: true } page) page.Close();
        Enter(arena.OnStartTopHonorAsync);
    }

    private void Enter(Func<Task> way)
    {
        var going = Game.SceneController.LobbyScene!.Enter(way);
        _player.Until(() => going.IsCompleted);
    }

    /// <summary>Somebody who has walked far enough, with heroes who win.</summary>
    private void Arrive()
    {
        _game.Arrange(static player =>
        {
            player.State<CampaignState>().ClearedStageId = 2000026;
            var missing = player.Call.Tables.UnitRepository.GetValues().Where(unit => unit.SpeciesType != SpeciesType.Player && player.Heroes.FindByUnit(unit.Id) == null);
            player.Grant(TransactionReason.Test, [.. missing.Select(static unit => Goods.Hero(unit.Id))]);
            foreach (var hero in player.Heroes.All) hero.Level = 100;
            player.Heroes.Refresh();
        });

        // The league rests in the last hours of a week.
        if (_game.Clock.GetUtcNow().DayOfWeek == DayOfWeek.Sunday) _game.Clock.Ahead += TimeSpan.FromDays(1);
        _game.Arrive();
        Preferences.SetInt(LobbyScene.NoticeKey, 1);
        Game.SetLocalizeType(LocalizeType.ENG, true);
        Game.GameObject.KeepAcrossScenes();
        Game.SceneController.OpenScene(SceneId.Lobby);
        _player.Until(static () => Player.IsInTown && Game.PageManager.CurrentPage != null);
    }
}
