using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A reward of up to ten entries. Other tables name it by its id.</summary>
[CsvObject]
public sealed partial class RewardData
{
    public int Id { get; init; }
    public ProvideType ProvideType { get; init; }

    /// <summary>The number of the entry that is shown first, 1 to 10. 0 for none.</summary>
    public int MainReward { get; init; }

    /// <summary>An entry counts when its type, id and count are all set.</summary>
    public RewardType RewardType1 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId1 { get; init; }
    public int RewardCount1 { get; init; }
    public RewardType RewardType2 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId2 { get; init; }
    public int RewardCount2 { get; init; }
    public RewardType RewardType3 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId3 { get; init; }
    public int RewardCount3 { get; init; }
    public RewardType RewardType4 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId4 { get; init; }
    public int RewardCount4 { get; init; }
    public RewardType RewardType5 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId5 { get; init; }
    public int RewardCount5 { get; init; }
    public RewardType RewardType6 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId6 { get; init; }
    public int RewardCount6 { get; init; }
    public RewardType RewardType7 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId7 { get; init; }
    public int RewardCount7 { get; init; }
    public RewardType RewardType8 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId8 { get; init; }
    public int RewardCount8 { get; init; }
    public RewardType RewardType9 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId9 { get; init; }
    public int RewardCount9 { get; init; }
    public RewardType RewardType10 { get; init; }
    [RowKey("item_data", "unit_data", "helper_data", "unit_costume_data")] public int RewardId10 { get; init; }
    public int RewardCount10 { get; init; }
}
