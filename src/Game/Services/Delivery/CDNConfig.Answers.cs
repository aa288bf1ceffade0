using Game.Services.Texts;
using QvApiModels.Chat.Enums;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Services.Delivery;

/// <content>What the rest of the game asks. Before the document is read there is no server, and every switch is off.</content>
public sealed partial class CDNConfig
{
    private static readonly string[] DevServers = ["dev", "dq", "review"];

    /// <summary>Whether prices are asked for one by one, and not all at the start.</summary>
    public bool ImportIAPPriceIndividually => IsYes(static version => version.ImportIAPPriceIndividually);

    /// <summary>Whether rewarded adverts are offered.</summary>
    public bool AdMob => IsYes(static version => version.AdMob);

    /// <summary>Whether things are sold for money.</summary>
    public bool IAP => IsYes(static version => version.IAP);

    /// <summary>Whether battles send what happened in them.</summary>
    public bool InGameLog => IsYes(static version => version.InGameLog);

    /// <summary>Where this game is sold; empty when no store has a page for it.</summary>
    public string StorePage => StoreOf(_appConfig)?.URL ?? "";

    /// <summary>Developers' servers show what players need not read.</summary>
    public bool IsDevServer => DevServers.Contains(GetServerName(), StringComparer.OrdinalIgnoreCase);

    public bool IsReviewServer => IsSame(GetServerName(), "review");

    public bool IsDevNoReviewServer => IsDevServer && !IsReviewServer;

    /// <summary>Whether the developers' console can be opened.</summary>
    public bool IsDebugView => IsDevServer;

    /// <summary>This build's store.</summary>
    public AppInfo? GetAppInfo() => Expect(StoreOf(_appConfig), $"Not found app info  : {StoreKey}");

    public AppInfo_Version? GetAppVersionInfo() => Expect(VersionOf(_appConfig), $"Not found version info  : {BuildVersion}");

    /// <summary>The server that was chosen for the player.</summary>
    public ServerInfo? GetServerInfo() => Expect(_places?.Server, "Not found server info  : ");

    /// <summary>The tables for this version of the game.</summary>
    public MetaTableInfo? GetMetaTableInfo() => Expect(_places?.MetaTables, "Not found metaTable info  : ");

    /// <summary>The bundles for this version of the game.</summary>
    public AssetBundleInfo? GetAssetBundleInfo() => Expect(_places?.AssetBundles, "Not found assetbundle info  : ");

    public string GetServerName() => _places?.Server.ServerName ?? "";

    public string GetServerDesc() => _places?.Server.Desc ?? "";

    /// <summary>The folder of a family of pictures, with its closing slash.</summary>
    public string GetEventUrl() => $"{_places?.Event}/";

    public string GetPackageShopUrl() => $"{_places?.PackageShop}/";

    public string GetStoryUrl() => $"{_places?.Story}/";

    public string GetAdventUrl() => $"{_places?.Advent}/";

    /// <summary>0 means that the document leaves the choice of languages open.</summary>
    public int GetRegionInfoCount() => _appConfig.RegionInfoList.Count;

    public int GetServerRegionInfoCount() => _appConfig.ServerRegionInfoList.Count;

    /// <summary>Whether the game has opened for a country.</summary>
    public bool ExistRegionInfo(string region) => _appConfig.RegionInfoList.Exists(info => IsSame(info.Region, region));

    public bool ExistRegionInfo(LocalizeType language) => ExistRegionInfo(Languages.Of(language).Country);

    public bool ExistRegionInfo(LocalChannelCode channel) => ExistRegionInfo(channel == LocalChannelCode.EN ? "US" : channel.ToString());

    public bool ExistServerRegionInfo(string region) => _appConfig.ServerRegionInfoList.Exists(info => IsSame(info.Region, region));

    /// <summary>Whether a live server is open.</summary>
    public bool ExistRegionInfoServer(string serverName) => ExistServerRegionInfo(serverName.ToUpperInvariant() switch
    {
        "LIVE_KOREA" => "KR",
        LiveServer => "US",
        "LIVE_JAPAN" => "JP",
        "LIVE_HONGKONG" => "HK",
        _ => "",
    });

    /// <summary>The servers among which players choose in the settings.</summary>
    public IReadOnlyList<ServerInfo> GetServerInfoList()
    {
        if (_places?.Server.ServerName is not { } own) return [];
        return _appConfig.ServerInfoList.FindAll(server => IsLive(own)
            ? server.ServerName is "LIVE_KOREA" or "LIVE_JAPAN" && ExistRegionInfoServer(server.ServerName)
            : server.ServerName.Contains("dq", StringComparison.OrdinalIgnoreCase) || IsSame(server.ServerName, own));
    }

    /// <summary>Whether a stored server name belongs to the same world as the chosen server.</summary>
    public bool CheckSameConnectedServer(string serverName) => IsLive(GetServerName()) ? IsLive(serverName) : IsSame(serverName, GetServerName());

    private static bool IsLive(string serverName) => serverName.Contains("live", StringComparison.OrdinalIgnoreCase);

    private static T? Expect<T>(T? found, string complaint) where T : class
    {
        if (found is null) Log.Error(complaint);
        return found;
    }

    private bool IsYes(Func<AppInfo_Version, string> choose) => VersionOf(_appConfig) is { } version && AppInfo_Version.IsYes(choose(version));
}
