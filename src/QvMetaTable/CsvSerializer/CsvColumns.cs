using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text;

namespace QvMetaTable.CsvSerializer;

/// <summary>Knows which column fills which property of a row class.</summary>
internal sealed class CsvColumns<T> where T : class, new()
{
    private static readonly ConcurrentDictionary<int, CsvColumns<T>> Instances = new();

    private readonly int _baseIdx;
    private readonly Dictionary<string, (Type Type, Lazy<CellSetter<T>> Setter)> _setters = new(StringComparer.Ordinal);
    private readonly List<string> _lists = [];
    private readonly List<Action<T>> _partMakers = [];

    private CsvColumns(int baseIdx)
    {
        _baseIdx = baseIdx;
        Require<CsvObjectAttribute>(typeof(T));
        foreach (PropertyInfo property in typeof(T).GetProperties())
        {
            if (property.IsDefined(typeof(CsvIgnoreAttribute)))
                continue;
            if (property.PropertyType.IsArray)
                AddArray(property);
            else if (property.IsDefined(typeof(CsvCompoundColumnAttribute)))
            {
                Require<CsvCompoundObjectAttribute>(property.PropertyType);
                AddTyped(nameof(AddCompound), property.PropertyType, property);
            }
            // A numbered column belongs to its list even when a property has the same name.
            else if (property.SetMethod != null)
                _setters.TryAdd(property.GetCustomAttribute<CsvColumnAttribute>()?.ColumnName ?? property.Name, (property.PropertyType, new(() => CellSetters<T>.Make(property))));
        }
    }

    public static CsvColumns<T> Instance => From(0);

    /// <param name="baseIdx">The first number of numbered columns that leave it open.</param>
    public static CsvColumns<T> From(int baseIdx) => Instances.GetOrAdd(baseIdx, static number => new(number));

    /// <summary>The setters in the order of a file's header; null where no property claims the column.</summary>
    public CellSetter<T>?[] Bind(List<string> header) => [.. header.Select(Bind)];

    public bool Has(string column) => _setters.ContainsKey(column);

    /// <summary>
    /// Why this cell cannot have been meant for its column; null when it can, or when no property claims the column.
    /// Stricter than reading, which takes 1 from "1O0".
    /// </summary>
    public string? FaultOf(string column, string cell)
    {
        if (cell.Length == 0 || !_setters.TryGetValue(column, out var target) || target.Type == typeof(string))
            return null;
        NumberStyles form = target.Type == typeof(float) || target.Type == typeof(double) ? NumberStyles.Float : NumberStyles.Integer | NumberStyles.AllowDecimalPoint;
        if (target.Type.IsPrimitive && target.Type != typeof(bool) && !double.TryParse(cell, form, CultureInfo.InvariantCulture, out _))
            return $"'{cell}' is not a number.";
        try
        {
            target.Setter.Value(NewRow(), Encoding.UTF8.GetBytes(cell));
            return null;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            return e.Message.ReplaceLineEndings(" ");
        }
    }

    /// <summary>Makes a row whose arrays and compound objects are complete, whatever cells follow.</summary>
    public T NewRow()
    {
        var row = new T();
        foreach (Action<T> make in _partMakers)
            make(row);
        return row;
    }

    private CellSetter<T>? Bind(string column)
    {
        if (_setters.TryGetValue(column, out var target))
            return target.Setter.Value;
        string listName = column.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
        if (listName != column && _lists.Contains(listName))
            return (_, _) => throw new FormatException("The list has no element of this number.");
        return null;
    }

    private void AddArray(PropertyInfo property)
    {
        Type elementType = property.PropertyType.GetElementType()!;
        if (property.GetCustomAttribute<CsvListColumnAttribute>() is { } list)
        {
            AddTyped(nameof(AddList), elementType, property, list);
        }
        else if (property.GetCustomAttribute<CsvCompoundListColumnAttribute>() is { } compound)
        {
            Require<CsvCompoundObjectAttribute>(elementType);
            AddTyped(nameof(AddCompoundList), elementType, property, compound);
        }
        else
        {
            throw new InvalidOperationException($"{typeof(T).Name}.{property.Name}: List is not defined. Add [CsvListColumn] or [CsvCompoundListColumn].");
        }
    }

    private void AddTyped(string method, Type elementType, params object[] arguments) =>
        typeof(CsvColumns<T>).GetMethod(method, BindingFlags.NonPublic | BindingFlags.Instance)!
            .MakeGenericMethod(elementType).Invoke(this, arguments);

    private void AddCompound<E>(PropertyInfo property) where E : class, new()
    {
        var get = property.GetMethod!.CreateDelegate<Func<T, E>>();
        var set = property.SetMethod!.CreateDelegate<Action<T, E>>();
        foreach (var (part, column) in PartsOf<E>()) _setters[column] = (part.PropertyType, new(() => SetterOf(part)));
        _partMakers.Add(row => set(row, new E()));

        CellSetter<T> SetterOf(PropertyInfo part)
        {
            CellSetter<E> setPart = CellSetters<E>.Make(part);
            return (row, cell) => setPart(get(row), cell);
        }
    }

    private void AddList<E>(PropertyInfo property, CsvListColumnAttribute list)
    {
        AddNumbered(list.ColumnName, list.ElementCount, list.BaseIdx, typeof(E), i => CellSetters<T>.Make(property, i));
        var set = property.SetMethod!.CreateDelegate<Action<T, E[]>>();
        _partMakers.Add(row => set(row, new E[list.ElementCount]));
    }

    private void AddCompoundList<E>(PropertyInfo property, CsvCompoundListColumnAttribute list) where E : class, new()
    {
        var get = property.GetMethod!.CreateDelegate<Func<T, E[]>>();
        var set = property.SetMethod!.CreateDelegate<Action<T, E[]>>();
        foreach (var (part, column) in PartsOf<E>())
            AddNumbered(column, list.ElementCount, list.BaseIdx, part.PropertyType, i =>
            {
                CellSetter<E> setPart = CellSetters<E>.Make(part);
                return (row, cell) => setPart(get(row)[i], cell);
            });

        _partMakers.Add(row =>
        {
            var elements = new E[list.ElementCount];
            for (int i = 0; i < elements.Length; i++)
                elements[i] = new E();
            set(row, elements);
        });
    }

    private void AddNumbered(string columnName, int count, int baseIdx, Type type, Func<int, CellSetter<T>> makeSetter)
    {
        _lists.Add(columnName);
        for (int i = 0; i < count; i++)
        {
            int index = i;
            _setters[columnName + (i + (baseIdx < 0 ? _baseIdx : baseIdx)).ToString(CultureInfo.InvariantCulture)] = (type, new(() => makeSetter(index)));
        }
    }

    private static IEnumerable<(PropertyInfo Part, string Column)> PartsOf<E>() =>
        from part in typeof(E).GetProperties()
        let column = part.GetCustomAttribute<CsvColumnAttribute>()
        where column != null
        select (part, column.ColumnName);

    private static void Require<A>(Type type) where A : Attribute
    {
        if (!type.IsDefined(typeof(A)))
            throw new InvalidOperationException($"Type {type.Name} needs [{typeof(A).Name[..^nameof(Attribute).Length]}] attribute");
    }
}
