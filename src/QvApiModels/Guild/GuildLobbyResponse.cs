namespace QvApiModels.Guild;

/// <summary>The answer to GET /guild/lobby/ and POST /guild/lobby/.</summary>
public sealed class GuildLobbyResponse
{
    public GuildAttendanceLobby? GuildAttendance { get; set; }
    public GuildRaidLobby? GuildRaid { get; set; }
    public GuildWarLobby? GuildWar { get; set; }
}
