using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>Which colour beats which.</summary>
public sealed class BlockCounterRepository : QvDictRepository<BlockCounterData, ColorType>
{
    public override string TableFileName => "block_counter_data";

    protected override ColorType KeySelector(BlockCounterData row) => row.ColorTypeId;
}
