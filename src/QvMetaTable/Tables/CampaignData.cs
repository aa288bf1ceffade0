using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A stage of the campaign.</summary>
[CsvObject]
public sealed partial class CampaignData : WaveStageData
{
    public int Chapter { get; init; }
    public int Stage { get; init; }
    public CampaignDifficulty Difficulty { get; init; }
    [MusicName] public string? BgmChapter { get; init; }
    public int ChapterNum { get; init; }
    [RowKey("unit_formation_data")] public int W5FormationId { get; init; }

    /// <summary>What the flea market earns while its customers come from this stage.</summary>
    [RowKey("reward_data")] public int AutoRewardId { get; init; }
}
