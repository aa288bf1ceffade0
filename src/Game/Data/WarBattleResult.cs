using QvApiModels.Common;

namespace Game.Data;

/// <summary>What a battle of the guild war brought.</summary>
public sealed record WarBattleResult(long VictoryPoints, long TotalVictoryPoints, List<RewardItem>? EventRewards);
