namespace LocalServer.Guild.Wars;

/// <summary>One participant of a war, with the wounds of their defence. Times are Unix milliseconds.</summary>
internal sealed class WarFighter
{
    public long UserId { get; set; }

    /// <summary>Of the defence.</summary>
    public int Power { get; set; }

    /// <summary>By the hero's place in the defence.</summary>
    public long[] MaxHealth { get; set; } = [];

    public long[] Health { get; set; } = [];

    /// <summary>The fallen heroes that have brought points since the defence last got up. One that is revived and falls again brings none.</summary>
    public int FallenPaid { get; set; }

    public int EliminateCount { get; set; }

    /// <summary>When a beaten defence gets up again; 0 while it stands.</summary>
    public long RegenAt { get; set; }

    /// <summary>Who is choosing a deck against this defence, and until when at most.</summary>
    public long HeldBy { get; set; }

    public long HeldUntil { get; set; }

    /// <summary>The slots of the heroes that have attacked.</summary>
    public List<long> UsedHeroes { get; set; } = [];

    public bool HasSeenResult { get; set; }
}
