using LocalServer.Campaign;
using LocalServer.Events;
using LocalServer.People;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.MiniGame;

/// <summary>The real players' best scores in one run of the mini-game. It outlives the run, for rewards that are fetched late.</summary>
internal sealed class Scoreboard
{
    private const double ShareOfRivals = 0.3;
    private const int WeakestRival = 1500;

    /// <summary>What quick hands reach that hardly ever err: a right answer every 0.7 seconds.</summary>
    private const int StrongestRival = 32_000;

    public Dictionary<long, long> BestByUser { get; set; } = [];

    public static Scoreboard Of(Call call, int eventId, long start) => call.World<Scoreboard>($"{eventId}/{start}");

    /// <summary>Real players and made-up rivals, as they stand now or stood when the run's scores were closed.</summary>
    public static Ranking Rank(Call call, EventData row, long start)
    {
        long close = EventSchedule.MissionEndOf(row, start) ?? Period.Always.End;
        double elapsed = Math.Min(1, (double)(call.NowMs - start) / (close - start));
        IEnumerable<(long, long)> real = Of(call, row.Id, start).BestByUser.Select(entry => (entry.Key, entry.Value));
        int players = CampaignProgress.PlacesWith(call, ContentsType.Territory, call.People.AgeAt(start));
        return new Ranking(call, real, place => place < players ? RivalScore(place, start, elapsed) : 0);
    }

    /// <summary>Quick fingers have nothing to do with a strong troop. Rivals join as the run goes on, and beat their own best a few times.</summary>
    private static long RivalScore(int place, long start, double elapsed)
    {
        var dice = new SeededDice("find way", place, start);
        if (!dice.Happens(ShareOfRivals) || dice.Between(-0.3, 0.7) > elapsed) return 0;

        double talent = WeakestRival + (Math.Pow(dice.Fraction(), 5) * (StrongestRival - WeakestRival));
        double practice = Math.Floor((elapsed * 4) + dice.Fraction()) / 4;
        return (long)(talent * (0.55 + (0.45 * practice)) / 10) * 10;
    }
}
