namespace Game.Data;

/// <summary>The player's stalls on the flea market.</summary>
public sealed partial class FleaMarketDataManager
{
}
