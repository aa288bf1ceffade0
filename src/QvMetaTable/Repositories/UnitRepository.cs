using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The heroes that players collect.</summary>
public sealed class UnitRepository : QvDictRepository<UnitData, int>
{
    public override string TableFileName => "unit_data";

    protected override int KeySelector(UnitData row) => row.Id;

    /// <summary>The hero that is made from this soul stone.</summary>
    public UnitData? GetBySoulStoneId(int id) => GetValues().FirstOrDefault(unit => unit.SoulStoneId == id);

    /// <summary>The hero that is made from this legend piece.</summary>
    public UnitData? GetByLegendPieceId(int id) => GetValues().FirstOrDefault(unit => unit.LegendPieceId == id);

    public List<UnitData> GetUnitDatas() => [.. GetValues()];

    /// <summary>The soul stone of a hero, 0 when there is none.</summary>
    public int GetSoulStoneId(int metaId) => Get(metaId) is { } unit ? unit.SoulStoneId : 0;

    /// <summary>The legend piece of a hero, 0 when there is none.</summary>
    public int GetLegendPieceId(int metaId) => Get(metaId) is { } unit ? unit.LegendPieceId : 0;
}
