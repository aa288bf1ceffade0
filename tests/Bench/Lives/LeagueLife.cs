/*
 * Plays league seasons of a week each for one player on a server of its own. Live equips him like
 * a made-up player and then runs Play for each season, which moves the clock day by day and calls
 * Fight until there is no more match. Fight asks the server for a rival, fights the battle and
 * reports who won, so tier and rating come from the server's own reckoning. The seasons follow
 * each other on the same server, each starting from what the last one left.
 */
using Battle.Tests.Soak;
using Game.Battle.Modes;
using LocalServer;
using LocalServer.Campaign;
using LocalServer.Heroes;
using LocalServer.Inventory;
using LocalServer.League.Tiers;
using QvApiModels.Endpoints;
using QvApiModels.InGameVerifier;
using QvApiModels.Inventory.Private;
using QvApiModels.League;

namespace Bench.Lives;

/// <summary>Somebody who fights all the free matches of some seasons, as the server makes them and in real battles.</summary>
/// <param name="Power">Of the troop, which stays as it is.</param>
internal sealed record LeagueLife(int Power, int Championships, IReadOnlyList<LeagueLife.Season> Seasons)
{
    private const int LastStage = 2000060;

    /// <summary>
    /// Seasons are counted in steps of seven days from here, so this has to be the first day of a
    /// week.
    /// </summary>
    private static readonly DateTimeOffset Monday = new(2027, 1, 4, 9, 0, 0, TimeSpan.Zero);

    public int Fought => Seasons.Sum(static season => season.Fought);

    /// <summary>
    /// Over all matches and not as a mean of seasons; with no match at all it is not a number.
    /// </summary>
    public double WonPercent => 100.0 * Seasons.Sum(static season => season.Won) / Fought;

    /// <param name="place">He is as strong as the made-up player at this place.</param>
    public static LeagueLife Live(int place, int seasons)
    {
        using var server = new OwnServer(Monday, "league");
        int power = server.Look(player => Equip(player, place));
        server.TellFates();
        // The list is filled at once, so all seasons are over when the championships are read
        // below, and before the server is disposed.
        List<Season> results = [.. Enumerable.Range(0, seasons).Select(season => Play(server, season))];
        return new LeagueLife(power, server.Look(static player => player.State<LeagueCareer>()).Championships, results);
    }

    private static int Equip(Player player, int place)
    {
        player.State<CampaignState>().ClearedStageId = LastStage;
        // Only the heroes of the example's best troop are matched. Others that he has stay as they
        // are.
        foreach (var example in player.Call.People.MadeUp(place).Best)
        {
            // Granted only if he lacks the hero, then looked up again, since the values are set on
            // the one that he owns.
            if (player.Heroes.FindByUnit(example.UnitMetaId) == null) player.Grant(TransactionReason.Test, Goods.Hero(example.UnitMetaId));
            // The levels of skills and equipment go into new collections, so that he does not
            // share them with the example.
            var hero = player.Heroes.FindByUnit(example.UnitMetaId)!;
            (hero.Level, hero.PromoteCount, hero.IsAwaken) = (example.Level, example.PromoteCount, example.IsAwaken);
            (hero.SkillLevels, hero.EquipLevels) = ([.. example.SkillLevels!], [.. example.EquipLevels!]);
        }

        // The values above were written straight into the heroes, so they are refreshed before the
        // power is read.
        player.Heroes.Refresh();
        return player.Heroes.Power;
    }

    private static Season Play(OwnServer server, int season)
    {
        (int won, int fought, var best) = (0, 0, LeagueType.BRONZE);
        for (int day = 0; day < 7; day++)
        {
            // Day 3 of season 2 is 17 days after the first Monday, both counted from 0.
            server.WaitUntil(Monday.AddDays((season * 7) + day));
            server.Enter();
            // The seed is taken before the count goes up: the fifth match of season 3 gets 3004.
            // Seeds stay apart as long as a season has fewer than 1,000 matches.
            while (Fight(server, seed: (season * 1000) + fought) is { } isWon)
            {
                fought++;
                if (isWon) won++;
            }

            // Looked at after each day and kept as a maximum, so a later fall does not hide how
            // far he came. Higher values of the enum count as better.
            best = (LeagueType)Math.Max((int)best, (int)server.Look(static player => Contender.Today(player).Career.Tier));
        }

        return new Season(won, fought, best, server.Look(static player => player.State<LeagueCareer>()).Rating ?? 0);
    }

    /// <returns>Whether the player won, or null when the day has no more matches.</returns>
    private static bool? Fight(OwnServer server, int seed)
    {
        // Ends the day when no challenges are left or a promotion is marked. Null also comes back
        // when all rivals have been fought or the server does not open the match.
        if (server.Ask(LeagueApi.GetLobbyV2, Guid.NewGuid())?.LeagueUser is not { RemainChallengeCount: > 0, HasPromotioned: false } user) return null;
        if (server.Ask(LeagueApi.GetMatchedInfo)?.Opponents?.Find(static opponent => opponent.MatchResult == MatchResult.NONE) is not { } rival) return null;
        // The battle gets copies of the heroes, while the deck names the player's own by their
        // ids.
        var troop = server.Look(static player => player.Heroes.Best.ConvertAll(HeroRules.Copy));
        var deck = new Deck { HeroIds = troop.ConvertAll(static hero => hero.Id) };
        if (server.Send(LeagueApi.LeaguePrepare, new LeaguePrepareRequest { OpponentId = rival.Id, Deck = deck }) is not { } match) return null;

        // The rules follow from the league that the lobby has just named, as he may have risen
        // since the last match.
        var league = server.Look(player => Contender.RulesOf(player.Call, user.LeagueType));
        var battle = new Trooper(isNewcomer: false).Play<LeagueWarStageManager>(
            troop, seed, (battle, heroes) => battle.Initialize(league, heroes, rival.Deck!.CostumedHeroes, server.FatesOf(rival.UniqueId)));
        // Read before the battle is left.
        bool isWon = !battle.Failed;
        Trooper.Leave(battle);
        var log = new InGameVerificationLog { Steps = [.. Enumerable.Repeat(new InGameStep { CommandType = InputCommandType.SwapBlock, Value1 = 1, Value2 = 2 }, 9)] };
        // Lets a minute go by on the server between the start of the match and its result.
        server.Pass(TimeSpan.FromMinutes(1));
        server.Send(LeagueApi.LeagueResult, new LeagueResultRequest { OpponentId = match.OpponentId, HasWin = isWon, InGameVerificationLog = log });
        return isWon;
    }

    /// <summary>
    /// The rating is the one after the last day, while the tier is the best of the week. As text:
    /// "12/35 up to BRONZE (900)".
    /// </summary>
    internal sealed record Season(int Won, int Fought, LeagueType Best, int Rating)
    {
        public override string ToString() => $"{Won}/{Fought} up to {Best} ({Rating})";
    }
}
