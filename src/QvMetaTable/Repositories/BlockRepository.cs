using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The block colours of boards.</summary>
public sealed class BlockRepository : QvDictRepository<BlockData, int>
{
    public override string TableFileName => "block_data";

    protected override int KeySelector(BlockData row) => row.Id;
}
