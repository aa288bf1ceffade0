namespace Game.Battle.Results;

/// <summary>The score board of a floor.</summary>
/// <param name="Best">The best score before, or 0.</param>
/// <param name="Conditions">Which of the three conditions this battle has met.</param>
public sealed record TowerScore(long Score, long Best, int Turns, int Combo, long Heal, int Power, bool[] Conditions);
