using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace QvCore.Logics;

/// <content>What players may call themselves and their guilds.</content>
public static partial class Logics
{
    public static class Names
    {
        private const int MinLength = 2;

        /// <summary>The Chinese and Japanese zero, which counts as a number and not as a letter.</summary>
        private const char RoundZero = '〇';

        /// <summary>So many letters of the Latin alphabet, or half as many of wider scripts.</summary>
        public const int MaxWidth = 16;

        public static bool IsWellFormed([NotNullWhen(true)] string? name) => name != null && !IsTooShort(name) && WidthOf(name) <= MaxWidth && IsOneWord(name);

        public static bool IsTooShort(string name) => name.EnumerateRunes().Count() < MinLength;

        /// <summary>How much room a text takes of <see cref="MaxWidth"/>.</summary>
        public static int WidthOf(string text) => text.Sum(WidthOf);

        /// <summary>Rare characters such as 𠮷 come in two halves, of which the second needs no more room.</summary>
        public static int WidthOf(char letter) => char.IsAscii(letter) ? 1 : char.IsLowSurrogate(letter) ? 0 : 2;

        /// <summary>Whether there is room for one more letter.</summary>
        public static bool HasRoom(string text, char added) => WidthOf(text) + WidthOf(added) <= MaxWidth;

        /// <summary>Letters of any script and digits, but nothing that nobody would see: neither marks nor Korean's letters for an empty place.</summary>
        public static bool IsOneWord(string text) => text.EnumerateRunes().All(static letter =>
            (Rune.IsLetter(letter) || Rune.IsDigit(letter) || letter.Value == RoundZero) && letter.Value is not (0x115F or 0x1160 or 0x3164 or 0xFFA0));
    }
}
