using LocalServer.Campaign;
using LocalServer.People;
using QvApiModels.League;
using QvMetaTable.Defines;
using LeagueType = QvApiModels.League.LeagueType;

namespace LocalServer.League.Tiers;

/// <summary>Anybody's career in the league, only to be read. The made-up players win less often than a real one who comes every day.</summary>
internal static class Careers
{
    /// <summary>The place in the crowd of the made-up player who always has the most wins.</summary>
    public const int Keenest = 6;

    private const double MostWinsAtFounding = 24;
    private const double MostWinsInDay = 2.2;
    private const int SeasonsBeforeFounding = 3;

    /// <summary>By tier, the first place in the crowd that is too weak for it.</summary>
    private static readonly int[] TierEnds = [Crowd.Size, 1100, 750, 400, 150];

    public static LeagueCareer Of(Call call, long userId) =>
        Crowd.Has(userId) ? MakeUp(call, Crowd.PlaceOf(userId)) : call.Find<LeagueCareer>(userId) ?? new LeagueCareer();

    public static int MadeUpWins(Call call, int place) => IsInLeague(call, place) ? MadeUpWins(place, call.People.Age) : 0;

    /// <summary>Of somebody who has come as far as the league.</summary>
    public static int MadeUpWins(int place, int age)
    {
        double zeal = place == Keenest ? 1 : new SeededDice("league", place).Between(0.75, 0.97);
        return (int)((MostWinsAtFounding + (MostWinsInDay * age)) * zeal * Crowd.AmbitionOf(place, age: 0) / Crowd.AmbitionOf(Keenest, age: 0));
    }

    /// <summary>Among the made-up players of the same tier, by wins; 1 is the top.</summary>
    public static int PlaceInPercent(Call call, LeagueCareer career)
    {
        int first = TierEnds.ElementAtOrDefault((int)career.Tier + 1);
        List<int> peers = [.. Enumerable.Range(first, TierEnds[(int)career.Tier] - first).Where(place => IsInLeague(call, place))];
        int better = peers.Count(place => MadeUpWins(call, place) > career.TotalWins);
        return (int)Math.Ceiling(100.0 * (better + 1) / (peers.Count + 1));
    }

    private static bool IsInLeague(Call call, int place) => CampaignProgress.Of(call, place, call.People.Age).HasOpened(ContentsType.LeagueWar);

    private static LeagueCareer MakeUp(Call call, int place)
    {
        var tier = (LeagueType)Array.FindLastIndex(TierEnds, end => place < end);
        int wins = MadeUpWins(call, place), seasons = Math.Min(wins / 3, SeasonsBeforeFounding + (call.People.Age / 7));
        int championships = seasons * Math.Max(0, TierEnds[^1] - place) / (2 * TierEnds[^1]);
        return new LeagueCareer
        {
            Tier = tier,
            TotalWins = wins,
            Championships = championships,
            Seasons = { [(SeasonRecordType)tier] = seasons - championships, [SeasonRecordType.CHAMPION] = championships },
        };
    }
}
