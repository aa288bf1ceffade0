namespace Game.Platform.StandIn;

/// <summary>A purchase for which the store has signed, until the game reports that its goods have arrived.</summary>
internal sealed class Payment
{
    public string PayId { get; set; } = "";

    public string ProductId { get; set; } = "";

    public string Receipt { get; set; } = "";

    public int MemberId { get; set; }

    public long PaidAt { get; set; }

    public string UserPayload { get; set; } = "";
}
