using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The looks of heroes.</summary>
public sealed class UnitCostumeRepository : QvDictRepository<UnitCostumeData, int>
{
    public override string TableFileName => "unit_costume_data";

    protected override int KeySelector(UnitCostumeData row) => row.Id;
}
