using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The levels of the fates.</summary>
public sealed class FateLvRepository : QvDictRepository<FateLvData, int>
{
    private Dictionary<int, List<FateLvData>> _dicGroup = [];

    public override string TableFileName => "fate_lv_data";

    protected override int KeySelector(FateLvData row) => row.Id;

    /// <summary>The levels of a fate, in the order of their ids.</summary>
    public IReadOnlyList<FateLvData> GetGroupDatas(int groupNum) =>
        _dicGroup.TryGetValue(groupNum, out List<FateLvData>? levels)
            ? levels
            : throw new InvalidDataException($"FateLvData not found groupnum {groupNum}");

    /// <summary>The levels of all fates, one fate after another.</summary>
    public List<FateLvData> GetDatas() =>
        _dicGroup.Count > 0
            ? [.. _dicGroup.Values.SelectMany(levels => levels)]
            : throw new InvalidDataException("FateLvData not found groupnum");

    protected override void Postprocess(IReadOnlyList<FateLvData> loaded)
    {
        base.Postprocess(loaded);
        _dicGroup = Rows.OrderBy(level => level.Id).GroupBy(level => level.FateLvGroupNum).ToDictionary(group => group.Key, group => group.ToList());
    }
}
