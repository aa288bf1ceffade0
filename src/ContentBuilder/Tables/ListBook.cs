namespace ContentBuilder.Tables;

/// <summary>
/// The designers' lists, by their files' names: the heroes, for example, of whom many tables have rows. A table's loop runs over a list,
/// so that whoever adds a hero adds one line.
/// </summary>
internal sealed class ListBook
{
    private readonly Dictionary<string, (string File, string[] Columns, List<(int Line, string[] Cells)> Rows)> _lists = new(StringComparer.Ordinal);

    public static ListBook Read(IEnumerable<string> files)
    {
        var book = new ListBook();
        foreach (string file in files)
        {
            var rows = CsvText.Read(file).ToList();
            if (rows.Count == 0) continue;
            string[] columns = rows[0].Cells;
            foreach (var (line, cells) in rows.Skip(1))
                if (cells.Length != columns.Length) throw new ContentException(file, line, $"{cells.Length} cells under {columns.Length} columns: a list fills them all, with nothing between two commas where there is nothing to say");
            book._lists[Path.GetFileNameWithoutExtension(file)] = (file, columns, rows[1..]);
        }

        return book;
    }

    /// <summary>The values of a loop over a list: of each row the first cell, and below NAME.COLUMN all of them.</summary>
    /// <param name="name">The loop's.</param>
    /// <param name="text">LIST, or LIST[CONDITION] with one or more conditions, which know the list's columns and the loops before this one.</param>
    /// <param name="before">The values of those.</param>
    /// <param name="curves">For formulas.</param>
    public IEnumerable<Dictionary<string, string>> Rows(string name, string text, IReadOnlyDictionary<string, string> before, CurveBook curves)
    {
        string[] parts = text.Split('[');
        if (!_lists.TryGetValue(parts[0], out var list)) throw new FormatException($"{name}:{text}: there is no list {parts[0]} in Tables/Lists");
        var chosen = list.Rows.Select(static row => row.Cells).Where(row => parts.Skip(1).All(part => Holds(part, row))).ToList();
        return chosen.Select((row, i) =>
        {
            var values = list.Columns.Zip(row).ToDictionary(cell => $"{name}.{cell.First}", static cell => cell.Second, StringComparer.Ordinal);
            values[name] = row[0];
            RowLoop.Count(values, name, i, chosen.Count);
            return values;
        });

        bool Holds(string part, string[] row)
        {
            if (!part.EndsWith(']')) throw new FormatException($"{name}:{text}: write a condition as [Stars>3], without spaces");
            var names = new Dictionary<string, string>(before, StringComparer.Ordinal);
            for (int i = 0; i < row.Length; i++) names[list.Columns[i]] = row[i];
            return Formula.Fill($"{{={part[..^1]}}}", names, curves) is not ("0" or "");
        }
    }

    /// <summary>Where a value stands that a loop took from a list as it is. Null for any other.</summary>
    /// <param name="value">What a cell of the loop's row says.</param>
    /// <param name="names">What the loop knows in that row.</param>
    public (string File, int Line)? PlaceOf(string value, IReadOnlyDictionary<string, string> names)
    {
        foreach (string key in names.Where(one => one.Value == value).Select(static one => one.Key))
        {
            if (key.Split('.') is not [var loop, var column]) continue;
            foreach (var (file, columns, rows) in _lists.Values)
            {
                int i = Array.IndexOf(columns, column);
                if (i >= 0 && rows.Find(row => row.Cells[i] == value && row.Cells[0] == names[loop]) is { Line: > 0 } row) return (file, row.Line);
            }
        }

        return null;
    }
}
