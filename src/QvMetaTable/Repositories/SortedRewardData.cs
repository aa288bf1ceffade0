/*
 * Copies a reward row once, in the constructor, keeping its filled entries in the order of the
 * row.
 */
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>A reward without its empty entries.</summary>
public sealed class SortedRewardData
{
    public SortedRewardData(RewardData row)
    {
        Id = row.Id;
        ProvideType = row.ProvideType;
        var entries = row.GetEntries();
        for (int i = 0; i < entries.Length; i++)
        {
            (RewardType type, int id, int count) = entries[i];
            // An entry missing its type, id or count is dropped. MainReward counts from 1 and
            // includes dropped entries: 3 means i = 2, wherever that lands in Elements.
            if (type != RewardType.Undefined && id != 0 && count != 0)
                Elements.Add(new RewardElement(type, id, count, isMainReward: i + 1 == row.MainReward));
        }
    }

    public int Id { get; }
    public ProvideType ProvideType { get; }
    public List<RewardElement> Elements { get; } = [];
}
