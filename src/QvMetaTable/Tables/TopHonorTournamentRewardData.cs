using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>What a player earns in the tournament.</summary>
[CsvObject]
public sealed class TopHonorTournamentRewardData : TournamentRewardData;
