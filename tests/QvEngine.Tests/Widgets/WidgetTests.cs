using System.Numerics;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvValues;

namespace QvEngine.Tests.Widgets;

/// <summary>The widgets as the theme builds them, used by hand.</summary>
public class WidgetTests : EngineTest
{
    private readonly List<string> _seen = [];

    public WidgetTests() => LayoutLibrary.Open($"{Checkout.Root}/content/Layouts");

    [Fact]
    public void A_button_sinks_under_the_finger_and_clicks_when_it_is_lifted()
    {
        var button = Make<Button>("<Button style='primary' text='Battle' />");
        button.Clicked += () => _seen.Add("first");
        button.Clicked += Second;
        var face = button.GameObject.Find("face")!.Transform;
        float rest = face.WorldMatrix.M32;
        Finger.Down(Vector2.Zero);
        Step(4);
        Assert.Equal(-5, face.WorldMatrix.M32 - rest, 2);
        Assert.Empty(_seen);
        Finger.Up(Vector2.Zero);
        Assert.Equal(["first", "second"], Take());
        float highest = 0;
        for (int i = 0; i < 15; i++)
        {
            Step(1);
            highest = Math.Max(highest, face.WorldMatrix.M32 - rest);
        }

        Assert.InRange(highest, 0.2f, 2);                                                       // it springs a little too far
        Assert.Equal(rest, face.WorldMatrix.M32);

        button.LooksEnabled = false;
        Finger.Tap(button);
        Assert.Equal(["first", "second"], Take());
        button.Interactable = false;
        Finger.Tap(button);
        Assert.Empty(Take());
        Finger.Down(Vector2.Zero);
        button.Interactable = true;
        Finger.Up(Vector2.Zero);
        Assert.Empty(Take());                                                                   // it was set free under the finger
        button.Clicked -= Second;
        Finger.Tap(button);
        Assert.Equal(["first"], Take());
        button.SetClick(Second);
        Finger.Tap(button);
        Assert.Equal(["second"], Take());

        (button.RepeatAfter, button.RepeatEvery) = (0.5f, 0.1f);
        Finger.Hold(button, 0.78f);
        Assert.Equal(3, Take().Count);

        void Second() => _seen.Add("second");
    }

    [Theory]
    [InlineData(true, "#FF0000")]
    [InlineData(false, "#0000FF")] // only what can be had lights up
    public void A_button_under_a_finger_looks_as_if_it_answers(bool looksEnabled, string color)
    {
        var button = Make<Button>("""
            <Button also="Image" size="200 90" color="#00FF00">
              <State name="disabled" color="#0000FF" /><State name="pressed" color="#FF0000" />
            </Button>
            """);
        button.LooksEnabled = looksEnabled;
        Finger.Tap(button);
        Assert.Equal(Color.Parse(color), button.Get<Image>()!.Color);
    }

    [Fact]
    public void What_a_click_changes_of_its_button_stays()
    {
        var button = Make<Button>("""
            <Button also="Image" size="200 90" color="#00FF00" pressedScale="0.9">
              <State name="pressed" color="#FF0000" /><State name="disabled" color="#0000FF" />
            </Button>
            """);
        var image = button.Get<Image>()!;
        Finger.Tap(button);
        Step(30);
        Assert.Equal(Color.Parse("#00FF00"), image.Color);

        button.Clicked += () => (image.Color, button.Transform.Scale) = (Color.White, new Vector2(2));
        Finger.Tap(button);
        Step(30);
        Assert.Equal((Color.White, new Vector2(2)), (image.Color, button.Transform.Scale));
        button.LooksEnabled = false;
        Assert.Equal(Color.Parse("#0000FF"), image.Color);
        button.LooksEnabled = true;
        Assert.Equal(Color.White, image.Color);
    }

    [Fact]
    public void A_group_leaves_the_toggles_of_a_group_inside_it_alone()
    {
        var outer = Make<ToggleGroup>("""
            <Column also="ToggleGroup" size="700 300">
              <Toggle style="tab" isOn="true" /><Toggle style="tab" />
              <Row also="ToggleGroup"><Toggle style="tab" /><Toggle style="tab" isOn="true" /></Row>
            </Column>
            """);
        var inner = outer.GameObject.Child(2).Get<ToggleGroup>()!;
        outer.Selected = 1;
        Assert.Equal((1, 1), (outer.Selected, inner.Selected));
        inner.Selected = 0;
        Assert.Equal((1, 0), (outer.Selected, inner.Selected));
    }

    [Fact]
    public void Of_the_toggles_of_a_group_one_is_on()
    {
        var group = Make<ToggleGroup>("""
            <Row also="ToggleGroup" fit="both"><Toggle style="tab" isOn="true" /><Toggle style="tab" /><Toggle style="tab" /></Row>
            """);
        Step(1);
        var tabs = new List<Toggle>();
        group.GameObject.GetAllInChildren(tabs);
        group.Changed += index => _seen.Add($"group {index}");
        tabs[0].Changed += on => _seen.Add($"first {on}");
        Finger.Tap(tabs[2]);
        Finger.Tap(tabs[2]);
        Assert.Equal(["first False", "group 2"], Take());
        group.Selected = 1;
        group.SelectQuietly(0);
        Assert.Equal(["group 1"], Take());
        Assert.Equal((0, true), (group.Selected, tabs[0].IsOn));
    }

    [Fact]
    public void Whoever_hears_that_a_tab_went_off_may_ask_its_group()
    {
        var group = Make<ToggleGroup>("""
            <Row also="ToggleGroup"><Toggle style="tab" isOn="true" /><Toggle style="tab" /><Toggle style="tab" /></Row>
            """);
        group.GameObject.Child(0).Get<Toggle>()!.Changed += _ => _seen.Add($"{group.Selected}");
        group.Selected = 2;
        Assert.Equal(["2"], Take());
        group.Selected = 1;
        Assert.Equal(1, group.Selected);
    }

    [Fact]
    public void A_slider_follows_the_finger_within_its_limits()
    {
        var slider = Make<Slider>("<Slider min='1' max='5' isWhole='true' value='2' />");
        slider.Changed += value => _seen.Add($"{value}");
        Finger.Drag(Vector2.Zero, new Vector2(5, 200));
        Assert.Empty(Take());                                                                   // it scrolls the page
        Finger.Drag(Vector2.Zero, new Vector2(500, 0));
        Finger.Tap(new Vector2(-110, 0));
        slider.Value = 9;
        Assert.Equal(["4", "5", "1", "5"], Take());
    }

    [Fact]
    public void A_field_takes_text_of_all_languages()
    {
        var field = Make<InputField>("<Input placeholder='Name' maxLength='8' />");
        var line = field.GameObject.GetInChildren<Text>()!;
        field.Changed += _seen.Add;
        field.Submitted += text => _seen.Add($"submitted {text}");
        field.Filter = static (_, _, typed) => char.IsDigit(typed) ? '\0' : typed;
        Finger.Type("lost");
        Finger.Tap(field);
        Assert.True(field.HasFocus && TextEntry.IsWanted);
        Finger.Type("a1b");
        Assert.Equal(["a", "ab"], Take());

        Finger.Press(Key.Left);
        InputFeed.Composition("ㅎ", 1);
        InputFeed.Composition("하", 1);
        Step(1);
        Assert.Equal(("ab", "a하b"), (field.Value, line.Value));
        Finger.Press(Key.Backspace);                                                            // belongs to the system while it composes
        InputFeed.Composition("", 0);
        InputFeed.Text("한");
        Step(1);
        Assert.Equal(["a한b"], Take());

        InputFeed.KeyDown(Key.Control);
        Finger.Press(Key.A);
        InputFeed.Composition("", 0);                                                           // some systems say after each step that nothing is open
        Finger.Press(Key.C);
        Finger.Press(Key.End);
        Finger.Press(Key.V);
        InputFeed.KeyUp(Key.Control);
        Finger.Press(Key.Backspace);
        Finger.Press(Key.Enter);
        Assert.Equal(["a한ba한b", "a한ba한", "submitted a한ba한"], Take());
        Finger.Type("👍👍");
        Assert.Equal(("a한ba한👍", "a한ba한👍"), (Take()[^1], field.Value));                         // half of the second would fit

        Finger.Tap(new Vector2(0, 500));
        Assert.False(field.HasFocus || TextEntry.IsWanted);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Who_writes_more_lines_than_a_field_shows_sees_the_one_they_write()
    {
        var field = Make<InputField>("<Input size='300 120' line.wraps='true' line.verticalAlign='top' />");
        Finger.Tap(field);
        Finger.Type(string.Concat(Enumerable.Repeat("many words ", 20)));
        Assert.InRange(TextEntry.Caret.Y, -60, 0);
        InputFeed.KeyDown(Key.Control);
        Finger.Press(Key.Home);
        Assert.InRange(TextEntry.Caret.Y + TextEntry.Caret.Height, 0, 60);
    }

    [Fact]
    public void What_is_marked_has_a_bar_on_each_line()
    {
        var field = Make<InputField>("<Input size='300 240' line.wraps='true' line.verticalAlign='top' line.fontSize='24' />");
        Finger.Tap(field);
        Finger.Type("We meet every evening.\n\n新しい仲間を歓迎します！毎日の出席パズルを");
        Assert.Empty(Bars());
        InputFeed.KeyDown(Key.Control);
        Finger.Press(Key.A);
        InputFeed.KeyUp(Key.Control);
        Assert.Equal([0, 30, 60, 90, 120, 150], Bars().Select(static bar => -bar.AnchoredPosition.Y));
        Assert.InRange(Bars()[2].Width, 5, 10);                                                 // an empty line is marked too

        Finger.Drag(field.Transform.ToWorld(new Vector2(-120, 95)), field.Transform.ToWorld(new Vector2(200, 60)));
        Assert.Equal(2, Bars().Length);
        Finger.Type("x");
        Assert.Equal("x\n\n新しい仲間を歓迎します！毎日の出席パズルを", field.Value);
        Finger.Tap(new Vector2(0, 500));
        Assert.Empty(Bars());

        Transform[] Bars() => [.. field.GameObject.Child(0).Children.ToArray().Where(static part => part.Name == "selection" && part.ActiveSelf).Select(static part => part.Transform).OrderByDescending(static bar => bar.AnchoredPosition.Y)];
    }

    [Theory]
    [InlineData("one\ntwo", "one\nt|wo", Key.Home, Key.Right)]
    [InlineData("long line\nab\nlong", "long| line\nab\nlong", Key.Up, Key.Up)]                       // not drawn aside by the short line
    [InlineData("long line\nab\nlong", "long line\nab|\nlong", Key.Up, Key.Up, Key.Down)]
    [InlineData("one", "one|", Key.Up, Key.Down)]
    [InlineData("many words in a field", "many words| in a field", Key.Up, Key.End)]                   // the next word begins behind the blank
    [InlineData("many words in a field", "many words |in a field", Key.Home)]
    [InlineData("新しい仲間を歓迎します！", "新しい仲間を歓|迎します！", Key.Up, Key.End)]
    [InlineData("新しい仲間を歓迎します！", "|新しい仲間を歓迎します！", Key.Up, Key.End, Key.Home)]
    public void Keys_lead_through_the_lines_of_a_field(string said, string expected, params Key[] keys)
    {
        var field = Make<InputField>("<Input size='220 240' line.wraps='true' line.verticalAlign='top' line.fontSize='24' />");
        Finger.Tap(field);
        Finger.Type(said);
        foreach (var key in keys) Finger.Press(key);
        Finger.Type("|");
        Assert.Equal(expected, field.Value);
    }

    [Theory]
    [InlineData("line one\r\nline two\n", "line one line two", "line one\nline two\n")]
    [InlineData("a\tb\u0007c", "a bc", "a bc")]
    public void What_is_pasted_does_not_grow_together(string pasted, string onOneLine, string onSeveral)
    {
        foreach (bool hasLines in (bool[])[false, true])
        {
            var buffer = new TextBuffer { HasLines = hasLines };
            buffer.Write(pasted);

            // Nor does an empty clipboard take away what is marked.
            buffer.MoveTo(0, true);
            buffer.Write("");
            Assert.Equal(hasLines ? onSeveral : onOneLine, buffer.Text);
        }
    }

    [Fact]
    public void A_whole_book_can_be_pasted()
    {
        string book = string.Concat(Enumerable.Repeat("Light lives in the ground. ", 100_000));
        var buffer = new TextBuffer();
        buffer.Write("ab");
        buffer.Step(-1, false);
        buffer.Write(book);                                                                     // takes minutes if each character copies all of them
        Assert.Equal($"a{book}b", buffer.Text);
        Assert.Equal(book.Length + 1, buffer.Caret);
    }

    [Fact]
    public void What_was_written_stays_where_it_is()
    {
        var line = Make<InputField>("<Input size='400 120' line.wraps='true' />").GameObject.GetInChildren<Text>()!;
        const string Said = "新しい仲間を歓迎します！毎日の出席パズルを忘れずに、わからないことは";
        var ends = new HashSet<int>();
        for (int i = 0; i <= Said.Length; i++)
        {
            line.Value = Said[..i];
            if (line.Layout.Lines.Length > 1) ends.Add(line.Layout.Lines[0].End);
        }

        Assert.Single(ends);
    }

    [Fact]
    public void What_is_being_composed_is_not_sent_by_Enter_and_not_lost_by_a_tap_elsewhere()
    {
        var field = Make<InputField>("<Input />");
        field.Changed += _seen.Add;
        field.Submitted += text => _seen.Add($"submitted {text}");
        Finger.Tap(field);
        InputFeed.Composition("かん", 2);
        Step(1);
        InputFeed.Text("漢");                                                                    // some systems pass on the key that chose it
        InputFeed.KeyDown(Key.Enter);
        Step(1);
        InputFeed.KeyUp(Key.Enter);
        Finger.Press(Key.Enter);
        Assert.Equal(["漢", "submitted 漢"], Take());

        field.Value = "";
        InputFeed.Composition("녕", 1);
        Step(1);
        InputFeed.Text("녕");                                                                    // in Korean nothing is chosen: the same key sends
        Finger.Press(Key.Enter);
        Assert.Equal(["녕", "submitted 녕"], Take());

        field.Value = "漢";
        InputFeed.Composition("요", -1);
        Step(1);
        Assert.Equal(("漢", "요"), (field.Value, field.Composition));
        Finger.Tap(new Vector2(0, 500));
        Assert.Equal(["漢요"], Take());

        Finger.Tap(field);
        foreach (var place in (Vector2[])[field.Transform.Rect.Max - Vector2.One, field.Transform.Rect.Min + Vector2.One])
        {
            InputFeed.Composition("요", -1);
            Step(1);
            Finger.Tap(field.Transform.ToWorld(place));                                          // behind what is written, and before it
            Finger.Type("!");
        }

        Assert.Equal(["漢요요", "漢요요!", "漢요요!요", "!漢요요!요"], Take());
    }

    [Fact]
    public void The_button_that_sends_finds_the_last_syllable_however_short_the_tap_is()
    {
        var form = LayoutLibrary.Read("<Column spacing='20' size='400 200'><Input /><Button style='primary' text='Send' /></Column>").Create();
        var (field, button) = (form.Child(0).Get<InputField>()!, form.Child(1).Get<Button>()!);
        button.Clicked += () => _seen.Add(field.Value);
        Step(1);
        Finger.Tap(field);
        InputFeed.Composition("요", 1);
        var place = ScreenSearch.MiddleOf(button.GameObject);
        InputFeed.TouchDown(0, place);
        InputFeed.TouchUp(0, place);
        Step(1);
        Assert.Equal(["요"], Take());
    }

    [Fact]
    public void One_writes_on_in_the_next_field_at_once()
    {
        var form = LayoutLibrary.Read("<Column spacing='20' size='400 200'><Input /><Input /></Column>").Create();
        var (name, words) = (form.Child(0).Get<InputField>()!, form.Child(1).Get<InputField>()!);
        Step(1);
        foreach (var field in (InputField[])[name, words, name])
        {
            Finger.Tap(field);
            Step(2);
            Assert.Equal((true, field == name, field == words), (TextEntry.IsWanted, name.HasFocus, words.HasFocus));
            Finger.Type("a");
        }

        Assert.Equal(("aa", "a"), (name.Value, words.Value));
        form.DestroyNow();
        Assert.False(TextEntry.IsWanted);
    }

    [Fact]
    public void What_is_typed_no_longer_reaches_a_field_that_was_destroyed()
    {
        var (old, fresh) = (Make<InputField>("<Input />"), Make<InputField>("<Input />"));
        old.Focus();
        old.GameObject.Destroy();
        fresh.Focus();
        Step(1);
        InputFeed.Text("a");
        Step(1);
        Assert.Equal(("", "a"), (old.Value, fresh.Value));
    }

    [Fact]
    public void A_carousel_rests_on_whole_pages()
    {
        var pager = Make<Pager>("<Pager size='300 200'><Group size='280 180' /><Group size='280 180' /><Group size='280 180' /></Pager>");
        pager.ChangeStarted += () => _seen.Add("start");
        pager.PageChanged += page => _seen.Add($"page {page}");
        pager.ChangeEnded += page => _seen.Add($"end {page}");
        Step(1);
        Finger.Drag(Vector2.Zero, new Vector2(-70, 0), 0.1f);
        Step(30);
        Assert.Equal(["start", "page 1", "end 1"], Take());
        Assert.Equal(300, pager.Offset.X);
        Finger.Drag(Vector2.Zero, new Vector2(100, 0), 1);                                       // less than half, and not thrown
        Step(30);
        pager.GoTo(1);
        Step(30);
        Assert.Equal(["start", "page 1", "end 1", "start", "page 1", "end 1"], Take());
        foreach (float notches in (float[])[-0.5f, -0.5f, -1, 2]) InputFeed.Wheel(Vector2.Zero, notches);   // one page for each whole notch
        Step(30);
        Assert.Equal(["start", "page 2", "page 1", "page 0", "end 0"], Take());
        Assert.Equal(0, pager.Offset.X);
        foreach (float notches in (float[])[-0.5f, -0.7f, -3, -2]) InputFeed.Wheel(Vector2.Zero, notches, isSideways: true);   // one page for each push
        Step(30);
        InputFeed.Wheel(Vector2.Zero, 1, isSideways: true);
        Step(30);
        Assert.Equal(["start", "page 1", "end 1", "start", "page 0", "end 0"], Take());
        pager.Content.GameObject.Child(2).Destroy();
        pager.Arrange();
        pager.GoTo(5);
        Step(30);
        Assert.Equal(["start", "page 1", "end 1"], Take());

        pager.GoTo(0);
        Step(5);
        pager.GameObject.SetActive(false);                                                      // another tab, before it has arrived
        pager.GameObject.SetActive(true);
        Assert.Equal(0, pager.Offset.X);
    }

    [Fact]
    public void A_drop_down_closes_after_a_choice_or_a_tap_elsewhere()
    {
        var choice = Make<DropDown>("<DropDown options='Level Star Power' />");
        choice.Changed += index => _seen.Add($"{index}");
        Step(1);
        Finger.Tap(choice);
        Step(2);
        var star = choice.GameObject.Find("list")!.Child(2).Get<Button>()!;
        Assert.Equal("Star", star.Text);
        Finger.Tap(star);
        Assert.Equal((false, 1, "Star"), (choice.IsOpen, choice.Selected, choice.GameObject.GetInChildren<Button>()!.Text));
        Finger.Tap(choice);
        Finger.Tap(new Vector2(0, 500));
        Assert.False(choice.IsOpen);
        Assert.Equal(["1"], Take());
    }

    [Fact]
    public void A_counter_runs_to_its_number_and_a_bar_to_its_part()
    {
        var counter = Make<CountingText>("<Text also='CountingText' CountingText.seconds='0.5' />");
        counter.Jump(1000);
        counter.Value = 2000;
        Step(10);
        Assert.InRange(int.Parse(counter.Get<Text>()!.Value.Replace(",", "")), 1300, 1999);
        Step(25);
        Assert.Equal("2,000", counter.Get<Text>()!.Value);

        var bar = Make<ProgressBar>("<ProgressBar followSeconds='1' />");
        var fill = bar.GameObject.Child(1).Child(0).Transform;
        bar.Jump(1);
        bar.Value = 0.5f;
        Step(15);
        Assert.Equal(0.75f, fill.AnchorMax.X, 2);
        Step(30);
        Assert.Equal(0.5f, fill.AnchorMax.X);
    }

    [Fact]
    public void Pooled_objects_come_back()
    {
        var template = new GameObject("spark");
        ObjectPool.Prepare(template, 2);
        template.DestroyNow();
        var (first, second, third) = (ObjectPool.Take("spark"), ObjectPool.Take("spark"), ObjectPool.Take("spark"));
        Assert.True(first != second && second != third && third!.ActiveInHierarchy);
        ObjectPool.GiveBack(second!);
        ObjectPool.GiveBack(second!);
        Assert.True(!second!.ActiveInHierarchy && ObjectPool.Take("spark") == second && ObjectPool.Take("spark") != second);
        Assert.Null(ObjectPool.Take("unknown"));

        // What a scene took with it does not come back.
        first!.Destroy();
        ObjectPool.GiveBack(first);
        Assert.True(ObjectPool.Take("spark") != null);
    }

    [Fact]
    public void The_pool_of_a_layout_ends_when_layouts_are_read_anew()
    {
        var layout = LayoutLibrary.Read("<Text text=\"one\" />");
        ObjectPool.Prepare(layout);
        var taken = ObjectPool.Take(layout.Path)!;
        LayoutLibrary.Forget();
        Assert.False(ObjectPool.Has(layout.Path));
        ObjectPool.GiveBack(taken);
        Assert.True(taken == null);
    }

    private static T Make<T>(string xml) where T : Component => LayoutLibrary.Read(xml).Create<T>();

    private List<string> Take()
    {
        List<string> seen = [.. _seen];
        _seen.Clear();
        return seen;
    }
}
