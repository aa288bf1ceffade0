using Game.Services;

namespace Game.Data;

/// <summary>When the player last looked at a trade event.</summary>
public sealed class SaveEventBadgeData
{
    public int MetaId { get; set; }

    /// <summary>In seconds; below zero for never.</summary>
    public long UnixTime { get; set; } = (long)Util.ToUnixTimeSpan(DateTime.MinValue).TotalSeconds;

    public void UpdateDateTime() => UnixTime = Util.GetCurrentTimeStamp();
}
