using System.Globalization;
using System.Text;

namespace ContentBuilder.Tables;

/// <summary>One table as it will be shipped, put together from the designers' files: all columns and all rows, in ascending order of their keys.</summary>
internal sealed class TableSource(string name)
{
    private const string LoopColumn = "for";

    private readonly List<string> _columns = [];
    private readonly List<Dictionary<string, string>> _rows = [];
    private readonly HashSet<((string File, int Line) Place, string Column)> _faults = [];

    /// <summary>By column. A cell that is empty is missing.</summary>
    public IReadOnlyList<Dictionary<string, string>> Rows => _rows;

    /// <summary>Fills in a cell that no designer has to.</summary>
    public void Set(Dictionary<string, string> row, string column, string cell)
    {
        if (!_columns.Contains(column)) _columns.Add(column);
        row[column] = cell;
    }

    /// <summary>Adds a file. Faults are reported and the rows behind them still read.</summary>
    public void Add(string file, CurveBook curves, ListBook lists, Output output)
    {
        string[]? header = null;
        foreach (var (line, cells) in CsvText.Read(file))
        {
            if (header == null)
            {
                header = cells;
                foreach (string column in cells.Where(column => column != LoopColumn && !TableColumns.IsKnown(name, column)))
                    output.Error(file, line, $"the rows of {name} have no column '{column}'");
                _columns.AddRange(cells.Where(column => column != LoopColumn && !_columns.Contains(column)));
                continue;
            }

            if (cells.Length > header.Length)
            {
                output.Error(file, line, $"{cells.Length} cells under {header.Length} columns: a comma in a text needs quotes around the cell");
                continue;
            }

            try
            {
                AddRows(header, cells, curves, lists, (column, cell, names) =>
                {
                    if (TableColumns.FaultOf(name, column, cell) is not { } fault) return;
                    var place = lists.PlaceOf(cell, names) ?? (file, line);
                    // A loop makes the same fault in many rows.
                    if (_faults.Add((place, column))) output.Error(place.File, place.Line, $"{name}, column {column}: {fault}");
                });
            }
            catch (FormatException fault)
            {
                output.Error(file, line, fault.Message);
            }
        }
    }

    public string Write()
    {
        var text = new StringBuilder();
        text.AppendJoin(',', _columns).Append('\n');
        foreach (var row in InOrder())
        {
            for (int i = 0; i < _columns.Count; i++)
            {
                if (i > 0) text.Append(',');
                CsvText.Append(text, row.GetValueOrDefault(_columns[i], ""));
            }

            text.Append('\n');
        }

        return text.ToString();
    }

    private void AddRows(string[] header, string[] cells, CurveBook curves, ListBook lists, Action<string, string, IReadOnlyDictionary<string, string>> check)
    {
        int loop = Array.IndexOf(header, LoopColumn);
        foreach (var names in RowLoop.Open(loop >= 0 && loop < cells.Length ? cells[loop] : "", lists, curves))
        {
            var row = new Dictionary<string, string>(StringComparer.Ordinal);
            for (int i = 0; i < cells.Length; i++)
            {
                if (i == loop || cells[i].Length == 0) continue;
                string cell = row[header[i]] = Formula.Fill(cells[i], names, curves);
                check(header[i], cell, names);
            }

            if (_columns.Find(column => (column == _columns[0] || TableColumns.IsNeeded(column)) && !row.ContainsKey(column)) is { } missing)
                throw new FormatException($"a row needs its {missing}");
            _rows.Add(row);
        }
    }

    // Only whole tables of numbers are sorted; the order of the others is their designers' choice.
    private IEnumerable<Dictionary<string, string>> InOrder()
    {
        if (_columns.Count == 0) return _rows;
        string key = _columns[0];
        return _rows.TrueForAll(row => long.TryParse(row.GetValueOrDefault(key, ""), CultureInfo.InvariantCulture, out _))
            ? _rows.OrderBy(row => long.Parse(row[key], CultureInfo.InvariantCulture))
            : _rows;
    }
}
