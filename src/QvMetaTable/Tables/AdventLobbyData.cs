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
    public int ScoutingQuestGroupNum { get; init; }
    public int PrologueStoryId { get; init; }

    /// <summary>The fields of the season in advent_field_data.</summary>
    public int OperationGroupNum { get; init; }
    public int OperationRenewCostId { get; init; }
    public int OperationRenewCostValue { get; init; }
    public int OperationBossSpineId { get; init; }
    [PictureName] public string? FieldBgImage { get; init; }
    [PictureName] public string? FieldBossBgImage { get; init; }
    [ScriptKey] public string? ScriptOperationStory { get; init; }
    [ScriptKey] public string? ScriptScoutingDesc { get; init; }
    [Shortcut] public string? ShortCut { get; init; }
    [SpriteName] public string? MainBossSymbolIcon { get; init; }
    [StringKey] public string? StrMainBossName { get; init; }

    /// <summary>Row of monster_data.</summary>
    public int MainBossId { get; init; }
    public int MainBossPositionId { get; init; }
    public int EliteStageValue { get; init; }
    public int NormalStageValue { get; init; }

    /// <summary>Row of advent_shop_data.</summary>
    public int ShopId { get; init; }
    public int FieldEnterStoryId { get; init; }

    /// <summary>The tiers, ranks and points of the season in their reward tables.</summary>
    public int RewardGroupNum { get; init; }

    public override string ToString() => RowText.Of(this);
}
