using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The operations of the advent seasons.</summary>
public sealed class AdventOperationRepository : QvDictRepository<AdventOperationData, int>
{
    public override string TableFileName => "advent_operation_data";

    /// <summary>All rows of the file, also those that a later one of the same id has replaced.</summary>
    public IReadOnlyList<AdventOperationData> OperationDatas { get; private set; } = [];

    protected override int KeySelector(AdventOperationData row) => row.Id;

    protected override void Postprocess(IReadOnlyList<AdventOperationData> loaded)
    {
        base.Postprocess(loaded);
        OperationDatas = loaded;
    }
}
