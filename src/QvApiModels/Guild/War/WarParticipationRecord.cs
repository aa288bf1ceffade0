namespace QvApiModels.Guild.War;

public sealed class WarParticipationRecord
{
    public bool IsPlayerGuild { get; set; }
    public string? PlayerGuildMemberNickname { get; set; }
    public string? OpponentGuildMemberNickname { get; set; }
    public long Point { get; set; }
}
