using System.Text;

namespace Game.Ui;

/// <summary>How layouts are called after the values of enumerations.</summary>
internal static class LayoutName
{
    /// <summary>"GuildWarBattleField" becomes "guild_war_battle_field".</summary>
    public static string SnakeCase(string name)
    {
        if (name.Length < 2) return name;
        var text = new StringBuilder(name.Length + 8).Append(char.ToLowerInvariant(name[0]));
        foreach (char letter in name.AsSpan(1))
        {
            if (char.IsUpper(letter)) text.Append('_');
            text.Append(char.ToLowerInvariant(letter));
        }

        return text.ToString();
    }
}
