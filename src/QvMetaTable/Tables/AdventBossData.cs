using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A phase of an advent raid boss. The boss changes into the next phase when its level reaches the end level.</summary>
[CsvObject]
public sealed class AdventBossData : IBossPhase
{
    public int Id { get; init; }
    public int GroupNum { get; init; }

    /// <summary>Row of advent_boss_list_data.</summary>
    [RowKey("advent_boss_list_data")] public int BossGroupId { get; init; }
    public AdventDifficulty OperationDifficulty { get; init; }

    /// <summary>The boss's level at which the phase ends.</summary>
    public int EndLevel { get; init; }
    [RowKey("monster_data")] public int MonsterId { get; init; }
    [RowKey("advent_spine_position_data")] public int BossSpinePositionId { get; init; }
    [RowKey("advent_spine_position_data")] public int StageInfoSpinePositionId { get; init; }
    [StringKey] public string? StrStageInfoDesc { get; init; }
    public int PlayTurn { get; init; }
    [RowKey("stage_effect_data")] public int StageEffect { get; init; }
    [MapName] public string? MapAssets { get; init; }
    [RowKey("unit_formation_data")] public int StageFormationId { get; init; }
    [SoundName] public string? PhaseStartVoice { get; init; }
    [SoundName] public string? AfterStoryVoice { get; init; }
    [SoundName] public string? PhaseEndVoice { get; init; }
    [MusicName] public string? StageBgm { get; init; }
    [PictureName] public string? StageBg { get; init; }
    [PictureName] public string? IngameBg1 { get; init; }
    [PictureName] public string? IngameBg2 { get; init; }
    [LayoutName] public string? IntroFx { get; init; }
    [LayoutName] public string? FailFx { get; init; }
    [RowKey("story_system_data.GroupId")] public int PhaseStartStory { get; init; }
    [DataName("ImageGuideData/{0}")] public string? ImageGuideAsset { get; init; }
}
