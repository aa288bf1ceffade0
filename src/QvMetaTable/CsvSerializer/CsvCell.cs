using System.Buffers.Text;
using System.Globalization;
using System.Text;

namespace QvMetaTable.CsvSerializer;

/// <summary>Reads the value of a single cell that is not empty. Numbers and dates have the same form on every machine.</summary>
internal static class CsvCell
{
    public static string ToText(ReadOnlySpan<byte> cell) => Encoding.UTF8.GetString(cell);

    /// <summary>Reads the digits at the start of the cell: 12.7 is 12, and a cell without any, such as a dash, is 0.</summary>
    public static long ToLong(ReadOnlySpan<byte> cell, long min, long max)
    {
        ReadOnlySpan<byte> number = cell.TrimStart(" \t\n"u8);
        ReadOnlySpan<byte> digits = number is [(byte)'-' or (byte)'+', ..] ? number[1..] : number;
        long value = 0;
        if (digits is [>= (byte)'0' and <= (byte)'9', ..] && !Utf8Parser.TryParse(number, out value, out _))
            throw new OverflowException($"The number '{ToText(cell)}' is too long.");
        if (value < min || value > max)
            throw new OverflowException($"{value} is outside the range from {min} to {max}.");
        return value;
    }

    public static float ToFloat(ReadOnlySpan<byte> cell) =>
        Utf8Parser.TryParse(cell.TrimStart((byte)' '), out float value, out _) ? value : throw NotANumber(cell);

    public static double ToDouble(ReadOnlySpan<byte> cell) =>
        Utf8Parser.TryParse(cell.TrimStart((byte)' '), out double value, out _) ? value : throw NotANumber(cell);

    /// <summary>Only the first letter counts: True, true, Yes, y; False, false, No, n.</summary>
    public static bool ToBool(ReadOnlySpan<byte> cell) => (cell[0] | 0x20) switch
    {
        't' or 'y' => true,
        'f' or 'n' => false,
        _ => throw new FormatException($"'{ToText(cell)}' is neither true nor false."),
    };

    /// <summary>A date without a time zone is UTC.</summary>
    public static DateTime ToDateTime(ReadOnlySpan<byte> cell) =>
        DateTime.Parse(ToText(cell), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);

    private static FormatException NotANumber(ReadOnlySpan<byte> cell) => new($"'{ToText(cell)}' is not a number.");
}
