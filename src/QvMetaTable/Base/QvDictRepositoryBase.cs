using System.Collections;
using System.Globalization;
using System.Text;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Base;

/// <summary>Keeps one row for each key, in the order of the file.</summary>
public abstract class QvDictRepositoryBase<T, K> : QvRepository<T>, IVerify, IKeyedTable, IEnumerable<KeyValuePair<K, T>>
    where T : class, new()
    where K : notnull
{
    private OrderedDictionary<K, T> _dictionary = [];
    private string _repeatedKeys = "";

    string IKeyedTable.RepeatedKeys => _repeatedKeys;

    public IEnumerator<KeyValuePair<K, T>> GetEnumerator() => _dictionary.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Checks the rows against the other tables, where their class has a check.</summary>
    public (bool Success, string Report) Verify(MetaTableService service) => VerifyUtils.VerifyRows(TableFileName, this, service, KeyLabel);

    /// <summary>What a report calls the key of a row that fails. Null when the row's own findings name it.</summary>
    protected virtual string? KeyLabel => "ID";

    /// <summary>The key of a row, in most tables its Id. Rows without a key are left out.</summary>
    protected abstract K? KeySelector(T row);

    protected override void Postprocess(IReadOnlyList<T> loaded)
    {
        var dictionary = new OrderedDictionary<K, T>(loaded.Count);
        var repeatedKeys = new StringBuilder();
        for (int i = 0; i < loaded.Count; i++)
        {
            T row = loaded[i];
            K? key = KeySelector(row);
            if (key is null or "")
                continue;
            if (dictionary.TryAdd(key, row))
                continue;
            // The later row counts, which is hardly what the author of the table wanted. The header is row 1.
            dictionary[key] = row;
            repeatedKeys.Append(CultureInfo.InvariantCulture, $"{TableFileName}.csv row {i + 2}: the key '{key}' stands in an earlier row as well.\n");
        }

        _repeatedKeys = repeatedKeys.ToString();
        _dictionary = dictionary;
    }

    private protected T? Find(K? key) => key != null && _dictionary.TryGetValue(key, out T? row) ? row : null;

    private protected IReadOnlyList<T> Rows => _dictionary.Values;
}
