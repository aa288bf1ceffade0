namespace QvSdk.Tamo.Extensions;

/// <summary>Between Unix seconds and the machine's local time.</summary>
public static class TamoDateTimeExtension
{
    public static long ToUtcTotalSeconds(this DateTime time) => (time.ToUniversalTime() - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    public static DateTime ToDateTime(this double seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToLocalTime();
}
