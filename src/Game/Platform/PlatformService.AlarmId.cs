namespace Game.Platform;

/// <content>The numbers by which the device knows the alarms.</content>
public sealed partial class PlatformService
{
    /// <summary>The alarms of the game. An expedition's is the number of its slot further on.</summary>
    public static class AlarmId
    {
        public const int ALARM_CAMPAIGN_MAX_AP = 1001;
        public const int ALARM_LEAGUEWAR_OPEN = 2001;
        public const int ALARM_GUILDRAID_START = 3001;
        public const int ALARM_SKYISLAND_EVENT_OPEN = 4001;
        public const int ALARM_EXPEDITION_RETURN = 5001;
        public const int ALARM_CHALLENGETOWER_OPEN = 6001;

        internal static readonly int[] All =
        [
            ALARM_CAMPAIGN_MAX_AP, ALARM_LEAGUEWAR_OPEN, ALARM_GUILDRAID_START, ALARM_SKYISLAND_EVENT_OPEN,
            ALARM_EXPEDITION_RETURN, ALARM_EXPEDITION_RETURN + 1, ALARM_EXPEDITION_RETURN + 2, ALARM_CHALLENGETOWER_OPEN,
        ];
    }
}
