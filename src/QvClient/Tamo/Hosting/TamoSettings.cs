using System.Text.Json;
using System.Text.Json.Serialization;
using QvApiModels.Json;

namespace QvSdk.Tamo.Hosting;

/// <summary>The base library's settings, from a JSON file that a package may carry beside the program. Changes last until the program ends.</summary>
public sealed class TamoSettings
{
    public const string SettingsAssetName = "TamoSettings";
    public const string SettingsPath = "Resources";

    private static TamoSettings? _instance;

    private static event Action? OnChange;

    /// <summary>Null while there is neither a file nor a setting made.</summary>
    public static TamoSettings? NullableInstance => _instance ??= Load(Path.Join(AppContext.BaseDirectory, SettingsPath, SettingsAssetName + ".json"));

    public static TamoSettings Instance => NullableInstance ?? (_instance = new TamoSettings());

    public static Dictionary<string, string> Data => (Instance.Stored ??= new TamoStringSerializedDictionary()).Map;

    [JsonPropertyName("data")]
    public TamoStringSerializedDictionary? Stored { get; set; }

    public static string? Get(string key) => Data.GetValueOrDefault(key);

    public static bool ContainsKey(string key) => Data.ContainsKey(key);

    public static void Set(string key, string? value)
    {
        if (value != null && value != Get(key))
        {
            Data[key] = value;
            OnChange?.Invoke();
        }
    }

    public static void RegisterChangeEventCallback(Action callback) => OnChange += callback;

    public static void UnregisterChangeEventCallback(Action callback) => OnChange -= callback;

    internal static TamoSettings? Load(string file)
    {
        try
        {
            return File.Exists(file) ? WireJson.Read<TamoSettings>(File.ReadAllBytes(file)) : null;
        }
        catch (JsonException error)
        {
            TamoLogger.Warn($"{file} holds no settings: {error.Message}");
            return null;
        }
    }
}
