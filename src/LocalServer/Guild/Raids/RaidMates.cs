using LocalServer.Guild.MadeUp;
using LocalServer.Guild.Members;

namespace LocalServer.Guild.Raids;

/// <summary>When made-up members attack the raid boss, and how hard.</summary>
internal static class RaidMates
{
    /// <summary>A battle of some fifteen turns does about this many times the power of its team.</summary>
    private const double DamagePerPower = 6;

    private const int ChancesPerDay = 3;
    private const double LeastZeal = 0.15;
    private const double MostZeal = 0.65;

    /// <summary>The attacks that end after one time and up to another, in their order.</summary>
    public static List<RaidProgress.Attack> Between(Call call, Lodge guild, RaidSchedule schedule, long after, long until)
    {
        var attacks = new List<RaidProgress.Attack>();
        foreach (Lodge.Member mate in guild.MadeUpMembers())
        {
            double zeal = new SeededDice("raid zeal", mate.UserId).Between(LeastZeal, MostZeal);
            var dice = new SeededDice("raid attacks", mate.UserId, schedule.Number);
            for (int chance = 0; chance < ChancesIn(schedule); chance++)
            {
                long at = Presence.WhileThere(mate.UserId, schedule.Start + (chance / ChancesPerDay * Calendar.Day) + dice.Below(Calendar.Day));
                double luck = dice.Between(0.55, 1.45);
                if (!dice.Happens(zeal) || at < schedule.Start || at <= Math.Max(after, mate.JoinedAt) || at > Math.Min(until, schedule.LastEntry)) continue;
                attacks.Add(new RaidProgress.Attack { UserId = mate.UserId, At = at, Damage = (long)(call.People.Get(mate.UserId).Power * DamagePerPower * luck) });
            }
        }

        return [.. attacks.OrderBy(attack => attack.At)];
    }

    /// <summary>What a guild of this <see cref="Strength"/> does in a whole raid when its members are as keen as made-up ones.</summary>
    public static long UsualDamage(long strength, RaidSchedule schedule) => (long)(strength * DamagePerPower * ChancesIn(schedule) * (LeastZeal + MostZeal) / 2);

    private static int ChancesIn(RaidSchedule schedule) => (int)((schedule.End - schedule.Start) / Calendar.Day) * ChancesPerDay;
}
