using System.Globalization;
using System.Text.RegularExpressions;

namespace QvApiModels.Logs.ClientLog;

/// <summary>What the records of the battle log share in writing their columns.</summary>
internal static partial class CsvText
{
    private const int TeamSize = 5;

    public static string Join(string separator, params object[] values) =>
        string.Join(separator, values.Select(value => Convert.ToString(value, CultureInfo.InvariantCulture)));

    public static string List(string separator, IEnumerable<int>? values) => Join(separator, [.. values ?? []]);

    public static string Prefixed(string prefix, string names) => Name().Replace(names, name => prefix + name.Value);

    public static string TeamKeys<T>(List<T> team, Func<T> filler)
        where T : LogCsv => Team(team, filler, (row, place) => row.ToKey(place));

    public static string TeamValues<T>(List<T> team)
        where T : LogCsv, new() => Team(team, () => new T(), (row, _) => row.ToValue());

    public static string TeamNulls<T>(List<T> team)
        where T : LogCsv, new() => Team(team, () => new T(), (row, _) => row.ToNull());

    /// <summary>Fills the list itself up to a full team, so that all rows of a file have the same columns.</summary>
    private static string Team<T>(List<T> team, Func<T> filler, Func<T, int, string> columns)
    {
        while (team.Count < TeamSize)
        {
            team.Add(filler());
        }

        return string.Concat(team.Select((row, place) => columns(row, place) + ","));
    }

    [GeneratedRegex(@"\w+")]
    private static partial Regex Name();
}
