using System.Globalization;

namespace ContentBuilder.Tables;

/// <summary>
/// Reads the cell of a row's <c>for</c> column: "n=1..60" makes sixty rows, "c=Red|Green n=1..3" six, "h:heroes" one for each row of a list.
/// In formulas the name stands for the value, name_i for its place, counted from 1, and name_count for how many there are.
/// </summary>
internal static class RowLoop
{
    public static IEnumerable<IReadOnlyDictionary<string, string>> Open(string loop, ListBook lists, CurveBook curves)
    {
        IEnumerable<Dictionary<string, string>> rows = [new(StringComparer.Ordinal)];
        foreach (string part in loop.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            int sign = part.AsSpan().IndexOfAny('=', ':');
            if (sign <= 0) throw new FormatException($"{part}: write n=1..60, c=Red|Green or h:heroes");
            string name = part[..sign], values = part[(sign + 1)..];
            rows = rows.SelectMany(row => (part[sign] == ':' ? lists.Rows(name, values, row, curves) : Written(name, Values(values)))
                .Select(one => new Dictionary<string, string>(row.Concat(one), StringComparer.Ordinal)));
        }

        return rows;
    }

    /// <summary>Adds what all loops tell about a value beside itself.</summary>
    public static void Count(Dictionary<string, string> values, string name, int index, int count)
    {
        values[name + "_i"] = (index + 1).ToString(CultureInfo.InvariantCulture);
        values[name + "_count"] = count.ToString(CultureInfo.InvariantCulture);
    }

    private static IEnumerable<Dictionary<string, string>> Written(string name, string[] values) => values.Select((value, i) =>
    {
        var one = new Dictionary<string, string>(StringComparer.Ordinal) { [name] = value };
        Count(one, name, i, values.Length);
        return one;
    });

    private static string[] Values(string text)
    {
        string[] ends = text.Split("..");
        if (ends.Length != 2) return text.Split('|');
        int from = int.Parse(ends[0], CultureInfo.InvariantCulture), to = int.Parse(ends[1], CultureInfo.InvariantCulture);
        return [.. Enumerable.Range(from, Math.Max(0, to - from + 1)).Select(static n => n.ToString(CultureInfo.InvariantCulture))];
    }
}
