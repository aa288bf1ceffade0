namespace ContentBuilder.Tables;

/// <summary>
/// The designers' lists, by their files' names: the heroes, for example, of whom many tables have rows. A table's loop runs over a list,
/// so that whoever adds a hero adds one line.
/// </summary>
internal sealed class ListBook
{
    private readonly Dictionary<string, (string[] Columns, List<string[]> Rows)> _lists = new(StringComparer.Ordinal);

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
            book._lists[Path.GetFileNameWithoutExtension(file)] = (columns, [.. rows.Skip(1).Select(static row => row.Cells)]);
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
        var chosen = list.Rows.Where(row => parts.Skip(1).All(part => Holds(part, row))).ToList();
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
}
