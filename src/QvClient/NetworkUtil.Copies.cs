using QvApiModels.Advent;
using QvApiModels.Advent.ClientLog;
using QvApiModels.Guild.ClientLog;
using QvApiModels.Guild.Raid;
using QvApiModels.Json;
using QvApiModels.Logs.ClientLog;

namespace QvSdk;

public static partial class NetworkUtil
{
    /// <summary>A copy that shares nothing, so that a retry sends what the first attempt sent while the battle goes on counting.</summary>
    public static T Clone<T>(T log)
        where T : LogCsv => WireJson.Read<T>(WireJson.ToBytes(log))!;

    /// <summary>What the raid's progress says of the boss. The battle adds the turn's figures.</summary>
    public static LogGuildRaid CopyToLogGuildRaid(RaidUpdateRequest req) => new()
    {
        RaidBossLevel = req.RaidLevel,
        MonsterId = req.MonsterId,
        MonsterLevel = req.MonsterLevel,
        PuzzleDamage = req.PuzzleDamage,
        SkillDamage = req.SkillDamage,
    };

    /// <inheritdoc cref="CopyToLogGuildRaid"/>
    public static LogAdventRaid CopyToLogAdventRaid(AdventRaidUpdateRequest req) => new()
    {
        RaidBossId = req.BossId,
        RaidBossListId = req.BossListId,
        RaidBossLevel = req.Level,
        BossHp = req.Hp,
    };
}
