namespace Game.Data;

/// <summary>A time in which heroes are easier to draw, as this device remembers it. Times are Unix milliseconds.</summary>
public sealed class PickupData
{
    public int Id { get; set; }

    public long StartTime { get; set; }

    public long EndTime { get; set; }

    /// <summary>The player has seen its banner.</summary>
    public bool IsShown { get; set; }
}
