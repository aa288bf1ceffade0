using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>What the top honor tournament pays by the round reached.</summary>
public abstract class TournamentRewardData
{
    public int Id { get; init; }
    public int GroupId { get; init; }
    public int Round { get; init; }
    public int RewardId { get; init; }
    [StringKey] public string? StringId { get; init; }
}
