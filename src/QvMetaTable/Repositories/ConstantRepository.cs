using System.Collections.Concurrent;
using System.Globalization;
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The settings of the game. Battles read them all the time, so that each text is turned into a number only once.</summary>
public sealed class ConstantRepository : QvDictRepository<ConstantData, string>
{
    private readonly ConcurrentDictionary<string, int> _ints = new(StringComparer.Ordinal);
    private readonly ConcurrentDictionary<string, float> _floats = new(StringComparer.Ordinal);

    public override string TableFileName => "constant_data";

    /// <summary>A whole number. A missing one is an error.</summary>
    public int GetInt(string tableId) => _ints.GetOrAdd(
        tableId, static (id, self) => int.Parse(self.GetValue(id), CultureInfo.InvariantCulture), this);

    /// <summary>A number; the end of its name says how it is stored: F2 in hundredths, F3 and F4 in thousandths. A missing one is an error.</summary>
    public float GetFloat(string tableId) => _floats.GetOrAdd(
        tableId, static (id, self) => float.Parse(self.GetValue(id), CultureInfo.InvariantCulture) / Divisor(id), this);

    /// <summary>A text, empty when there is none.</summary>
    public string GetString(string tableId) => Get(tableId) is { Value: { } value } ? value : "";

    /// <summary>True or False; a missing one is false.</summary>
    public bool GetBool(string tableId) => Get(tableId) is { } row && bool.Parse(row.Value ?? "");

    protected override string KeySelector(ConstantData row) => row.Id;

    protected override void Postprocess(IReadOnlyList<ConstantData> loaded)
    {
        base.Postprocess(loaded);
        _ints.Clear();
        _floats.Clear();
    }

    private string GetValue(string tableId) =>
        Get(tableId) is { } row ? row.Value ?? "" : throw new InvalidDataException($"Id: {tableId}");

    private static float Divisor(string tableId)
    {
        if (tableId.EndsWith("F2", StringComparison.Ordinal))
            return 100;
        return tableId.EndsWith("F3", StringComparison.Ordinal) || tableId.EndsWith("F4", StringComparison.Ordinal) ? 1000 : 1;
    }
}
