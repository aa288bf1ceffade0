using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The battles of the advent fields.</summary>
public sealed class AdventRepository : QvDictRepository<AdventData, int>
{
    public override string TableFileName => "advent_data";

    protected override int KeySelector(AdventData row) => row.Id;
}
