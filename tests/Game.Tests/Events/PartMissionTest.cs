using Game.Features.Events.PartMissions;
using QvMetaTable.Defines;
using Showings.Interface;

namespace Game.Tests.Events;

/// <summary>Where an event in parts stands, and how far a talk has come.</summary>
public sealed class PartMissionTest : DataTest
{
    private const int FirstSteps = 11;
    private const int Cake = 13;
    private const int Everything = 99;

    [Theory]
    [InlineData(0, 0, 0, 0, 1)]
    [InlineData(3, 0, 3, 0, 1)]
    [InlineData(4, 1, 0, 1, 2)]
    [InlineData(10, 2, 2, 2, 3)]
    [InlineData(Everything, 5, 0, 5, 6)] // the prize
    public void The_page_opens_at_what_can_be_taken(int taken, int tab, int row, int clear, int open)
    {
        var progress = new PartMissionProgress(FirstSteps, EventPageExamples.MissionsOf(EventType.PartMission, FirstSteps, taken));
        Assert.Equal((tab, row, clear, open), (progress.CurTabIndex, progress.CurRewardIndex, progress.ClearCount, progress.Parts.Count(static part => !part.IsLock)));
        Assert.Equal(tab, progress.UnfinishedTabIndex);
        Assert.True(progress.Parts[tab].HasBadge);
    }

    [Fact]
    public void A_part_opens_before_the_reward_of_the_last_one_is_taken()
    {
        var missions = EventPageExamples.MissionsOf(EventType.PartMission, FirstSteps, 4);
        missions.Find(static mission => mission is { PartGroupNum: 1, GroupQuest: true })!.Rewarded = false;
        var progress = new PartMissionProgress(FirstSteps, missions);
        Assert.False(progress.Parts[1].IsLock);
        Assert.Equal((0, 0), (progress.CurTabIndex, progress.CurRewardIndex));
    }

    [Fact]
    public void Before_the_server_has_told_anything_the_first_part_is_to_be_done()
    {
        var progress = new PartMissionProgress(FirstSteps, null);
        Assert.Equal([false, true, true, true, true, true], progress.Parts.Select(static part => part.IsLock));
        Assert.Equal((0, 0, false), (progress.CurTabIndex, progress.CurRewardIndex, progress.Parts[0].HasBadge));
    }

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(3, 4, 3)]
    [InlineData(Everything, 8, 9)] // the prize counts too
    public void A_line_is_said_once_the_one_before_is_paid(int taken, int lines, int clear)
    {
        var talk = new PartMissionTalk(Cake, EventPageExamples.MissionsOf(EventType.PartMissionTalk, Cake, taken));
        Assert.Equal((lines, clear), (talk.Lines.Count, talk.ClearCount));
        Assert.Equal(taken < lines ? taken : 0, talk.CurRewardIndex);
    }
}
