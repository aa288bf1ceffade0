/*
 * Keys the helper rows by Id and can copy them all into a new list for each caller.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The helpers.</summary>
public sealed class HelperRepository : QvDictRepository<HelperData, int>
{
    public override string TableFileName => "helper_data";

    protected override int KeySelector(HelperData row) => row.Id;

    public List<HelperData> GetHelperDatas() => [.. GetValues()];
}
