using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace QvCore.Logics;

/// <content>What players may call themselves and their guilds.</content>
public static partial class Logics
{
    public static partial class Names
    {
        public const int MinLength = 2;

        /// <summary>So many letters of the Latin alphabet, or half as many of wider scripts.</summary>
        public const int MaxWidth = 16;

        public static bool IsWellFormed([NotNullWhen(true)] string? name) => name is { Length: >= MinLength } && WidthOf(name) <= MaxWidth && IsOneWord(name);

        /// <summary>How much room a text takes of <see cref="MaxWidth"/>.</summary>
        public static int WidthOf(string text) => text.Sum(WidthOf);

        public static int WidthOf(char letter) => char.IsAscii(letter) ? 1 : 2;

        /// <summary>Whether there is room for one more letter.</summary>
        public static bool HasRoom(string text, char added) => WidthOf(text) + WidthOf(added) <= MaxWidth;

        /// <summary>Letters of any script and digits, but nothing that nobody would see: neither marks nor Korean's letters for an empty place.</summary>
        public static bool IsOneWord(string text) => OnlyWords().IsMatch(text);

        [GeneratedRegex(@"^[\p{L}\p{Nd}-[\u115F\u1160\u3164\uFFA0]]*\z")]
        private static partial Regex OnlyWords();
    }
}
