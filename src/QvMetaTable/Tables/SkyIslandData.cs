using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A sky island.</summary>
[CsvObject]
public sealed partial class SkyIslandData
{
    public int Id { get; init; }
    public IslandDifficulty Difficulty { get; init; }

    /// <summary>All ids from here to MaxStageId are stages of the island.</summary>
    [RowKey("sky_island_stage_data")] public int MinStageId { get; init; }
    [RowKey("sky_island_stage_data")] public int MaxStageId { get; init; }
    public IslandType IslandType { get; init; }
    [StringKey] public string? StrName { get; init; }
    public IslandSize IslandSize { get; init; }
    public OpenConditionType OpenCondition { get; init; }

    /// <summary>The action points that the stages cost.</summary>
    [RowKey("ap_currency_data")] public int ApCurrencyId { get; init; }
    public int MaintenanceDay { get; init; }
    [MusicName] public string? BgmIsland { get; init; }
    [LayoutName("UI/OutGame/SkyIsland/{0}")] public string? ResourceName { get; init; }
    [SpriteName("itemicon_li_{0}")] public string? MainRewardIcon { get; init; }

    /// <summary>Without this text the island has no guide.</summary>
    [StringKey] public string? DescTitleMain { get; init; }
    [StringKey] public string? DescTitle01 { get; init; }
    [StringKey] public string? DescTitle02 { get; init; }
    [StringKey] public string? DescTitle03 { get; init; }
    [StringKey] public string? DescBody01 { get; init; }
    [StringKey] public string? DescBody02 { get; init; }
    [StringKey] public string? DescBody03 { get; init; }
    public EventType ReferenceEventType { get; init; }
    public int ReferenceEventGroupNum { get; init; }
}
