using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The tables of the hero draws.</summary>
public sealed class HeroGachaGroupRepository : QvDictRepository<HeroGachaGroupData, int>
{
    public override string TableFileName => "hero_gacha_group_data";

    protected override int KeySelector(HeroGachaGroupData row) => row.Id;
}
