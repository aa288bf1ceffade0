namespace QvApiModels.Guild;

/// <summary>What the guild's lobby shows of today's puzzle.</summary>
public sealed class GuildAttendanceLobby
{
    public bool IsRewarded { get; set; }
}
