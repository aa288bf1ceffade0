using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Tests.Repositories;

public class EventTablesTest
{
    [Fact]
    public async Task Events_are_found_by_kind_and_group()
    {
        MetaTableService service = await SmallWorld.Load(
            ("event_data", "Id,EventPopupType,EventType,GroupNum\n1,Banner,Trade,1\n2,List,Trade,2\n3,Banner,ChoiceGroup,5"),
            ("event_choice_group_data", "Id,ChoiceGroup,EventType,GroupNum\n1,5,Trade,7\n2,5,Trade,8\n3,5,PartMission,8\n4,6,Trade,7"));
        var (events, choices) = (service.EventRepository, service.EventChoiceGroupRepository);

        Assert.Equal((1, 2), (events.GetEventData(EventType.Trade)!.Id, events.GetEventData(EventType.Trade, 2)!.Id));
        Assert.Equal((EventPopupType.Banner, EventPopupType.List), (events.GetPopupType(EventType.Trade), events.GetPopupType(EventType.FindWay)));
        Assert.Equal([1, 3], events.GetIdsByPopupType(EventPopupType.Banner)!);
        Assert.Equal((4, 2), (choices.GetData(EventType.Trade, 7)!.Id, choices.GetData(5, 8)!.Id));
        Assert.Equal([7, 8], choices.GetEventGroupNumsByChoiceGroup(5)!);
        Assert.Null(choices.GetData(EventType.PartMission, 7));
        Assert.Null(choices.GetDatasByChoiceGroup(7));
    }

    [Fact]
    public async Task Missions_belong_to_the_parts_of_an_event()
    {
        MetaTableService service = await SmallWorld.Load(
            ("event_part_mission_data", "Id,GroupNum,PartGroupNum\n9,1,1\n3,1,1\n5,1,2\n6,2,1"),
            ("event_seasonpass_data", "Id,GroupNum,QuestGroupNum\n9,1,1\n3,1,1\n5,1,2"),
            ("event_trade_data", "Id,GroupNum,RewardId\n9,1,30\n3,1,20"));
        var missions = service.EventPartMissionRepository;

        Assert.Equal([1, 2], missions.GetGroupDatas(1)!.Keys);
        Assert.Equal([9, 3], missions.GetPartGroupDatas(1, 1)!.Select(mission => mission.Id));
        Assert.Equal((3, 3, 0), (missions.GetPartGroupQuestData(1, 1)!.Id, missions.GetGroupDataCount(1), missions.GetGroupDataCount(3)));
        Assert.Null(missions.GetGroupDatas(3));
        Assert.Null(missions.GetPartGroupQuestData(2, 2));
        Assert.Equal((3, 0), (service.EventSeasonPassRepository.GetQuestGroupLastId(1, 1), service.EventSeasonPassRepository.GetQuestGroupLastId(1, 3)));
        Assert.Equal((30, 0), (service.EventTradeRepository.GetRewardId(1), service.EventTradeRepository.GetRewardId(2)));
    }

    [Fact]
    public async Task The_days_of_a_calendar_come_in_their_order()
    {
        MetaTableService service = await SmallWorld.Load((
            "event_monthly_attendance_reward_data", "Id,RewardGroupNum,Week,Day\n3,1,2,8\n2,1,1,2\n1,1,1,1\n4,1,2,8"));
        var days = service.EventMonthlyAttendanceRewardRepository;

        Assert.Equal([1, 2, 3, 4], days.GetRewardGroupDatas(1).Select(day => day.Id));
        Assert.Equal([1, 2], days.GetWeekDatas(1, 1).Select(day => day.Id));
        Assert.Equal(3, days.GetDayData(1, 8)!.Id);
        Assert.Empty(days.GetRewardGroupDatas(2));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(100, 1)]
    [InlineData(101, 2)]
    [InlineData(999, 3)]
    public async Task Points_lead_from_level_to_level_of_an_event_pass(int points, int level)
    {
        MetaTableService service = await SmallWorld.Load((
            "event_seasonpass_reward_data", "Id,GroupNum,PointLv,LvUpGoalPoint\n1,1,3,300\n2,1,1,100\n3,1,2,200"));
        var levels = service.EventSeasonPassRewardRepository;

        Assert.Equal(level, levels.GetCurrentStep(1, points)!.PointLv);
        Assert.Equal((3, 300, 0), (levels.GetLastStep(1), levels.GetLastGoalPoint(1), levels.GetLastStep(2)));
        Assert.Equal(3, levels.GetCurrentStepData(1, 2)!.Id);
        Assert.Null(levels.GetCurrentStep(2, points));
    }

    [Theory]
    [InlineData(3, 1100, 1)]
    [InlineData(4, 1100, 2)]
    [InlineData(100, 1100, null)]
    [InlineData(101, 1100, 3)]
    [InlineData(600, 1100, 3)]
    [InlineData(601, 1100, 4)]
    [InlineData(101, 100, null)]    // nobody stands behind the first 100
    [InlineData(0, 1100, null)]
    public async Task A_rank_in_the_mini_game_gives_a_reward(long rank, long players, int? band)
    {
        MetaTableService service = await SmallWorld.Load((
            "event_mini_game_ranking_reward_data",
            "Id,GroupNum,ValueConfigType,MinRankingValue,MaxRankingValue\n4,1,Percentage,50,100\n1,1,Constant,0,3\n2,1,Constant,3,10\n3,1,Percentage,0,50"));

        Assert.Equal(band, service.EventMiniGameRankingRewardRepository.GetData(1, rank, players)?.Id);
    }

    [Fact]
    public async Task Steps_of_the_season_pass_come_before_what_repeats()
    {
        MetaTableService service = await SmallWorld.Load((
            "quest_point_reward_data",
            "Id,QuestRewardType,SeasonPassId,QuestPointStep\n1,SeasonPassOverAgainReward,1,1\n2,SeasonPassStepReward,1,2\n3,SeasonPassStepReward,1,1\n4,SeasonPassStepReward,2,1"));

        IReadOnlyList<QuestPointRewardData> rewards = service.QuestPointRewardRepository.GetSeasonRewards(1)!;

        Assert.Equal([3, 2, 1], rewards.Select(reward => reward.Id));
        Assert.Null(service.QuestPointRewardRepository.GetSeasonRewards(3));
    }
}
