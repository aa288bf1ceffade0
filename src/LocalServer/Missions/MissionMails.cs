namespace LocalServer.Missions;

/// <summary>The rows of mail_data that bring what was earned and not handed over.</summary>
internal static class MissionMails
{
    public const int PassLeftovers = 9001;
    public const int EventCoins = 9002;
    public const int MiniGameLeftovers = 9003;
    public const int EventLeftovers = 9004;
}
