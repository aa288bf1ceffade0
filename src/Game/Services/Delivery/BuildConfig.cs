using System.Globalization;
using System.Text;
using System.Text.Json;
using QvEngine;

namespace Game.Services.Delivery;

/// <summary>What differs from build to build: the version, its store, and where it finds its content. It comes with the package.</summary>
public sealed class BuildConfig : Component
{
    private const string BuildInfoPath = "BuiltIn/GameConfig/build_info";

    private Dictionary<InfoType, string>? _infoTypes;

    /// <summary>The folder of everything that came with the game.</summary>
    public string PackageFolder => Resources.Folders[^1].Root;

    /// <summary>With neither this nor <see cref="IsHuawei"/> it is a build for Google Play.</summary>
    public bool IsOneStore => IsOn(InfoType.OneStore, whenEmpty: true);

    public bool IsHuawei => !IsOneStore && IsOn(InfoType.Huawei, whenEmpty: true);

    /// <summary>Whether the application configuration of the package is played when the build names no other.</summary>
    public bool IsLocalCDN => IsOn(InfoType.LocalCDN, whenEmpty: true);

    /// <summary>Whether the tables that came with the game are played instead of those on the content host.</summary>
    public bool IsLocalMetaTable => IsOn(InfoType.LocalMetaTable);

    /// <summary>Whether the game keeps itself up to date by bundles from the content host.</summary>
    public bool IsUsingBundle => IsOn(InfoType.UsingBundle);

    /// <summary>Whether the package brings bundles with a list of its own.</summary>
    public bool IsStreamingAssetBundle => IsOn(InfoType.StreamingAssetBundle);

    public void OnInitialize() => _infoTypes = Read(BuildInfoPath);

    /// <summary>Empty when the file does not say it.</summary>
    public string GetInfoType(InfoType type)
    {
        if ((_infoTypes ??= Read(BuildInfoPath)).TryGetValue(type, out string? text)) return text;
        Log.Warning($"BuildConfig no define infoType :{type}");
        return "";
    }

    /// <summary>Forgets what the file says, so that a tool can say it anew.</summary>
    public void Clear() => _infoTypes = [];

    /// <summary>For tools that make a build. What is known already stays.</summary>
    public void SetInfoType(InfoType type, string text)
    {
        if (!(_infoTypes ??= Read(BuildInfoPath)).TryAdd(type, text)) Log.Error($"BuildConfig already added infoType :{type}");
    }

    /// <summary>For tools that make a build: puts all of it into the package's file.</summary>
    public void Write()
    {
        string file = Path.Combine(PackageFolder, BuildInfoPath + ".json");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, JsonSerializer.Serialize(_infoTypes ??= Read(BuildInfoPath)), Encoding.Unicode);
    }

    private static Dictionary<InfoType, string> Read(string path)
    {
        string text = Resources.ReadText(path + ".json") ?? throw new FileNotFoundException($"The package has no {path}.json.");
        var infos = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(text) ?? [];
        return Enum.GetValues<InfoType>().ToDictionary(static type => type, type => infos.TryGetValue(type.ToString(), out var value) ? value.GetString() ?? "" : "");
    }

    private bool IsOn(InfoType type, bool whenEmpty = false) =>
        GetInfoType(type) is { Length: > 0 } text ? int.Parse(text, CultureInfo.InvariantCulture) > 0 : whenEmpty;
}
