namespace Game.Battle.Effects;

/// <summary>What is said of a wave before its enemies are seen.</summary>
/// <param name="Wave">Counted from 1.</param>
/// <param name="IsStart">Whether the battle begins with it, so that there is no way to go.</param>
/// <param name="InfoKey">The text that names the stage, with its numbers. Empty for a mode that has none.</param>
public readonly record struct WaveNotice(int Wave, int TotalWave, bool IsStart, string InfoKey, int[] InfoValues);
