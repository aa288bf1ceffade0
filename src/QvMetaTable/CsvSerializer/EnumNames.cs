using System.Globalization;
using System.Reflection;
using System.Text;

namespace QvMetaTable.CsvSerializer;

/// <summary>Finds the member of an enumeration that a cell names.</summary>
internal sealed class EnumNames
{
    private readonly Type _type;
    private readonly bool _lenient;
    private readonly byte[][] _names;
    private readonly int[] _values;

    public EnumNames(Type type)
    {
        _type = type;
        _lenient = type.IsDefined(typeof(CsvLenientAttribute));
        _names = [.. Enum.GetNames(type).Select(Encoding.UTF8.GetBytes)];
        _values = (int[])Enum.GetValuesAsUnderlyingType(type);
    }

    public int Parse(ReadOnlySpan<byte> cell)
    {
        for (int i = 0; i < _names.Length; i++)
        {
            if (cell.SequenceEqual(_names[i]))
                return _values[i];
        }

        string text = CsvCell.ToText(cell);
        if (_lenient && Enum.TryParse(_type, text, ignoreCase: true, out object? value))
            return Convert.ToInt32(value, CultureInfo.InvariantCulture);
        throw new FormatException($"Undefined Enum Value.\nType : {_type.FullName}, Value : {text}");
    }
}
