using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The items.</summary>
public sealed class ItemRepository : QvDictRepository<ItemData, int>
{
    /// <summary>All rows of the file.</summary>
    public IReadOnlyList<ItemData> ItemDatas { get; private set; } = [];

    public override string TableFileName => "item_data";

    protected override int KeySelector(ItemData row) => row.Id;

    /// <summary>The number of an item's grade, 0 when there is no such item.</summary>
    public int GetItemGrade(int metaId) => Get(metaId) is { } item ? (int)item.ItemGrade : 0;

    protected override void Postprocess(IReadOnlyList<ItemData> loaded)
    {
        base.Postprocess(loaded);
        ItemDatas = loaded;
    }
}
