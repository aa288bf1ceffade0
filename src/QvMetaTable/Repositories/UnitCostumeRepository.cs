using System.Collections.Concurrent;
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The looks of heroes.</summary>
public sealed class UnitCostumeRepository : QvDictRepository<UnitCostumeData, int>
{
    private readonly ConcurrentDictionary<int, List<UnitCostumeData>> _costumesOfUnits = new();

    public override string TableFileName => "unit_costume_data";

    protected override int KeySelector(UnitCostumeData row) => row.Id;

    /// <summary>The looks of a hero, in the order of their ids.</summary>
    public List<UnitCostumeData> GetUnitCostumeDatas(int unitId) =>
        [.. _costumesOfUnits.GetOrAdd(unitId, id => [.. GetValues().Where(costume => costume.UnitId == id).OrderBy(costume => costume.Id)])];

    /// <summary>The look for which this item stands.</summary>
    public UnitCostumeData? GetDataToItemId(int itemId) => GetValues().FirstOrDefault(costume => costume.ItemId == itemId);
}
