using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>A stage of the campaign with its waves.</summary>
public sealed class CampaignCustomData(CampaignData data, WaveMaker waves) : WaveStageCustomData<CampaignData>(data, waves)
{
    /// <summary>A wave, by number from 1.</summary>
    public WaveData GetWaveData(int wave) => MakeWave(wave, includeSpecialUnit: true);
}
