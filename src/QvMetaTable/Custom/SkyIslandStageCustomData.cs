using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A stage of a sky island with its waves.</summary>
public sealed class SkyIslandStageCustomData(SkyIslandStageData data, WaveMaker waves) : WaveStageCustomData<SkyIslandStageData>(data, waves)
{
    /// <summary>A wave, by number from 1. The special monster appears only when it is asked for.</summary>
    public WaveData GetWaveData(int wave, bool includeSpecialUnit) => MakeWave(wave, includeSpecialUnit);
}
