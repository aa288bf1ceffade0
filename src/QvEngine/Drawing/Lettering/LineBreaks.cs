using System.Globalization;
using System.Text;

namespace QvEngine.Drawing.Lettering;

/// <summary>
/// Where a line may end: after blanks and hyphens, and between Chinese and Japanese characters, but never before what closes, after a number
/// or within a word in katakana.
/// </summary>
internal static class LineBreaks
{
    private const string Closing = ")]}>,.!?:;%'\"’”…‥·、。，．・：；？！）〕］｝〉》」』】％〜～ー々ゝゞヽヾぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ";
    private const string Opening = "([{<'\"‘“（〔［｛〈《「『【$£¥￥#";

    /// <param name="beforeLast">The character before the last one of the line.</param>
    /// <param name="before">The last one.</param>
    /// <param name="after">The first one of the next line.</param>
    public static bool IsAllowed(int beforeLast, int before, int after)
    {
        if (IsBlank(after) || after == '·') return false;

        // A number stays with what it counts, also where Chinese has a blank between them, and with the one that it becomes; a name with its Korean "님".
        if (IsBlank(before) && IsDigit(beforeLast)) return after is not ('님' or '→') && !(before == ' ' && IsIdeograph(after));
        if (IsBlank(before)) return after != '님' && !(beforeLast == '→' && IsDigit(after));
        if (IsOneOf(Closing, after) || IsOneOf(Opening, before)) return false;
        if (before is '-' or '/') return !IsDigit(after);
        if (IsKatakana(before) && IsKatakana(after)) return false;
        return IsIdeograph(before) || (IsIdeograph(after) && !IsDigit(before));
    }

    public static bool IsBlank(int codepoint) => codepoint is ' ' or '\t' or 0x3000 or 0x200B;

    /// <summary>Not the dot that parts two names.</summary>
    public static bool IsKatakana(int codepoint) => codepoint is >= 0x30A1 and <= 0x30FE and not 0x30FB;

    public static bool IsOneOf(string characters, int codepoint) => codepoint <= char.MaxValue && characters.Contains((char)codepoint);

    /// <summary>Characters of which each is a word of its own. Korean ones are not: its words stay whole.</summary>
    public static bool IsIdeograph(int codepoint) =>
        codepoint is (>= 0x2E80 and <= 0x312F) or (>= 0x3190 and <= 0x9FFF) or (>= 0xF900 and <= 0xFAFF) or (>= 0xFF00 and <= 0xFFEF) or (>= 0x20000 and <= 0x3FFFF);

    public static bool IsDigit(int codepoint) => Rune.IsValid(codepoint) && Rune.GetUnicodeCategory(new Rune(codepoint)) == UnicodeCategory.DecimalDigitNumber;
}
