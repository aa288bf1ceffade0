using Game.Battle.Units;
using Game.Data;
using Game.Requests;
using Game.Shell;
using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Hero;
using QvApiModels.InGameVerifier;
using QvApiModels.Inventory.Private;
using QvApiModels.League.TopHonor;
using QvMetaTable.Defines;
using Tests.Shared.Play;
using GameMode = QvMetaTable.Defines.GameMode;

namespace Play.Tests.Data;

/// <summary>The battles of the highest league, from the application to the tournament.</summary>
[Collection(nameof(SignedInGame))]
public sealed class HonorBattleTest : IDisposable
{
    private readonly SignedInGame _game = new();
    private List<int> _bans = [];

    private static GameService Game => GameService.Instance;

    private static NetworkHandler Network => Game.NetworkHandler;

    private static TopHonorDataManager Honor => SignedInGame.Data.TopHonor;

    /// <summary>The strongest first. Each hero fights in one of them only.</summary>
    private List<HeroInventoryUnitWithCostume[]> Troops =>
    [
        .. SignedInGame.Data.Hero.GetHeroInventoryUnits().Where(hero => !_bans.Contains(hero.UnitMetaId))
            .OrderByDescending(static hero => SignedInGame.Data.Hero.GetUnitPower(hero.UnitMetaId)).Chunk(5).Where(static troop => troop.Length == 5),
    ];

    /// <summary>The way back to the lobby must be over before the next game begins.</summary>
    public void Dispose()
    {
        try
        {
            _game.LeaveBattle();
        }
        finally
        {
            _game.Dispose();
        }
    }

    [Fact]
    public void Points_of_the_league_lead_into_the_tournament()
    {
        EnterLeague();
        for (int attack = 0; attack < 4; attack++, _game.Clock.Ahead += TimeSpan.FromHours(12)) Attack(attack);
        Assert.True(Standing.LeaguePoint > 0);

        WaitFor(TopHonorState.Tournament16);
        Honor.RecvTournamentStateResponse(_game.Ask<TournamentStateResponse>(static done => Network.TopHonorTournament.GetMatchAsync(done)));
        long rival = Honor.TournamentCurrentOpponentUserId;
        Honor.RecvGetMatchInfoAsync(rival, _game.Ask<TournamentUserResponse>(done => Network.TopHonorTournament.GetMatchInfoAsync(rival, done)));
        int slot = Honor.TournamentCurrentOpponent!.DefenseDecks![0].Slot;
        Honor.TournamentPrepareRequest = new TournamentPrepareRequest
        {
            Deck = DeckOf(0),
            TournamentLevel = (int)Honor.CurrentTournamentLevel,
            DefenceUserId = rival,
            DefenceSlot = slot,
        };
        _game.Ask<bool>(done => Network.TopHonorTournament.TournamentPrepareAsync(DeckOf(0), (int)Honor.CurrentTournamentLevel, rival, slot, done));

        // Whoever loses is paid for the damage alone.
        Fight(GameMode.TopHonorTournament, wins: false);
        _game.Until(() => Standing.TournamentPoint > 0);
    }

    /// <summary>The next league has begun by then, and knows nothing of the attack.</summary>
    [Fact]
    public void A_battle_that_outlasts_its_season_leads_back_to_town()
    {
        EnterLeague();
        Begin(0);
        var battle = _game.OpenBattle(GameMode.TopHonorLeague);
        SignedInGame.ShowLayerAbove();
        _game.Clock.Ahead += TimeSpan.FromDays(10);
        Assert.Equal((TopHonorState.League, false), (Standing.TopHonorState, Standing.Participate));
        _game.Until(() => battle.Ended);
        _game.Until(Fighter.Leave);
    }

    private SelectTopHonor Standing => _game.Ask<SelectTopHonorResponse>(static done => Network.TopHonor.GetLeagueSelectTopHonorAsync(done)).TopHonor!;

    /// <summary>The first attack is fought, the others are only reported.</summary>
    private void Attack(int number)
    {
        long rival = Begin(number);
        if (number == 0)
        {
            Fight(GameMode.TopHonorLeague, wins: true);
            _game.Until(() => Standing.LeaguePoint > 0);
            return;
        }

        var log = new InGameVerificationLog { Steps = [.. Enumerable.Repeat(new InGameStep { CommandType = InputCommandType.SwapBlock, Value1 = 1, Value2 = 2 }, 9)] };
        _game.Clock.Pass(TimeSpan.FromMinutes(1));
        _game.Ask<TopHonorLeagueBattleFinishResponse>(done => Network.TopHonor.TopHonorLeagueFinishAsync(rival, true, log, done));
    }

    /// <returns>Whom the player attacks.</returns>
    private long Begin(int number)
    {
        Honor.SetLeagueResponse(_game.Ask<TopHonorLeagueResponse>(static done => Network.TopHonor.TopHonorLeagueAsync(done)));
        Honor.SetLeagueResponse(_game.Ask<SearchLeagueOpponentResponse>(done => Network.TopHonor.TopHonorLeagueSearchOpponentAsync(number + 1, done)));
        long rival = Honor.LeagueCurrentOpponentUserId = Honor.LeagueResponse!.Opponents![0].UserId;
        Honor.LeagueCurrentDeck = new TopHonorLeagueBattlePrepareRequest { OpponentUserId = rival, AttackDeck = DeckOf(number), HeroMetaIds = UnitsOf(number) };
        _game.Ask<TopHonorLeagueBattlePrepareResponse>(done => Network.TopHonor.TopHonorLeaguePrepareAsync(rival, DeckOf(number), UnitsOf(number), done));
        return rival;
    }

    private Deck DeckOf(int troop) => new() { HeroIds = [.. Troops[troop].Select(static hero => hero.Id)] };

    private List<int> UnitsOf(int troop) => [.. Troops[troop].Select(static hero => hero.UnitMetaId)];

    private void EnterLeague()
    {
        Arrive();
        WaitFor(TopHonorState.Prepare);
        _bans = _game.Ask<TopHonorPrepareInfoResponse>(static done => Network.TopHonor.GetTopHonorLeaguePrepareInfoAsync(done)).BanHeroMetaId!;
        _game.Ask<TopHonorLeaguePrepareResponse>(done => Network.TopHonor.TopHonorPrepareAsync(DeckOf(0), UnitsOf(0), done));
        WaitFor(TopHonorState.League);
    }

    /// <summary>Somebody with all heroes.</summary>
    private void Arrive()
    {
        _game.Arrange(static player =>
        {
            player.State<CampaignState>().ClearedStageId = 2000060;
            var missing = player.Call.Tables.UnitRepository.GetValues().Where(unit => unit.SpeciesType != SpeciesType.Player && player.Heroes.FindByUnit(unit.Id) == null);
            player.Grant(TransactionReason.Test, [.. missing.Select(static unit => Goods.Hero(unit.Id)), Goods.Currency(Currencies.Gold, 50_000)]);
            foreach (var hero in player.Heroes.All) hero.Level = 100;
            player.Heroes.Refresh();
        });
        _game.Arrive();
        Game.GameObject.KeepAcrossScenes();
    }

    private void WaitFor(TopHonorState state)
    {
        while (Standing.TopHonorState != state) _game.Clock.Ahead += TimeSpan.FromHours(6);
    }

    /// <summary>Both sides keep the same health however they are struck or healed: who has hardly any loses.</summary>
    private void Fight(GameMode mode, bool wins)
    {
        var battle = _game.OpenBattle(mode);
        _game.Until(() =>
        {
            Keep(TeamType.Field, wins ? 0.01f : 0.9f);
            Keep(TeamType.Card, wins ? 0.9f : 0.01f);
            return battle.Ended;
        });
        _game.Until(Fighter.Leave);

        void Keep(TeamType team, float health)
        {
            foreach (var unit in battle.TeamManager.GetUnits(team).Where(unit => unit.CurrentHp > 0 && MathF.Abs(unit.HpPct - health) > 0.001f)) unit.SetHp(health);
        }
    }
}
