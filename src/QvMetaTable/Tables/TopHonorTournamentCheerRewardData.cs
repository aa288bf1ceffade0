using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>What cheering for a favourite earns.</summary>
[CsvObject]
public sealed class TopHonorTournamentCheerRewardData : TournamentRewardData;
