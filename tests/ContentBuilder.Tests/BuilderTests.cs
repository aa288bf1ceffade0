namespace ContentBuilder.Tests;

public sealed class BuilderTests : IDisposable
{
    private readonly string _content = Directory.CreateTempSubdirectory("content").FullName;
    private readonly string _target = Directory.CreateTempSubdirectory("package").FullName;

    public void Dispose()
    {
        Directory.Delete(_content, true);
        Directory.Delete(_target, true);
    }

    [Fact]
    public void Only_what_changed_is_made_again()
    {
        Write("a.txt", "one");
        Write("b.txt", "two");
        Assert.Equal((2, 0), Run());
        Assert.Equal((0, 2), Run());

        Write("a.txt", "one more");
        Assert.Equal((1, 1), Run());
        Assert.Equal("one more", Made("a.txt"));

        File.Delete(Path.Combine(_target, "b.txt"));
        Assert.Equal((1, 1), Run());

        File.Delete(Path.Combine(_content, "b.txt"));
        Assert.Equal((0, 1), Run());
        Assert.False(File.Exists(Path.Combine(_target, "b.txt")));
    }

    [Fact]
    public void Broken_inputs_are_all_named_and_the_rest_is_made()
    {
        Write("a.txt", "good");
        Run();
        Write("a.txt", "good\nbad\nbad");
        Write("b.txt", "bad");
        Write("c.txt", "fine");

        for (int run = 0; run < 2; run++)                   // a fault is not forgotten by the next run
            Assert.Equal([$"{In("a.txt")}(2): must not be bad", $"{In("a.txt")}(3): must not be bad", $"{In("b.txt")}(1): must not be bad"], Build().Errors);
        Assert.Equal("fine", Made("c.txt"));
        Assert.Equal("good", Made("a.txt"));                // better old than missing

        Write("a.txt", "mended");
        Write("b.txt", "mended");
        Assert.Empty(Build().Errors);
        Assert.Equal("mended", Made("a.txt"));
    }

    [Fact]
    public void What_was_begun_is_made_again_and_what_was_finished_is_kept()
    {
        Write("a.txt", "one");
        Run();
        Write("a.txt", LineStep.FillsTheDisk);
        Assert.Equal([LineStep.FillsTheDisk], Build().Errors);
        Write("a.txt", "one");
        Assert.Equal((1, 0), Run());
        Assert.Equal("one", Made("a.txt"));

        using (var stamps = new StampFile(_target))
        {
            stamps.Begin();
            stamps.Set("b", "stamp", ["a.txt"]);            // and then the program is killed
        }

        using var next = new StampFile(_target);
        Assert.True(next.Keep("b", "stamp"));
        File.WriteAllText(Path.Combine(_target, "a.txt"), "");          // as a power cut leaves it
        Assert.False(next.Keep("b", "stamp"));
    }

    [Fact]
    public void Whoever_waits_is_told_how_far_it_is()
    {
        using var output = new Listener("1 of 2");
        var builder = new Builder(_content, _target, [new LongStep(output.Heard)]);
        using (new ProgressLine(builder, output, false, TimeSpan.FromMilliseconds(1))) Assert.Empty(builder.Run().Errors);
    }

    private BuildReport Build() => new Builder(_content, _target, [new LineStep()]).Run();

    private (int Made, int Kept) Run() => Build() is { Errors.Count: 0 } report ? (report.Made, report.Kept) : throw new InvalidOperationException("errors");

    private string In(string name) => Path.Combine(_content, name);

    private void Write(string name, string text) => File.WriteAllText(In(name), text);

    private string Made(string name) => File.ReadAllText(Path.Combine(_target, name));

    /// <summary>Of its two jobs one only ends when somebody was told that the other has.</summary>
    private sealed class LongStep(ManualResetEventSlim end) : IStep
    {
        public IEnumerable<Job> Plan(ContentFolder content) =>
            [new Job("short", static _ => { }), new Job("long", _ => Assert.True(end.Wait(Patience.Long)))];
    }

    private sealed class Listener(string word) : StringWriter
    {
        public ManualResetEventSlim Heard { get; } = new();

        public override void WriteLine(string? value)
        {
            if (value!.Contains(word, StringComparison.Ordinal)) Heard.Set();
        }
    }
}
