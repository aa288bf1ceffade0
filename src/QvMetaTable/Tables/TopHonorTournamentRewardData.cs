using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>What a player earns, by the round reached.</summary>
[CsvObject]
public sealed class TopHonorTournamentRewardData
{
    public int Id { get; init; }
    public int GroupId { get; init; }
    public int Round { get; init; }
    public int RewardId { get; init; }
    public string? StringId { get; init; }
}
