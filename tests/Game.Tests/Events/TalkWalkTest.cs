using Game.Features.Events.PartMissions;
using Game.Tests.Ui;
using Showings.Interface;

namespace Game.Tests.Events;

/// <summary>The two of a talk, who come nearer to each other.</summary>
public sealed class TalkWalkTest : InterfaceTest
{
    [Fact]
    public void Whoever_opens_a_talk_sees_the_two_walk_and_finds_them_there_the_next_time()
    {
        float start = Open();
        Step(150);
        float end = Place();
        Assert.True(end > start);

        Popups.CloseAll();
        Assert.Equal(end, Open());
    }

    private static float Open()
    {
        EventPageExamples.All["EventTalk"](Game);
        Step(30);
        return Place();
    }

    private static float Place()
    {
        var found = new List<EventPartMissionTalkSpineAction>();
        Popups.GetTopPopup()!.GameObject.GetAllInChildren(found);
        return found.Single().GameObject.Find("_rtLeft")!.Transform.AnchoredPosition.X;
    }
}
