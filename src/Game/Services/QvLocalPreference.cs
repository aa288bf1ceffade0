using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using QvEngine.Storage;

namespace Game.Services;

/// <summary>
/// Texts by key in a file of the game's own, beside the engine's preferences. It is written when the game loses the focus.
/// </summary>
public static class QvLocalPreference
{
    private static readonly JsonSerializerOptions Format = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private static readonly KeptFile<Dictionary<string, string>> DicData = new(
        "Preference/QvGamePreference.dat", static text => JsonSerializer.Deserialize<Dictionary<string, string>>(text), static texts => JsonSerializer.Serialize(texts, Format));

    private static Dictionary<string, string> Texts => DicData.Value;

    public static bool HasKey(string key) => Texts.ContainsKey(key);

    public static void SetString(string key, string value) => Texts[key] = value;

    public static string GetString(string key, string defaultValue = "") => Texts.GetValueOrDefault(key, defaultValue);

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static int GetInt(string key, int defaultValue = 0) => int.TryParse(GetString(key), CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    public static void SetFloat(string key, float value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static float GetFloat(string key, float defaultValue = 0) => float.TryParse(GetString(key), CultureInfo.InvariantCulture, out float value) ? value : defaultValue;

    public static void SetList<T>(string key, List<T> value) => SetString(key, JsonSerializer.Serialize(value, Format));

    public static List<T> GetList<T>(string key) => HasKey(key) ? JsonSerializer.Deserialize<List<T>>(GetString(key)) ?? [] : [];

    public static void DeleteKey(string key) => Texts.Remove(key);

    public static void DeleteAll()
    {
        Texts.Clear();
        DicData.Delete();
    }

    /// <summary>Without any text there is no file.</summary>
    public static void Save()
    {
        if (Texts.Count > 0) DicData.Save();
        else DeleteAll();
    }
}
