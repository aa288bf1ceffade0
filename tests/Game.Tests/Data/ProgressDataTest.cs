using Game.Data;
using Game.Platform.Bridge;
using Game.Tests.Platform;
using QvApiModels.Campaign;
using QvApiModels.ContentsUnlock;
using QvApiModels.Tavern;
using QvMetaTable.Defines;
using AlarmId = Game.Platform.PlatformService.AlarmId;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;
using UnlockType = QvApiModels.ContentsUnlock.UnlockType;

namespace Game.Tests.Data;

/// <summary>What opens, refills and comes round again.</summary>
public sealed class ProgressDataTest : DataTest
{
    private const int Energy = ApDataManager.DefaultApId;

    /// <summary>A point every five minutes; 0 for none.</summary>
    [Theory]
    [InlineData(5, 10, 300, 700, 7, 200_000, "03:20")]
    [InlineData(5, 10, 7200, 0, 5, 7_200_000, "02:00:00")]
    [InlineData(12, 10, 300, 700, 12, 0, "")]
    [InlineData(5, 10, 0, 700, 5, 0, "00:00")]
    [InlineData(5, 10, 300, -60, 5, 0, "00:00")]
    public void Energy_comes_back_by_the_servers_clock(int count, int max, long interval, long secondsAgo, int expected, long rest, string text)
    {
        var energy = HaveEnergy(count, max, interval, secondsAgo);
        Assert.Equal((expected, rest, text, $"{expected}/{max}"), (energy.ApCount, energy.RemainTime, energy.GetRemainTime(), energy.GetApCountString()));
        Assert.False(energy.CanCharge);
        Assert.Equal((true, false, false), (Managers.Ap.IsEnoughAp(Energy, expected), Managers.Ap.IsEnoughAp(Energy, expected + 1), Managers.Ap.IsEnoughAp(1, 0)));
    }

    /// <summary>The alarm is for energy that came by itself. Given earlier, it needs none, unless the alarm rings at this moment.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1490, false)]
    public void Nobody_is_told_hours_later_that_energy_is_full_which_was_given(long secondsAgo, bool isCancelled)
    {
        var device = new RecordingFacade { Results = { ["isAdvertiseNightTerm"] = true } };
        ZLPlugController.Facade = device;
        try
        {
            HaveEnergy(5, 10, 300, secondsAgo);
            Assert.StartsWith($"registerAlarm({AlarmId.ALARM_CAMPAIGN_MAX_AP}, ", device.Calls[^1]);
            HaveEnergy(12, 10, 300, 0);
            Assert.Equal(isCancelled, device.Calls[^1] == $"cancelAlarm({AlarmId.ALARM_CAMPAIGN_MAX_AP})");
        }
        finally
        {
            ZLPlugController.Facade = null;
        }
    }

    [Fact]
    public void What_the_server_does_not_lock_is_open()
    {
        var unlocks = Managers.ContentUnlock;
        int opened = 0;
        Assert.Equal(UnlockType.Unlock, unlocks.GetContentUnlockState(ContentsType.Guild));
        unlocks.SetContentsUnlock(Answer(UnlockType.Lock));
        unlocks.OpenContent(ContentsType.Guild, () => opened++);
        unlocks.OpenContent(ContentsType.Tavern, () => opened++);
        Assert.Equal((UnlockType.Lock, 1), (unlocks.GetContentUnlockState(ContentsType.Guild), opened));
        unlocks.SetContentsUnlock(Answer(UnlockType.Unlock));
        Assert.Equal(UnlockType.Unlock, unlocks.GetContentUnlockState(ContentsType.Guild));

        static ContentsUnlockResponse Answer(UnlockType guild) => new() { contentsUnlockInfos = [new() { ContentsType = ContentsType.Guild, UnlockType = guild }] };
    }

    [Fact]
    public void A_new_customer_is_marked_as_soon_as_the_market_opens()
    {
        Managers.ContentUnlock.SetContentsUnlock(Answer(UnlockType.Lock));
        Managers.Hero.AddHeroData(1, Tables.FleaMarketCustomerRepository.GetReferenceHeroIds()[0], 0, 0, true);
        Assert.False(IsMarked());
        Managers.ContentUnlock.SetContentsUnlock(Answer(UnlockType.Unlock));
        Assert.True(IsMarked());

        static bool IsMarked() => Managers.Badge.GetData(BadgeDataManager.Category.FleaMarket) is BadgeDataManager.FleaMarketData { UnlockGuest: true };
        static ContentsUnlockResponse Answer(UnlockType market) => new() { contentsUnlockInfos = [new() { ContentsType = ContentsType.FleaMarket, UnlockType = market }] };
    }

    [Fact]
    public void The_road_ends_at_its_last_stage()
    {
        var last = Tables.CampaignRepository.GetValues()[^1];
        Managers.Campaign.UpdateCampaignStage(new Stage { StageId = last.Id, NextStageId = 0 });
        Assert.Equal((last.Id, true), (Managers.Campaign.CurrentStageId, Managers.Campaign.IsClearedMaxChapterStage));
        Assert.Equal(Managers.Campaign.CampaignData!.MainBoss, $"WBM{Managers.Campaign.GetMainBossIndex()}Unit");
    }

    /// <summary>Its wick comes home with 3-20, the Great Yawn reaches it after 5-20, and the smallest lamp wakes it after 6-20.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(59, false)]
    [InlineData(60, true)]
    [InlineData(99, true)]
    [InlineData(100, false)]
    [InlineData(119, false)]
    [InlineData(120, true)]
    public void The_Great_Lantern_burns_as_the_story_tells_it(int stagesWon, bool isLit)
    {
        var last = Tables.CampaignRepository.GetValues()[stagesWon - 1];
        Managers.Campaign.UpdateCampaignStage(new Stage { StageId = last.Id, NextStageId = last.NextStageId });
        Assert.Equal(isLit, Managers.Campaign.IsGreatLanternLit);
    }

    [Fact]
    public void A_pick_up_is_new_each_time_it_opens()
    {
        var tavern = Managers.Tavern;
        var start = DateTimeOffset.UtcNow.AddHours(-1);
        Open(start);
        Assert.True(tavern.HasNewPickup());
        Assert.True(tavern.ShowPickup(1, start, start.AddDays(1)));
        Restart();
        tavern = Managers.Tavern;
        Open(start);
        Assert.False(tavern.HasNewPickup());
        Open(start.AddMinutes(1));
        Assert.True(tavern.IsNewPickup(1, start.AddMinutes(1), start.AddDays(1).AddMinutes(1)));
        Assert.Equal((true, true, false), (tavern.IsAnyGachaSale(), tavern.IsHeroGachaSale(1), tavern.IsHeroGachaSale(4200001)));
        Open(start.AddDays(3));
        Assert.False(tavern.HasNewPickup());

        void Open(DateTimeOffset at) => tavern.SetGachaScheduleList(new() { PickUp = new() { OpenSchedules = [new GachaScheduleData { Id = 1, StartDate = at, EndDate = at.AddDays(1), IsSale = true }] } });
    }

    [Fact]
    public void A_reward_waits_for_everybody_once_somebody_was_first()
    {
        var rows = Tables.RankingFirstAchievedRepository.FirstClearCampaignDic.Values.ToList();
        int first = rows[0].RankingObjectId;
        Managers.Ranking.SetCampaignRankingRewardData(new() { FirstClearStages = [new() { StageId = first, Nickname = "Ember" }, new() { StageId = 1 }] });
        var list = Managers.Ranking.DicRankingRewardData[RankingCategory.RankingCampaign];
        Assert.Equal(rows.Count, list.Count);
        Assert.Equal(["Ember"], list.Where(static reward => reward.Cleard).Select(static reward => reward.UserName));
        Assert.True(Managers.Ranking.HaveNewReward());
        Managers.Ranking.SetCampaignRankingRewardData(new() { FirstClearStages = [new() { StageId = first }], ReceiveStageIds = [first] });
        Assert.False(Managers.Ranking.HaveNewReward());
        Assert.Equal(rows.Count, list.Count);
    }

    [Fact]
    public void A_mark_tells_each_listener_once()
    {
        int calls = 0;
        Action listener = () => calls++;
        Assert.Null(Managers.Badge.GetData(BadgeDataManager.Category.Inbox));
        Managers.Badge.AddAction(BadgeDataManager.Category.Inbox, listener);
        Managers.Badge.AddAction(BadgeDataManager.Category.Inbox, listener);
        Managers.Inbox.SetInboxList([new() { PostId = 4 }]);
        Managers.Badge.SetDatas();
        Assert.Equal((1, new BadgeDataManager.InboxData(true)), (calls, Managers.Badge.GetData(BadgeDataManager.Category.Inbox)));
        Assert.True(Managers.Inbox.ReceiveInboxItem(4));
        Managers.Badge.RemoveAction(BadgeDataManager.Category.Inbox, listener);
        Assert.False(Managers.Inbox.DeleteInboxItems(new() { DeletedPostIds = [5, 4] }));
        Assert.Equal((2, new BadgeDataManager.InboxData(false), 0), (calls, Managers.Badge.GetData(BadgeDataManager.Category.Inbox), Managers.Inbox.InBoxItems!.Count));
    }

    private static ApDataManager.ApItemInfo HaveEnergy(int count, int max, long interval, long secondsAgo)
    {
        long now = Now;
        Managers.Ap.InitData(new QvApiModels.Inventory.ApResponse
        {
            CurrentTime = now,
            ApItems = [new() { ApCurrencyId = Energy, Count = count, MaxCount = max, CurrentInterval = interval, LastReplenishedTime = now - (secondsAgo * 1000) }],
        });
        return Managers.Ap.GetApItem(Energy)!;
    }
}
