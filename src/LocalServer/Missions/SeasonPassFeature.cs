using LocalServer.Inventory;
using LocalServer.Store;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Mission;
using PackagePurchaseLimitType = QvMetaTable.Defines.PackagePurchaseLimitType;

namespace LocalServer.Missions;

/// <summary>The season pass's points and steps. What a player leaves lying at the season's end comes by mail.</summary>
internal sealed class SeasonPassFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(MissionApi.GetCompactSeasonPass, Summarise);
        routes.Map(MissionApi.GetSeasonPass, Describe);
        routes.Map(MissionApi.ReceiveSeasonPassReward, Receive);
        routes.OnDeed.Add(static (player, deed) => SeasonProgress.Find(player)?.Note(deed));
        routes.OnPostboxOpened.Add(static player => SeasonProgress.Find(player));
        routes.LatePasses.Add(static (player, package, paidAt) => package.PackagePurchaseLimitType == PackagePurchaseLimitType.SeasonPass
            && SeasonProgress.Find(player)?.AddLatePass(SeasonPass.NumberAt(player.Call, paidAt)) == true);
    }

    private static GetCompactSeasonPassResponse Summarise(Call call) => SeasonProgress.Find(call.Player) is { } progress
        ? new GetCompactSeasonPassResponse { AvailSeasonPass = true, UsingPass = progress.Track.IsBought, MetaId = progress.Season.Row.Id }
        : new GetCompactSeasonPassResponse();

    private static GetSeasonPassResponse Describe(Call call)
    {
        if (SeasonProgress.Find(call.Player) is not { } progress) return new GetSeasonPassResponse { CurrentTime = call.NowMs };

        Dictionary<int, SeasonPointReward> rewards = progress.Steps.ToDictionary(step => step.Number, step => RecordOf(call, progress.Track, step, repeats: false));
        if (progress.Repeat is { } repeat) rewards[repeat.Number] = RecordOf(call, progress.Track, repeat, repeats: true);
        return new GetSeasonPassResponse
        {
            AvailSeasonPass = true,
            UsingPass = progress.Track.IsBought,
            MetaId = progress.Season.Row.Id,
            SeasonPointRewards = rewards,
            MaxSeasonPoint = progress.Season.Row.MaxSeasonPoint,
            SeasonStep = progress.Track.StepOn(progress.Steps),
            SeasonPoint = progress.Track.Points,
            RepeatPoint = progress.RepeatPoints,
            CurrentTime = call.NowMs,
            StartAt = progress.Season.Period.Start,
            EndAt = progress.Season.Period.End,
        };
    }

    private static SeasonPointReward RecordOf(Call call, PassTrack track, PassStep step, bool repeats) => new()
    {
        MetaId = step.Id,
        SeasonStep = step.Number,
        IsMaxPointRepeatReward = repeats,
        RepeatRewardPoint = repeats ? step.Points : 0,
        FreeReward = Preview(call, step.FreeRewardId),
        PassReward = Preview(call, step.PaidRewardId),
        HasRewarded = track.FreeTaken.Contains(step.Id),
        HasRewardedForPaid = track.PaidTaken.Contains(step.Id),
    };

    private static RewardItem Preview(Call call, int rewardId) => Goods.OfReward(call.Tables, rewardId)[0].Preview();

    private static ReceiveSeasonPassRewardResponse Receive(Call call, ReceiveSeasonPassRewardRequest request)
    {
        SeasonProgress progress = SeasonProgress.Get(call.Player);
        List<PassStep> due = [.. progress.Steps.Where(step => IsAsked(step) && progress.Track.IsDue(step))];
        List<Goods> goods = progress.Track.Take(call.Tables, due);
        goods.AddRange(progress.Repeat is { } repeat && IsAsked(repeat) ? progress.TakeRepeats() : progress.TakePaidRepeats());
        Refusal.If(goods.Count == 0, QvErrorCode.ECM_MISSION_IS_EMPTY, "No reward is due there.");

        return new ReceiveSeasonPassRewardResponse
        {
            Received = call.Player.Grant(TransactionReason.MissionSeasonPassReward, goods).All,
            RewardedSteps = due.ConvertAll(step => step.Number),
            RepeatPoint = progress.RepeatPoints,
        };

        bool IsAsked(PassStep step) => request.GetAll || step.Number == request.PointStep;
    }
}
