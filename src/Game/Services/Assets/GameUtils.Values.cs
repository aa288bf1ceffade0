using System.Globalization;
using System.Text;
using Game.Services.Texts;
using QvEngine;

namespace Game.Services.Assets;

/// <content>Values in texts, and picks from lists.</content>
public static partial class GameUtils
{
    /// <summary>0 when the text is no number. Blanks in it do not count.</summary>
    public static int Parse_Int(string? text) => ReadInt(text) ?? 0;

    public static float Parse_Float(string? text) => ReadFloat(text) ?? 0;

    /// <summary>The pieces between the commas, empty ones too.</summary>
    public static List<string> Parse_StringList(string? text) => [.. WithoutBlanks(text).Split(',')];

    /// <summary>The numbers between the commas. What is none is left out.</summary>
    public static List<int> Parse_IntList(string? text) => [.. Parse_StringList(text).Select(ReadInt).OfType<int>()];

    public static List<float> Parse_FloatList(string? text) => [.. Parse_StringList(text).Select(ReadFloat).OfType<float>()];

    public static string Get_HeroName(string key) => LocalText.GetString(key);

    /// <summary>What an item adds: its first two kinds give a share of the hero's own value.</summary>
    public static float GetItemStat(float reference, int kind, float value) => kind is 0 or 1 ? reference * value : value;

    public static string Base64Encoding(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));

    /// <summary>A text that is not so encoded is given back as it is. Its slashes may be escaped.</summary>
    public static string Base64Decoding(string text)
    {
        byte[] data = new byte[text.Length];
        return Convert.TryFromBase64String(text.Replace("\\", "", StringComparison.Ordinal), data, out int count) ? Encoding.UTF8.GetString(data, 0, count) : text;
    }

    /// <exception cref="ArgumentException">There is nothing to pick from.</exception>
    public static T PickRandom<T>(IReadOnlyList<T> list) => list.Count > 0 ? list[Chance.Range(0, list.Count)] : throw new ArgumentException("랜덤돌릴 리스트가 비어있어요", nameof(list));

    public static List<T> Randomize<T>(IEnumerable<T> sequence)
    {
        List<T> list = [.. sequence];
        for (int i = list.Count - 1; i > 0; i--)
        {
            int other = Chance.Range(0, i + 1);
            (list[i], list[other]) = (list[other], list[i]);
        }

        return list;
    }

    /// <summary>All ways to take so many of them, in their order.</summary>
    public static IEnumerable<T[]> Combinations<T>(IReadOnlyList<T> list, int count, int start = 0)
    {
        if (count == 0) return [[]];
        return Enumerable.Range(start, Math.Max(list.Count - start, 0))
            .SelectMany(first => Combinations(list, count - 1, first + 1).Select(rest => (T[])[list[first], .. rest]));
    }

    private static string WithoutBlanks(string? text) => string.Concat((text ?? "").Where(static letter => !char.IsWhiteSpace(letter)));

    private static int? ReadInt(string? text) => int.TryParse(WithoutBlanks(text), CultureInfo.InvariantCulture, out int number) ? number : null;

    private static float? ReadFloat(string? text) => float.TryParse(WithoutBlanks(text), CultureInfo.InvariantCulture, out float number) ? number : null;
}
