using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A shop and what its keeper says. A kind of shop without a row has a silent one.</summary>
public sealed class ShopCustomData
{
    private const int LineCount = 10;

    private readonly OrderedDictionary<int, string?> _lines = [];

    public ShopCustomData(ShopData? data)
    {
        Data = data;
        if (data == null)
            return;
        for (int i = 1; i <= LineCount; i++)
        {
            RowColumns<ShopData>.TryGet(data, $"UserLevel{i:d2}", out int level);
            RowColumns<ShopData>.TryGet(data, $"NpcStringId{i:d2}", out string? line);
            if (level != 0)
                _lines[level] = line;
        }
    }

    public ShopData? Data { get; }

    /// <summary>The line for a user level: that of the first level which the user has not passed. Null beyond the last one.</summary>
    public string? GetStringId(int userLevel) => _lines.FirstOrDefault(line => line.Key >= userLevel).Value;
}
