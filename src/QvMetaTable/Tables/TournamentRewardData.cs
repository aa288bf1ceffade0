using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>What the top honor tournament pays by the round reached.</summary>
public abstract class TournamentRewardData
{
    public int Id { get; init; }
    [Plain] public int GroupId { get; init; }
    public int Round { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
    [StringKey] public string? StringId { get; init; }
}
