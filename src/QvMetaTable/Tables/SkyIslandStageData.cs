using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A stage of a sky island.</summary>
[CsvObject]
public sealed partial class SkyIslandStageData : WaveStageData
{
    public SkyIslandStageData()
    {
    }

    public SkyIslandStageData(int id, IslandType islandType) => (Id, IslandType) = (id, islandType);

    public IslandType IslandType { get; init; }
    public IslandDifficulty Difficulty { get; init; }

    /// <summary>Row of stage_effect_data. 0 for none.</summary>
    public int StageEffect { get; init; }
    public int RecommendPower { get; init; }
}
