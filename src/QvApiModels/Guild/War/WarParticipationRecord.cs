namespace QvApiModels.Guild.War;

/// <summary>Who fought whom, and for how many points.</summary>
public sealed class WarParticipationRecord
{
    public bool IsPlayerGuild { get; set; }
    public string? PlayerGuildMemberNickname { get; set; }
    public string? OpponentGuildMemberNickname { get; set; }
    public long Point { get; set; }
}
