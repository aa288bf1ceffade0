/*
 * Ties the rows of helper_gacha_type_data to the base repository with their Id as key, and adds no
 * queries.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The helper draws.</summary>
public sealed class HelperGachaTypeRepository : QvDictRepository<HelperGachaTypeData, int>
{
    public override string TableFileName => "helper_gacha_type_data";

    protected override int KeySelector(HelperGachaTypeData row) => row.Id;
}
