using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>What the members of a guild earn in the tournament.</summary>
[CsvObject]
public sealed class TopHonorTournamentGuildRewardData : TournamentRewardData;
