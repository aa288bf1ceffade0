using System.Text.Json;
using System.Text.Json.Serialization;
using QvEngine;
using QvEngine.Storage;

namespace Game.Services;

/// <summary>Records among the player's preferences, each as a JSON text under its key. One that cannot be read any more counts as never stored.</summary>
public static class StoredRecords
{
    private static readonly JsonSerializerOptions Format = new() { IncludeFields = true };

    /// <summary>Null when there is none.</summary>
    public static T? Read<T>(string key) where T : class
    {
        string text = Preferences.GetString(key);
        if (text == "") return null;
        try
        {
            return JsonSerializer.Deserialize<T>(text, Format);
        }
        catch (JsonException fault)
        {
            Log.Warning($"What was stored as {key} cannot be read: {fault.Message}");
            return null;
        }
    }

    public static void Write<T>(string key, T record) where T : class => Preferences.SetString(key, JsonSerializer.Serialize(record, Format));

    /// <summary>Reads a list that <see cref="WriteList"/> has stored.</summary>
    public static List<T> ReadList<T>(string key) => Read<Serialization<T>>(key)?.Target ?? [];

    /// <summary>Stores a list as {"target":[...]}, the form in which all lists of a player stand.</summary>
    public static void WriteList<T>(string key, IEnumerable<T> list) => Write(key, new Serialization<T>([.. list]));

    /// <summary>Reads a map that <see cref="WriteMap"/> has stored.</summary>
    public static Dictionary<TKey, TValue> ReadMap<TKey, TValue>(string key) where TKey : notnull =>
        Read<Serialization<TKey, TValue>>(key) is { Keys: { } keys, Values: { } values } ? keys.Zip(values).ToDictionary() : [];

    /// <summary>Stores a map as {"_keys":[...],"_values":[...]}.</summary>
    public static void WriteMap<TKey, TValue>(string key, IReadOnlyDictionary<TKey, TValue> map) =>
        Write(key, new Serialization<TKey, TValue>([.. map.Keys], [.. map.Values]));

    private sealed record Serialization<T>([property: JsonPropertyName("target")] List<T>? Target);

    private sealed record Serialization<TKey, TValue>(
        [property: JsonPropertyName("_keys")] List<TKey>? Keys, [property: JsonPropertyName("_values")] List<TValue>? Values);
}
