/*
 * Reads tophonor_data and keys it by TopHonorType, so a contest is looked up by its type and not
 * by a number.
 */
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The contests for the top honor.</summary>
public sealed class TopHonorRepository : QvDictRepository<TopHonorData, TopHonorType>
{
    public override string TableFileName => "tophonor_data";

    protected override TopHonorType KeySelector(TopHonorData row) => row.TopHonorType;
}
