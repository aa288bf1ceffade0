using System.Text;

namespace QvEngine.Drawing.Lettering;

/// <summary>
/// Tells the language of what people write by its characters. Kana and Hangul have one language each. For the characters that all share,
/// the national character sets know who writes which form.
/// </summary>
internal static class WrittenLanguage
{
    private static readonly Encoding JapaneseSet = SetOf(932);
    private static readonly Encoding TraditionalSet = SetOf(950);
    private static readonly Encoding SimplifiedSet = SetOf(20936);

    /// <param name="text">What somebody wrote.</param>
    /// <param name="reader">The reader's language, which the text has if nothing speaks against it.</param>
    public static TextLanguage Of(ReadOnlySpan<char> text, TextLanguage reader)
    {
        bool isJapanese = true, isTraditional = true, isSimplified = true;
        for (int i = 0; i < text.Length; i++)
        {
            char letter = text[i];
            if (letter is >= '\u3041' and <= '\u30FF' or >= '\uFF66' and <= '\uFF9F') return TextLanguage.Japanese;
            if (letter is >= '\uAC00' and <= '\uD7A3' or >= '\u1100' and <= '\u11FF' or >= '\u3131' and <= '\u318E') return TextLanguage.Korean;
            if (letter is < '\u4E00' or > '\u9FFF') continue;
            var one = text.Slice(i, 1);
            isJapanese &= JapaneseSet.GetByteCount(one) == 2;
            isTraditional &= TraditionalSet.GetByteCount(one) == 2;
            isSimplified &= SimplifiedSet.GetByteCount(one) == 2;
        }

        bool isReaders = reader switch
        {
            TextLanguage.Japanese => isJapanese,
            TextLanguage.TraditionalChinese => isTraditional,
            TextLanguage.SimplifiedChinese => isSimplified,
            _ => isJapanese && isTraditional && isSimplified,
        };

        // The Japanese set also has the old forms, which only the traditional way still writes.
        return isReaders ? reader
            : isSimplified ? TextLanguage.SimplifiedChinese
            : isTraditional ? TextLanguage.TraditionalChinese
            : isJapanese ? TextLanguage.Japanese
            : reader;
    }

    /// <summary>A character that the set lacks becomes a mark of one byte.</summary>
    private static Encoding SetOf(int page) =>
        CodePagesEncodingProvider.Instance.GetEncoding(page, new EncoderReplacementFallback("?"), DecoderFallback.ReplacementFallback)!;
}
