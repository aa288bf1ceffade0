using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The achievements.</summary>
public sealed class UserAchievementRepository : QvDictRepository<UserAchievementData, int>
{
    private Dictionary<string, List<UserAchievementData>> _objectives = [];

    public override string TableFileName => "user_achievement_data";

    protected override int KeySelector(UserAchievementData row) => row.Id;

    /// <summary>How many steps an objective has. One without achievements is an error.</summary>
    public int GetMaxStep(QuestObject type) =>
        _objectives.TryGetValue(type.ToString(), out List<UserAchievementData>? steps)
            ? steps.Select(step => step.Step).Append(0).Max()
            : throw new NotImplementedException($"not found type {type}");

    /// <summary>The achievements of an objective for this target, with those for any target. Null for an unknown objective.</summary>
    public List<UserAchievementData>? GetMetaDatas(string objectType, int objectId) =>
        _objectives.TryGetValue(objectType, out List<UserAchievementData>? steps)
            ? [.. steps.Where(step => step.QuestObjectId == objectId || step.QuestObjectId == 0).OrderBy(step => step.Id)]
            : null;

    /// <summary>The group of an objective, which its first row names. 0 for an unknown objective.</summary>
    public int GetGroupId(string objectType) =>
        _objectives.TryGetValue(objectType, out List<UserAchievementData>? steps) ? steps[0].GroupId : 0;

    protected override void Postprocess(IReadOnlyList<UserAchievementData> loaded)
    {
        base.Postprocess(loaded);
        _objectives = loaded.GroupBy(row => row.QuestObjectType.ToString()).ToDictionary(rows => rows.Key, rows => rows.ToList());
    }
}
