using System.Globalization;
using System.Text.Json;
using System.Text.Unicode;

namespace QvMetaTable.CsvSerializer;

/// <summary>Reads the rows of a table file. Row 1 names the columns; their order is free, and columns that the row class does not know are left out.</summary>
internal static class GenericCsvDeserializer<T> where T : class, new()
{
    /// <summary>
    /// Gives the rows in the order of the file. The first cell that cannot be read ends it with an error that names the place; or, if that is
    /// asked for, it is a line on the standard output, and only its row is left out.
    /// </summary>
    public static List<T> Deserialize(ReadOnlySpan<byte> data, string fileName, bool throwExceptionIfError = true, int baseIdx = 0)
    {
        CsvColumns<T> columns = CsvColumns<T>.From(baseIdx);
        var parser = new CsvParser(data);
        var header = new List<string>();
        try
        {
            bool isText = Utf8.IsValid(data);
            while (parser.ReadCell(out ReadOnlySpan<byte> cell))
            {
                CheckText(isText, cell);
                header.Add(CsvCell.ToText(cell).Trim());
                if (parser.RowEnded)
                    break;
            }

            CellSetter<T>?[] setters = columns.Bind(header);
            var rows = new List<T>(data.Count((byte)'\n'));
            T? row = null;
            bool isGood = true;
            while (parser.ReadCell(out ReadOnlySpan<byte> cell))
            {
                row ??= columns.NewRow();
                if (throwExceptionIfError)
                    Fill(row, cell, parser.Column, setters, isText);
                else
                    isGood &= TryFill(row, cell, parser.Row, parser.Column, setters, isText);
                if (parser.RowEnded)
                {
                    if (isGood)
                        rows.Add(row);
                    (row, isGood) = (null, true);
                }
            }

            return rows;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            string? columnName = parser.Row > 1 && parser.Column <= header.Count ? header[parser.Column - 1] : null;
            throw new CsvParseErrorException(fileName, parser.Row, parser.Column, columnName, e);
        }
    }

    private static void Fill(T row, ReadOnlySpan<byte> cell, int column, CellSetter<T>?[] setters, bool isText)
    {
        CheckText(isText, cell);
        if (column > setters.Length)
            throw new FormatException("The row has more cells than the header.");
        if (!cell.IsEmpty && setters[column - 1] is { } set)
            set(row, cell);
    }

    private static bool TryFill(T row, ReadOnlySpan<byte> cell, int rowNumber, int column, CellSetter<T>?[] setters, bool isText)
    {
        try
        {
            Fill(row, cell, column, setters, isText);
            return true;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            string message = string.Create(CultureInfo.InvariantCulture, $"Can not convert column. data: {typeof(T).Name}, row: {rowNumber}, col: {column}, error: {e.Message}");
            Console.Out.WriteLine(JsonSerializer.Serialize(new LogFormat("Error", message, e)));
            return false;
        }
    }

    /// <summary>The whole file is tested at once; single cells only to find the place of the fault.</summary>
    private static void CheckText(bool isText, ReadOnlySpan<byte> cell)
    {
        if (!isText && !Utf8.IsValid(cell))
            throw new FormatException("This is no UTF-8 text. Save the file as UTF-8.");
    }
}
