namespace QvApiModels.Guild;

public sealed class GuildAttendanceLobby
{
    public bool IsRewarded { get; set; }
}
