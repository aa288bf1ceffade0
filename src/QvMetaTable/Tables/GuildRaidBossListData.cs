/*
 * Describes a guild raid boss at one difficulty and links it to its neighbours by id, forming a
 * chain that can be walked both ways. The phases are GuildRaidBossData rows that point back
 * through RaidBossId. Their check takes RewardGroupId from here and combines it with a raid level
 * to find each reward. The rest sets cost, play time, formation, music and pictures.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>A guild raid boss at one difficulty, with links to the next lower and higher ones.</summary>
[CsvObject]
public sealed partial class GuildRaidBossListData
{
    /// <summary>
    /// Phases refer to this value as RaidBossId, so changing it cuts them off from their boss.
    /// </summary>
    public int Id { get; init; }

    /// <summary>The boss of the next lower difficulty.</summary>
    [RowKey("guild_raid_boss_list_data")] public int BeforeRaidBossId { get; init; }
    public int BeforeDifficultyLevel { get; init; }
    [StringKey] public string? BeforeDifficultyStringId { get; init; }

    /// <summary>The boss of the next higher difficulty. 0 ends the chain.</summary>
    [RowKey("guild_raid_boss_list_data")] public int NextRaidBossId { get; init; }
    /// <summary>
    /// Describes the neighbour, not this row, whose own difficulty is in Difficulty.
    /// </summary>
    public int NextDifficultyLevel { get; init; }
    [StringKey] public string? NextDifficultyStringId { get; init; }
    public GuildRaidDifficulty Difficulty { get; init; }
    public int PlayTime { get; init; }
    public int RaidCost { get; init; }
    public bool IsStockStrongBlockDmg { get; init; }
    public int StockMaxValue { get; init; }
    [StringKey] public string? StockStrongBlockDescType { get; init; }
    [StringKey] public string? StockStrongBlockDescBody { get; init; }

    /// <summary>Items with "_" between their ids.</summary>
    [Plain] public string? ItemIdArray { get; init; }
    public int MapAssets { get; init; }
    [RowKey("unit_formation_data")] public int RaidFormationId { get; init; }
    [MusicName] public string? RaidBgm { get; init; }
    [PictureName] public string? IngameBg_01 { get; init; }
    [PictureName] public string? IngameBg_02 { get; init; }
    [PictureName] public string? StageBg { get; init; }
    [SpriteName] public string? WantedResource { get; init; }

    /// <summary>The rewards in guild_raid_reward_group_data.</summary>
    [RowKey("guild_raid_reward_group_data.RewardGroupId")] public int RewardGroupId { get; init; }
    [DataName("ImageGuideData/{0}")] public string? ImageGuideAsset { get; init; }

    /// <summary>
    /// The names are listed by hand, so a new property is passed on only after it is added to this
    /// list.
    /// </summary>
    public override string ToString() => RowText.OfShort(
        this,
        nameof(Id), nameof(BeforeRaidBossId), nameof(BeforeDifficultyLevel), nameof(NextRaidBossId), nameof(NextDifficultyLevel), nameof(Difficulty),
        nameof(PlayTime), nameof(RaidCost), nameof(IsStockStrongBlockDmg), nameof(StockMaxValue), nameof(StockStrongBlockDescType),
        nameof(StockStrongBlockDescBody), nameof(ItemIdArray), nameof(MapAssets), nameof(RaidFormationId), nameof(RaidBgm), nameof(IngameBg_01),
        nameof(IngameBg_02), nameof(StageBg), nameof(WantedResource), nameof(RewardGroupId), nameof(ImageGuideAsset));
}
