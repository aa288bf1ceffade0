using QvApiModels.League;

namespace LocalServer.League.Tiers;

/// <summary>Where somebody stands in the league, as of the last day on which they looked.</summary>
internal sealed class LeagueCareer
{
    /// <summary>The league day that wins, losses and matches belong to.</summary>
    public int Day { get; set; }

    public LeagueType Tier { get; set; }

    /// <summary>Of the day; in the master league, of the series.</summary>
    public int Wins { get; set; }

    public int Losses { get; set; }

    /// <summary>Of all days of the season.</summary>
    public int SeasonWins { get; set; }

    /// <summary>The next day begins a tier higher.</summary>
    public bool IsPromoted { get; set; }

    public int BoughtChallenges { get; set; }

    /// <summary>The one opponent on offer, or the master league's series.</summary>
    public List<LeagueMatch> Matches { get; set; } = [];

    public int LastMatchId { get; set; }

    /// <summary>The match that ended last and what came of it, for a client that reports it again.</summary>
    public int EndedMatchId { get; set; }

    public ChallengeResultResponse? EndedResult { get; set; }

    /// <summary>In a season that is not settled yet.</summary>
    public bool HasFought { get; set; }

    public bool IsChampion { get; set; }

    public LeagueType LastSeasonTier { get; set; }

    /// <summary>The reward of <see cref="LastSeasonTier"/> has not been handed over.</summary>
    public bool IsSeasonRewardDue { get; set; }

    /// <summary>How strong the opponents are, in thousandths of the player's own power. Null before the first battle.</summary>
    public int? Rating { get; set; }

    public int TotalWins { get; set; }

    public long LastWinAt { get; set; }

    public int Championships { get; set; }

    /// <summary>How many seasons ended in each tier.</summary>
    public Dictionary<SeasonRecordType, int> Seasons { get; set; } = [];

    /// <summary>The tier that has been earned, though it may only begin tomorrow.</summary>
    public SeasonRecordType Standing => IsChampion ? SeasonRecordType.CHAMPION : (SeasonRecordType)Tier + (IsPromoted ? 1 : 0);

    /// <summary>The best first: a guild's list has room for only a few.</summary>
    public List<SeasonRecord> SeasonRecords() =>
        [.. Seasons.Where(tier => tier.Value > 0).OrderByDescending(tier => tier.Key).Select(tier => new SeasonRecord { RecordType = tier.Key, RecordCount = tier.Value })];
}
