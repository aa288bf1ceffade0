using QvMetaTable.CsvSerializer;
using QvMetaTable.Interface;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>A page of the book in which players see stories and films again.</summary>
[CsvObject]
public sealed class StoryReplayData : IOpenByCountry
{
    public int Id { get; init; }
    public CategoryType Category { get; init; }

    /// <summary>The book on its tab.</summary>
    [Plain] public int GroupId { get; init; }
    public Type ContentsType { get; init; }

    /// <summary>The story, a <see cref="StorySystemData.GroupId"/>.</summary>
    [RowKey("story_system_data.GroupId")] public int StoryGroupId { get; init; }
    public StoryUnlockType UnlockType { get; init; }

    /// <summary>The stage that opens the page.</summary>
    [Plain] public string? UnlockValue { get; init; }
    [FilmName] public string? VideoResourceName { get; init; }
    [PictureName] public string? ImageResourceName { get; init; }
    [ScriptKey] public string? ScriptGroupTitle1 { get; init; }
    [ScriptKey] public string? ScriptGroupTitle2 { get; init; }
    [ScriptKey] public string? ScriptBookMarkTitle { get; init; }
    [ScriptKey] public string? ScriptUnlock { get; init; }
    [ScriptKey] public string? ScriptTitle { get; init; }
    [ScriptKey] public string? ScriptSummary { get; init; }

    /// <summary>Who takes part, rows of <see cref="NpcSpineViewData"/>.</summary>
    [CsvListColumn("NpcId", 10, 1)]
    [RowKey("npc_spine_data")] public int[] NpcId { get; init; } = [];

    /// <summary>Where the page can be seen.</summary>
    public bool IsOpenAmerica { get; init; }
    public bool IsOpenKorea { get; init; }
    public bool IsOpenJapan { get; init; }
    public bool IsOpenGlobal { get; init; }

    /// <summary>The tabs of the library.</summary>
    [CsvLenient]
    public enum CategoryType
    {
        CampaignStory = 0,
        SpecialStory = 1,
        AdventStory = 2,
    }

    /// <summary>What a page shows.</summary>
    [CsvLenient]
    public enum Type
    {
        Video = 0,
        Story = 1,
    }

    /// <summary>What opens a page.</summary>
    [CsvLenient]
    public enum StoryUnlockType
    {
        None = 0,
        StageClear = 1,
    }
}
