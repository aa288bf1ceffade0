/*
 * Keys the passive skill rows by Id and answers which PassiveIds belong to an equipment category.
 * The answer is worked out from the rows on the first request for a category and then kept.
 */
using System.Collections.Concurrent;
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The passive skills of equipment.</summary>
public sealed class EquipmentPassiveRepository : QvDictRepository<EquipmentPassiveData, int>
{
    /// <summary>
    /// Filled on demand by GetPassiveIds. A category without rows gets an empty list, which is kept
    /// too.
    /// </summary>
    private readonly ConcurrentDictionary<EquipmentCategory, List<int>> _dicPassiveType = new();

    public override string TableFileName => "equipment_passive_data";

    protected override int KeySelector(EquipmentPassiveData row) => row.Id;

    /// <summary>The passive skills that this kind of equipment can have.</summary>
    public IReadOnlyList<int> GetPassiveIds(EquipmentCategory category) =>
        _dicPassiveType.GetOrAdd(category, key => [.. GetValues().Where(row => row.Category == key).Select(row => row.PassiveId)]);
}
