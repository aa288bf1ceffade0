using QvEngine.Storage;

namespace Game.Settings;

/// <summary>Where the player plays, by the server's number. The login sends it.</summary>
public static class HomeRegion
{
    private const string Key = "Qrx_Region";
    private const int Last = 6;

    /// <summary>0 when nobody has chosen one. One that no server has counts as none: it would lead to a new account, or to nothing at all.</summary>
    public static int Value
    {
        get => Preferences.GetInt(Key) is var region and > 0 and <= Last ? region : 0;
        set
        {
            Preferences.SetInt(Key, value);
            Preferences.Save();
        }
    }

    public static void Forget() => Preferences.DeleteKey(Key);

    /// <summary>Where a new player goes, by the server's name.</summary>
    public static int Of(string serverName) => serverName.ToUpperInvariant() switch
    {
        "DQ" or "DEV" => 2,
        "LIVE_KOREA" => 6,
        _ => 5,
    };
}
