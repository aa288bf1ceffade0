using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>What a guild's members earn, by the round that their guild reached.</summary>
[CsvObject]
public sealed class TopHonorTournamentGuildRewardData
{
    public int Id { get; init; }
    public int GroupId { get; init; }
    public int Round { get; init; }
    public int RewardId { get; init; }
    public string? StringId { get; init; }
}
