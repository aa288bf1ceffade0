using System.Buffers;

namespace QvMetaTable.CsvSerializer;

/// <summary>
/// Cuts the bytes of a table file into cells without copying them. Commas separate, double quotes may enclose a cell, any line break ends a row.
/// A doubled quote inside a quoted cell stays doubled; whoever shows the text joins them.
/// </summary>
internal ref struct CsvParser
{
    private static readonly SearchValues<byte> Special = SearchValues.Create(",\"\r\n"u8);

    private static ReadOnlySpan<byte> ByteOrderMark => [0xEF, 0xBB, 0xBF];

    private ReadOnlySpan<byte> _rest;

    public CsvParser(ReadOnlySpan<byte> data)
    {
        _rest = data.StartsWith(ByteOrderMark) ? data[ByteOrderMark.Length..] : data;
    }

    /// <summary>The row of the last cell, counted from 1. A line break inside a quoted cell does not count.</summary>
    public int Row { get; private set; }

    /// <summary>The column of the last cell, counted from 1.</summary>
    public int Column { get; private set; }

    /// <summary>Whether the last cell was the last of its row. True before the first one, too.</summary>
    public bool RowEnded { get; private set; } = true;

    /// <summary>Reads the next cell; false at the end of the file. A file that ends in a line break has no empty row after it.</summary>
    public bool ReadCell(out ReadOnlySpan<byte> cell)
    {
        cell = default;
        if (_rest.IsEmpty && RowEnded)
            return false;

        if (RowEnded)
        {
            Row++;
            Column = 0;
        }

        Column++;
        cell = !_rest.IsEmpty && _rest[0] == '"' ? CutQuoted() : Cut(_rest.IndexOfAny(Special));
        RowEnded = _rest is not [(byte)',', ..];
        if (RowEnded)
            SkipLineBreak();
        else
            _rest = _rest[1..];
        return true;
    }

    private ReadOnlySpan<byte> CutQuoted()
    {
        int end = 1;
        while (true)
        {
            int length = _rest[end..].IndexOf((byte)'"');
            if (length < 0)
                throw new FormatException("The quote that opens this cell is never closed.");
            end += length + 1;
            if (end == _rest.Length || _rest[end] != '"')
                break;
            end++;
        }

        ReadOnlySpan<byte> cell = Cut(end)[1..^1];
        // Of a doubled quote at the very start only one is left.
        return cell.StartsWith("\"\""u8) ? cell[1..] : cell;
    }

    private ReadOnlySpan<byte> Cut(int length)
    {
        if (length < 0)
            length = _rest.Length;
        ReadOnlySpan<byte> cell = _rest[..length];
        _rest = _rest[length..];
        return cell;
    }

    private void SkipLineBreak()
    {
        _rest = _rest switch
        {
            [] => [],
            [(byte)'\r', (byte)'\n', ..] => _rest[2..],
            [(byte)'\r' or (byte)'\n', ..] => _rest[1..],
            _ => throw new FormatException("A quote may only stand around a whole cell. Enclose the cell in quotes and double those inside."),
        };
    }
}
