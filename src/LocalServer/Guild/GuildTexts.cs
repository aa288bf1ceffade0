using QvApiModels.ErrorCodes;
using QvCore.Logics;

namespace LocalServer.Guild;

/// <summary>Holds what players write about their guild to the rules that the client's fields have.</summary>
internal static class GuildTexts
{
    private const int LongestText = 200;

    /// <summary>The name for this guild, which no other has.</summary>
    public static string Name(Call call, string? name, long guildId)
    {
        Refusal.Unless(Logics.Names.IsWellFormed(name), QvErrorCode.ECG_INVALID_GUILD_NAME);
        Refusal.If(GuildRules.Of(call).BannedNames.IsBanName(name), QvErrorCode.ECG_BAN_GUILD_NAME);
        bool taken = Lodges.All(call).Exists(other => other.Id != guildId && other.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        Refusal.If(taken, QvErrorCode.ECG_GUILD_NAME_CONFLICT);
        return name;
    }

    /// <summary>An introduction or a notice, with its banned words masked.</summary>
    public static string Text(Call call, string text)
    {
        bool isReadable = !text.Any(letter => char.IsControl(letter) && !char.IsWhiteSpace(letter));
        Refusal.Unless(text.Length <= LongestText && isReadable, QvErrorCode.EC_INVALID_REQUEST, $"A guild's text has at most {LongestText} letters.");
        return GuildRules.Of(call).BannedWords.FindAllAndReplaceBanWord(text, '*');
    }
}
