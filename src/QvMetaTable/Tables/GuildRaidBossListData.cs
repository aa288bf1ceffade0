using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>A guild raid boss at one difficulty, with links to the next lower and higher ones.</summary>
[CsvObject]
public sealed partial class GuildRaidBossListData
{
    public int Id { get; init; }

    /// <summary>The boss of the next lower difficulty.</summary>
    public int BeforeRaidBossId { get; init; }
    public int BeforeDifficultyLevel { get; init; }
    public string? BeforeDifficultyStringId { get; init; }

    /// <summary>The boss of the next higher difficulty. 0 ends the chain.</summary>
    public int NextRaidBossId { get; init; }
    public int NextDifficultyLevel { get; init; }
    public string? NextDifficultyStringId { get; init; }
    public GuildRaidDifficulty Difficulty { get; init; }
    public int PlayTime { get; init; }
    public int RaidCost { get; init; }
    public bool IsStockStrongBlockDmg { get; init; }
    public int StockMaxValue { get; init; }
    public string? StockStrongBlockDescType { get; init; }
    public string? StockStrongBlockDescBody { get; init; }

    /// <summary>Items with "_" between their ids.</summary>
    public string? ItemIdArray { get; init; }
    public int MapAssets { get; init; }
    public int RaidFormationId { get; init; }
    public string? RaidBgm { get; init; }
    public string? IngameBg_01 { get; init; }
    public string? IngameBg_02 { get; init; }
    public string? StageBg { get; init; }
    public string? WantedResource { get; init; }

    /// <summary>The rewards in guild_raid_reward_group_data.</summary>
    public int RewardGroupId { get; init; }
    public string? ImageGuideAsset { get; init; }

    public override string ToString() => RowText.Of(this);
}
