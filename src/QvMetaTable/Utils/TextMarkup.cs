using System.Text.RegularExpressions;
using QvMetaTable.Defines;
using QvMetaTable.Interface;

namespace QvMetaTable.Utils;

/// <summary>
/// The markup in the text tables: tags such as &lt;b&gt;, colours written as [FF8800]text[-], and a written \n for a line break.
/// </summary>
public static partial class TextMarkup
{
    /// <summary>What the column of a language says; that of English for a number without a language.</summary>
    public static string? GetCell(this ILocalizedText row, LocalizeType language) => (Enum.IsDefined(language) ? language : LocalizeType.ENG) switch
    {
        LocalizeType.KOR => row.Kor,
        LocalizeType.ENG => row.Eng,
        LocalizeType.CHT => row.ChTd,
        LocalizeType.JPN => row.Jpn,
        LocalizeType.CHS => row.Chn,
    };

    /// <summary>The row's text in a language, ready to be shown. A missing text is empty.</summary>
    public static string GetText(this ILocalizedText row, LocalizeType language) =>
        row.GetCell(language) is { } text ? ConvertColorTag(ConvertNewLine(text)) : "";

    public static string ConvertNewLine(string text) => text.Replace("\\n", "\n", StringComparison.Ordinal);

    /// <summary>Turns [FF8800]text[-] into &lt;color=#FF8800&gt;text&lt;/color&gt;. A [-] in a text without any colour stays as it is.</summary>
    public static string ConvertColorTag(string text) =>
        text.Contains('[') && ColorCode().IsMatch(text)
            ? ColorCode().Replace(text, "<color=#$1>").Replace("[-]", "</color>", StringComparison.Ordinal)
            : text;

    /// <summary>
    /// Adds the first text of the row that has more opening than closing marks, or the other way round.
    /// The translations mostly share the fault of the text from which they were made.
    /// </summary>
    public static void AddUnbalanced(this Findings findings, ILocalizedText row)
    {
        string?[] texts = [.. Enum.GetValues<LocalizeType>().Select(row.GetCell)];
        int faulty = Array.FindIndex(texts, text => !IsBalanced(text));
        if (faulty >= 0)
            findings.Add($"{row.GetType().Name} format not valid : {texts[faulty]}");
    }

    /// <summary>Only the totals are compared, not which tag closes which.</summary>
    private static bool IsBalanced(string? text) =>
        string.IsNullOrEmpty(text)
        || (OpeningTag().Count(text) == ClosingTag().Count(text) && ColorCode().Count(text) == ColorEnd().Count(text));

    [GeneratedRegex("<b>|<i>|<size=.*?>|<color=.*?>|<material=.*?>")]
    private static partial Regex OpeningTag();

    [GeneratedRegex("</b>|</i>|</size>|</color>|</material>")]
    private static partial Regex ClosingTag();

    [GeneratedRegex(@"\[([A-Fa-f0-9]{6})\]")]
    private static partial Regex ColorCode();

    [GeneratedRegex(@"\[-\]")]
    private static partial Regex ColorEnd();
}
