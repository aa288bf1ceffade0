using QvMetaTable.Base;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Custom;

/// <summary>The stories that can be watched again in the player's country.</summary>
public sealed class StoryReplayCustomRepository
{
    private readonly RowGroups<StoryReplayData, int> _groups = new(story => story.GroupId);

    public StoryReplayCustomRepository(StoryReplayRepository repository, int countryCode)
    {
        List<StoryReplayData> stories = repository.GetValues().OpenIn(countryCode);
        _groups.Replace(stories);
        GetAllCategoryGroupDic = stories.GroupBy(story => story.Category)
            .ToDictionary(category => category.Key, category => category.Select(story => story.GroupId).Distinct().ToList());
    }

    /// <summary>The groups of each category, in the order of their first stories.</summary>
    public IReadOnlyDictionary<StoryReplayData.CategoryType, List<int>> GetAllCategoryGroupDic { get; }

    /// <summary>The stories of every group.</summary>
    public IReadOnlyDictionary<int, List<StoryReplayData>> GetAllGroupData() => _groups.All;

    /// <summary>The stories of a group. An unknown one is an error.</summary>
    public IReadOnlyList<StoryReplayData> GetAllGroupData(int groupNum) => _groups[groupNum];
}
