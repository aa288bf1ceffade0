using QvMetaTable.Defines;

namespace Game.Services.Texts;

/// <summary>What the player's country and the server allow: languages, channels, and what the law wants shown.</summary>
public static partial class ValidateNationLanguage
{
    /// <summary>A language that is not offered here becomes English.</summary>
    public static LocalizeType GetLocalizeType(LocalizeType localizeType) => GetLocalizeTypes().Contains(localizeType) ? localizeType : LocalizeType.ENG;

    public static List<LocalizeType> GetLocalizeTypes() => [.. Enum.GetValues<LocalizeType>()];
}
