using static QvEngine.Drawing.Lettering.LineBreaks;

namespace QvEngine.Drawing.Lettering;

/// <summary>
/// Tells where Japanese phrases end. No blanks part them, but the letters mostly do: a phrase begins with a noun or a verb, which is
/// written in Chinese characters or katakana, and ends with particles in hiragana.
/// </summary>
internal static class JapanesePhrases
{
    /// <summary>Whether a sentence or a part of it ends between two characters, also in Chinese. What follows a quotation in hiragana still belongs to it.</summary>
    public static bool IsPause(int last, int next) =>
        IsBlank(last) || IsOneOf("、。！？…・：，；", last) || (IsOneOf("」』）", last) && !IsHiragana(next));

    /// <summary>Whether a phrase ends between the second and the third of four characters.</summary>
    /// <param name="beforeLast">The character before the last one.</param>
    /// <param name="last">The last character of what may be a phrase.</param>
    /// <param name="next">The first character after it.</param>
    /// <param name="afterNext">The one that follows.</param>
    public static bool IsEnd(int beforeLast, int last, int next, int afterNext)
    {
        if (!IsHiragana(last) || last is 'お' or 'ご' or 'っ') return false;
        if (!IsHiragana(next)) return !IsWordOfTwo(last, next);
        if (next is 'お' or 'ご' && IsNoun(afterNext)) return true;
        return last switch
        {
            'を' => true,
            'は' or 'の' => IsNoun(beforeLast),
            'に' => IsNoun(beforeLast) && next is not ('は' or 'も'),
            'が' => IsNoun(beforeLast) && !IsOneOf("させらりるれろ", next), // 上がる, 曲がる
            _ => false,
        };
    }

    /// <summary>Like 受け取る, 持ち物, みがき石 and のみの市; and like 寝ている間, where a time needs what it is said of.</summary>
    private static bool IsWordOfTwo(int last, int next) => next switch
    {
        '市' => last == 'の',
        '間' => IsOneOf("るたの", last),
        _ => IsOneOf("いきしちみりけせめれげえ", last) && IsOneOf("取出上切戻直込物引合置石", next),
    };

    /// <summary>Nouns are in Chinese characters or katakana.</summary>
    private static bool IsNoun(int codepoint) => IsKatakana(codepoint) || codepoint is (>= 0x3400 and <= 0x9FFF) or '々';

    private static bool IsHiragana(int codepoint) => codepoint is >= 0x3041 and <= 0x309F;
}
