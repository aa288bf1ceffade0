using System.Reflection;

namespace QvMetaTable.CsvSerializer;

/// <summary>Makes the setters of a class. Reflection runs once for each column, never for a cell.</summary>
internal static class CellSetters<T> where T : class
{
    /// <summary>Makes the setter of a property, or, with an index, of one element of its array.</summary>
    public static CellSetter<T> Make(PropertyInfo property, int index = -1)
    {
        Type type = index < 0 ? property.PropertyType : property.PropertyType.GetElementType()!;
        if (type == typeof(int))
            return Make(property, index, cell => (int)CsvCell.ToLong(cell, int.MinValue, int.MaxValue));
        if (type == typeof(string))
            return Make(property, index, CsvCell.ToText);
        if (type == typeof(float))
            return Make(property, index, CsvCell.ToFloat);
        if (type == typeof(bool))
            return Make(property, index, CsvCell.ToBool);
        if (type == typeof(uint))
            return Make(property, index, cell => (uint)CsvCell.ToLong(cell, uint.MinValue, uint.MaxValue));
        if (type == typeof(long))
            return Make(property, index, cell => CsvCell.ToLong(cell, long.MinValue, long.MaxValue));
        if (type == typeof(sbyte))
            return Make(property, index, cell => (sbyte)CsvCell.ToLong(cell, sbyte.MinValue, sbyte.MaxValue));
        if (type == typeof(byte))
            return Make(property, index, cell => (byte)CsvCell.ToLong(cell, byte.MinValue, byte.MaxValue));
        if (type == typeof(short))
            return Make(property, index, cell => (short)CsvCell.ToLong(cell, short.MinValue, short.MaxValue));
        if (type == typeof(ushort))
            return Make(property, index, cell => (ushort)CsvCell.ToLong(cell, ushort.MinValue, ushort.MaxValue));
        if (type == typeof(ulong))
            return Make(property, index, cell => (ulong)CsvCell.ToLong(cell, 0, long.MaxValue));
        if (type == typeof(double))
            return Make(property, index, CsvCell.ToDouble);
        if (type == typeof(DateTime))
            return Make(property, index, CsvCell.ToDateTime);
        if (type == typeof(DateTime?))
            return Make<DateTime?>(property, index, cell => CsvCell.ToDateTime(cell));
        // A setter of an enumeration also takes its number.
        if (type.IsEnum)
            return Make(property, index, new EnumNames(type).Parse);

        throw new NotSupportedException($"{typeof(T).Name}.{property.Name}: a cell cannot fill a {type.Name}.");
    }

    private static CellSetter<T> Make<V>(PropertyInfo property, int index, CellParser<V> parse)
    {
        if (index < 0)
        {
            var set = property.SetMethod!.CreateDelegate<Action<T, V>>();
            return (row, cell) => set(row, parse(cell));
        }

        var get = property.GetMethod!.CreateDelegate<Func<T, Array>>();
        return (row, cell) => ((V[])get(row))[index] = parse(cell);
    }
}
