/*
 * Supplies the file name and the Id key by which the inherited dictionary repository holds the
 * covered block rows.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The covered block colours of boards.</summary>
public sealed class CoveredBlockRepository : QvDictRepository<CoveredBlockData, int>
{
    public override string TableFileName => "covered_block_data";

    protected override int KeySelector(CoveredBlockData row) => row.Id;
}
