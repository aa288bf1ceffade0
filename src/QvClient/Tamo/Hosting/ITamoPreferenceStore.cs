namespace QvSdk.Tamo.Hosting;

/// <summary>The player's preferences, which belong to the engine and are lent to the base library.</summary>
public interface ITamoPreferenceStore
{
    bool HasKey(string key);

    int GetInt(string key, int defaultValue);

    string GetString(string key, string defaultValue);

    void SetInt(string key, int value);

    void SetString(string key, string value);

    void DeleteKey(string key);

    void DeleteAll();

    void Save();
}
