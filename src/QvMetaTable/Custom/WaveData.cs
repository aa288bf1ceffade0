namespace QvMetaTable.Custom;

/// <summary>One wave of a battle.</summary>
public sealed record WaveData(int FormationId, string? BGM, AwayData[] Monsters, bool HasBossEffect);
