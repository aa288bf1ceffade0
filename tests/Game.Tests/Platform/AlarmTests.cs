using Game.Platform.StandIn;
using QvEngine;

namespace Game.Tests.Platform;

public sealed class AlarmTests : PlatformRig
{
    private const string Message = """{"type":"game","title":"Lanternrise","content":"Lunch!"}""";

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void An_alarm_rings_once_when_it_is_due_and_allowed(bool allowed, bool rings)
    {
        Platform.SetLocalPushAllow(allowed);
        Platform.RegisterAlarm(1, 0, Message);
        Platform.RegisterAlarm(2, 0, Message);
        Platform.CancelAlarm(2);
        Platform.RegisterAlarm(3, 3_600_000, Message);
        Pass(65);
        Assert.Equal(rings ? 1 : 0, Banners());
        Pass(65);
        Assert.Equal(rings ? 1 : 0, Banners());
        Pass(300);
        Assert.Equal(0, Banners());
    }

    [Fact]
    public void Alarms_of_one_moment_are_read_one_after_the_other()
    {
        Platform.SetLocalPushAllow(true);
        Platform.RegisterAlarm(1, 0, Message);
        Platform.RegisterAlarm(2, 0, Message);
        Pass(65);
        Platform.RegisterAlarm(3, 0, Message);
        for (int alarm = 1; alarm <= 3; alarm++)
        {
            Pass(200);
            Assert.Equal(1, Banners());
            Pass(100);
        }

        Assert.Equal(0, Banners());
    }

    private static int Banners()
    {
        int count = 0;
        foreach (var root in Scenes.Persistent.Roots) count += root.Get<AlarmBanner>() != null ? 1 : 0;
        return count;
    }
}
