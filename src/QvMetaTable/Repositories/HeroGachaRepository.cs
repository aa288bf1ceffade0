using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The heroes in the pools of the draws.</summary>
public sealed class HeroGachaRepository : QvDictRepository<HeroGachaData, int>
{
    public override string TableFileName => "hero_gacha_data";

    protected override int KeySelector(HeroGachaData row) => row.Id;
}
