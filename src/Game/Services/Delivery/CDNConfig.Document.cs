using System.Text.Json.Serialization;

namespace Game.Services.Delivery;

/// <content>The document as the content host has it. Every value is a text, and what is absent is empty.</content>
public sealed partial class CDNConfig
{
    public sealed class AppConfig
    {
        public NoticeInfo Notice { get; init; } = new();
        public List<ServerInfo> ServerInfoList { get; init; } = [];
        public List<MetaTableInfo> MetaTablesInfoList { get; init; } = [];
        public List<AssetBundleInfo> AssetBundlesInfoList { get; init; } = [];
        public List<RegionInfo> RegionInfoList { get; init; } = [];
        public List<ServerRegionInfo> ServerRegionInfoList { get; init; } = [];
        public EventInfo EventInfo { get; init; } = new();
        public PackageShopInfo PackageShopInfo { get; init; } = new();
        public StoryInfo StoryInfo { get; init; } = new();
        public AdventInfo AdventInfo { get; init; } = new();
        public List<AppInfo> AppVersionInfoList { get; init; } = [];
    }

    /// <summary>Where the notices of closed times are. Like all places they lie on the chosen server's storage.</summary>
    public sealed record NoticeInfo
    {
        public string URL { get; init; } = "";
        public string URLExtra { get; init; } = "";
    }

    public sealed record ServerInfo
    {
        public string ServerName { get; init; } = "";
        public string Desc { get; init; } = "";

        /// <summary>Where requests go.</summary>
        public string Domain { get; init; } = "";

        /// <summary>Where the push channel connects.</summary>
        public string Chat { get; init; } = "";

        /// <summary>Where its files are.</summary>
        public string Storage { get; init; } = "";
    }

    public sealed record MetaTableInfo
    {
        public string Name { get; init; } = "";
        public string Desc { get; init; } = "";
        public string URL { get; init; } = "";
    }

    public sealed record AssetBundleInfo
    {
        public string Name { get; init; } = "";
        public string Desc { get; init; } = "";
        public string URL { get; init; } = "";
    }

    /// <summary>A country that the game has opened for.</summary>
    public sealed record RegionInfo
    {
        public string Region { get; init; } = "";
    }

    /// <summary>A live server that is open, by its country.</summary>
    public sealed record ServerRegionInfo
    {
        public string Region { get; init; } = "";
    }

    public sealed record EventInfo
    {
        public string URL { get; init; } = "";
    }

    public sealed record PackageShopInfo
    {
        public string URL { get; init; } = "";
    }

    public sealed record StoryInfo
    {
        public string URL { get; init; } = "";
    }

    public sealed record AdventInfo
    {
        public string URL { get; init; } = "";
    }

    public sealed record AppInfo
    {
        /// <summary>A name of <see cref="AppDefine"/>.</summary>
        public string Store { get; init; } = "";

        /// <summary>The game's page in that store.</summary>
        public string URL { get; init; } = "";

        public List<AppInfo_Version> VersionList { get; init; } = [];
    }

    /// <summary>What a published version of the game plays with. Switches are on when they say "y".</summary>
    public sealed record AppInfo_Version
    {
        /// <summary>Marks the entry that says which builds are too old.</summary>
        public string Update { get; init; } = "";

        /// <summary>In the marked entry also the version below which an update is due.</summary>
        public string Version { get; init; } = "";

        /// <summary>In the marked entry the version below which an update is offered.</summary>
        public string MinVersion { get; init; } = "";

        /// <summary>The player's country may choose another one.</summary>
        public string Server { get; init; } = "";

        public string MetaTable { get; init; } = "";
        public string AssetBundle { get; init; } = "";
        public string InGameLog { get; init; } = "";
        public string ImportIAPPriceIndividually { get; init; } = "";
        public string AdMob { get; init; } = "";
        public string IAP { get; init; } = "";

        [JsonIgnore] internal bool IsUpdate => IsYes(Update);

        internal static bool IsYes(string value) => value.Equals("y", StringComparison.OrdinalIgnoreCase);
    }
}
