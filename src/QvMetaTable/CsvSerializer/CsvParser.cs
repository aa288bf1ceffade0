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
    private bool _afterComma;

    public CsvParser(ReadOnlySpan<byte> data)
    {
        _rest = data.StartsWith(ByteOrderMark) ? data[ByteOrderMark.Length..] : data;
    }

    /// <summary>The row of the last cell, counted from 1. A line break inside a quoted cell does not count.</summary>
    public int Row { get; private set; } = 1;

    /// <summary>The column of the last cell, counted from 1.</summary>
    public int Column { get; private set; }

    /// <summary>Whether the last cell was the last of its row.</summary>
    public bool RowEnded { get; private set; }

    /// <summary>Reads the next cell; false at the end of the file. A file that ends in a line break has no empty row after it.</summary>
    public bool ReadCell(out ReadOnlySpan<byte> cell)
    {
        cell = default;
        if (_rest.IsEmpty && !_afterComma)
            return false;

        if (RowEnded)
        {
            Row++;
            Column = 0;
        }

        Column++;
        cell = !_rest.IsEmpty && _rest[0] == '"' ? CutQuoted() : Cut(_rest.IndexOfAny(Special));
        SkipSeparator();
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

    private void SkipSeparator()
    {
        _afterComma = false;
        RowEnded = true;
        if (_rest.IsEmpty)
            return;

        switch (_rest[0])
        {
            case (byte)',':
                _afterComma = true;
                RowEnded = false;
                _rest = _rest[1..];
                break;
            case (byte)'\r' when _rest.Length > 1 && _rest[1] == '\n':
                _rest = _rest[2..];
                break;
            case (byte)'\r' or (byte)'\n':
                _rest = _rest[1..];
                break;
            default:
                throw new FormatException("A quote may only stand around a whole cell. Enclose the cell in quotes and double those inside.");
        }
    }
}
