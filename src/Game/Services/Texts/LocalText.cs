using System.Globalization;
using Game.Shell;
using QvCore.Logics;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Services.Texts;

/// <summary>The game's texts by their keys, in the player's language. An unknown key is its own text.</summary>
public static class LocalText
{
    /// <summary>A text of the interface.</summary>
    public static string GetString(string? key) => Tables.IsLoaded && !string.IsNullOrEmpty(key) ? Tables.StringCustomRepository.GetString(key.Trim()) : key ?? "";

    /// <summary>The same in another language.</summary>
    public static string GetString(string? key, LocalizeType type) =>
        Tables.IsLoaded && !string.IsNullOrEmpty(key) ? Tables.StringCustomRepository.GetString(key.Trim(), type) : key ?? "";

    /// <summary>A text with places for values. One whose places do not fit is shown as it stands.</summary>
    public static string GetStringFormat(string? key, params object?[] values)
    {
        string text = GetString(key);
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, values);
        }
        catch (FormatException)
        {
            Log.Warning($"The text {key} does not fit its {values.Length} values.");
            return text;
        }
    }

    /// <summary>A text that is there before all others.</summary>
    public static string GetSystemString(string? key) => string.IsNullOrEmpty(key) ? "" : Tables.SystemStringRepository.GetString(key);

    /// <summary>The same in another language.</summary>
    public static string GetSystemString(string? key, LocalizeType type) => string.IsNullOrEmpty(key) ? "" : Tables.SystemStringRepository.GetString(key, type);

    /// <summary>For what may be there before the tables, such as layouts: from the interface's texts, or from those that are there before all others.</summary>
    public static string GetAnyString(string key) => GetString(key) is var text && text == key ? GetSystemString(key) : text;

    /// <summary>The same in another language.</summary>
    public static string GetAnyString(string key, LocalizeType type) => GetString(key, type) is var text && text == key ? GetSystemString(key, type) : text;

    /// <summary>What somebody says.</summary>
    public static string GetScriptString(string? key) => Tables.IsLoaded && !string.IsNullOrEmpty(key) ? Tables.ScriptCustomRepository.GetString(key) : key ?? "";

    /// <summary>How long a text stays that goes by itself. Most people read sixteen Latin letters a second, or half as many of wider scripts.</summary>
    public static float SecondsToRead(string text, float least) => Math.Max(least, Logics.Names.WidthOf(text) / 16f);

    private static MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;
}
