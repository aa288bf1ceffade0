using System.Text.RegularExpressions;

namespace Game.Ui;

/// <content>Tags in texts of our own. What players write has none: it is shown by texts that read no tags.</content>
public static partial class UIUtils
{
    public static string SetRichTextBold(string text) => $"<b>{text}</b>";

    public static string SetRichTextItalic(string text) => $"<i>{text}</i>";

    public static string SetRichTextSize(string text, int size) => $"<size={size}>{text}</size>";

    /// <param name="text">What is coloured.</param>
    /// <param name="color">"#RRGGBB" or a name.</param>
    public static string SetRichTextColor(string text, string color) => $"<color={color}>{text}</color>";

    /// <summary>The text without its colours, so that it takes that of its place.</summary>
    public static string RemoveRichTextColor(string text) => ColorTags().Replace(text, "");

    /// <summary>The text without one kind of tag that has a value, such as "size".</summary>
    public static string RemoveRichTextDynamicTag(string text, string tag) => Regex.Replace(text, $"<{Regex.Escape(tag)}=[^>]*>|</{Regex.Escape(tag)}>", "");

    /// <summary>The text without the ends of one kind of tag, such as "b", and without its beginnings if that is said.</summary>
    public static string RemoveRichTextTag(string text, string tag, bool isStart)
    {
        if (isStart) text = text.Replace($"<{tag}>", "", StringComparison.Ordinal);
        return text.Replace($"</{tag}>", "", StringComparison.Ordinal);
    }

    /// <summary>Breaks the line wherever the text says "\n" in two letters.</summary>
    public static string ReplaceLineFeed(string text) => text.Replace("\\n", "\n", StringComparison.Ordinal);

    /// <summary>The text without any tag, for places that show it plain. What only looks like a tag stays.</summary>
    public static string RemoveRichText(string text) => AllTags().Replace(text, "");

    [GeneratedRegex("<color=[^>]*>|</color>")]
    private static partial Regex ColorTags();

    [GeneratedRegex(
        "</?(b|i|u|s|sup|sub|allcaps|smallcaps|uppercase|noparse|nobr)>"
        + "|</?(color|align|size|cspace|font|indent|line-height|line-indent|link|margin|margin-left|margin-right|mark|material|mspace|page|pos|space|sprite|style|voffset|width)([ =][^>]*)?>")]
    private static partial Regex AllTags();
}
