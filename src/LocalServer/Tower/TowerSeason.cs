using LocalServer.Campaign;
using LocalServer.People;
using QvMetaTable.Defines;

namespace LocalServer.Tower;

/// <summary>One season of the tower: its dates, its ranking and its conqueror. Seasons follow each other for ever, and begin on Mondays.</summary>
internal sealed class TowerSeason(Call call, int number)
{
    /// <summary>The share of a season that made-up players take to climb as far as they can.</summary>
    private const double ClimbingTime = 0.5;

    /// <summary>The conqueror is looked for among so many of the strongest.</summary>
    private const int Contenders = 50;

    private const double ShareThatClimbs = 0.7;
    private const double PoorFloorScore = 5200;
    private const double GoodFloorScore = 7200;

    private readonly long _length = LengthOf(call);

    public int Number => number;

    public long EndsAt => Calendar.StartOfWeek(0) + ((number + 1) * _length);

    private int Age => call.People.AgeAt(Math.Min(call.NowMs, EndsAt - 1));

    /// <summary>The first place of those who would not be here without a guild that took them along. They all come with it.</summary>
    private int? FirstCompanion => field ??= CampaignProgress.PlacesWith(call, ContentsType.ChallengeTower, Age);

    private TowerSeasonState State => call.World<TowerSeasonState>(number);

    public static TowerSeason Current(Call call) => new(call, (int)((call.NowMs - Calendar.StartOfWeek(0)) / LengthOf(call)));

    /// <summary>As it stands now, or as it stood at the end.</summary>
    public Ranking Rank() => new(call, State.Climbers.Select(climber => (climber.UserId, climber.Score)), place => MadeUpClimb(place).Score);

    /// <summary>The first to reach the top. A made-up one is written down when first seen, so that the name stays.</summary>
    public Person? Conqueror()
    {
        int top = call.Tables.TowerRepository.GetTowerDatas().Count;
        if (State.ConquerorId == 0)
        {
            // In another order each season, or the very strongest would be first in nearly all of them.
            State.ConquerorId = new SeededDice("conqueror", number).Shuffled(Enumerable.Range(0, Contenders))
                .Where(place => MadeUpClimb(place).Floors == top).Select(Crowd.IdOf).FirstOrDefault();
        }

        return call.People.Find(State.ConquerorId);
    }

    public void NoteScore(Player player, long score, bool isAtTop)
    {
        if (isAtTop && Conqueror() == null) State.ConquerorId = player.Id;

        var climber = new TowerSeasonState.Climber(player.Id, score);
        if (State.Climbers.Contains(climber)) return;
        State.Climbers.RemoveAll(other => other.UserId == player.Id);
        State.Climbers.Add(climber);
    }

    private static long LengthOf(Call call) => call.Tables.ConstantRepository.GetInt(ConstantKeys.TowerSeasonDays) * Calendar.Day;

    private (int Floors, long Score) MadeUpClimb(int place)
    {
        var dice = new SeededDice("tower", place, number);
        if (!dice.Happens(ShareThatClimbs) && place < FirstCompanion) return (0, 0);
        if (!CampaignProgress.Of(call, place, Age).HasOpened(ContentsType.ChallengeTower)) return (0, 0);

        long time = Math.Min(call.NowMs, EndsAt - 1);
        double reach = new MadeUpDeeds(call.Tables, Crowd.AmbitionOf(place, Age)).TowerReach * dice.Between(0.81, 1);
        double effort = Math.Min(1, Math.Sqrt((time - (EndsAt - _length)) / (_length * ClimbingTime)));
        int floors = (int)(Math.Min(1, reach) * effort * call.Tables.TowerRepository.GetTowerDatas().Count);
        return (floors, (long)(floors * dice.Between(PoorFloorScore, GoodFloorScore)));
    }
}
