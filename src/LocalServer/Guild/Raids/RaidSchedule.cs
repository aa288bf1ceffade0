/*
 * Derives a raid's times from its number and three table constants, storing nothing. Cycles lie
 * end to end from Unix time 0, so changing the cycle length also changes which number is current.
 */
using QvMetaTable.Defines;
using QvMetaTable.Repositories;

namespace LocalServer.Guild.Raids;

/// <summary>The times of one raid, the same for all guilds, in Unix milliseconds. Raids follow one another for ever.</summary>
internal readonly record struct RaidSchedule(long Number, long Start, long LastEntry, long Result, long End)
{
    public static RaidSchedule Now(Call call) => Of(call, call.NowMs / CycleOf(call));

    public static RaidSchedule Of(Call call, long number)
    {
        ConstantRepository constants = call.Tables.ConstantRepository;
        long start = number * CycleOf(call), end = start + CycleOf(call);
        // With a cycle of 72 hours, 12 of rest and a restriction of 30 minutes, entry closes 59.5
        // hours after the start, the result comes at 60, and the next raid starts at 72.
        long result = end - (constants.GetInt(ConstantKeys.GuildRaidRestHours) * Calendar.Hour);
        long lastEntry = result - (constants.GetInt(ConstantKeys.GuildRaid_Admission_Restriction_Minute) * Calendar.Minute);
        return new RaidSchedule(number, start, lastEntry, result, end);
    }

    private static long CycleOf(Call call) => call.Tables.ConstantRepository.GetInt(ConstantKeys.GuildRaidCycleHours) * Calendar.Hour;
}
