namespace Game.Platform.StandIn;

/// <summary>Something that the store sells.</summary>
/// <param name="Name">In the player's language.</param>
/// <param name="Price">In millionths of the currency.</param>
/// <param name="Currency">Its code of three letters.</param>
internal sealed record Product(string Name, long Price, string Currency)
{
    public string Symbol => Currency == "KRW" ? "₩" : "$";

    /// <summary>As on the keys of the shop.</summary>
    public string PriceText => PriceLabel.Write(Currency, Price);
}
