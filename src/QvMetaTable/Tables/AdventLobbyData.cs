using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>An advent season: its boss, its fields, its shop and how the lobby shows it.</summary>
[CsvObject]
public sealed partial class AdventLobbyData
{
    public int Id { get; init; }
    public AdventType AdventType { get; init; }

    /// <summary>The quests of the season in advent_scouting_quest_data.</summary>
    [RowKey("advent_scouting_quest_data.GroupNum")] public int ScoutingQuestGroupNum { get; init; }
    [RowKey("story_system_data.GroupId")] public int PrologueStoryId { get; init; }

    /// <summary>The fields of the season in advent_field_data.</summary>
    [RowKey("advent_operation_data.GroupNum")] public int OperationGroupNum { get; init; }
    [RowKey("currency_data")] public int OperationRenewCostId { get; init; }
    public int OperationRenewCostValue { get; init; }
    [RowKey("advent_spine_position_data")] public int OperationBossSpineId { get; init; }
    [PictureName] public string? FieldBgImage { get; init; }
    [PictureName] public string? FieldBossBgImage { get; init; }
    [ScriptKey] public string? ScriptOperationStory { get; init; }
    [ScriptKey] public string? ScriptScoutingDesc { get; init; }
    [Shortcut] public string? ShortCut { get; init; }
    [SpriteName] public string? MainBossSymbolIcon { get; init; }
    [StringKey] public string? StrMainBossName { get; init; }

    /// <summary>Row of monster_data.</summary>
    [RowKey("monster_data")] public int MainBossId { get; init; }
    [RowKey("advent_spine_position_data")] public int MainBossPositionId { get; init; }
    public int EliteStageValue { get; init; }
    public int NormalStageValue { get; init; }

    /// <summary>Row of advent_shop_data.</summary>
    [RowKey("advent_shop_data")] public int ShopId { get; init; }
    [RowKey("story_system_data.GroupId")] public int FieldEnterStoryId { get; init; }

    /// <summary>The tiers, ranks and points of the season in their reward tables.</summary>
    [RowKey("advent_tier_reward_data.GroupNum")] public int RewardGroupNum { get; init; }

    public override string ToString() => RowText.Of(this);
}
