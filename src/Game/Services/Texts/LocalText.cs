using Game.Shell;

namespace Game.Services.Texts;

/// <summary>The game's texts by their keys, in the player's language. An unknown key is its own text.</summary>
public static class LocalText
{
    /// <summary>A text of the interface.</summary>
    public static string GetString(string? key) => Tables.IsLoaded && !string.IsNullOrEmpty(key) ? Tables.StringCustomRepository.GetString(key) : key ?? "";

    /// <summary>A text that is there before all others.</summary>
    public static string GetSystemString(string? key) => string.IsNullOrEmpty(key) ? "" : Tables.SystemStringRepository.GetString(key);

    /// <summary>What somebody says.</summary>
    public static string GetScriptString(string? key) => Tables.IsLoaded && !string.IsNullOrEmpty(key) ? Tables.ScriptCustomRepository.GetString(key) : key ?? "";

    private static MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;
}
