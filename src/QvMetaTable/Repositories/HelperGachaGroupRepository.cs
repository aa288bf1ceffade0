using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The tables of the helper draws.</summary>
public sealed class HelperGachaGroupRepository : QvDictRepository<HelperGachaGroupData, int>
{
    public override string TableFileName => "helper_gacha_group_data";

    protected override int KeySelector(HelperGachaGroupData row) => row.Id;
}
