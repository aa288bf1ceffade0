using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The steps of hero growth.</summary>
public sealed class HeroRepository : QvDictRepositoryBase<HeroData, int>
{
    public override string TableFileName => "hero_data";

    protected override int KeySelector(HeroData row) => row.Key;
}
