using QvMetaTable.Base;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Custom;

/// <summary>The stories by what starts them.</summary>
public sealed class StorySystemCustomRepository
{
    private readonly Dictionary<int, StorySystemGroupPlayData> _storyGroupData;
    private readonly RowGroups<StorySystemGroupPlayData, StorySystemData.StartType> _storyStartInfo = new(story => story.StartTrigger);

    public StorySystemCustomRepository(StorySystemRepository repository)
    {
        _storyGroupData = repository.GetValues().OrderBy(page => page.Id).GroupBy(page => page.GroupId)
            .ToDictionary(group => group.Key, group => new StorySystemGroupPlayData(group));
        _storyStartInfo.Replace(_storyGroupData.Values);
    }

    public StorySystemGroupPlayData? Get(int id) => _storyGroupData.GetValueOrDefault(id);

    public bool HasKey(int groupId) => _storyGroupData.ContainsKey(groupId);

    /// <summary>The stories that start on this trigger, those with the lowest pages first. Null when there are none.</summary>
    public IReadOnlyList<StorySystemGroupPlayData>? GetGroupPlayDatasPerStartType(StorySystemData.StartType startType) => _storyStartInfo.Get(startType);
}
