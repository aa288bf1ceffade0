using System.Text.RegularExpressions;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace ContentBuilder.Names;

/// <summary>Texts that a language lacks, of which players would see a blank, and translations that have other placeholders than the English text.</summary>
internal static partial class TextCheck
{
    public static IEnumerable<string> Run(string table, IReadOnlyCollection<(string Id, ILocalizedText Text)> rows)
    {
        foreach (var language in Enum.GetValues<LocalizeType>())
        {
            if (rows.All(row => row.Text.GetCell(language) == null))
            {
                yield return $"{table}: there is no column of {table} with texts for {language}";
                continue;
            }

            foreach (var (id, text) in rows)
            {
                string? cell = text.GetCell(language);
                string place = $"{table}, row {id}, column of {language}";
                if (string.IsNullOrWhiteSpace(cell)) yield return $"{place}: there is no {language} text for '{id}'";
                else if (Placeholders(cell) != Placeholders(text.GetCell(LocalizeType.ENG))) yield return $"{place}: the {language} placeholders of '{id}' are not those of the English text";
            }
        }
    }

    // Whether a number is filled up with zeros is the language's own affair: "2027-01-05", but "2027년 1월 5일".
    private static string Placeholders(string? cell) =>
        string.Concat(Placeholder().Matches(cell ?? "").Select(static match => Zeros().Replace(match.Value, "")).Distinct().Order(StringComparer.Ordinal));

    [GeneratedRegex(@"\{[^{}]*\}|[{}]")]
    private static partial Regex Placeholder();

    [GeneratedRegex(":00+(?=})")]
    private static partial Regex Zeros();
}
