using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Guild.Wars;

/// <summary>The numbers of the war. Times are milliseconds.</summary>
internal sealed class WarRules(MetaTableService tables)
{
    /// <summary>For loading, the opening and the last animation, which the client's own clocks do not count.</summary>
    private const long Slack = 2 * Calendar.Minute;

    public int LeastMembers { get; } = tables.ConstantRepository.GetInt(ConstantKeys.GuildWarMinMemberCount);

    public int DayAttacks { get; } = tables.ConstantRepository.GetInt(ConstantKeys.GuildWarAttackCount);

    public int AllAttacks => DayAttacks + tables.ConstantRepository.GetInt(ConstantKeys.GuildWarAddAttackCount);

    /// <summary>How long a defender is held for somebody who chooses a deck.</summary>
    public long HoldTime { get; } = (tables.ConstantRepository.GetInt(ConstantKeys.GuildWarBattleReadyTimeMinute) * Calendar.Minute) + Slack;

    /// <summary>After this time a battle ends as it was last reported.</summary>
    public long BattleTime { get; } = (tables.ConstantRepository.GetInt(ConstantKeys.GuildWarTimeOutLimitTime) * Calendar.Second) + Slack;

    public long RegenTime { get; } = tables.ConstantRepository.GetInt(ConstantKeys.GuildWarRegenTimeMinute) * Calendar.Minute;

    public float HealthRate { get; } = tables.ConstantRepository.GetFloat(ConstantKeys.GuildWarDefenceHealthRate);

    public static WarRules Of(Call call) => call.Derived(static tables => new WarRules(tables));

    public int AttacksAllowed(WarSchedule schedule, long time) => time < schedule.Night ? DayAttacks : AllAttacks;

    /// <summary>What a defence is worth with so many of its heroes down. Its place is by power, from 1.</summary>
    public int PointsFor(int place, int fallen)
    {
        GuildWarPointData row = tables.GuildWarPointRepository.Get(place) ?? tables.GuildWarPointRepository.GetValues()[^1];
        return row.Points.Take(fallen).Sum(point => point.DefenceHeroPoint) + (fallen >= row.Points.Length ? row.DefenceHeroPointWipeOut : 0);
    }
}
