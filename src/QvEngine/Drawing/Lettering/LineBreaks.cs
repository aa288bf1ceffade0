using System.Globalization;
using System.Text;

namespace QvEngine.Drawing.Lettering;

/// <summary>Where a line may end: after blanks and hyphens, and between Chinese and Japanese characters, but never before what closes, after a number or within a word in katakana.</summary>
internal static class LineBreaks
{
    private const string Closing = ")]}>,.!?:;%'\"’”…‥·、。，．・：；？！）〕］｝〉》」』】％〜～ー々ゝゞヽヾぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ";
    private const string Opening = "([{<'\"‘“（〔［｛〈《「『【$£¥￥#";

    public static bool IsAllowed(int before, int after)
    {
        if (IsBlank(after)) return false;
        if (IsBlank(before)) return true;
        if (IsOneOf(Closing, after) || IsOneOf(Opening, before)) return false;
        if (before is '-' or '/') return !IsDigit(after);
        if (IsKatakana(before) && IsKatakana(after)) return false;
        // A number stays with what it counts.
        return IsIdeograph(before) || (IsIdeograph(after) && !IsDigit(before));
    }

    /// <summary>The same with one more character before: a number also stays with what it counts where Chinese has a blank between them.</summary>
    public static bool IsAllowed(int beforeLast, int before, int after) => IsAllowed(before, after) && !(IsDigit(beforeLast) && before == ' ' && IsIdeograph(after));

    public static bool IsBlank(int codepoint) => codepoint is ' ' or '\t' or 0x3000 or 0x200B;

    /// <summary>Characters of which each is a word of its own. Korean ones are not: its words stay whole.</summary>
    private static bool IsIdeograph(int codepoint) =>
        codepoint is (>= 0x2E80 and <= 0x312F) or (>= 0x3190 and <= 0x9FFF) or (>= 0xF900 and <= 0xFAFF) or (>= 0xFF00 and <= 0xFFEF) or (>= 0x20000 and <= 0x3FFFF);

    /// <summary>Not the dot that parts two names.</summary>
    public static bool IsKatakana(int codepoint) => codepoint is >= 0x30A1 and <= 0x30FE and not 0x30FB;

    private static bool IsOneOf(string characters, int codepoint) => codepoint <= char.MaxValue && characters.Contains((char)codepoint);

    private static bool IsDigit(int codepoint) => Rune.IsValid(codepoint) && Rune.GetUnicodeCategory(new Rune(codepoint)) == UnicodeCategory.DecimalDigitNumber;
}
