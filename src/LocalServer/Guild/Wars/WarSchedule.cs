using QvApiModels.Guild.War;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;

namespace LocalServer.Guild.Wars;

/// <summary>The times of one war, the same for all guilds, in Unix milliseconds. Wars follow one another for ever.</summary>
internal readonly record struct WarSchedule(long Season, long Matched, long Start, long Night, long LastEntry, long End, long Next)
{
    public static WarSchedule Now(Call call) => Of(call, call.NowMs / Hours(call.Tables.ConstantRepository, ConstantKeys.GuildWarCycleHours));

    public static WarSchedule Of(Call call, long season)
    {
        ConstantRepository constants = call.Tables.ConstantRepository;
        long cycle = Hours(constants, ConstantKeys.GuildWarCycleHours);
        long matched = (season * cycle) + Hours(constants, ConstantKeys.GuildWarMatchingHours);
        long start = matched + Hours(constants, ConstantKeys.GuildWarWaitingHours);
        long night = start + Hours(constants, ConstantKeys.GuildWarAddAttackTimeHours);
        long end = start + Hours(constants, ConstantKeys.GuildWarBattleHours);
        long lastEntry = end - (constants.GetInt(ConstantKeys.GuildWar_Admission_Restriction_Minute) * Calendar.Minute);
        return new WarSchedule(season, matched, start, night, lastEntry, end, (season + 1) * cycle);
    }

    /// <summary>The phase at this time and when it ends, for a guild that has a war or has none.</summary>
    public (WarState State, long EndTime) PhaseAt(long time, bool hasWar)
    {
        if (time < Matched) return (WarState.Matching, Matched);

        // Enough members may still come before the battles begin.
        if (!hasWar) return time < Start ? (WarState.Matching, Start) : (WarState.ShortFall, Next);
        if (time < Start) return (WarState.Waiting, Start);
        return time < End ? (WarState.DuringWar, End) : (WarState.EndWar, Next);
    }

    private static long Hours(ConstantRepository constants, string key) => constants.GetInt(key) * Calendar.Hour;
}
