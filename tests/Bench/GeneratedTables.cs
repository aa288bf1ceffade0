/*
 * Builds CSV files in memory from the row classes of the given repositories, and hands them out as
 * a meta file provider. The constructor does all the work: it finds each row class by reflection,
 * derives the header from properties and their attributes, and fills the rows cell by cell. After
 * that the files are only looked up.
 */
using System.Globalization;
using System.Reflection;
using System.Text;
using QvMetaTable.Base;
using QvMetaTable.CsvSerializer;

namespace Bench;

/// <summary>Table files with about as many rows as a grown game has, made from the columns of the row classes. The same in every run.</summary>
internal sealed class GeneratedTables : IMetaFileProvider
{
    /// <summary>
    /// Tables not named here get 60 rows.
    /// </summary>
    private static readonly Dictionary<string, int> RowCounts = new()
    {
        ["string_data"] = 4000,
        ["script_data"] = 4000,
        ["reward_data"] = 1500,
        ["campaign_data"] = 600,
        ["monster_data"] = 500,
        ["unit_stat_data"] = 400,
        ["unit_data"] = 200,
    };

    /// <summary>
    /// One stream of numbers runs through all tables, so the files repeat only for the same
    /// repositories in the same order. A new column also changes the random cells after it.
    /// </summary>
    private readonly Random _random = new(1);
    private readonly Dictionary<string, byte[]> _files = [];

    public GeneratedTables(IEnumerable<IRepository> repositories)
    {
        foreach (IRepository repository in repositories)
        {
            Type rowClass = RowClass(repository);
            byte[] file = MakeFile(rowClass, RowCounts.GetValueOrDefault(repository.TableFileName, 60));
            // A second repository with the same file name would replace the file here, while
            // Tables keeps both.
            _files[repository.TableFileName] = file;
            Tables.Add((rowClass, file));
        }
    }

    public List<(Type RowClass, byte[] File)> Tables { get; } = [];

    public long Size => _files.Values.Sum(file => (long)file.Length);

    /// <summary>
    /// The version plays no part. An unknown key throws at the call itself, not in the task.
    /// </summary>
    public Task<byte[]> ProvideAsync(string key, int version, CancellationToken ct) => Task.FromResult(_files[key]);

    private static Type RowClass(IRepository repository)
    {
        // Climbs the base classes until it meets BaseRepository<> and takes its argument. Generic
        // classes in between are passed over, as the definitions are compared. Each repository has
        // to descend from it, or the climb runs out of base classes and throws.
        Type type = repository.GetType();
        while (!type.IsGenericType || type.GetGenericTypeDefinition() != typeof(BaseRepository<>))
            type = type.BaseType!;
        return type.GetGenericArguments()[0];
    }

    private byte[] MakeFile(Type rowClass, int rowCount)
    {
        // Header and rows are both written from this list, which keeps cells under their names.
        List<(string Name, Type Type)> columns = [.. rowClass.GetProperties().SelectMany(Columns)];
        var csv = new StringBuilder().AppendJoin(',', columns.Select(column => column.Name)).Append('\n');
        // Counted from 1, so the first numeric key is 1001. Keys are told by the column name
        // alone.
        for (int row = 1; row <= rowCount; row++)
            csv.AppendJoin(',', columns.Select(column => MakeCell(column.Type, row, isKey: column.Name is "Id" or "Key"))).Append('\n');
        return Encoding.UTF8.GetBytes(csv.ToString());
    }

    private static IEnumerable<(string Name, Type Type)> Columns(PropertyInfo property)
    {
        // A property without a setter cannot be read from a file and gets no column.
        if (!property.PropertyType.IsArray)
            return property.SetMethod != null ? [(property.Name, property.PropertyType)] : [];

        Type element = property.PropertyType.GetElementType()!;
        // A list of plain values becomes numbered columns: name "Item", first number 1 and three
        // elements give Item1, Item2, Item3.
        if (property.GetCustomAttribute<CsvListColumnAttribute>() is { } list)
            return Enumerable.Range(list.BaseIdx, list.ElementCount).Select(number => ($"{list.ColumnName}{number}", element));

        // An array that is no plain list needs this attribute. The number runs outside and the
        // parts inside, so parts A and B give A1, B1, A2, B2.
        CsvCompoundListColumnAttribute compound = property.GetCustomAttribute<CsvCompoundListColumnAttribute>()!;
        return Enumerable.Range(compound.BaseIdx, compound.ElementCount).SelectMany(number => element.GetProperties().Select(part =>
            ($"{part.GetCustomAttribute<CsvColumnAttribute>()!.ColumnName}{number}", part.PropertyType)));
    }

    private string MakeCell(Type type, int row, bool isKey)
    {
        // Nullable columns are filled like those of the type within. Enums and keys are dealt with
        // before the draw for empty cells, so they are never empty.
        if (Nullable.GetUnderlyingType(type) is { } inner)
            type = inner;
        // Goes through the names in turn: of three names, row 4 takes the one at index 1.
        if (type.IsEnum)
            return Enum.GetNames(type)[row % Enum.GetNames(type).Length];
        if (isKey)
            return type == typeof(string) ? $"Text_Of_The_Game_{row}" : (1000 + row).ToString(CultureInfo.InvariantCulture);
        // In real tables about every fourth cell is empty.
        if (_random.Next(4) == 0)
            return "";
        // Every third text has commas within quotes, and the others have Korean letters of several
        // bytes, so that reading meets both.
        if (type == typeof(string))
            return row % 3 == 0 ? $"\"A hero, a sword and {row} coins\"" : $"오래된 숲의 이야기 {row}";
        if (type == typeof(DateTime))
            return "2025-01-02 03:04:05";
        if (type == typeof(bool))
            return "TRUE";
        return type == typeof(float) ? "1.25" : _random.Next(100000).ToString(CultureInfo.InvariantCulture);
    }
}
