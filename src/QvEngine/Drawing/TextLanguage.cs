namespace QvEngine.Drawing;

/// <summary>Whose forms of the letters a text uses: Korean, Japanese and both kinds of Chinese write many characters differently.</summary>
public enum TextLanguage
{
    /// <summary>The player's, see <see cref="Font.Language"/>.</summary>
    Player,

    /// <summary>The text's own, as its characters tell: for names and chat.</summary>
    Own,
    Korean,
    English,
    Japanese,
    TraditionalChinese,
    SimplifiedChinese,
}
