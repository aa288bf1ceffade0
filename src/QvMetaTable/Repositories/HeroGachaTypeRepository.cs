/*
 * Keys the hero draw rows by Id and can copy them all into a new list for each caller.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The hero draws.</summary>
public sealed class HeroGachaTypeRepository : QvDictRepository<HeroGachaTypeData, int>
{
    public override string TableFileName => "hero_gacha_type_data";

    protected override int KeySelector(HeroGachaTypeData row) => row.Id;

    public List<HeroGachaTypeData> GetDatas() => [.. GetValues()];
}
