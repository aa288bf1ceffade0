using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>A page of a story: a line that somebody says, or a change on the stage.</summary>
[CsvObject]
public sealed class StorySystemData
{
    public int Id { get; init; }
    [RowKey("story_system_data")] public int NextId { get; init; }

    /// <summary>The story that the page belongs to.</summary>
    [Plain] public int GroupId { get; init; }

    /// <summary>When the story begins; its first page says it.</summary>
    public StartType StartEnum { get; init; }
    public int StartEnumValue { get; init; }

    /// <summary>Who speaks, a row of <see cref="NpcSpineViewData"/>.</summary>
    [RowKey("npc_spine_data")] public int CharSpineId { get; init; }
    public int CharScaleF3 { get; init; }
    [Plain] public string? SpineStartAnimation { get; init; }
    [Plain] public string? SpineEmotionAnimation { get; init; }
    [PictureName] public string? StoryImage { get; init; }
    [FilmName] public string? StoryVideo { get; init; }
    public bool SpeedBtn { get; init; }

    /// <summary>Where the skip button leads; without it there is no button.</summary>
    [Plain] public int SkipId { get; init; }
    public TalkBoxType SpeechBubbleType { get; init; }
    [StringKey] public string? StrTitle { get; init; }
    [ScriptKey] public string? ScriptBody { get; init; }
    [PictureName] public string? StoryBg { get; init; }
    public BackGroundFxType BgFX { get; init; }
    [MusicName] public string? StoryBgm { get; init; }
    [SoundName] public string? StorySFX { get; init; }
    [LayoutName("Fx/fx_story/{0}")] public string? FxPrefab { get; init; }

    /// <summary>A picture that the content host keeps.</summary>
    [DownloadName("story/{0}")] public string? WebImage { get; init; }

    /// <summary>What a story waits for.</summary>
    [CsvLenient]
    public enum StartType
    {
        None = 0,
        FirstUserStoryCheck = 1,
        ChapterStart = 2,
        StageStart = 3,
        OnOutgameTutorial = 4,
        Event = 5,
        AdventBossClear = 6,
    }

    /// <summary>The shape of the box around a line.</summary>
    [CsvLenient]
    public enum TalkBoxType
    {
        None = 0,
        Dialogue = 1,
        Narration = 2,
        Think = 3,
        Shout = 4,
        MiniDialogue = 5,
    }

    /// <summary>What happens to the background.</summary>
    [CsvLenient]
    public enum BackGroundFxType
    {
        None = 0,
        BlackAlpha = 1,
        Scale = 2,
        Vignette = 3,
        Shake = 4,
        FadeIn = 5,
        FadeOut = 6,
        StoryStart = 7,
        StoryEnd = 8,
        BgTransparency = 9,
        BgTransparencyZero = 10,
    }
}
