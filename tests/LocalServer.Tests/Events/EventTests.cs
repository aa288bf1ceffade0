using LocalServer.Inventory;
using LocalServer.Tests.Campaign;
using LocalServer.Tests.Missions;
using LocalServer.Tests.Store;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Event;
using QvApiModels.Event.Enums;
using QvApiModels.Inventory.Private;
using QvApiModels.Postbox.Private;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Tests.Events;

public sealed class EventTests
{
    private const int Kites = 4;
    private const int FirstSteps = 11;
    private const int Partner = 12;
    private const int Cake = 13;
    private const int Fair = 21;
    private const int Ladder = 33;
    private const int KitePackage = 1040;
    private const int EventCoins = 9100015;

    [Fact]
    public async Task All_events_run_on_any_date_and_the_mini_game_has_no_mission_list()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart.AddDays(28 * 300));
        TestPlayer player = await server.NewPlayer();
        server.Clock.Advance(TimeSpan.FromDays(2));

        List<EventInfo> events = (await player.Ask(MissionApi.GetUserAllEventMissions)).EventInfo!;

        Assert.Equal([EventType.MonthlyAttendance, EventType.PartMissionHeroGrown], Enum.GetValues<EventType>().Except(events.Select(each => each.EventType)));
        Assert.All(events, each => Assert.InRange(server.Clock.NowMs, each.StartAt!.Value, each.EndAt!.Value));
        Assert.Equal([EventType.ChoiceGroup, EventType.FindWay], events.Where(each => each.UserEventMission == null).Select(each => each.EventType));
    }

    [Fact]
    public async Task A_part_opens_when_the_rewards_of_the_one_before_are_taken()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        player.Do(QuestObject.CampaignStageClear, 10);
        player.Do(QuestObject.HeroLevelUp, 5);
        player.Do(QuestObject.SummonHero, 1);

        await Refused(QvErrorCode.ECM_MISSION_EVENT_USER_MISSION_NOT_COMPLETED, 11024);
        await Refused(QvErrorCode.ECM_MISSION_EVENT_USER_MISSION_NOT_COMPLETED, 11019);
        await Refused(QvErrorCode.ECM_MISSION_ALREDY_RECEIVED, 11011, 11011);
        await Refused(QvErrorCode.ECM_MISSION_EVENT_USER_ACHIVEMENT_NOT_FOUND, 3101);
        await player.Claim(EventType.PartMission, FirstSteps, 11011, 11012, 11013, 11014);
        List<EventMission> missions = (await player.Claim(EventType.PartMission, FirstSteps, 11024, 11019)).Event!;

        Assert.Equal([4, 1, 0, 0, 0, 1], missions.Where(mission => mission.GroupQuest == true).Select(mission => mission.QuestScore));
        Assert.All(missions, mission => Assert.InRange(mission.QuestScore, 0, mission.QuestGoal));

        Task Refused(int code, params int[] ids) => player.ClaimRefused(code, EventType.PartMission, FirstSteps, ids);
    }

    [Fact]
    public async Task The_talk_counts_from_its_start_and_ends_with_its_hero()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        player.Do(QuestObject.AccessTime, 100);
        server.Clock.Advance(TimeSpan.FromDays(2));

        foreach (EventMission line in (await player.MissionsOf(Cake)).Where(mission => mission.GroupQuest == false))
        {
            Assert.Equal(0, line.QuestScore);
            await player.ClaimRefused(QvErrorCode.ECM_MISSION_EVENT_USER_MISSION_NOT_COMPLETED, EventType.PartMissionTalk, Cake, 13099);
            player.Do(Enum.Parse<QuestObject>(line.QuestName!), line.QuestGoal);
            await player.Claim(EventType.PartMissionTalk, Cake, line.MetaId);
        }

        Assert.Equal(1, (await player.Claim(EventType.PartMissionTalk, Cake, 13099)).Reward.AmountOf(1009));
    }

    [Fact]
    public async Task A_partner_is_chosen_once_and_only_that_one_s_missions_pay()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Refused(QvErrorCode.ECM_MISSION_EVENT_FAILED_CHECK_POINT, MissionApi.SetEventCheckPoint, Pick(122));
        player.SkipTo(2000010).Do(QuestObject.CampaignStageClear, 10);
        await player.ClaimRefused(QvErrorCode.ECM_MISSION_EVENT_NOT_FOUND, EventType.PartMissionHeroGrown, 122, 12211);
        Assert.Contains(Partner, (await player.Ask(MissionApi.GetMissionLobby)).EventIdHasReward!);

        await player.Send(MissionApi.SetEventCheckPoint, Pick(122));
        EventInfo chosen = Assert.Single((await player.Send(MissionApi.SetEventCheckPoint, Pick(122))).EventInfo!);
        await player.Refused(QvErrorCode.ECM_MISSION_EVENT_ALREADY_CHECK_POINT_EVENT, MissionApi.SetEventCheckPoint, Pick(121));
        await player.ClaimRefused(QvErrorCode.ECM_MISSION_EVENT_NOT_FOUND, EventType.PartMissionHeroGrown, 121, 12111);

        Assert.Equal((Partner, 122), (chosen.MetaId, chosen.ChoiceGroupNum));
        Assert.Equal(122, (await player.Ask(MissionApi.GetEventCheckPoint, EventType.ChoiceGroup, Partner, true)).GroupNum);
        Assert.Equal(Partner, (await player.Ask(MissionApi.GetUserEventMissionsOfGroup, EventType.PartMissionHeroGrown, 122, true)).EventInfo![0].MetaId);
        Assert.Equal(3, (await player.Claim(EventType.PartMissionHeroGrown, 122, 12211)).Reward.AmountOf(9301004));
        Assert.DoesNotContain(Partner, (await player.Ask(MissionApi.GetMissionLobby)).EventIdHasReward!);

        static Request.EventCheckPointRequest Pick(int group) => new() { EventType = EventType.PartMissionHeroGrown, GroupNum = group };
    }

    [Fact]
    public async Task Tiers_are_reached_and_not_added_up()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        foreach (int tier in new[] { 1, 2, 1, 2 }) player.Arrange(inside => inside.Reached(QuestObject.LeagueWarTier, tier, tier));

        Assert.Equal([1, 2, 0, 0], (await player.MissionsOf(Ladder)).Select(mission => mission.QuestScore));
    }

    [Fact]
    public async Task Coins_that_come_one_after_the_other_wait_in_one_mail()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart);
        TestPlayer player = await server.NewPlayer();
        var ends = new List<DateTime>();
        for (int errand = 0; errand < 3; errand++)
        {
            player.Do(QuestObject.ExpeditionCompletion, 1);
            ends.Add((await player.Ask(PostboxApi.List)).List![0].ExpiresAt);
            server.Clock.Advance(TimeSpan.FromHours(1));
        }

        Assert.Equal(TimeSpan.FromHours(2), ends[^1] - ends[0]);
        PostboxItem mail = Assert.Single((await player.Ask(PostboxApi.List)).List!);
        Assert.Equal(60, Assert.Single(mail.Rewards!).Amount);
        await player.EmptyPostbox();
        player.Do(QuestObject.ExpeditionCompletion, 1);
        Assert.Equal(20, (await player.EmptyPostbox()).AmountOf(EventCoins));
    }

    [Fact]
    public async Task Trade_coins_come_by_mail_until_the_collecting_ends_and_shelves_fill_again()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart);
        TestPlayer player = await server.NewPlayer();
        player.Do(QuestObject.ExpeditionCompletion, 30);
        EventInfo fair = (await player.Event(Fair))!;
        Assert.Equal(30, fair.UserEventMission![0].QuestRepetition);
        await player.ClaimRefused(QvErrorCode.ECM_MISSION_EVENT_USER_MISSION_NOT_COMPLETED, EventType.Trade, Fair, 2101);
        Assert.NotEqual(0, (await player.Try(MissionApi.Trade, Article(2102))).ResultCode);

        server.Clock.MoveTo(fair.MissionEndAt!.Value);
        player.Do(QuestObject.ExpeditionCompletion, 5);
        Assert.Equal(600, (await player.EmptyPostbox()).AmountOf(EventCoins));
        Assert.Empty(await player.EmptyPostbox());

        await player.Send(MissionApi.Trade, Article(2102));
        EventTradeResultResponse second = await player.Send(MissionApi.Trade, Article(2102));
        Assert.Equal((2, 160), (second.Count, second.Consumes.AmountOf(EventCoins)));
        await player.Refused(QvErrorCode.ECM_MISSION_EVENT_TRADE_OVER_COUNT, MissionApi.Trade, Article(2102));
        await player.Refused(QvErrorCode.ECM_MISSION_EVENT_TRADE_NOT_FOUND_ID, MissionApi.Trade, Article(2205));

        // Nobody pays for clothes that a hero has.
        int costume = server.Tables.EventTradeShopRepository.GetValues().First(article => article.Id == 2108).ProductId;
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Costume(costume), Goods.Currency(EventCoins, 1000)));
        await player.Refused(QvErrorCode.ECM_MISSION_EVENT_TRADE_OVER_COUNT, MissionApi.Trade, Article(2108));

        server.Clock.MoveTo(fair.EndAt!.Value);
        Assert.All((await player.Ask(MissionApi.GetUserTradeShop, Fair)).EventTradeShopProducts!, article => Assert.Equal(0, article.Count));

        static Request.EventTradeShopPurchaseRequest Article(int id) => new() { GroupNum = Fair, MetaId = id };
    }

    [Fact]
    public async Task An_event_s_pass_climbs_by_missions_and_diamonds_and_is_bought_for_one_run()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart);
        TestPlayer player = await server.NewShopper();
        Assert.Null(await player.Listed(KitePackage));
        server.Clock.Advance(TimeSpan.FromDays(1));
        long end = (await player.Event(Kites))!.EndAt!.Value;
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.FreeDiamonds, 100)));
        player.Do(QuestObject.UseAp, 20);

        Assert.Equal(40, (await player.Claim(EventType.EventSeasonPass, Kites, 4021)).SeasonPassPoint);
        await player.Refused(QvErrorCode.ECM_MISSION_EVENT_USER_MISSION_NOT_COMPLETED, MissionApi.ReceiveEventSeasonPassReward, FirstStep());
        EventSeasonPassNextStepUnlockResponse bought = await player.Send(MissionApi.EventSeasonPassUnlock, new Request.EventSeasonPassNextStepUnlockRequest { GroupNum = Kites });
        Assert.Equal((140, 1, 100), (bought.SeasonPassPoint, bought.EventSeasonPass!.SeasonStep, bought.Consumes!.Sum(item => item.Amount)));
        Assert.True((await player.Send(MissionApi.ReceiveEventSeasonPassReward, FirstStep())).EventSeasonPass is { FreeRewarded: [401], PaidRewarded: [] });
        await player.Refused(QvErrorCode.ECM_MISSION_ALREDY_RECEIVED, MissionApi.ReceiveEventSeasonPassReward, FirstStep());

        await player.BuyForMoney(KitePackage);

        // Three more missions are finished and never claimed.
        player.Do(QuestObject.UseAp, 200);
        server.Clock.MoveTo(end);

        Assert.True((await player.Event(Kites))!.EventSeasonPasses is { UsingPass: false, SeasonPoint: 0 });
        var left = await player.EmptyPostbox();
        Assert.Equal((200, 3000), (left.AmountOf(Currencies.FreeDiamonds), left.AmountOf(Currencies.HeroExp)));
        Assert.True(await player.MayBuy(KitePackage));

        static Request.ReceiveEventSeasonPassRewardRequest FirstStep() => new() { GroupNum = Kites, MetaId = [401] };
    }

    /// <summary>The question stood there while the run ended, and the game's sign of life has begun the next one.</summary>
    [Fact]
    public async Task A_step_is_bought_only_in_the_run_that_was_shown()
    {
        await using TestServer server = await TestServer.Start(EventSteps.CycleStart.AddDays(1));
        TestPlayer player = await server.NewPlayer();
        server.Clock.Advance(TimeSpan.FromDays(1));
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.FreeDiamonds, 100)));
        server.Clock.MoveTo((await player.Event(Kites))!.EndAt!.Value);
        await player.Ask(MissionApi.EventAccessTimeTouch, false);
        await player.Refused(QvErrorCode.ECS_STORE_INVALID_PACKAGE_PURCHASE_TIME, MissionApi.EventSeasonPassUnlock, NextStep());

        await player.Event(Kites);
        Assert.Equal(1, (await player.Send(MissionApi.EventSeasonPassUnlock, NextStep())).EventSeasonPass!.SeasonStep);

        static Request.EventSeasonPassNextStepUnlockRequest NextStep() => new() { GroupNum = Kites };
    }
}
