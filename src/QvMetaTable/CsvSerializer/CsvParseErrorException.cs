namespace QvMetaTable.CsvSerializer;

/// <summary>A table file that cannot be read. The message names the file, the row and the column.</summary>
public sealed class CsvParseErrorException(string fileName, int row, int column, string? columnName, Exception error)
    : Exception($"{fileName}.csv row {row}, column {column}{(columnName != null ? $" ({columnName})" : "")}: {error.Message}", error)
{
    /// <summary>The row, counted from 1; the header is row 1.</summary>
    public int Row { get; } = row;

    /// <summary>The column, counted from 1.</summary>
    public int Column { get; } = column;
}
