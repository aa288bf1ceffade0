using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The fields of the advent seasons.</summary>
public sealed class AdventFieldRepository : QvDictRepository<AdventFieldData, int>
{
    public override string TableFileName => "advent_field_data";

    protected override int KeySelector(AdventFieldData row) => row.Id;
}
