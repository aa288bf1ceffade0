using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The items.</summary>
public sealed class ItemRepository : QvDictRepository<ItemData, int>
{
    public override string TableFileName => "item_data";

    protected override int KeySelector(ItemData row) => row.Id;
}
