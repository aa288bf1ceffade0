using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The heroes in the pools of the draws.</summary>
public sealed class HeroGachaRepository : QvDictRepository<HeroGachaData, int>
{
    private readonly RowGroups<HeroGachaData, int> _pools = new(row => row.GachaNum);

    public override string TableFileName => "hero_gacha_data";

    protected override int KeySelector(HeroGachaData row) => row.Id;

    /// <summary>The heroes of a pool, or null when there is no such pool.</summary>
    public IReadOnlyList<HeroGachaData>? GetHeroGachaDatasByGachaNum(int gachaNum) => _pools.Get(gachaNum);

    public HeroGachaData? GetHeroGachaData(int gachaNum, int charTableId) =>
        GetValues().FirstOrDefault(row => row.GachaNum == gachaNum && row.CharTableId == charTableId);

    protected override void Postprocess(IReadOnlyList<HeroGachaData> loaded)
    {
        base.Postprocess(loaded);
        _pools.Refill(loaded);
    }
}
