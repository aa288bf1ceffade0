using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The operations of the advent seasons.</summary>
public sealed class AdventOperationRepository : QvDictRepository<AdventOperationData, int>
{
    public override string TableFileName => "advent_operation_data";

    protected override int KeySelector(AdventOperationData row) => row.Id;
}
