using System.Globalization;

namespace ContentBuilder.Tables;

/// <summary>
/// Reads the cell of a row's <c>for</c> column: "n=1..60" makes sixty rows, "c=Red|Green n=1..3" six. In formulas the name stands for
/// the value and name_i for its place, counted from 1.
/// </summary>
internal static class RowLoop
{
    public static IEnumerable<IReadOnlyDictionary<string, string>> Open(string loop)
    {
        IEnumerable<Dictionary<string, string>> rows = [new(StringComparer.Ordinal)];
        foreach (string part in loop.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            int sign = part.IndexOf('=');
            if (sign <= 0) throw new FormatException($"{part}: write n=1..60 or c=Red|Green");
            string name = part[..sign];
            string[] values = Values(part[(sign + 1)..]);
            rows = rows.SelectMany(row => values.Select((value, i) => new Dictionary<string, string>(row, StringComparer.Ordinal)
            {
                [name] = value,
                [name + "_i"] = (i + 1).ToString(CultureInfo.InvariantCulture),
            }));
        }

        return rows;
    }

    private static string[] Values(string text)
    {
        string[] ends = text.Split("..");
        if (ends.Length != 2) return text.Split('|');
        int from = int.Parse(ends[0], CultureInfo.InvariantCulture), to = int.Parse(ends[1], CultureInfo.InvariantCulture);
        return [.. Enumerable.Range(from, Math.Max(0, to - from + 1)).Select(static n => n.ToString(CultureInfo.InvariantCulture))];
    }
}
