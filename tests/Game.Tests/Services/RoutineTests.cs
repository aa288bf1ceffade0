using Game.Services;

namespace Game.Tests.Services;

public sealed class RoutineTests : FramedTest
{
    [Fact]
    public void What_runs_on_the_root_service_comes_to_its_end_or_is_stopped_with_all_others()
    {
        OpenStage();
        string heard = "";
        var remembered = new FlagEnumerator(RoutineEx.Wait(0.1f, () => heard += "a"));
        remembered.AddFinished(() => heard += "b");
        RoutineEx.StartRoutine(remembered.GetEnumerator(), () => heard += "c");
        Step(frames: 30);
        Assert.Equal(("abc", true), (heard, remembered.Playing));

        RoutineEx.WaitThenCallback(0.1f, () => heard += "d");
        RoutineEx.StopAllRoutineEX();
        Step(frames: 30);
        Assert.Equal("abc", heard);
    }
}
