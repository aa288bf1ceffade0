using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>What cheering earns, by the round that the favourite reached.</summary>
[CsvObject]
public sealed class TopHonorTournamentCheerRewardData
{
    public int Id { get; init; }
    public int GroupId { get; init; }
    public int Round { get; init; }
    public int RewardId { get; init; }
    public string? StringId { get; init; }
}
