/*
 * Loads a panel from layout XML, plays its clips frame by frame and compares the properties of its
 * parts with values worked out from the keys. Events of a clip call methods of Listener by name,
 * which writes them down in order. Step advances 60 frames to a second, so 30 frames are half of
 * the clip "open". Malformed clips must fail while the layout is loaded, with the line of the
 * fault.
 */
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Tests.Layouts;

namespace QvEngine.Tests.Animation.Clips;

public sealed class ClipTests : LayoutTest
{
    /// <summary>
    /// A Change without "at" works on the group itself, otherwise on the child at that path. The
    /// listener sits on the group, so an event sent to "parents" or "children" is heard there only
    /// if the sending object is included.
    /// </summary>
    private const string Panel = """
        <Group also="Listener ClipPlayer" size="200" playsOnShow="false">
          <Clip name="open">
            <Change alpha="0:0 0.5:1" />
            <Change at="box" scale="0:0.5 1:1" pos="0:0,-40 1:0,0 outCubic" fillAmount="step 0:0 0.5:1" />
            <Change at="box/mark" active="0:false 0.5:true" color="0:#FFFFFF 1:#FF0000" lineSpacing="0:1 1:5" text="0:one 0.5:two" />
            <Event call="Count" with="3" />
            <Event time="0.5" call="Hit" with="head" to="parents" />
            <Event time="1" call="Finish" to="children" />
          </Clip>
          <Clip name="idle" wrap="loop"><Change at="box" rotation="0:0 1:60" /><Event time="0.5" call="Finish" /></Clip>
          <Image name="box"><Text name="mark" text="" /></Image>
        </Group>
        """;

    private GameObject Make(string xml = Panel)
    {
        Write(("panel", xml));
        return LayoutLibrary.Load("panel").Create();
    }

    [Fact]
    public void A_clip_changes_everything_that_it_names()
    {
        var panel = Make();
        // The alpha keys work on a CanvasGroup, which the layout does not create, so it is added
        // before the clip plays.
        panel.Add<CanvasGroup>();
        var player = panel.Get<ClipPlayer>()!;
        var (box, mark) = (panel.Find("box")!, panel.Find("box/mark")!);

        // The first state is seen in the call itself.
        player.Play("open");
        Assert.Equal((0f, 0.5f, 0f, false), (panel.Get<CanvasGroup>()!.Alpha, box.Transform.Scale.Y, box.Get<Image>()!.FillAmount, mark.ActiveSelf));
        // Half a second in, scale is midway between 0.5 and 1. The position eases with outCubic: 1
        // - 0.5³ = 0.875 of the way from -40 to 0 leaves -5. The fill amount, marked "step", jumps
        // to 1 at its key.
        Step(30);
        Assert.Equal(1, panel.Get<CanvasGroup>()!.Alpha, 0.001f);
        Assert.Equal(0.75f, box.Transform.Scale.X, 0.001f);
        Assert.Equal(-5, box.Transform.AnchoredPosition.Y, 0.01f);
        Assert.Equal((1f, true, "two"), (box.Get<Image>()!.FillAmount, mark.ActiveSelf, mark.Get<Text>()!.Value));
        Assert.Equal(0.5f, mark.Get<Text>()!.Color.G, 0.001f);
        Assert.Equal(3, mark.Get<Text>()!.LineSpacing, 0.001f);
        Assert.True(player.IsPlaying("open"));
        // 61 frames in all, one past the end at 1 s, so the last event is sent and the clip has
        // stopped.
        Step(31);
        Assert.False(player.IsPlaying());
        Assert.Equal(["count 3", "hit head", "finish"], panel.Get<Listener>()!.Heard);
        // Both jumps must also work on a clip that is no longer running.
        player.Rewind();
        Assert.Equal(0.5f, box.Transform.Scale.X);
        player.JumpToEnd();
        Assert.Equal(1, box.Transform.Scale.X);

        // A window that stayed open for weeks.
        player.Play("idle")!.Time = 40 * 86400;
        Step(30);
        Assert.Equal(30, box.Transform.Rotation, 0.01f);
        Assert.Empty(Warnings);
    }

    [Fact]
    public void A_copy_plays_on_its_own_parts()
    {
        var first = Make();
        var copy = first.Copy();
        copy.Get<ClipPlayer>()!.Play("idle");
        // One and a half rounds: the event at 0.5 is met twice, and the rotation is 30 again.
        Step(90);
        Assert.Equal(30, copy.Find("box")!.Transform.Rotation, 0.1f);
        // The paths of the copied clip must lead to the copy's own children, so the first box does
        // not turn.
        Assert.Equal(0, first.Find("box")!.Transform.Rotation);
        Assert.Equal(["finish", "finish"], copy.Get<Listener>()!.Heard);
        copy.SetActive(false);
        Assert.False(copy.Get<ClipPlayer>()!.IsPlaying());
    }

    [Theory]
    [InlineData("<Clip><Change scale=\"0:1 wild\" /></Clip>", "'wild' is neither a key")]
    [InlineData("<Clip><Change scale=\"1:1 0.5:1\" /></Clip>", "in the order of their times")]
    [InlineData("<Clip><Change pos=\"0:1,1 0.5:1\" /></Clip>", "same number of values")]
    [InlineData("<Clip><Event time=\"1\" /></Clip>", "needs the method")]
    public void A_fault_names_its_line(string clip, string problem)
    {
        var fault = Assert.Throws<LayoutException>(() => Make($"<Group>\n{clip}\n</Group>"));
        Assert.StartsWith("panel.xml(2): ", fault.Message);
        Assert.Contains(problem, fault.Message);
    }
}
