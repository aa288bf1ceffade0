using System.Text.Json;
using QvEngine;

namespace Game.Services.Delivery;

/// <summary>
/// The application's configuration: the document on the content host that says where everything else is. It is read at each start; a
/// document that cannot be used leaves what was read before.
/// </summary>
public sealed partial class CDNConfig : Component
{
    private const string LocalPath = "BuiltIn/GameConfig/appconfig_local.json";
    private const string LiveServer = "LIVE";

    private static readonly JsonSerializerOptions Rules = new() { RespectNullableAnnotations = true };

    private AppConfig _appConfig = new();
    private Places? _places;

    /// <summary>Whether this build may still play.</summary>
    public BuildInfo BuildInfo { get; } = new();

    private BuildConfig Build => GameObject.GetOrAdd<BuildConfig>();

    private string BuildVersion => Build.GetInfoType(InfoType.Version);

    private string StoreKey => (Build.IsOneStore ? AppDefine.OneStore : Build.IsHuawei ? AppDefine.Huawei : AppDefine.GooglePlay).ToString();

    /// <summary>Fetches the document and reads it. Whatever goes wrong is thrown: the game cannot go on without it.</summary>
    /// <param name="url">Empty for the document of the package.</param>
    /// <param name="isCheckOnly">Only looks whether this build has become too old, and leaves the rest alone.</param>
    /// <param name="cancel">Ends the download.</param>
    public async Task ProcessLoadCDN(string url, bool isCheckOnly, CancellationToken cancel)
    {
        string text = url.Length > 0 ? await Downloads.GetText(url, cancel) : await ReadLocalPath();
        if (isCheckOnly) ReadCheckOnlyUpdate(text);
        else Read(text);
    }

    /// <summary>Reads the document and chooses the server, tables and bundles of this build.</summary>
    public void Read(string text) => Parse(text, config =>
    {
        CheckVersion(config);
        var version = VersionOf(config);
        // A build that is too old may have lost its entry. It needs none to say that it must be updated.
        var places = version is null && !BuildInfo.EnablePlay
            ? null
            : new Places(config, version ?? throw new InvalidDataException($"Not found version info  : {BuildVersion}"), version.Server);
        (_appConfig, _places) = (config, places);
    });

    /// <summary>Only looks whether this build has become too old.</summary>
    public void ReadCheckOnlyUpdate(string text) => Parse(text, CheckVersion);

    /// <summary>Moves a player of the live game to the server of their country, or to the one where they have played before.</summary>
    public void ChangeLiveServer(string nationCode)
    {
        if (GetAppVersionInfo() is not { } version || !IsSame(version.Server, LiveServer)) return;
        var platform = Shell.GameService.Instance.PlatformService;
        if (platform.SelectLiveServer == "")
        {
            platform.SelectLiveServer = Texts.ValidateNationLanguage.GetChangeServerName(nationCode);
            platform.SavePrefs();
        }

        if (!_appConfig.ServerInfoList.Exists(server => IsSame(server.ServerName, platform.SelectLiveServer)))
            Log.Error($"(ChangeLiveServer) Not found server info  : {platform.SelectLiveServer}");
        else _places = new Places(_appConfig, version, platform.SelectLiveServer);
    }

    private static bool IsSame(string one, string other) => one.Equals(other, StringComparison.OrdinalIgnoreCase);

    private static void Parse(string text, Action<AppConfig> use)
    {
        try
        {
            use(JsonSerializer.Deserialize<AppConfig>(text, Rules) ?? throw new InvalidDataException("The document is empty."));
        }
        catch (Exception fault)
        {
            Log.Error($"AppConfig Parse Error : {fault.Message}");
            throw;
        }
    }

    /// <summary>The package does not know where its server will be.</summary>
    private static async Task<string> ReadLocalPath()
    {
        string text = Resources.ReadText(LocalPath) ?? throw new FileNotFoundException($"The package has no {LocalPath}.");
        return text.Replace("{host}", new Uri(await Network.ServerLink.Host).Authority, StringComparison.Ordinal);
    }

    private AppInfo? StoreOf(AppConfig config) => config.AppVersionInfoList.SingleOrDefault(app => IsSame(app.Store, StoreKey));

    private AppInfo_Version? VersionOf(AppConfig config) => StoreOf(config)?.VersionList.Find(version => version.Version == BuildVersion);

    private void CheckVersion(AppConfig config)
    {
        if (StoreOf(config) is not { } store) return;
        if (store.VersionList.Find(static version => version.IsUpdate) is { } update) BuildInfo.SettingVersionCheck(BuildVersion, update.Version, update.MinVersion);
        else Log.Error("GetAppLastVersionInfo : Not found Valid version info (Not Update = Y)");
    }
}
