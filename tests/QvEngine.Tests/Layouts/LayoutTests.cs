using System.Numerics;
using QvEngine.Layouts;
using QvValues;

namespace QvEngine.Tests.Layouts;

public class LayoutTests : LayoutTest
{
    private const string Page = """
        <Sheet also="Label" Label.text="own" self="_own">
          <Label id="_txtTitle" text="Hello" color="#FF0000" steps="1 2 3" speed="4" partner="second" touched="OnTouched" />
          <Group id="_row" active="false"><Label name="deep" touched="OnTouched" /></Group>
          <Label id="_tabs" name="first" />
          <Label id="_tabs" name="second" />
          <Label id="_badge._txtCount" />
          <Label id="_badges[1]._txtCount" text="b" />
          <Label id="_badges[0]._txtCount" text="a" />
        </Sheet>
        """;

    [Fact]
    public void A_layout_fills_fields_values_and_events_before_any_hook_runs()
    {
        Write(("UI/page", Page));
        var sheet = LayoutLibrary.Load(@"ui\Page").Create<Sheet>();
        Assert.True(sheet.WasBoundWhenCreated);
        Assert.Equal("own", sheet.Own!.Text);
        Assert.Equal("Hello", sheet.Title.Text);
        Assert.Equal(new Color(1, 0, 0), sheet.Title.Color);
        Assert.Equal([1, 2, 3], sheet.Title.Steps);
        Assert.Equal(4, sheet.Title.Speed);
        Assert.Equal(["first", "second"], sheet.Tabs.Select(static tab => tab.GameObject.Name));
        Assert.True(sheet.Title.Partner == sheet.Tabs[1]);
        Assert.Equal(["a", "b"], sheet.Badges.Select(static badge => badge.Count.Text));
        Assert.Null(sheet.Free);
        sheet.Title.Touch(5);
        Assert.Equal(5, sheet.Sum);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_copy_of_a_built_object_has_its_present_values_and_its_own_parts()
    {
        Write(("page", Page));
        var sheet = LayoutLibrary.Load("page").Create<Sheet>();
        sheet.Title.Text = "changed";
        sheet.Title.Transform.AnchoredPosition = new Vector2(3, 4);

        var copy = sheet.Copy();
        Assert.Equal("changed", copy.Title.Text);
        Assert.Equal(new Vector2(3, 4), copy.Title.Transform.AnchoredPosition);
        Assert.True(copy.Title != sheet.Title && copy.Title.Partner == copy.Tabs[1] && copy.Badges[0].Count != sheet.Badges[0].Count);
        copy.Title.Touch(1);
        Assert.Equal((1, 0), (copy.Sum, sheet.Sum));

        // A row that is put somewhere else still calls the page that its template stands on.
        var row = sheet.Row.Copy();
        Assert.False(row.ActiveSelf);
        row.GetInChildren<Label>()!.Touch(7);
        Assert.Equal(7, sheet.Sum);
    }

    [Fact]
    public void One_element_may_stand_for_several()
    {
        Write(("page", "<Sheet><Label id='_txtTitle' /><Group id='_row' /><Label id='_badge._txtCount' /><Group copies='2'><Label copies='3' id='_tabs' text='tab' /></Group></Sheet>"));
        var tabs = LayoutLibrary.Load("page").Create<Sheet>().Tabs;
        Assert.Equal(6, tabs.Where(static tab => tab.Text == "tab").Distinct().Count());
        Write(("fault", "<Group><Label copies='0' /></Group>"));
        Assert.Contains("copies '0' is no number above 0", Assert.Throws<LayoutException>(() => LayoutLibrary.Load("fault")).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void Styles_parts_states_and_pieces_are_laid_over_each_other()
    {
        Write(
            ("Theme", """
                <Theme>
                  <Values red="#FF0000" />
                  <Style name="Label" text="usual" />
                  <Style name="key" size="100 40" steps="1">
                    <Group part="face"><Label part="label" text="key" color="@red" /></Group>
                    <State name="off" label.text="gone" steps="9" label.pos="0 -5" />
                    <State name="off pressed" label.text="held" />
                  </Style>
                  <Style name="big" extends="key" width="200" label.steps="7" />
                </Theme>
                """),
            ("Parts/price", """
                <Piece amount="0" icon="coin">
                  <Label style="big" label.text="{amount} {icon}"><Group slot="here" /></Label>
                </Piece>
                """),
            ("page", """
                <Group>
                  <Label />
                  <Include path="Parts/price" amount="30" name="price" label.speed="6"><Group name="inside" /><Label part="own" /><Group part="label" height="30" /></Include>
                </Group>
                """));
        Assert.Empty(LayoutLibrary.CheckAll());
        var page = LayoutLibrary.Load("page").Create();
        Assert.Equal("usual", page.Child(0).Get<Label>()!.Text);

        var price = page.Child(1).Copy(page);
        var label = price.Find("face/label")!.Get<Label>()!;
        Assert.Equal(("price", new Vector2(200, 40)), (price.Name, price.Transform.Size));
        Assert.Equal(("30 coin", 7, 6f, new Color(1, 0, 0)), (label.Text, label.Steps[0], label.Speed, label.Color));
        Assert.Equal(("inside", "own"), (price.Child(1).Child(0).Name, price.Child(1).Child(1).Name));
        Assert.Equal(30, label.Transform.Height);

        var looks = price.Get<Looks>()!;
        looks.Turn("off", true);
        Assert.Equal(("gone", 9, -5f), (label.Text, price.Get<Label>()!.Steps[0], label.Transform.AnchoredPosition.Y));
        looks.Turn("pressed", true);
        Assert.Equal("held", label.Text);
        looks.Turn("pressed", false);
        Assert.Equal("gone", label.Text);
        looks.Turn("off", false);
        looks.Turn("pressed", true);
        Assert.Equal(("30 coin", 1, 0f), (label.Text, price.Get<Label>()!.Steps[0], label.Transform.AnchoredPosition.Y));
    }

    [Theory]
    [InlineData("size='10 20'", 0, 0, 10, 20)]
    [InlineData("size='10 20' anchor='top right' pos='-5 0'", 40, 40, 10, 20)]
    [InlineData("size='10 20' anchor='top right' pivot='center'", 50, 50, 10, 20)]
    [InlineData("stretch='x' height='20' margin='10 0 30 0'", -10, 0, 60, 20)]
    [InlineData("", 0, 0, 100, 100)]
    [InlineData("dock='fill'", 0, -5, 90, 50)]                        // what the docked siblings leave, whatever the order
    [InlineData("dock='fill' margin='5'", 0, -5, 80, 40)]
    [InlineData("dock='right' width='20'", 40, 0, 20, 100)]           // the first one has the whole side
    [InlineData("dock='right' size='20 10'", 40, 0, 20, 10)]
    public void Attributes_place_an_element(string place, float x, float y, float width, float height)
    {
        Write(("page", $"""
            <Group size="100">
              <Group {place} />
              <Group dock="top" height="20" margin="0 5 0 5" />
              <Group dock="bottom" height="20" />
              <Group dock="left" width="5" />
              <Group dock="right" width="5" />
            </Group>
            """));
        var page = LayoutLibrary.Load("page").Create();
        var placed = page.Child(0).Transform;
        Assert.Equal(new Vector2(width, height), placed.Size);
        Assert.Equal(new Vector2(x, y), placed.ToWorld(placed.Rect.Center));
    }

    [Fact]
    public void A_hidden_element_leaves_its_side_to_the_others()
    {
        Write(("page", """
            <Group size="100">
              <Group dock="top" height="20" /><Group dock="top" height="30" active="false" /><Group dock="top" height="10" /><Group dock="fill" />
            </Group>
            """));
        var page = LayoutLibrary.Load("page").Create();
        Assert.Equal("20 30 10 70", Heights());
        page.Child(2).Transform.AnchoredPosition += new Vector2(0, 3);
        page.Child(1).SetActive(true);
        Step(1);
        Assert.Equal("20 30 10 40", Heights());
        Assert.Equal((15, -2), (page.Child(1).Transform.Position.Y, page.Child(2).Transform.Position.Y));
        page.Child(0).Destroy();
        var copy = page.Copy();
        Step(1);
        Assert.Equal("30 10 60", Heights());
        Assert.Equal(60, copy.Child(2).Transform.Height);

        string Heights() => string.Join(' ', page.Children.ToArray().Select(static child => child.Transform.Height));
    }

    [Fact]
    public void A_check_lists_every_fault_with_its_place()
    {
        Write(
            ("Theme", "<Theme><Style name='loop' extends='loop' /></Theme>"),
            ("broken", "<Group>\n<Label>\n</Group>"),
            ("piece", "<Group><Group slot='yes' /></Group>"),
            ("lists", """
                <Sheet>
                  <Labl />
                  <Label id="_txtTitle" txt="x" />
                  <Label id="_txtNobody" />
                  <Label color="blue" />
                  <Label touched="OnGone" />
                  <Label touched="OnCreated" />
                  <Group id="_tabs" />
                  <Label id="_row" part.size="3" />
                  <Group style="loop" />
                  <Include path="missing" />
                  <Group margin="wide" />
                  <Label id="_tabs[x]" />
                  <Include path="piece"><Group part="nobody" /></Include>
                </Sheet>
                """));
        string[] expected =
        [
            "broken.xml(3): ", "Theme.xml(1): style 'loop' extends itself", "lists.xml(2): there is no component class 'Labl'",
            "lists.xml(3): Label has no attribute 'txt'. It has color, ", "lists.xml(4): no class above this element has a field '_txtNobody'",
            "lists.xml(5): 'blue' is no colour", "lists.xml(6): no class here or above has a method 'OnGone'",
            "lists.xml(7): Sheet.OnCreated does not take what Touched gives", "lists.xml(8): Sheet._tabs is a Label, but this element has only its place",
            "lists.xml(9): Label has no part 'part'", "lists.xml(11): there is no layout 'missing'",
            "lists.xml(12): 'wide' is no number", "lists.xml(13): The input string 'x'",
            "lists.xml(14): 'piece' has no part 'nobody'",
            "lists.xml(1): Sheet._tabs (Label[]) has no element", "lists.xml(1): Sheet._badge (Badge) has no element",
        ];
        var faults = LayoutLibrary.CheckAll().Select(static fault => fault.Message).ToList();
        Assert.All(expected, start => Assert.Contains(faults, fault => fault.StartsWith(start, StringComparison.Ordinal)));
        Assert.Equal(expected.Length, faults.Count);
        Assert.Equal(1, Assert.Throws<LayoutException>(() => LayoutLibrary.Load("lists")).Line);
    }

    [Fact]
    public void A_missing_sprite_is_told_with_its_line()
    {
        Write(("page", "<Group>\n  <Image sprite='moom' />\n</Group>"));
        LayoutLibrary.Load("page").Create();
        Assert.Equal("page.xml(2): resource moom is missing.", Assert.Single(Warnings));
    }

    [Fact]
    public void Keys_become_texts_of_the_language_in_use()
    {
        Write(("page", "<Label key='Sys_Ok' />"));
        LayoutLibrary.TextOfKey = static key => key + "!";
        Assert.Equal("Sys_Ok!", LayoutLibrary.Load("page").Create<Label>().Text);
        LayoutLibrary.TextOfKey = static key => key;
        Assert.Equal("Sys_Ok", LayoutLibrary.Load("page").Create<Label>().Text);
    }

    [Fact]
    public void A_layout_that_is_made_ready_over_many_frames_is_whole_and_in_the_language_in_use()
    {
        const int Labels = 20000;
        var before = SynchronizationContext.Current;
        MainThread.Install();
        LayoutLibrary.TextOfKey = static key => key;
        Write(("page", $"<Group>{string.Concat(Enumerable.Repeat("<Label key='Sys_Ok' />", Labels))}</Group>"));
        foreach (var read in (Func<string, Task>[])[LayoutLibrary.ReadInRestAsync, LayoutLibrary.ReadAheadAsync])
        {
            LayoutLibrary.Forget();
            Finish(read("page"));
            var page = LayoutLibrary.Load("page").Template;
            Assert.Equal((Labels, "Sys_Ok"), (page.ChildCount, page.Child(Labels - 1).Get<Label>()!.Text));
        }

        // The player chooses another language meanwhile.
        LayoutLibrary.Forget();
        var reading = LayoutLibrary.ReadAheadAsync("page");
        Step(1);
        LayoutLibrary.TextOfKey = static key => key + "!";
        Finish(reading);
        SynchronizationContext.SetSynchronizationContext(before);
        Assert.Equal("Sys_Ok!", LayoutLibrary.Load("page").Template.Child(Labels - 1).Get<Label>()!.Text);
        LayoutLibrary.TextOfKey = static key => key;

        static void Finish(Task reading)
        {
            SpinWait.SpinUntil(
                () =>
                {
                    Step(1);
                    MainThread.Rest(0.002);
                    return reading.IsCompleted;
                },
                Patience.Long);
            Assert.True(reading.IsCompletedSuccessfully);
        }
    }
}
