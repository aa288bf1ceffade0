/*
 * Keys the reinforcement rows by Id and derives the highest level of each category. Postprocess
 * fills the level map when rows are loaded, and MaxLevel only reads it, so loading has to come
 * first.
 */
using System.Collections.Concurrent;
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The steps of reinforcement.</summary>
public sealed class EquipmentReinforceRepository : QvDictRepository<EquipmentReinforceData, int>
{
    private readonly ConcurrentDictionary<EquipmentCategory, int> _maxLevel = new();

    public override string TableFileName => "equipment_reinforce_data";

    protected override int KeySelector(EquipmentReinforceData row) => row.Id;

    /// <summary>The row that prices a new passive skill.</summary>
    public EquipmentReinforceData? GetPassiveChangeData() =>
        GetValues().FirstOrDefault(row => row.Category == EquipmentCategory.PassiveChange);

    /// <summary>
    /// Throws for a category that has no rows, so a missing category is not mistaken for level 0.
    /// </summary>
    public int MaxLevel(EquipmentCategory category) =>
        _maxLevel.TryGetValue(category, out int level) ? level : throw new NotImplementedException($"can not found category {category}");

    protected override void Postprocess(IReadOnlyList<EquipmentReinforceData> loaded)
    {
        base.Postprocess(loaded);
        // Rows at levels 1, 2 and 5 give 5. Max cannot meet an empty group, as GroupBy yields only
        // categories that occur.
        foreach (var steps in loaded.GroupBy(row => row.Category))
            _maxLevel[steps.Key] = steps.Max(row => row.ReinforcementLv);
    }
}
