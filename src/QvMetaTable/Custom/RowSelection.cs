using QvMetaTable.Base;
using QvMetaTable.Interface;

namespace QvMetaTable.Custom;

/// <summary>Ways to choose among the rows of a table.</summary>
internal static class RowSelection
{
    /// <summary>The rows for a country, given by its telephone code. Other countries than these four have none.</summary>
    public static List<T> OpenIn<T>(this IEnumerable<T> rows, int countryCode) where T : IOpenByCountry => [.. rows.Where(row => countryCode switch
    {
        1 => row.IsOpenAmerica,
        81 => row.IsOpenJapan,
        82 => row.IsOpenKorea,
        852 => row.IsOpenGlobal,
        _ => false,
    })];

    /// <summary>The rows by another column than their key. That two of them share a value is an error of the table.</summary>
    public static Dictionary<K, T> By<T, K>(this QvDictRepository<T, int> repository, Func<T, K> selectColumn) where T : class, new() where K : notnull
    {
        var rows = new Dictionary<K, T>();
        foreach (T row in repository.GetValues())
        {
            if (!rows.TryAdd(selectColumn(row), row))
                throw new InvalidDataException($"{repository.TableFileName}: two rows are for {selectColumn(row)}.");
        }

        return rows;
    }
}
