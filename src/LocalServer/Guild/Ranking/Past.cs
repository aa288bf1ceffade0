/*
 * Supplies the war and raid histories from which Standings scores a guild. A real guild gets its
 * stored Chronicle as it is, while a made-up one has its gaps among the last ten numbers filled.
 * Invented results are not stored but worked out on each call: the dice are seeded by guild and
 * number and so repeat, but the outcome also scales with the guild's present effort and, for
 * raids, its strength.
 */
using LocalServer.Guild.MadeUp;
using LocalServer.Guild.Raids;
using LocalServer.Guild.Wars;
using LocalServer.People;
using QvApiModels.Guild.War;

namespace LocalServer.Guild.Ranking;

/// <summary>A guild's last ten wars and raids, the latest first. Where a made-up guild had no real player to watch, they are made up too.</summary>
internal static class Past
{
    private const int HeroesPerAttack = 4;

    /// <summary>Of the usual effort, what even those do whom their guild had to take along.</summary>
    private const double LeastEffort = 0.2;

    public static List<Chronicle.WarEntry> WarsOf(Call call, Lodge guild)
    {
        List<Chronicle.WarEntry> played = call.Find<Chronicle>(guild.Id)?.Wars ?? [];
        if (!MadeUpGuilds.Has(guild.Id)) return played;
        long current = WarSchedule.Now(call).Season;
        return Merge(played, war => war.Season, current, season => MadeUpWar(call, guild, season));
    }

    public static List<Chronicle.RaidEntry> RaidsOf(Call call, Lodge guild)
    {
        List<Chronicle.RaidEntry> played = call.Find<Chronicle>(guild.Id)?.Raids ?? [];
        if (!MadeUpGuilds.Has(guild.Id)) return played;
        long strength = (long)(Strength.Of(call, guild) * EffortOf(call, guild));
        return Merge(played, raid => raid.Number, RaidSchedule.Now(call).Number, number => MadeUpRaid(call, guild.Id, strength, number));
    }

    /// <summary>
    /// UnionBy keeps the first entry of each number, so played ones must come before made-up ones.
    /// With a current number of 50 and 48 and 49 played, 40 to 47 are made up. If 50 has been
    /// played too, 40 drops out.
    /// </summary>
    private static List<T> Merge<T>(List<T> played, Func<T, long> numberOf, long current, Func<long, T> makeUp) =>
        [.. played.UnionBy(Enumerable.Range(1, Chronicle.Length).Select(back => makeUp(current - back)), numberOf).OrderByDescending(numberOf).Take(Chronicle.Length)];

    private static Chronicle.WarEntry MadeUpWar(Call call, Lodge guild, long season)
    {
        // All draws below share these dice, so their order matters: first the foe, then the own
        // side's attacks and points, then the foe's. Moving one changes the past of each made-up
        // guild.
        var dice = new SeededDice("past war", guild.Id, season);
        long firstOfTier = ((guild.Id - 1) / MadeUpGuilds.PerTier * MadeUpGuilds.PerTier) + 1;
        // The foe comes from the same tier and is never the guild itself. If a tier had 10 guilds,
        // guild 23 would have 21 as the first of its tier, and a draw of 8 would give 21 + (2 + 8)
        // % 10 = 21.
        Lodge foe = MadeUpGuilds.Of(call).Find(firstOfTier + ((guild.Id - firstOfTier + dice.Between(1, MadeUpGuilds.PerTier - 1)) % MadeUpGuilds.PerTier))!;
        WarRules rules = WarRules.Of(call);
        int fighters = MadeUpGuilds.Of(call).Find(guild.Id)!.Members.Count;
        WarGuildInfo own = Side(guild), other = Side(foe);
        // A draw counts as a victory, as it does in GuildWar.IsVictory.
        return new Chronicle.WarEntry(season, own.VictoryPoints >= other.VictoryPoints, own, other);

        WarGuildInfo Side(Lodge side)
        {
            int allowed = fighters * rules.AllAttacks, attacks = (int)(allowed * dice.Between(0.7, 0.9) * EffortOf(call, side));
            // Each attack is paid as if it had felled four heroes of the defender in the middle
            // place, and the factor then spreads the totals.
            long points = (long)(attacks * rules.PointsFor(fighters / 2, HeroesPerAttack) * dice.Between(1.1, 1.6));
            return new WarGuildInfo { GuildId = side.Id, GuildName = side.Name, MarkMetaId = side.MarkId, VictoryPoints = points, AttackCount = attacks, AttackMaxCount = allowed };
        }
    }

    /// <summary>1 where all have come so far by themselves.</summary>
    private static double EffortOf(Call call, Lodge guild)
    {
        int age = call.People.Age;
        // An average ratio of 0.5 between ambition and progress gives an effort of 0.2 + 0.8 * 0.5
        // = 0.6.
        return LeastEffort + ((1 - LeastEffort) * MadeUpGuilds.Of(call).Find(guild.Id)!.Members.Select(member => Crowd.PlaceOf(member.UserId))
            .Average(place => Crowd.AmbitionOf(place, age) / call.Realm.Crowd.ProgressOf(place, age)));
    }

    private static Chronicle.RaidEntry MadeUpRaid(Call call, long guildId, long strength, long number)
    {
        long usual = RaidMates.UsualDamage(strength, RaidSchedule.Of(call, number));
        // The boss is chosen by the usual damage, before luck is drawn, so luck changes the levels
        // beaten but not the difficulty.
        RaidBoss boss = GuildRaid.FirstBoss(RaidBoss.Choices(call, number), usual);
        long damage = (long)(usual * new SeededDice("past raid", guildId, number).Between(0.8, 1.2));
        return new Chronicle.RaidEntry(number, boss.Row.Difficulty, boss.LevelsBeatenBy(damage));
    }
}
