using LocalServer.Inventory;
using LocalServer.Missions;
using LocalServer.Tests.Campaign;
using LocalServer.Tests.Store;
using QvApiModels.Achievement;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Mission;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Tests.Missions;

public sealed class MissionTests
{
    private const int DailyEnergyMission = 90102;
    private const int SeasonEnergyMission = 90202;
    private const int HeroOfChoice = 9200606;
    private const int BronzeChest = 9200501, SilverChest = 9200502;
    private const int RepeatingStep = 99;

    [Theory]
    [InlineData(17, false)]
    [InlineData(18, true)]
    public async Task The_mission_of_a_feast_comes_and_goes_with_it(int dayOfDecember, bool isOpen)
    {
        const int LongNight = 90111;
        await using TestServer server = await TestServer.Start(new DateTimeOffset(2026, 12, dayOfDecember, 12, 0, 0, TimeSpan.Zero));
        TestPlayer player = await server.NewPlayer();
        Assert.Equal(isOpen, await IsOpen());
        server.Clock.Advance(TimeSpan.FromDays(30));
        Assert.False(await IsOpen());

        async Task<bool> IsOpen() => (await player.Ask(MissionApi.GetSeasonDailyMission)).Missions!.Exists(static mission => mission.Id == LongNight);
    }

    [Fact]
    public async Task Battles_finish_a_daily_mission_which_pays_once_a_day()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        int openAtFirst = (await player.Ask(MissionApi.GetSeasonDailyMission)).Missions!.Count;
        await player.Refused(QvErrorCode.ECM_MISSION_IS_EMPTY, MissionApi.ReceiveDailyMissionReward, Claim());

        for (int stage = 0; stage < 4; stage++) await player.WinStage(CampaignSteps.FirstStage + stage);
        Assert.Equal(1, (await player.Ask(MissionApi.GetMissionLobby)).SeasonPassRewardUnreceivedCount);
        await player.Refused(QvErrorCode.ECM_MISSION_TYPE_NOT_MATCHED_ID, MissionApi.ReceiveMissionReward, Claim());
        ReceiveMissionRewardResponse paid = await player.Send(MissionApi.ReceiveDailyMissionReward, Claim());
        await player.Refused(QvErrorCode.ECM_MISSION_ALREDY_RECEIVED, MissionApi.ReceiveDailyMissionReward, Claim());

        Assert.Equal((10, 15), (paid.Received.AmountOf(Currencies.FreeDiamonds), paid.SeasonPoint));
        Assert.True(paid.Missions!.Count > openAtFirst);
        Assert.True(paid.Missions[^1] is { Id: DailyEnergyMission, HasRewarded: true, AccCount: 10 });

        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.All((await player.Ask(MissionApi.GetSeasonDailyMission)).Missions!, mission => Assert.Equal((0, false), (mission.AccCount, mission.HasRewarded)));
        Assert.True((await player.Ask(MissionApi.GetSeasonMission)).Missions!.Single(mission => mission.Id == SeasonEnergyMission).AccCount >= 10);

        static ReceiveMissionRewardRequest Claim() => new() { MissionId = DailyEnergyMission };
    }

    [Fact]
    public async Task Nobody_is_asked_for_what_their_heroes_cannot_do_any_more()
    {
        const int LevelUp = 90103, Forge = 90210;
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        player.SkipTo(CampaignSteps.LastStage);
        Assert.Equal((true, true), await Asked());

        player.Arrange(static inside => inside.Heroes.All.ToList().ForEach(hero =>
        {
            UnitData unit = inside.Call.Tables.UnitRepository.GetOrThrow(hero.UnitMetaId);
            hero.Level = Logics.Growth.GetMaxLevel(inside.Call.Tables, unit, hero.PromoteCount);
            Array.Fill(hero.EquipLevels!, inside.Call.Tables.EquipmentLvRepository.GetEquipmentIds(unit.EquipWeaponId).Length - 1);
        }));
        Assert.Equal((false, false), await Asked());

        player.Do(QuestObject.HeroLevelUp, 1);
        Assert.Equal((true, false), await Asked());
        player.Arrange(static inside => inside.Heroes.All[0].EquipLevels![1]--);
        Assert.Equal((true, true), await Asked());

        async Task<(bool LevelUp, bool Forge)> Asked() => (
            (await player.Ask(MissionApi.GetSeasonDailyMission)).Missions!.Exists(static mission => mission.Id == LevelUp),
            (await player.Ask(MissionApi.GetSeasonMission)).Missions!.Exists(static mission => mission.Id == Forge));
    }

    [Fact]
    public async Task A_pass_bought_late_pays_the_other_half_of_the_steps_reached()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        player.Do(QuestObject.UseAp, 400);
        player.Do(QuestObject.AccessTime, 300);
        ReceiveMissionRewardResponse points = await player.Send(MissionApi.ReceiveMissionReward, new ReceiveMissionRewardRequest { GetAll = true, MissionId = 0 });
        Assert.Equal((160, 1), (points.SeasonPoint, points.SeasonStep));

        await player.Refused(QvErrorCode.ECM_MISSION_IS_EMPTY, MissionApi.ReceiveSeasonPassReward, Step(2));
        Assert.Equal(Currencies.FreeDiamonds, Assert.Single((await player.Send(MissionApi.ReceiveSeasonPassReward, Step(1))).Received!).MetaId);
        await player.Refused(QvErrorCode.ECM_MISSION_IS_EMPTY, MissionApi.ReceiveSeasonPassReward, Step(1));

        await player.BuyForMoney(Shopping.SeasonPassPackage);
        Assert.True((await player.Ask(MissionApi.GetCompactSeasonPass)).UsingPass);
        Assert.Equal(HeroOfChoice, Assert.Single((await player.Send(MissionApi.ReceiveSeasonPassReward, Step(1))).Received!).MetaId);
        Assert.True((await player.Ask(MissionApi.GetSeasonPass)).SeasonPointRewards![1] is { HasRewarded: true, HasRewardedForPaid: true });
    }

    [Fact]
    public async Task Points_beyond_the_last_step_pay_the_repeating_reward()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        player.Arrange(inside => SeasonProgress.Get(inside).AddPoints(3450));

        GetSeasonPassResponse pass = await player.Ask(MissionApi.GetSeasonPass);
        ReceiveSeasonPassRewardResponse paid = await player.Send(MissionApi.ReceiveSeasonPassReward, Step(RepeatingStep));
        ReceiveSeasonPassRewardResponse all = await player.Send(MissionApi.ReceiveSeasonPassReward, new ReceiveSeasonPassRewardRequest { GetAll = true });

        Assert.Equal((3000, 30, 450), (pass.SeasonPoint, pass.SeasonStep, pass.RepeatPoint));
        Assert.Equal((2, 50), (paid.Received.AmountOf(BronzeChest), paid.RepeatPoint));
        Assert.Equal(Enumerable.Range(1, 30), all.RewardedSteps);

        // The pass pays its half of these, too, and once.
        await player.BuyForMoney(Shopping.SeasonPassPackage);
        Assert.Equal(2, (await player.Send(MissionApi.ReceiveSeasonPassReward, Step(1))).Received.AmountOf(SilverChest));
        player.Arrange(inside => SeasonProgress.Get(inside).AddPoints(150));
        server.Clock.MoveTo(pass.EndAt);
        Assert.Equal(1, (await player.EmptyPostbox()).AmountOf(SilverChest));
    }

    [Fact]
    public async Task A_new_season_starts_empty_and_mails_what_was_left_lying()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        player.Arrange(inside => SeasonProgress.Get(inside).AddPoints(100));
        await player.BuyForMoney(Shopping.SeasonPassPackage);
        GetSeasonPassResponse before = await player.Ask(MissionApi.GetSeasonPass);

        // Finished and never claimed: 50 diamonds each, and 160 points, which reach the second step.
        player.Do(QuestObject.UseAp, 400);
        player.Do(QuestObject.AccessTime, 300);
        server.Clock.MoveTo(before.EndAt);

        var left = await player.EmptyPostbox();
        Assert.Equal((1, 130, 19000), (left.AmountOf(HeroOfChoice), left.AmountOf(Currencies.FreeDiamonds), left.AmountOf(Currencies.HeroExp)));
        GetSeasonPassResponse after = await player.Ask(MissionApi.GetSeasonPass);
        Assert.Equal((0, false, before.EndAt), (after.SeasonPoint, after.UsingPass, after.StartAt));
        Assert.Empty(await player.EmptyPostbox());
    }

    [Fact]
    public async Task Steps_of_an_achievement_that_are_done_are_taken_together_and_it_leaves_the_list_at_the_end()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Refused(QvErrorCode.ECA_ACHIEVEMENT_NOT_YET_ACHIEVED, MissionApi.ReceiveAchievementReward, Take(1001));
        await player.Refused(QvErrorCode.ECA_ACHIEVEMENT_NOT_FOUND_DATA, MissionApi.ReceiveAchievementReward, Take(-1));

        player.Do(QuestObject.CampaignStageClear, 10);
        Assert.Equal(1, (await player.Ask(MissionApi.GetMissionLobby)).AchievementSummary!.RewardStandbyCount);
        Achievement shown = (await player.Ask(MissionApi.GetAchievementList)).Achievements!.Single(static each => each.Achieved);
        await player.Refused(QvErrorCode.ECA_ACHIEVEMENT_NOT_YET_ACHIEVED, MissionApi.ReceiveAchievementReward, Take(1003));
        AchievementRewardReceiveResponse first = await player.Send(MissionApi.ReceiveAchievementReward, Take(shown.Id));
        await player.Refused(QvErrorCode.ECA_ACHIEVEMENT_DUPLICATED_REQUEST, MissionApi.ReceiveAchievementReward, Take(1001));

        Assert.Equal((2, 30, 30), (shown.Step, shown.Rewards!.AmountOf(Currencies.FreeDiamonds), first.Rewards.AmountOf(Currencies.FreeDiamonds)));
        Assert.True(first.Achievements!.Single(each => each.GroupId == 1) is { Id: 1003, Step: 3, AccCount: 10, Achieved: false, Object: "CampaignStageClear" });
        player.Do(QuestObject.CampaignStageClear, 110);
        Assert.DoesNotContain((await player.Send(MissionApi.ReceiveAchievementReward, Take(1003))).Achievements!, each => each.GroupId == 1);

        static AchievementRewardReceiveRequest Take(int id) => new() { Id = id };
    }

    private static ReceiveSeasonPassRewardRequest Step(int number) => new() { PointStep = number };
}
