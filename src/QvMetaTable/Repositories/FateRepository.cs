using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The fates.</summary>
public sealed class FateRepository : QvDictRepository<FateData, int>
{
    public override string TableFileName => "fate_data";

    protected override int KeySelector(FateData row) => row.Id;

    /// <summary>All fates, in the order of their ids.</summary>
    public List<FateData> GetDatas() => [.. GetValues().OrderBy(fate => fate.Id)];
}
