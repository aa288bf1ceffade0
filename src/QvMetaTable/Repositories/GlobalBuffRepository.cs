using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>How the buffs for the whole account are shown.</summary>
public sealed class GlobalBuffRepository : QvDictRepository<GlobalBuffData, int>
{
    public override string TableFileName => "global_buff_data";

    protected override int KeySelector(GlobalBuffData row) => row.Id;
}
