using QvApiModels.Chat.Enums;
using QvApiModels.Common;
using QvEngine.Drawing;
using QvMetaTable.Defines;

namespace Game.Services.Texts;

/// <summary>The table of the game's languages. A text's column is in TextMarkup.</summary>
public static class Languages
{
    private static readonly Language[] Rows = [.. Enum.GetValues<LocalizeType>().Select(Describe)];

    /// <summary>The row of a language; that of English for a number without one.</summary>
    public static Language Of(LocalizeType type) => Rows[(uint)type < (uint)Rows.Length ? (int)type : (int)LocalizeType.ENG];

    /// <returns>Null when no language is like this.</returns>
    public static LocalizeType? Find(Predicate<Language> isWanted)
    {
        int index = Array.FindIndex(Rows, isWanted);
        return index < 0 ? null : (LocalizeType)index;
    }

    private static Language Describe(LocalizeType type) => type switch
    {
        LocalizeType.KOR => new("Language_Korean", "ko", "KO", "KR", TextLanguage.Korean, Region.Language.KO, GuildLanguageType.Kor, LocalChannelCode.KR, "logo_kor"),
        LocalizeType.ENG => new("Language_English", "en", "EN", "US", TextLanguage.English, Region.Language.EN, GuildLanguageType.Eng, LocalChannelCode.EN, "logo"),
        LocalizeType.CHT => new("Language_ChineseTd", "zh-Hant", "TW", "TW", TextLanguage.TraditionalChinese, Region.Language.CHT, GuildLanguageType.Cht, LocalChannelCode.TW, "logo_cht"),
        LocalizeType.JPN => new("Language_Japanese", "ja", "JA", "JP", TextLanguage.Japanese, Region.Language.JA, GuildLanguageType.Jpn, LocalChannelCode.JP, "logo_jpn"),
        LocalizeType.CHS => new("Language_ChineseTs", "zh-Hans", "CN", "CN", TextLanguage.SimplifiedChinese, Region.Language.CHS, GuildLanguageType.Chs, LocalChannelCode.CN, "logo_chs"),
    };
}
