/*
 * Describes both sides in matching pairs, guild info and member states, under one end time; the
 * attack counts at this level stand apart from those inside each WarGuildInfo.
 */
namespace QvApiModels.Guild.War;

/// <summary>The answer to GET /guild/war/battlefield/info.</summary>
public sealed class WarBattleFieldResponse
{
    public long EndTime { get; set; }
    public WarGuildInfo? PlayerWarGuildInfo { get; set; }
    public WarGuildInfo? OpponentWarGuildInfo { get; set; }
    public List<WarVictoryPointsRecord>? WarVictoryPointsRecords { get; set; }
    public List<WarMemberState>? PlayerMemberStates { get; set; }
    public List<WarMemberState>? OpponentMemberStates { get; set; }
    public int AttackCount { get; set; }
    public int AttackMaxCount { get; set; }
}
