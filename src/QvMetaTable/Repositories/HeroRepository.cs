using System.Collections.Concurrent;
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The steps of hero growth.</summary>
public sealed class HeroRepository : QvDictRepositoryBase<HeroData, int>
{
    private readonly ConcurrentDictionary<int, HeroData> _searchDict = new();
    private readonly ConcurrentDictionary<(int Grade, HeroGrowType GrowType), int> _maxLevels = new();
    private readonly ConcurrentDictionary<int, int> _maxPromoteCounts = new();

    public override string TableFileName => "hero_data";

    protected override int KeySelector(HeroData row) => row.Key;

    /// <summary>All steps, in the order of the file.</summary>
    public IReadOnlyList<HeroData> HeroDatas { get; private set; } = [];

    protected override string KeyLabel => "Key";

    public HeroData? GetByKeyColumn(int key) => Find(key);

    /// <summary>The step that leads to this level, or null when there is none.</summary>
    public HeroData? Get(int star, HeroGrowType growType, int level) =>
        _searchDict.GetValueOrDefault(HeroData.ToIntKey(star, growType, level));

    /// <summary>How far heroes of this grade can grow in this way.</summary>
    public int MaxLevel(int grade, HeroGrowType growType)
    {
        if (_maxLevels.TryGetValue((grade, growType), out int level))
            return level;
        throw new InvalidDataException(
            _maxPromoteCounts.ContainsKey(grade) ? $"not found grow type {growType} grade {grade}" : $"not found grade {grade}");
    }

    /// <summary>How often heroes of this grade can be promoted.</summary>
    public int MaxPromoteCount(int grade) =>
        _maxPromoteCounts.TryGetValue(grade, out int count)
            ? count
            : throw new InvalidDataException($"can not found MaxPromoteCount grade {grade}");

    protected override void Postprocess(IReadOnlyList<HeroData> loaded)
    {
        base.Postprocess(loaded);
        HeroDatas = loaded;
        foreach (HeroData row in Rows)
            _searchDict[HeroData.ToIntKey(row.Grade, row.CostEnum, row.Level)] = row;
        foreach (var steps in loaded.GroupBy(row => (row.Grade, row.CostEnum)))
            _maxLevels[steps.Key] = steps.Max(row => row.Level);
        foreach (var steps in loaded.GroupBy(row => row.Grade))
            _maxPromoteCounts[steps.Key] = steps.Count(row => row.CostEnum == HeroGrowType.Promote);
    }
}
