using System.Globalization;
using System.Reflection;
using QvMetaTable.Base;
using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace ContentBuilder.Names;

/// <summary>One table, seen through the marks on its row class.</summary>
internal sealed class Sheet(string table, Type rowType, IReadOnlyList<object> rows)
{
    private readonly PropertyInfo? _id = rowType.GetProperty("Id");

    public string Table => table;

    public IEnumerable<(string Id, object Row)> Rows => rows.Select((row, index) => (_id?.GetValue(row)?.ToString() ?? $"number {index + 1}", row));

    /// <summary>Texts and ids that do not say what they name, also those that no row fills yet.</summary>
    public IEnumerable<string> UnmarkedColumns => Columns(rowType).Where(column => column.Marks.Length == 0 && column.NeedsMark).Select(column => column.Name);

    public static async Task<Sheet> Load(IRepository repository, IMetaFileProvider files)
    {
        Type type = repository.GetType();
        while (!type.IsGenericType || type.GetGenericTypeDefinition() != typeof(BaseRepository<>)) type = type.BaseType!;
        Type rowType = type.GenericTypeArguments[0];
        var rows = (IRepository)Activator.CreateInstance(typeof(AllRows<>).MakeGenericType(rowType), repository.TableFileName)!;
        await rows.LoadAsync(files, 0, CancellationToken.None);
        return new Sheet(repository.TableFileName, rowType, [.. (IEnumerable<object>)rows]);
    }

    /// <summary>What the cells of a column say, for tables of which other rows name a group.</summary>
    public HashSet<string> ValuesOf(string column)
    {
        PropertyInfo property = rowType.GetProperty(column) ?? throw new ArgumentException($"{table} has no column {column}. Correct the [RowKey] that names it.");
        return [.. rows.Select(row => property.GetValue(row)?.ToString() ?? "")];
    }

    public IEnumerable<Mention> Mentions() =>
        from column in Columns(rowType)
        from mark in column.Marks
        where mark is not PlainAttribute
        from each in Rows
        let cell = column.Read(each.Row)
        where !string.IsNullOrEmpty(cell)
        from name in mark.NamesOf(cell)
        select new Mention(table, each.Id, column.Name, mark, name);

    /// <summary>Follows the reader's rules: a property is one column, a numbered list of them, or a numbered list of groups.</summary>
    private static IEnumerable<Column> Columns(Type type)
    {
        foreach (PropertyInfo property in type.GetProperties().Where(property => property.DeclaringType!.GetProperty(property.Name)!.CanWrite))
        {
            ColumnMarkAttribute[] marks = [.. property.GetCustomAttributes<ColumnMarkAttribute>()];
            if (property.PropertyType == typeof(string) || property.PropertyType == typeof(int))
                yield return new Column(property.GetCustomAttribute<CsvColumnAttribute>()?.ColumnName ?? property.Name, marks, row => TextOf(property.GetValue(row)), property.PropertyType);

            if (property.GetCustomAttribute<CsvListColumnAttribute>() is { } list && property.PropertyType.GetElementType() is var element && (element == typeof(string) || element == typeof(int)))
                foreach (int i in Enumerable.Range(0, list.ElementCount))
                    yield return new Column(list.ColumnName + (list.BaseIdx + i), marks, row => TextOf(Element(row, i)), element);

            if (property.GetCustomAttribute<CsvCompoundListColumnAttribute>() is { } groups)
                foreach (int i in Enumerable.Range(0, groups.ElementCount))
                    foreach (Column part in Columns(property.PropertyType.GetElementType()!))
                        yield return new Column(part.Name + (groups.BaseIdx + i), part.Marks, row => Element(row, i) is { } group ? part.Read(group) : null, part.Type);

            object? Element(object row, int index) => ((Array)property.GetValue(row)!).GetValue(index);
        }
    }

    /// <summary>Numbers up to 0 name nothing.</summary>
    private static string? TextOf(object? cell) => cell is int number ? (number > 0 ? number.ToString(CultureInfo.InvariantCulture) : null) : (string?)cell;

    private sealed record Column(string Name, ColumnMarkAttribute[] Marks, Func<object, string?> Read, Type Type)
    {
        /// <summary>Every text, and of the numbers those that are called an id of something else.</summary>
        public bool NeedsMark => Type == typeof(string) || (Name.TrimEnd([.. "0123456789"]) is var name && name != "Id" && name.EndsWith("Id", StringComparison.Ordinal));
    }
}
