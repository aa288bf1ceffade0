using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using QvEngine;

namespace Game.Ui;

/// <content>Names in code and in files, and the letters that players may use.</content>
public static partial class UIUtils
{
    private const string Signs = "!@#$%^&*?";

    /// <summary>"GuildWarBattleField" becomes "guild_war_battle_field": so are layouts called after the values of enumerations.</summary>
    public static string ToSnakeCase(string text)
    {
        if (text.Length < 2) return text;
        var snake = new StringBuilder(text.Length + 8).Append(char.ToLowerInvariant(text[0]));
        foreach (char letter in text.AsSpan(1))
        {
            if (char.IsUpper(letter)) snake.Append('_');
            snake.Append(char.ToLowerInvariant(letter));
        }

        return snake.ToString();
    }

    /// <summary>"guild_war" and "GUILD_WAR" become "GuildWar".</summary>
    public static string ToPascalCase(string text) =>
        CultureInfo.InvariantCulture.TextInfo.ToTitleCase(text.ToLowerInvariant().Replace('_', ' ')).Replace(" ", "", StringComparison.Ordinal);

    /// <summary>Whether a text has Latin letters, digits and Korean syllables only.</summary>
    public static bool CheckStringPattern(string text) => PlainLetters().IsMatch(text);

    /// <summary>One of the signs that stand for what cannot be read yet, but not the excluded one.</summary>
    public static char RandomChar(char excluded = '\0')
    {
        string signs = Signs.Replace(excluded.ToString(), "", StringComparison.Ordinal);
        return signs[Chance.Range(0, signs.Length)];
    }

    [GeneratedRegex("^[a-zA-Z0-9가-힣]*$")]
    private static partial Regex PlainLetters();
}
