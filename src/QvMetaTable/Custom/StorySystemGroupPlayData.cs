using QvMetaTable.Tables.Client;

namespace QvMetaTable.Custom;

/// <summary>A story: its pages in order, and what starts it. The first page says that for all.</summary>
public sealed class StorySystemGroupPlayData(IEnumerable<StorySystemData> pages)
{
    public List<StorySystemData> DataList { get; } = [.. pages.OrderBy(page => page.Id)];

    public int GroupId => DataList[0].GroupId;

    public StorySystemData.StartType StartTrigger => DataList[0].StartEnum;

    /// <summary>The chapter, stage, tutorial or event that starts it, by the trigger.</summary>
    public int StartValue => DataList[0].StartEnumValue;
}
