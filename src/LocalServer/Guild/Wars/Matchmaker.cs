using LocalServer.Guild.MadeUp;
using LocalServer.Guild.Ranking;
using LocalServer.People;

namespace LocalServer.Guild.Wars;

/// <summary>
/// Gives a guild its war: a made-up guild that fields as many fighters of about the same strength. It happens when a member first looks,
/// so a newcomer who finds no war under way takes part at once, while one who finds other real players at it waits for the next.
/// </summary>
internal static class Matchmaker
{
    private const int ClosestGuilds = 3;

    /// <summary>A guild that was fought comes back only after as many wars against others.</summary>
    private const int FoesRemembered = 5;

    /// <summary>Whether the guild was large enough when the battles began.</summary>
    public static bool MayFight(Call call, Lodge guild, WarSchedule schedule) =>
        call.NowMs >= schedule.Matched
        && guild.Members.Count(member => member.JoinedAt <= schedule.Start && MayEnlist(call, member, schedule)) >= WarRules.Of(call).LeastMembers;

    public static void Match(Call call, Lodge guild, WarSchedule schedule)
    {
        List<long> home = [.. guild.Members.Where(member => MayEnlist(call, member, schedule)).Select(member => member.UserId)];
        foreach (long userId in home.Where(userId => !Crowd.Has(userId))) call.World<GuildSeat>(userId).WarSeason = schedule.Season;
        (Lodge foe, List<long> away) = FindFoe(call, guild.Id, home, schedule.Season);

        // Against a smaller guild, some made-up mates stay at home. Real players never do.
        home = [.. home.OrderBy(Crowd.Has).Where((userId, place) => place < away.Count || !Crowd.Has(userId))];

        call.Remove<WarMatch>(guild.Id);
        call.Remove<WarLineups>(guild.Id);
        WarLineups lineups = call.World<WarLineups>(guild.Id);
        WarMatch match = call.World<WarMatch>(guild.Id);
        (match.Season, match.Home, match.Away) = (schedule.Season, Field(guild, home), Field(foe, away));

        WarMatch.Side Field(Lodge side, List<long> fighters) => new()
        {
            GuildId = side.Id,
            Name = side.Name,
            MarkId = side.MarkId,
            Fighters = [.. fighters.Select(userId => lineups.Post(call, call.People.Get(userId)))],
        };
    }

    private static bool MayEnlist(Call call, Lodge.Member member, WarSchedule schedule) => Crowd.Has(member.UserId)
        ? member.JoinedAt <= schedule.Start
        : member.JoinedAt < schedule.LastEntry && call.World<GuildSeat>(member.UserId).WarSeason != schedule.Season;

    private static (Lodge Guild, List<long> Fighters) FindFoe(Call call, long guildId, List<long> home, long season)
    {
        var dice = new SeededDice("war foe", guildId, season);
        double usualPower = UsualPower(home);
        List<long> barred = [guildId, .. (call.Find<Chronicle>(guildId)?.Wars ?? []).Take(FoesRemembered).Select(war => war.Foe.GuildId)];
        List<(Lodge, List<long>)> closest = [.. MadeUpGuilds.Present(call).Where(foe => !barred.Contains(foe.Id))
            .Select(foe => (Guild: foe, Fighters: dice.Shuffled(foe.Members.Select(member => member.UserId)).Take(home.Count).ToList()))
            .OrderBy(foe => Misfit(foe.Fighters)).Take(ClosestGuilds)];
        return dice.Pick(closest);

        // Strength weighs most: mates can stay at home against a smaller guild, but nothing makes up for a stronger one.
        double Misfit(List<long> fighters) =>
            (3 * Math.Abs(Math.Log(UsualPower(fighters) / usualPower))) + Math.Log((double)home.Count / fighters.Count);

        // Without the strongest fifth: who has outgrown the others has no more attacks than they, and must not bring stronger foes upon them.
        double UsualPower(List<long> fighters) => fighters.Select(userId => Strength.Of(call, userId)).Order().SkipLast(fighters.Count / 5).Average();
    }
}
