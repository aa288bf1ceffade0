/*
 * Takes a test server and its players through a season of the top honor, from the application to
 * the tournament's battles. NewCollector supplies a player with heroes for several troops, Qualify
 * applies and fights the league phase, and Pairing and WinRound then play one round of the
 * tournament. The server's clock is shared by all players: WaitFor moves it from phase to phase,
 * so the steps have to be called in the order of the phases.
 */
using LocalServer.Heroes;
using LocalServer.Inventory;
using LocalServer.Tests.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.Inventory.Private;
using QvApiModels.League.TopHonor;
using QvCore.Logics;

namespace LocalServer.Tests.League;

/// <summary>What tests of the top honor do again and again.</summary>
internal static class HonorSteps
{
    /// <summary>A player with all heroes, each at this level or its highest without a promotion.</summary>
    public static async Task<TestPlayer> NewCollector(this TestServer server, int level = 60)
    {
        TestPlayer player = await server.NewContender();
        player.Arrange(inside =>
        {
            var missing = server.Tables.UnitRepository.GetValues().Where(unit => unit.SpeciesType != QvMetaTable.Defines.SpeciesType.Player && inside.Heroes.FindByUnit(unit.Id) == null);
            // The grant comes before the levelling, so that the loop below also reaches the heroes
            // it has just added.
            inside.Grant(TransactionReason.Test, [.. missing.Select(unit => Goods.Hero(unit.Id)), Goods.Currency(Currencies.Gold, 50_000)]);
            // The lower number counts: with level 60, a hero whose limit without promotion is 40
            // gets 40.
            foreach (var hero in inside.Heroes.All)
                hero.Level = Math.Min(level, Logics.Growth.GetMaxLevel(server.Tables, server.Tables.UnitRepository.GetOrThrow(hero.UnitMetaId), promoteCount: 0));
            inside.Heroes.Refresh();
        });
        return player;
    }

    public static async Task<SelectTopHonor> Standing(this TestPlayer player) => (await player.Ask(LeagueApi.GetTopHonorInfo)).TopHonor!;

    /// <summary>To the next start of this phase.</summary>
    public static async Task WaitFor(this TestServer server, TestPlayer player, TopHonorState state)
    {
        // The clock moves before the first check, so a phase that is already running does not
        // count: waiting for Prepare during Prepare ends at the start of the next one.
        do server.Clock.MoveTo((await player.Standing()).EndAt);
        while ((await player.Standing()).TopHonorState != state);
    }

    /// <summary>The player's full troops without banned heroes, the strongest first.</summary>
    public static async Task<List<Deck>> Troops(this TestPlayer player)
    {
        List<int> bans = (await player.Ask(LeagueApi.GetTopHonorLeaguePrepareInfo)).BanHeroMetaId!;
        // Chunks of the sorted list share no hero, and an incomplete last chunk is dropped: with
        // decks of 5, 23 heroes give four troops and leave three heroes over.
        return player.Look(inside => inside.Heroes.All.Where(hero => !bans.Contains(hero.UnitMetaId)).OrderByDescending(hero => hero.BattlePower)
            .Select(hero => hero.Id).Chunk(Roster.DeckSize).Where(ids => ids.Length == Roster.DeckSize).Select(ids => new Deck { HeroIds = [.. ids] }).ToList());
    }

    /// <summary>
    /// Defends with the strongest troop, and throws if the player has too few heroes for a single
    /// full one.
    /// </summary>
    public static async Task Apply(this TestPlayer player) =>
        await player.Send(LeagueApi.TopHonorPrepare, new TopHonorLeaguePrepareRequest { DefenceDeck = (await player.Troops())[0] });

    public static TopHonorLeagueBattleFinishRequest Report(long opponentId, bool isWon) =>
        new() { OpponentUserId = opponentId, Win = isWon, InGameVerificationLog = CampaignSteps.LogOf(9) };

    /// <summary>From the applications to the league's last day: everybody wins with each troop, against the strongest made-up opponent on offer.</summary>
    public static async Task Qualify(this TestServer server, params TestPlayer[] players)
    {
        await server.WaitFor(players[0], TopHonorState.Prepare);
        foreach (TestPlayer player in players) await player.Apply();
        await server.WaitFor(players[0], TopHonorState.League);
        // Four attacks 12 hours apart take 48 hours. Attack number n uses troop n, so each player
        // needs four full troops.
        for (int attack = 0; attack < 4; attack++, server.Clock.Advance(TimeSpan.FromHours(12)))
        {
            foreach (TestPlayer player in players)
            {
                var offers = await player.Send(LeagueApi.TopHonorLeagueSearchOpponent, new TopHonorLeagueSearchOpponentRequest { RenewCount = attack + 1 });
                // Skips the real players of this test, so that none of them is beaten by another
                // on the way.
                long opponentId = offers.Opponents!.First(opponent => players.All(real => real.Id != opponent.UserId)).UserId;
                await player.Send(LeagueApi.TopHonorLeaguePrepare, new() { OpponentUserId = opponentId, AttackDeck = (await player.Troops())[attack] });
                player.FightOn();
                await player.Send(LeagueApi.TopHonorLeagueFinish, Report(opponentId, isWon: true));
            }
        }
    }

    /// <summary>The player's record of the running round and the opponent's, found as the client finds them.</summary>
    public static async Task<(TournamentBattleRecord Own, TournamentBattleRecord Other)> Pairing(this TestPlayer player)
    {
        List<TournamentBattleRecord> records = (await player.Ask(LeagueApi.GetMatch)).TournamentBattleRecords!;
        TournamentBattleRecord own = records.Single(record => record.UserId == player.Id);
        // Neighbours meet, the odd position first: 5 looks for 6, and 6 looks for 5.
        return (own, records.Single(record => record.Position == own.Position + (own.Position % 2 == 1 ? 1 : -1)));
    }

    public static TournamentPrepareRequest AttackOn(TournamentBattleRecord other, int slot, Deck troop) =>
        new() { TournamentLevel = (int)other.Level, DefenceUserId = other.UserId, DefenceSlot = slot, Deck = troop };

    /// <summary>
    /// Level, opponent and slot are copied from the preparation, because the result has to name the
    /// battle that was begun.
    /// </summary>
    public static TournamentResultRequest ResultOf(TournamentPrepareRequest attack, bool isWon, List<TournamentHero> defenders) => new()
    {
        IsClear = isWon,
        TournamentLevel = attack.TournamentLevel,
        DefenceUserId = attack.DefenceUserId,
        DefenceSlot = attack.DefenceSlot,
        DefenceHeroes = defenders,
    };

    /// <summary>
    /// With 100 as the maximum, the current health is the percentage itself: 0 is a beaten deck,
    /// 100 an untouched one.
    /// </summary>
    public static List<TournamentHero> Defenders(int percentLeft) =>
        [.. Enumerable.Range(0, Roster.DeckSize).Select(_ => new TournamentHero { CurrentHp = percentLeft, MaxHp = 100 })];

    /// <summary>Beats every deck of the round's opponent.</summary>
    public static async Task WinRound(this TestPlayer player)
    {
        TournamentBattleRecord other = (await player.Pairing()).Other;
        // Zip gives each defence deck a troop of its own, since heroes may attack only once in a
        // round. It stops at the shorter list, so a win over all decks needs as many troops as
        // decks.
        foreach ((TournamentDeck deck, Deck troop) in (await player.Ask(LeagueApi.GetMatchInfo, other.UserId)).DefenceDecks!.Zip(await player.Troops()))
        {
            TournamentPrepareRequest attack = AttackOn(other, deck.Slot, troop);
            await player.Send(LeagueApi.TournamentPrepare, attack);
            player.FightOn();
            await player.Send(LeagueApi.TournamentResult, ResultOf(attack, isWon: true, Defenders(percentLeft: 0)));
        }
    }
}
