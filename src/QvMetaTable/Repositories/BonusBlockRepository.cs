using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The special blocks of the helpers.</summary>
public sealed class BonusBlockRepository : QvDictRepository<BonusBlockData, int>
{
    public override string TableFileName => "bonus_block_data";

    protected override int KeySelector(BonusBlockData row) => row.Id;
}
