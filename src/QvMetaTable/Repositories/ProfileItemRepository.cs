using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What players can decorate their profile with. An item stands for each of them.</summary>
public abstract class ProfileItemRepository<T> : QvDictRepository<T, int> where T : ProfileItemData, new()
{
    private List<T> _list = [];
    private Dictionary<int, T> _dataByItemId = [];

    /// <summary>All rows, in the order of their ids.</summary>
    public IReadOnlyList<T> GetDatas() => _list;

    /// <summary>What an item stands for.</summary>
    public T? GetByItemId(int itemId) => _dataByItemId.GetValueOrDefault(itemId);

    /// <summary>The item that stands for it, 0 when there is none.</summary>
    public int GetItemId(int id) => Get(id) is { } row ? row.ItemId : 0;

    protected override int KeySelector(T row) => row.Id;

    protected override void Postprocess(IReadOnlyList<T> loaded)
    {
        base.Postprocess(loaded);
        _list = [.. Rows.OrderBy(row => row.Id)];
        _dataByItemId = Rows.GroupBy(row => row.ItemId).ToDictionary(rows => rows.Key, rows => rows.Last());
    }
}
