using Game.Services;
using QvApiModels.Mission;
using QvEngine;
using SeasonPassAddFunctionData = QvMetaTable.Tables.SeasonPassAddFunctionData;

namespace Game.Data;

/// <content>The season pass: its points, missions and rewards.</content>
public sealed partial class MissionDataManager
{
    private readonly List<SeasonPassAddFunctionData> _openedFunctions = [];

    public enum SeasonPassType
    {
        None,
        Daily,
        Season,
        Reward,
    }

    public GetSeasonPassResponse? SeasonPassInfo { get; private set; }

    public List<Mission>? SeasonPassDailyMissions { get; private set; }

    public List<Mission>? SeasonPassSeasonMissions { get; private set; }

    /// <summary>Those of the last pass that ran.</summary>
    public Dictionary<int, SeasonPointReward> SeasonPointRewards { get; private set; } = [];

    /// <summary>The reward of each step.</summary>
    public Dictionary<int, int> SeasonPointRewardSteps { get; } = [];

    /// <summary>What can be collected now: steps for the rewards, running numbers for missions.</summary>
    public Dictionary<SeasonPassType, List<int>> RewardCounts { get; } = [];

    /// <summary>In Unix milliseconds; 0 without missions.</summary>
    public long DailyMissionEndAt => SeasonPassDailyMissions is [var first, ..] ? first.EndAt : 0;

    /// <summary>Asks for the pass and, while one runs, for its missions.</summary>
    /// <param name="done">Runs when everything is there.</param>
    public void RequestSeasonPass(Action? done) => _ = GetSeasonPass(done);

    /// <summary>The same for a new day, which has other missions and may begin another season. Ends with the pass, and also when the request fails.</summary>
    public Task FollowSeasonPass() => GetSeasonPass(() =>
    {
        Managers.Badge.SetData(BadgeDataManager.Category.SeasonPass);
        ActionSeasonPass?.Invoke();
    });

    public void SetSeasonPassInfo(GetSeasonPassResponse response)
    {
        SeasonPassInfo = response;
        if (!response.AvailSeasonPass) return;
        SeasonPointRewards = response.SeasonPointRewards ?? [];
        SeasonPointRewardSteps.Clear();
        foreach (var reward in SeasonPointRewards.Values) SeasonPointRewardSteps[reward.SeasonStep] = reward.MetaId;
        SetSeasonPointRewardCount();
    }

    public void SetCompactSeasonPassInfo(GetCompactSeasonPassResponse response)
    {
        if (SeasonPassInfo != null) SeasonPassInfo.AvailSeasonPass = response.AvailSeasonPass;
    }

    /// <summary>The player bought the pass.</summary>
    public void SetSeaonPassActive()
    {
        if (SeasonPassInfo != null) SeasonPassInfo.UsingPass = true;
    }

    public bool IsAvailSeasonPass() => SeasonPassInfo is { AvailSeasonPass: true };

    public bool IsSeasonPassActive() => SeasonPassInfo is { UsingPass: true };

    public void SetSeasonPassDailyMissions(List<Mission>? missions) => CountComplete(SeasonPassType.Daily, SeasonPassDailyMissions = missions);

    public void SetSeasonPassSeasonMissions(List<Mission>? missions) => CountComplete(SeasonPassType.Season, SeasonPassSeasonMissions = missions);

    /// <summary>After points were won. A point or step of -1 is as before.</summary>
    public void SetSeasonPassPoint(int repeatPoint, int seasonPoint, int seasonStep)
    {
        if (SeasonPassInfo is not { } pass) return;
        pass.RepeatPoint = repeatPoint;
        if (seasonPoint != -1) pass.SeasonPoint = seasonPoint;
        if (seasonStep != -1) pass.SeasonStep = seasonStep;
        SetSeasonPointRewardCount();
    }

    /// <summary>After the rewards of these steps were collected.</summary>
    public void SetSeasonPassPointRewards(List<int>? rewardedSteps)
    {
        foreach (int step in rewardedSteps ?? [])
        {
            if (!SeasonPointRewards.TryGetValue(step, out var reward)) continue;
            reward.HasRewarded = true;
            reward.HasRewardedForPaid |= IsSeasonPassActive();
        }

        SetSeasonPointRewardCount();
    }

    public void SetSeasonPointRewardCount()
    {
        ClearRewardCount(SeasonPassType.Reward);
        if (SeasonPassInfo is not { } pass) return;
        foreach (var reward in SeasonPointRewards.Values)
        {
            bool isReached = reward.IsMaxPointRepeatReward
                ? pass.RepeatPoint >= reward.RepeatRewardPoint
                : IsRewardStep(reward) && pass.SeasonStep >= reward.SeasonStep;
            if (isReached) AddRewardCount(SeasonPassType.Reward, reward.SeasonStep);
        }
    }

    /// <summary>Whether anything of this kind can be collected; <see cref="SeasonPassType.None"/> asks for all kinds.</summary>
    public bool HasSeasonPassReward(SeasonPassType type) => type == SeasonPassType.None
        ? RewardCounts.Values.Any(static entries => entries.Count > 0)
        : RewardCounts.TryGetValue(type, out var entries) && entries.Count > 0;

    /// <summary>Whether a step still holds something for this player, reached or not.</summary>
    public bool IsRewardStep(SeasonPointReward reward) => !reward.HasRewarded || (IsSeasonPassActive() && !reward.HasRewardedForPaid);

    public void ClearRewardCount(SeasonPassType type)
    {
        if (RewardCounts.TryGetValue(type, out var entries)) entries.Clear();
    }

    public void AddRewardCount(SeasonPassType type, int entry)
    {
        if (!RewardCounts.TryGetValue(type, out var entries)) RewardCounts[type] = entries = [];
        entries.Add(entry);
    }

    public TimeSpan GetSeasonPassRemainTime() => SeasonPassInfo is { } pass ? Util.GetTimeS(pass.EndAt / 1000) : TimeSpan.Zero;

    public TimeSpan GetDailyMissionRemainTime() => Util.GetTimeS(DailyMissionEndAt / 1000);

    /// <summary>What buying the pass adds by now. The same list each time.</summary>
    public List<SeasonPassAddFunctionData> GetSeasonPassAddFunctionOpenedDatas()
    {
        var now = Util.GetCurrentDateTime();
        _openedFunctions.Clear();
        _openedFunctions.AddRange(Tables.SeasonPassAddFunctionRepository.GetValues().Where(function => function.OpenDate <= now));
        return _openedFunctions;
    }

    private Task GetSeasonPass(Action? done) => Network.Mission.GetSeasonPassAsync(pass =>
    {
        SetSeasonPassInfo(pass);
        if (IsAvailSeasonPass()) RequestDailyMissions(done);
        else done?.Invoke();
    });

    private void RequestDailyMissions(Action? done) => Network.Mission.GetSeasonDailyMissionAsync(daily =>
    {
        if (daily is null) Log.Error("GetSeasonDailyMissionAsync res is null");
        else SetSeasonPassDailyMissions(daily.Missions);
        RequestSeasonMissions(done);
    });

    private void RequestSeasonMissions(Action? done) => Network.Mission.GetSeasonMissionAsync(season =>
    {
        if (season is null) Log.Error("GetSeasonMissionAsync res is null");
        else SetSeasonPassSeasonMissions(season.Missions);
        done?.Invoke();
    });

    private void CountComplete(SeasonPassType type, List<Mission>? missions)
    {
        ClearRewardCount(type);
        int complete = missions?.Count(static mission => !mission.HasRewarded && mission.AccCount >= mission.ObjectValue) ?? 0;
        for (int i = 0; i < complete; i++) AddRewardCount(type, i);
    }
}
