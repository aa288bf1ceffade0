namespace LocalServer.Guild;

/// <summary>The guild's rows of mail_data.</summary>
internal static class GuildMails
{
    public const int UnfinishedAttendance = 5001;
    public const int LeftBehind = 5002;
}
