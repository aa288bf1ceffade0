using QvApiModels.Campaign;
using QvApiModels.Hero;
using QvApiModels.League;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Data;

/// <summary>Who did what before everybody else, and which rewards for that the player has fetched.</summary>
public sealed partial class RankingDataManager : FeatureData
{
    /// <summary>A category's list stays the same object: screens that hold it see what is new.</summary>
    public Dictionary<RankingCategory, List<RankingRewardData>> DicRankingRewardData { get; } = [];

    /// <param name="category">Undefined stands for all.</param>
    /// <param name="done">Runs after each answer.</param>
    public void RequestRewardInfo(RankingCategory category, Action? done)
    {
        if (category is < RankingCategory.Undefined or > RankingCategory.RankingLeagueWar)
            throw new ArgumentOutOfRangeException(nameof(category), category, nameof(RankingCategory));
        if (IsAskedFor(RankingCategory.RankingCampaign)) Network.Campaign.GetFirstClearListAsync(SetCampaignRankingRewardData + Then<StageFirstClearResponse>(done));
        if (IsAskedFor(RankingCategory.RankingHeroGrowth)) Network.Hero.GetFirstHeroGrowthAsync(SetGrowthRankingRewardData + Then<FirstHeroGrowthAchieveResponse>(done));
        if (IsAskedFor(RankingCategory.RankingLeagueWar)) Network.League.GetFirstAchievedWinAsync(SetLeagueRankingRewardData + Then<FirstAchievedResponse>(done));

        bool IsAskedFor(RankingCategory one) => category == RankingCategory.Undefined || category == one;
    }

    public void SetCampaignRankingRewardData(StageFirstClearResponse response) => Fill(
        RankingCategory.RankingCampaign,
        Tables.RankingFirstAchievedRepository.FirstClearCampaignDic.Values,
        static row => row.RankingObjectId,
        (response.FirstClearStages ?? []).Select(static first => new Achiever(first.StageId, first.ThumbnailMetaId, first.FrameMetaId, first.Nickname)),
        response.ReceiveStageIds);

    public void SetGrowthRankingRewardData(FirstHeroGrowthAchieveResponse response) => Fill(
        RankingCategory.RankingHeroGrowth,
        Tables.RankingFirstAchievedRepository.FirstGrowthDic.Values,
        static row => row.RankingObjectValue,
        (response.FirstGrowthAchieves ?? []).Select(static first => new Achiever(first.GrowthScore, first.ThumbnailMetaId, first.FrameMetaId, first.Nickname)),
        response.ReceiveGrowthScores);

    public void SetLeagueRankingRewardData(FirstAchievedResponse response) => Fill(
        RankingCategory.RankingLeagueWar,
        Tables.RankingFirstAchievedRepository.FirstWinLeagueDic.Values,
        static row => row.Id,
        (response.FirstAchievedList ?? []).Select(static first => new Achiever(first.FirstAchievedDataId, first.ThumbnailMetaId, first.FrameMetaId, first.Nickname)),
        response.RewardedFirstAchievedDataIds);

    /// <summary>Whether a reward waits for the player.</summary>
    public bool HaveNewReward() => DicRankingRewardData.Values.Any(static list => list.Exists(static reward => reward.Cleard && !reward.HasRecieved));

    private static Action<T> Then<T>(Action? done) => _ => done?.Invoke();

    /// <summary>Lists every feat of the table once. One that the tables do not know yet is left out.</summary>
    /// <param name="keyOf">By what the server names a feat.</param>
    private void Fill(
        RankingCategory category, IEnumerable<RankingFirstAchievedData> feats, Func<RankingFirstAchievedData, int> keyOf, IEnumerable<Achiever> achieved, List<int>? received)
    {
        var achievers = achieved.GroupBy(static achiever => achiever.Key).ToDictionary(static same => same.Key, static same => same.First());
        if (!DicRankingRewardData.TryGetValue(category, out var list)) DicRankingRewardData[category] = list = [];
        list.Clear();
        list.AddRange(feats.OrderBy(feat => category == RankingCategory.RankingHeroGrowth ? keyOf(feat) : feat.Id).Select(feat =>
        {
            int key = keyOf(feat);
            bool isReceived = received?.Contains(key) == true;
            var first = achievers.GetValueOrDefault(key);
            return new RankingRewardData
            {
                Category = category,
                TableId = feat.Id,
                RewardCheckId = key,
                ThumbNailId = first?.ThumbnailId ?? 0,
                FrameId = first?.FrameId ?? 0,
                UserName = first?.Name,
                RankingObjectId = feat.RankingObjectId,
                RankingObjectValue = feat.RankingObjectValue,
                HasRecieved = isReceived,
                IsChallenging = first == null && !isReceived,
            };
        }));
        Managers.Badge.SetData(BadgeDataManager.Category.Ranking);
    }

    private sealed record Achiever(int Key, int ThumbnailId, int FrameId, string? Name);
}
