using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <content>The ten entries as a list.</content>
public sealed partial class RewardData
{
    /// <summary>All entries in their order, also the empty ones.</summary>
    public (RewardType Type, int Id, int Count)[] GetEntries() =>
    [
        (RewardType1, RewardId1, RewardCount1),
        (RewardType2, RewardId2, RewardCount2),
        (RewardType3, RewardId3, RewardCount3),
        (RewardType4, RewardId4, RewardCount4),
        (RewardType5, RewardId5, RewardCount5),
        (RewardType6, RewardId6, RewardCount6),
        (RewardType7, RewardId7, RewardCount7),
        (RewardType8, RewardId8, RewardCount8),
        (RewardType9, RewardId9, RewardCount9),
        (RewardType10, RewardId10, RewardCount10),
    ];
}
