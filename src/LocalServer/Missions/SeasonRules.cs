using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Missions;

/// <summary>The season pass's missions and steps, as the tables have them.</summary>
internal sealed class SeasonRules(MetaTableService tables)
{
    private readonly ILookup<QuestType, Goal> _goals = tables.QuestDataRepository.GetValues().ToLookup(
        row => row.QuestType,
        row => new Goal(row.Id, row.QuestObject, row.QuestObjectId, row.QuestObjectValue, row.RewardId) { Points = row.QuestPointAmount });

    private readonly ILookup<int, PassStep> _steps = tables.QuestPointRewardRepository.GetValues()
        .Where(row => row.QuestRewardType == QuestRewardType.SeasonPassStepReward)
        .OrderBy(row => row.QuestPointStep)
        .ToLookup(row => row.SeasonPassId, StepOf);

    public static SeasonRules Of(Call call) => call.Derived(static tables => new SeasonRules(tables));

    public IEnumerable<Goal> Goals(QuestType kind) => _goals[kind];

    public IEnumerable<PassStep> Steps(int seasonRowId) => _steps[seasonRowId];

    /// <summary>The reward that comes again for every so many points beyond the last step, if the season has one.</summary>
    public PassStep? Repeat(int seasonRowId) => tables.QuestPointRewardRepository.GetSeasonRewards(seasonRowId)
        is [.., { QuestRewardType: QuestRewardType.SeasonPassOverAgainReward, QuestPoint: > 0 } row] ? StepOf(row) : null;

    private static PassStep StepOf(QuestPointRewardData row) => new(row.Id, row.QuestPointStep, row.QuestPoint, row.FreeRewardId, row.SeasonPassRewardId);
}
