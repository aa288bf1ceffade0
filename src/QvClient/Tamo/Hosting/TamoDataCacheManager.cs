namespace QvSdk.Tamo.Hosting;

/// <summary>A cache in front of the player's preferences. Every change is saved at once.</summary>
public static class TamoDataCacheManager
{
    private static readonly Dictionary<string, object> Cache = [];
    private static ITamoPreferenceStore? _store;

    private static ITamoPreferenceStore Store =>
        _store ?? throw new InvalidOperationException($"There are no preferences to cache. Call {nameof(TamoDataCacheManager)}.{nameof(Use)} first.");

    public static void Use(ITamoPreferenceStore store)
    {
        _store = store;
        Cache.Clear();
    }

    public static bool HasKey(string key) => Cache.ContainsKey(key) || Store.HasKey(key);

    public static int GetInt(string key, int defaultValue = 0) =>
        Cache.TryGetValue(key, out object? cached) ? (int)cached : Remember(key, Store.GetInt(key, defaultValue), defaultValue);

    public static string GetString(string key, string defaultValue = "") =>
        Cache.TryGetValue(key, out object? cached) ? (string)cached : Remember(key, Store.GetString(key, defaultValue), defaultValue);

    public static void PutInt(string key, int value)
    {
        Store.SetInt(key, value);
        Cache[key] = value;
        Store.Save();
    }

    public static void PutString(string key, string value)
    {
        Store.SetString(key, value);
        Cache[key] = value;
        Store.Save();
    }

    public static void Delete(string key)
    {
        Cache.Remove(key);
        Store.DeleteKey(key);
        Store.Save();
    }

    /// <summary>Deletes all preferences, also those that others wrote.</summary>
    public static void Clear()
    {
        Cache.Clear();
        Store.DeleteAll();
        Store.Save();
    }

    /// <summary>A default is not kept: the next caller may have another.</summary>
    private static T Remember<T>(string key, T value, T defaultValue)
        where T : IEquatable<T>
    {
        if (!value.Equals(defaultValue) && value is not "")
        {
            Cache[key] = value;
        }

        return value;
    }
}
