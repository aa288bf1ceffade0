using System.Numerics;
using QvEngine.Drawing;
using QvEngine.Input;

namespace QvEngine.Tests.Input;

public class TouchTests : EngineTest
{
    public TouchTests() => Witness.Seen.Clear();

    [Fact]
    public void A_tap_reaches_the_nearest_answering_object_in_its_own_frame()
    {
        var button = Area("button", 100, 100);
        button.Add<Witness>();
        Area("label", 50, 50, button);
        InputFeed.TouchDown(0, new Vector2(10, 10));
        InputFeed.TouchUp(0, new Vector2(12, 10));
        Step(1);
        Assert.Equal(["button enter", "button down", "button up", "button click", "button exit"], Take());

        // Slipping off lets the button go, coming back does not lose it.
        Finger.Down(Vector2.Zero);
        Finger.Move(new Vector2(0, 80));
        Finger.Move(Vector2.Zero);
        Finger.Up(new Vector2(0, 80));
        Assert.Equal(["button enter", "button down", "button exit", "button enter", "button exit", "button up"], Take());

        Finger.Hold(Vector2.Zero, 0.6f);
        Assert.Equal(["button enter", "button down", "button hold", "button up", "button exit"], Take());
        Area("cover", 300, 300);
        Assert.Contains("cover", Assert.Throws<InvalidOperationException>(() => Finger.Tap(button)).Message);
    }

    [Fact]
    public void A_touch_after_the_end_of_another_waits_for_the_next_frame()
    {
        Area("button", 100, 100).Add<Witness>();
        TapWithinAFrame(3);

        // What is reported meanwhile comes after what waits.
        for (int frame = 0; frame < 3; frame++)
        {
            Step(1);
            Assert.Equal(["button enter", "button down", "button up", "button click", "button exit"], Take());
            if (frame == 0) InputFeed.TouchDown(0, new Vector2(20, 0));
        }

        Step(1);
        Assert.Equal(["button enter", "button down"], Take());
    }

    [Fact]
    public void A_program_that_clicks_too_fast_is_soon_done()
    {
        Area("button", 100, 100).Add<Witness>();
        TapWithinAFrame(1000);
        Step(20);
        Take();
        Step(1);
        Assert.Empty(Take());
    }

    [Fact]
    public void Nothing_is_clicked_beside_the_screen_or_below_what_came_over_the_finger()
    {
        Area("button", 2000, 100).Add<Witness>();
        Finger.Tap(new Vector2(500, 0));
        Assert.Empty(Take());

        Finger.Down(Vector2.Zero);
        Take();
        TouchDispatcher.IgnoreRepeat();
        Finger.Up(Vector2.Zero);
        Assert.DoesNotContain("button click", Take());
    }

    [Fact]
    public void The_second_half_of_a_double_tap_clicks_nothing_that_came_to_light_or_lies_over_the_first()
    {
        var low = Witnessed("low", 0);
        low.Add<DragWitness>();
        var high = Witnessed("high", 1);
        Finger.Tap(Vector2.Zero);
        high.SetActive(false);
        Take();
        Finger.Tap(new Vector2(20, 0));
        Assert.Empty(Take());
        Finger.Drag(Vector2.Zero, new Vector2(40, 0), 1 / 60f);
        Assert.Contains("low begin", Take());

        // Whoever taps on means what is there now.
        Step(18);
        for (int tap = 0; tap < 3; tap++) Finger.Tap(Vector2.Zero);
        Assert.Equal(["low click", "low click", "low click"], TakeClicks());
        high.SetActive(true);
        Finger.Tap(Vector2.Zero);
        Assert.Empty(Take());

        // A key that moves can be tapped on and on, and so can what comes after it.
        Step(18);
        Finger.Tap(Vector2.Zero);
        high.Transform.AnchoredPosition = new Vector2(80, 0);
        Finger.Tap(new Vector2(40, 0));
        Finger.Tap(Vector2.Zero);
        Assert.Equal(["high click", "high click", "low click"], TakeClicks());

        // Whoever was a moment too early tries again at once.
        low.SetActive(false);
        Step(18);
        Finger.Tap(Vector2.Zero);
        low.SetActive(true);
        Finger.Tap(Vector2.Zero);
        Assert.Equal(["low click"], TakeClicks());

        static string[] TakeClicks() => [.. Take().Where(static seen => seen.EndsWith("click", StringComparison.Ordinal))];
    }

    [Fact]
    public void Touches_go_through_canvases_from_the_top()
    {
        var plain = Witnessed("plain", 0);
        var low = Witnessed("low", -1);
        var high = Witnessed("high", 5);
        Finger.Tap(Vector2.Zero);
        Assert.Equal("high click", Take()[3]);

        // Sooner it would be the second half of a double tap.
        Step(18);
        high.Get<Canvas>()!.TakesTouches = false;
        Finger.Tap(Vector2.Zero);
        Assert.Equal("plain click", Take()[3]);

        var cover = Area("cover", 400, 400);
        cover.Get<TouchArea>()!.Color = QvValues.Color.Clear;
        Finger.Tap(Vector2.Zero);
        Assert.Empty(Take());
        cover.Add<TouchHoles>().Holes.Add(low);
        Finger.Tap(Vector2.Zero);
        Assert.Equal("plain click", Take()[3]);

        cover.Get<TouchHoles>()!.Holes.Clear();
        cover.Get<TouchHoles>()!.Spared.Add(low);
        Finger.Tap(Vector2.Zero);
        Assert.Empty(Take());
        cover.Get<TouchHoles>()!.Spared.Add(plain);
        Finger.Tap(Vector2.Zero);
        Assert.Equal("plain click", Take()[3]);

        cover.Get<TouchHoles>()!.Spared.Clear();
        cover.Add<CanvasGroup>().CatchesTouches = false;
        Finger.Tap(Vector2.Zero);
        Assert.Equal("plain click", Take()[3]);
    }

    [Fact]
    public void A_drag_goes_to_the_first_that_takes_it_and_lets_the_button_go()
    {
        var list = Area("list", 400, 400);
        list.Add<DragWitness>();
        var row = Area("row", 400, 100, list);
        row.Add<DragWitness>().OnlySideways = true;
        var button = Area("button", 50, 50, row);
        button.Add<Witness>();

        Finger.Drag(Vector2.Zero, new Vector2(0, 40), 2 / 60f);
        Assert.Equal(["button enter", "button down", "button up", "list begin", "list drag 0 20", "button exit", "list drag 0 20", "list end"], Take());
        Finger.Drag(Vector2.Zero, new Vector2(20, 0), 1 / 60f);
        Assert.Equal(["button enter", "button down", "button up", "row begin", "row drag 20 0", "list gets row", "row end", "button exit"], Take());
    }

    [Fact]
    public void A_finger_that_was_put_down_too_early_drags_what_opens_under_it()
    {
        var board = Witnessed("board", 1);
        board.Add<DragWitness>();
        var canvas = board.Get<Canvas>()!;
        canvas.TakesTouches = false;
        Finger.Down(Vector2.Zero);
        Finger.Move(new Vector2(20, 0));
        Open();
        Finger.Move(new Vector2(40, 0));
        Finger.Up(new Vector2(40, 0));
        Assert.Equal(["board enter", "board down", "board begin", "board drag 20 0", "board up", "board end", "board exit"], Take());

        // What was over before is not made up for.
        canvas.TakesTouches = false;
        Finger.Drag(Vector2.Zero, new Vector2(40, 0), 2 / 60f);
        Open();
        Step(1);
        Assert.Empty(Take());

        void Open()
        {
            canvas.TakesTouches = true;
            TouchDispatcher.Welcome(board);
        }
    }

    [Fact]
    public void Blocks_are_counted_and_take_running_touches_away()
    {
        Area("button", 100, 100).Add<Witness>();
        Finger.Down(Vector2.Zero);
        var first = TouchBlock.Begin("first");
        var second = TouchBlock.Begin("second");
        Finger.Up(Vector2.Zero);
        Assert.Equal(["button enter", "button down", "button up", "button exit"], Take());

        first.Dispose();
        first.Dispose();
        Finger.Tap(Vector2.Zero);
        Assert.Empty(Take());
        second.Dispose();
        TouchDispatcher.Enabled = false;
        Finger.Tap(Vector2.Zero);
        Assert.Empty(Take());
        TouchDispatcher.Enabled = true;
        Finger.Tap(Vector2.Zero);
        Assert.Contains("button click", Take());
    }

    [Fact]
    public void A_block_that_spares_touches_lets_a_tap_end_and_none_begin()
    {
        Area("button", 100, 100).Add<Witness>();
        Finger.Down(Vector2.Zero);
        using (TouchBlock.Begin("a report", sparesTouches: true))
        {
            Finger.Up(Vector2.Zero);
            Assert.Equal(["button enter", "button down", "button up", "button click", "button exit"], Take());
            Finger.Tap(Vector2.Zero);
            Assert.Empty(Take());
        }

        // Who slips off the button meanwhile does not want it any more.
        Finger.Down(Vector2.Zero);
        using (TouchBlock.Begin("a report", sparesTouches: true)) Finger.Move(new Vector2(0, 80));
        Finger.Up(new Vector2(0, 80));
        Assert.DoesNotContain("button click", Take());
    }

    [Fact]
    public void Triggers_come_and_go_and_leave_other_touches_alone()
    {
        var list = Area("list", 400, 400);
        list.Add<DragWitness>();
        var trigger = Area("icon", 100, 100, list).Add<TouchTrigger>();
        int taps = 0;
        trigger.Add(TriggerKind.Click, Count);
        Finger.Tap(trigger);
        Finger.Drag(Vector2.Zero, new Vector2(0, 40), 1 / 60f);
        Assert.Equal((1, "list begin"), (taps, Take()[0]));
        trigger.Remove(TriggerKind.Click, Count);
        Finger.Tap(trigger);
        Assert.Equal(1, taps);

        void Count(Touch touch) => taps++;
    }

    private static GameObject Area(string name, float width, float height, GameObject? parent = null)
    {
        var area = new GameObject(name, parent);
        area.Transform.Size = new Vector2(width, height);
        area.Add<TouchArea>();
        return area;
    }

    private static GameObject Witnessed(string name, int order)
    {
        var area = Area(name, 100, 100);
        if (order != 0) area.Add<Canvas>().SortingOrder = order;
        area.Add<Witness>();
        return area;
    }

    private static void TapWithinAFrame(int times)
    {
        for (int tap = 0; tap < times; tap++)
        {
            InputFeed.TouchDown(0, Vector2.Zero);
            InputFeed.TouchUp(0, Vector2.Zero);
        }
    }

    private static List<string> Take()
    {
        List<string> seen = [.. Witness.Seen];
        Witness.Seen.Clear();
        return seen;
    }
}
