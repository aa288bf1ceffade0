using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>The looks of each hero. A hero without any is an error of the tables.</summary>
public sealed class UnitCostumeCustomRepository(UnitCostumeRepository repository)
{
    /// <summary>The looks of a hero, in the order of their ids.</summary>
    public List<UnitCostumeData> Get(int unitId) => repository.GetUnitCostumeDatas(unitId) is { Count: > 0 } costumes
        ? costumes
        : throw new KeyNotFoundException($"unit_costume_data: the hero {unitId} has no costume.");

    public UnitCostumeData? Get(int unitId, CostumeType costumeType) =>
        Enum.IsDefined(costumeType) ? Get(unitId).Find(costume => costume.CostumeType == costumeType) : null;
}
