namespace LocalServer.FleaMarket;

/// <summary>The time in which a stall earns by itself, from its opening until the takings are collected.</summary>
internal sealed class Sale
{
    /// <summary>The stall that opened. Its customers stay, whichever stall becomes the main one meanwhile.</summary>
    public int StallId { get; set; }

    public long StartedAt { get; set; }

    /// <summary>From then on the till is full.</summary>
    public long FullAt { get; set; }

    /// <summary>The reward ids that each customer has left. They are drawn once, so that what was shown is what is collected.</summary>
    public Dictionary<int, List<int>> Gifts { get; set; } = [];

    public long MinutesAt(long now) => Math.Max(0, Math.Min(now, FullAt) - StartedAt) / Calendar.Minute;
}
