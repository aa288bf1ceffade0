using Game.Battle.Flow;

namespace Battle.Tests.Flow;

public class SequencialProcessorTest
{
    [Fact]
    public void Steps_run_one_after_another_and_those_of_a_group_side_by_side()
    {
        var (processor, told, frame) = (new SequencialProcessor(), new List<string>(), 0);
        var group = new ParallelProcess(100) { EndAction = () => Tell("group") };
        group.AddProcess(Step("long", 3));
        group.AddProcess(Step("short", 1));
        processor.AddProcess(Step("first", 2));
        processor.AddProcess(group);
        processor.AddProcess(Step("last", 0));
        for (frame = 0; frame < 12; frame++) processor.OnUpdate(1);
        Assert.Equal(["first 2", "short 4", "long 6", "group 7", "last 8"], told);
        Assert.False(processor.IsRunning);

        SequenceProcess Step(string name, float seconds) => new() { LeftTime = seconds, EndAction = () => Tell(name) };

        void Tell(string name) => told.Add($"{name} {frame}");
    }
}
