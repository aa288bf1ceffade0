namespace LocalServer.Tavern;

/// <summary>How long a player has waited for what an offer brings for certain some day. It goes on when the offer comes again.</summary>
internal sealed class DrawCounts
{
    /// <summary>By offer, then by the pool that is waited for.</summary>
    public Dictionary<string, Dictionary<int, int>> Offers { get; set; } = [];

    public Dictionary<int, int> Of(string offer) => Offers.TryGetValue(offer, out Dictionary<int, int>? counts) ? counts : Offers[offer] = [];
}
