using LocalServer.Heroes;
using LocalServer.People;
using QvApiModels.League;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using LeagueType = QvApiModels.League.LeagueType;

namespace LocalServer.League.Tiers;

/// <summary>
/// Finds opponents near a player's strength and learns from each result how strong they should be. Each tier asks a little more of who is weak for
/// it and a little less of who is strong, so that everybody wins about half of the time and the strong still rise higher.
/// </summary>
internal sealed class LeagueMatchmaker(Player player, LeagueCareer career, LeagueWarData rules)
{
    private const int EvenRating = 1000;

    /// <summary>Each opponent of a series is this much stronger than the one before.</summary>
    private const int RatingStep = 20;

    /// <summary>How much stronger opponents are for who has only an e-th of the tier's power. A few percent decide whether somebody wins often or never.</summary>
    private const double TierDemand = 0.03;
    private const double MostTierDemand = 0.035;
    private const double MostTierRelief = 0.015;

    /// <summary>The first matches teach more than the later ones.</summary>
    private const int FirstMatches = 10;
    private const int FirstMatchWeight = 3;

    private const int MadeUpCandidates = 8;
    private const double RealPowerTolerance = 0.05;

    private Call Call => player.Call;

    private int Rating => career.Rating ?? Constant(ConstantKeys.LeagueRatingStart);

    /// <summary>Replaces the matches by new ones, against other people than before.</summary>
    public void Draw()
    {
        int count = career.Tier == LeagueType.MASTER ? Constant(ConstantKeys.LeagueMasterMatchCount) : 1;
        int power = player.Heroes.Power;
        double demand = Math.Clamp(TierDemand * Math.Log((double)rules.MatchingDeckPowerLowerLimit / power), -MostTierRelief, MostTierDemand);
        HashSet<long> met = [player.Id, .. career.Matches.Select(match => match.UserId)];
        career.Matches = [];
        for (int leg = 0; leg < count; leg++)
        {
            double wanted = (1 + demand) * power * (Rating + ((leg - (count / 2)) * RatingStep)) / EvenRating;
            Person opponent = Find((int)Math.Min(wanted, rules.MatchingDeckPowerLimit), met);
            met.Add(opponent.UserId);
            career.Matches.Add(new LeagueMatch
            {
                Id = ++career.LastMatchId,
                UserId = opponent.UserId,
                Heroes = [.. opponent.Best.Select(HeroRules.Copy)],
                Rating = (int)((long)opponent.Power * EvenRating / power),
            });
        }
    }

    /// <summary>To be called when the career has counted the match.</summary>
    public void Learn(LeagueMatch match)
    {
        LeagueWarEloData row = Call.Tables.LeagueWarEloRepository.LeagueTypeToData[rules.LeagueType];
        int lead = Rating - match.Rating;
        int run = career.Wins switch { 2 => row.WinTwoPoint, 3 => row.WinThreePoint, _ => 0 };
        int change = match.Result == MatchResult.WIN
            ? Math.Max(row.MinWinPoint, row.WinPoint - (int)(lead * row.WinRate)) + run
            : -Math.Max(row.MinLosePoint, row.LosePoint + (int)(lead * row.LoseRate));
        if (match.Id <= FirstMatches) change *= FirstMatchWeight;
        career.Rating = Math.Clamp(Rating + change, Constant(ConstantKeys.LeagueRatingMin), Constant(ConstantKeys.LeagueRatingMax));
    }

    private Person Find(int power, HashSet<long> met)
    {
        IEnumerable<Person> real =
            from other in Call.Every<LeagueCareer>()
            where other.State.Tier == career.Tier && other.State.HasFought && !met.Contains(other.Id)
            let person = Call.People.Get(other.Id)
            where Math.Abs(person.Power - power) <= power * RealPowerTolerance
            select person;
        IEnumerable<Person> madeUp = Call.People.Near(power, MadeUpCandidates + met.Count, ContentsType.LeagueWar, Call.Dice)
            .Where(person => !met.Contains(person.UserId)).OrderBy(person => Math.Abs(person.Power - power)).Take(MadeUpCandidates / 2);
        return Call.Dice.Pick([.. real, .. madeUp]);
    }

    private int Constant(string key) => Call.Tables.ConstantRepository.GetInt(key);
}
