/*
 * Hands each call on to the static Preferences with its arguments unchanged, so that an instance
 * holds no state and all instances share one store.
 */
using QvEngine.Storage;
using QvSdk.Tamo.Hosting;

namespace Game.Services.Network;

/// <summary>Lends the player's preferences to the base library of the server's client.</summary>
public sealed class PreferenceStore : ITamoPreferenceStore
{
    public bool HasKey(string key) => Preferences.HasKey(key);

    public int GetInt(string key, int defaultValue) => Preferences.GetInt(key, defaultValue);

    public string GetString(string key, string defaultValue) => Preferences.GetString(key, defaultValue);

    public void SetInt(string key, int value) => Preferences.SetInt(key, value);

    public void SetString(string key, string value) => Preferences.SetString(key, value);

    public void DeleteKey(string key) => Preferences.DeleteKey(key);

    /// <summary>
    /// Keys get no prefix here, so this is not limited to those that the library has set.
    /// </summary>
    public void DeleteAll() => Preferences.DeleteAll();

    public void Save() => Preferences.Save();
}
