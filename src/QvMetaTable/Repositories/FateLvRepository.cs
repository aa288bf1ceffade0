using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The levels of the fates.</summary>
public sealed class FateLvRepository : QvDictRepository<FateLvData, int>
{
    public override string TableFileName => "fate_lv_data";

    protected override int KeySelector(FateLvData row) => row.Id;
}
