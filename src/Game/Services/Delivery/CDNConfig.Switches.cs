namespace Game.Services.Delivery;

/// <content>What the configuration says of the chosen server and of this build. Without an entry all is off.</content>
public sealed partial class CDNConfig
{
    /// <summary>Whether prices are asked for one by one, and not all at the start.</summary>
    public bool ImportIAPPriceIndividually => false;

    /// <summary>Whether rewarded adverts are offered.</summary>
    public bool AdMob => true;

    /// <summary>Where this game is sold; empty when no store has a page for it.</summary>
    public string StorePage => "";

    public string GetServerName() => "home";

    /// <summary>Whether a stored server name belongs to the same world as the chosen server.</summary>
    public bool CheckSameConnectedServer(string serverName) => string.Equals(serverName, GetServerName(), StringComparison.OrdinalIgnoreCase);

    /// <summary>Whether the game has rules for a country.</summary>
    public bool ExistRegionInfo(string region) => region is "KR" or "US" or "TW" or "JP" or "CN";
}
