/*
 * Supplies the file name and the Id key for the diary entries; loading and lookup are inherited.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The entries of the expedition diary.</summary>
public sealed class ExpeditionDiaryRepository : QvDictRepository<ExpeditionDiaryData, int>
{
    public override string TableFileName => "expedition_diary_data";

    protected override int KeySelector(ExpeditionDiaryData row) => row.Id;
}
