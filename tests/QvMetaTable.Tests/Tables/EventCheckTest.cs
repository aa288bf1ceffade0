/*
 * Runs the checks of event and quest point tables on small CSV texts. Each case hands
 * SmallWorld.AssertReported a table name, its rows and the findings expected, where | parts the
 * lines.
 */
namespace QvMetaTable.Tests.Tables;

public class EventCheckTest
{
    /// <summary>
    /// Row 6, where given, is sound and must stay out of the findings. In event_part_mission_data
    /// both rows have reward 0, but PartGroupQuest may go without one while None may not.
    /// </summary>
    [Theory]
    [InlineData("event_choice_group_data", "Id,HeroId\n6,1\n7,9", "ID : 7|UnitData가 존재하지 않습니다. HeroId 9")]
    [InlineData("event_monthly_attendance_data", "Id,RewardGroupNum,TitleDescStr,WeekBG1,WeekBG3\n7,9,#REF!,a,#REF!",
        "ID : 7|RewardGroupNum RewardGroupNum가 존재하지 않습니다.|'TitleDescStr' 칼럼에 #REF! 문자열이 들어있습니다.|WeekBG' 칼럼에 #REF! 문자열이 들어있습니다.")]
    [InlineData("event_monthly_attendance_reward_data", "Id,RewardId\n6,1\n7,9", "ID : 7|RewardData Reward가 존재하지 않습니다.")]
    [InlineData("event_part_mission_data", "Id,QuestObject,RewardId\n6,PartGroupQuest,0\n7,None,0", "EventPartMissionData 7 RewardData is empty 0")]
    [InlineData("quest_point_reward_data", "Id,FreeRewardId,SeasonPassRewardId\n6,1,1\n7,2,9", // reward 2 is empty
        "ID : 7|RewardData의 보상 개수가 비정상 입니다. 2|RewardData가 존재하지 않습니다. 9|RewardData의 보상 개수가 비정상 입니다. 9")]
    public Task A_broken_row_is_reported(string table, string csv, string findings) => SmallWorld.AssertReported(table, csv, findings);
}
