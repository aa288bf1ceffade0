using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Shell;

/// <content>The player's language.</content>
public sealed partial class GameService
{
    public LocalizeType GetLocalizeType() => MetaTableManager.SystemStringRepository.LocalizeType;

    /// <summary>
    /// Chooses the language of the texts and the forms of their letters. What is on the screen already stays as it is, so whoever changes
    /// the language starts the game again.
    /// </summary>
    /// <param name="localizeType">The player's choice; a language in which the game is not open gives English.</param>
    /// <param name="allSetting">Off at the start, when only the texts of the first minutes are there.</param>
    public void SetLocalizeType(LocalizeType localizeType, bool allSetting)
    {
        localizeType = ValidateNationLanguage.GetLocalizeType(localizeType);
        MetaTableManager.SystemStringRepository.LocalizeType = localizeType;
        if (allSetting) MetaTableManager.StringCustomRepository.LocalizeType = MetaTableManager.ScriptCustomRepository.LocalizeType = localizeType;
        Font.Language = LettersOf(localizeType);
        LayoutLibrary.TextOfKey = LocalText.GetAnyString;
    }

    /// <summary>Whose forms of the letters a language has, for texts that name their own.</summary>
    public static TextLanguage LettersOf(LocalizeType localizeType) => Languages.Of(localizeType).Letters;
}
