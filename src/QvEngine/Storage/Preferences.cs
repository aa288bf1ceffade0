using System.Text.Json;
using System.Text.Json.Serialization;

namespace QvEngine.Storage;

/// <summary>
/// Small choices of the player, by key. A key holds one text, whole number or fraction; read as another kind it gives the default.
/// They are saved by <see cref="Save"/>, and by themselves when the window loses the focus or the program ends.
/// </summary>
public static class Preferences
{
    private static readonly JsonSerializerOptions Format = new()
    {
        WriteIndented = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    private static readonly KeptFile<Dictionary<string, Entry>> Store = new(
        "preferences.json", static text => JsonSerializer.Deserialize<Dictionary<string, Entry>>(text, Format), static entries => JsonSerializer.Serialize(entries, Format));

    private static bool _hasChanged;

    private static Dictionary<string, Entry> Entries => Store.Value;

    public static bool HasKey(string key) => Entries.ContainsKey(key);

    public static string GetString(string key, string defaultValue = "") => Entries.GetValueOrDefault(key).Text ?? defaultValue;

    public static int GetInt(string key, int defaultValue = 0) => Entries.GetValueOrDefault(key).Whole ?? defaultValue;

    public static float GetFloat(string key, float defaultValue = 0) => Entries.GetValueOrDefault(key).Fraction ?? defaultValue;

    public static void SetString(string key, string value) => Set(key, new Entry { Text = value });

    public static void SetInt(string key, int value) => Set(key, new Entry { Whole = value });

    public static void SetFloat(string key, float value) => Set(key, new Entry { Fraction = value });

    public static void DeleteKey(string key) => _hasChanged |= Entries.Remove(key);

    public static void DeleteAll()
    {
        _hasChanged |= Entries.Count > 0;
        Entries.Clear();
    }

    /// <summary>Writes the file if anything changed. When that fails the values stay, and the next save tries again.</summary>
    public static void Save()
    {
        if (_hasChanged) _hasChanged = !Store.Save();
    }

    private static void Set(string key, Entry entry)
    {
        _hasChanged |= !Entries.TryGetValue(key, out var old) || old != entry;
        Entries[key] = entry;
    }

    private readonly record struct Entry(string? Text, int? Whole, float? Fraction);
}
