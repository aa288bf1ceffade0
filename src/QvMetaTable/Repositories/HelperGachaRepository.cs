using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What helper draws can bring.</summary>
public sealed class HelperGachaRepository : QvDictRepository<HelperGachaData, int>
{
    private readonly RowGroups<HelperGachaData, int> _pools = new(row => row.GachaNum);

    public override string TableFileName => "helper_gacha_data";

    protected override int KeySelector(HelperGachaData row) => row.Id;

    /// <summary>What a pool holds, or null when there is no such pool.</summary>
    public IReadOnlyList<HelperGachaData>? GetHelperGachaDatasByGachaNum(int gachaNum) => _pools.Get(gachaNum);

    public List<HelperGachaData> GetHelperGachaDatas() => [.. GetValues()];

    /// <summary>What a pool holds. Empty when there is no such pool.</summary>
    public List<HelperGachaData> GetHelperGachaDatas(int gachaNum) => [.. GetValues().Where(row => row.GachaNum == gachaNum)];

    /// <summary>What several pools hold, one after another.</summary>
    public List<HelperGachaData> GetHelperGachaDatas(List<int> gachaNums) => [.. gachaNums.SelectMany(GetHelperGachaDatas)];

    protected override void Postprocess(IReadOnlyList<HelperGachaData> loaded)
    {
        base.Postprocess(loaded);
        _pools.Refill(loaded);
    }
}
