using System.Numerics;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Tests.Layouts;
using QvEngine.Widgets;

namespace QvEngine.Tests.Widgets;

public class ListViewTests : LayoutTest
{
    private readonly List<int> _filled = [];
    private readonly Dictionary<int, float> _heights = [];
    private int _tapped = -1;

    [Fact]
    public void Only_rows_in_sight_exist_and_are_filled_again()
    {
        var list = Make("size='300 500'", "height='50' stretch='x' also='Button'");
        Init(list, 10_000);
        Assert.Equal(Enumerable.Range(0, 10), _filled);
        Assert.Equal((500_000, 300), (list.Content.Height, list.RowAt<Label>(0)!.Transform.Width));
        var first = list.RowAt<Label>(0)!;

        _filled.Clear();
        Finger.Drag(new Vector2(0, -100), new Vector2(0, 12.5f), 0.5f);
        Assert.Equal([10, 11], _filled);
        Assert.True(list.RowAt<Label>(0) == null && first.Text == "11" && list.IndexOf(first.GameObject) == 11);
        Finger.Tap(list.RowAt<Label>(4)!);
        Assert.Equal(4, _tapped);

        list.CenterOn(5000);
        Assert.Equal(0, list.RowAt<Label>(5000)!.Transform.Position.Y + list.RowAt<Label>(5000)!.Transform.Rect.Center.Y);
        list.StartWith(30);
        list.StartWith(20, 1000, () => _tapped = 20);                                           // 500 units in half a second
        Step(29);
        Assert.Equal(4, _tapped);
        Step(2);
        Assert.Equal((20, 20, 30), (_tapped, list.FirstRow, list.EndRow));

        list.SetCount(12);
        Step(60);
        Assert.Equal(100, list.Offset.Y, 1);
        _filled.Clear();
        list.Refresh();
        Assert.Equal(Enumerable.Range(2, 10), _filled.Order());
        _filled.Clear();
        list.Init<Label>(4, Fill);                                                              // of the rows in sight hardly any is left
        list.Refresh();
        Assert.All(_filled, static index => Assert.InRange(index, 0, 3));
        list.Clear();
        Assert.Null(list.RowAt<Label>(2));
        Assert.Equal(12, list.Content.GameObject.ChildCount);                                   // the row to copy, and eleven kept for later
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_list_that_is_only_refreshed_knows_how_long_it_is()
    {
        var list = Make("size='300 100'", "height='50' stretch='x' also='Button'");
        list.Init<Label>(3, Fill);
        list.Refresh();
        Assert.Equal(150, list.Content.Height);
    }

    /// <summary>The list gets its room only when its window is laid out, after it was filled.</summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(30, true)]
    public void The_first_picture_has_a_bar_only_where_there_is_more_to_see(int rows, bool hasBar)
    {
        Write(("list", "<Group size='300 500'><List dock='fill' size='300 10'><Group part='content'><Label height='50' stretch='x' /></Group><Group part='bar' /></List></Group>"));
        var list = LayoutLibrary.Load("list").Create().GetInChildren<ListView>()!;
        Init(list, rows);
        Step(1);
        Assert.Equal(hasBar, list.GameObject.Find("bar")!.ActiveSelf);
    }

    [Fact]
    public void Rows_of_any_height_stay_where_they_are_seen()
    {
        var random = new Random(5);
        for (int i = 0; i < 300; i++) _heights[i] = random.Next(20, 200);
        var list = Make("size='300 500' spacing='7'", "height='60' stretch='x'");
        Init(list, 300);
        list.RefillFromEnd();
        Assert.Equal(-250, Bottom(list, 299), 1);

        // Scrolling back meets rows of unknown height; those in sight must only move by what the finger moves.
        list.Rolls = false;
        for (int i = 0; i < 150; i++)
        {
            int watched = Enumerable.Range(0, 300).First(index => list.RowAt<Label>(index) != null && Bottom(list, index) < 200);
            float before = Bottom(list, watched);
            Finger.Down(Vector2.Zero);
            Finger.Move(new Vector2(0, -20));
            Finger.Move(new Vector2(0, -60));
            Assert.Equal(before - 40, Bottom(list, watched), 1);
            Finger.Up(new Vector2(0, -60));
        }

        for (int index = 1; index < 300; index++)
            if (list.RowAt<Label>(index) is { } row && row != null && list.RowAt<Label>(index - 1) != null)
                Assert.Equal(7, Bottom(list, index - 1) - Bottom(list, index) - _heights[index], 1);

        // A row that opens pushes the next ones down in the same frame.
        int open = Enumerable.Range(0, 300).First(index => list.RowAt<Label>(index) != null) + 1;
        float next = Bottom(list, open + 1);
        list.RowAt<Label>(open)!.Transform.Height += 50;
        Step(1);
        Assert.Equal(next - 50, Bottom(list, open + 1), 1);
    }

    [Theory]
    [InlineData("<Column fit='height'><Words fit='height' /></Column>")]
    [InlineData("<Column><Words fit='height' /></Column>")]
    [InlineData("<Words />")]
    public void Rows_without_a_height_follow_their_content_also_when_it_comes_late(string row)
    {
        var lengths = Enumerable.Repeat(0, 5000).ToArray();
        Write(("chat", $"<List size='300 500' spacing='10'><Group part='content'>{row}</Group></List>"));
        var list = LayoutLibrary.Load("chat").Create<ListView>();
        int filled = 0;
        list.Init<Component>(5000, (any, index) =>
        {
            any.GameObject.GetInChildren<Words>()!.Length = lengths[index];
            filled++;
        });
        list.RefillFromEnd();
        Step(1);
        Assert.InRange(filled, 1, 60);

        // Texts of one to nine lines arrive one after another; the last line of the chat stays in sight.
        for (int i = 4999; i > 4980; i--)
        {
            lengths[i] = 100 + (i * 37 % 900 * 3);
            list.Refresh();
            Step(1);
            Assert.Equal(-250, Bottom(list, 4999), 1);
        }

        filled = 0;
        list.StartWith(3000);
        Assert.Equal(250, Top(list, 3000), 1);
        Step(1);
        Assert.Equal(250, Top(list, 3000), 1);
        Assert.InRange(filled, 1, 60);
        Assert.InRange(list.Content.Height, 5000 * 10, 5000 * 1000);
    }

    [Fact]
    public void A_list_lands_on_the_row_that_was_asked_for_whatever_lies_on_the_way()
    {
        var random = new Random(3);
        for (int i = 0; i < 5000; i++) _heights[i] = random.Next(10, 300);
        var list = Make("size='300 500' spacing='4' padding='0 9'", "height='60' stretch='x'");
        Init(list, 5000);
        bool arrived = false;
        list.StartWith(300, 10_000, () => arrived = true);
        for (int i = 0; i < 400 && !arrived; i++) Step(1);
        Assert.Equal(241, Top(list, 300), 1);
        list.CenterOn(3000);
        Assert.Equal(0, (Top(list, 3000) + Bottom(list, 3000)) / 2, 1);

        // A row above that changes out of sight moves nothing.
        list.RowAt<Label>(list.FirstRow)!.Transform.Height += 500;
        Step(1);
        Assert.Equal(0, (Top(list, 3000) + Bottom(list, 3000)) / 2, 1);
        list.StartWith(4999);
        Assert.Equal(-241, Bottom(list, 4999), 1);
    }

    [Fact]
    public void A_row_without_height_and_content_is_a_page_as_long_as_the_view()
    {
        var list = Make("size='300 500'", "");
        Init(list, 100);
        Assert.Equal(50_000, list.Content.Height);
        list.StartWith(7);
        list.Transform.Height = 400;
        Step(1);
        Assert.Equal((40_000, 200, -200), (list.Content.Height, Top(list, 7), Bottom(list, 7)));
    }

    [Theory]
    [InlineData("columns='3'", "-110,200 0,200 110,200 -110,140")]
    [InlineData("columns='0' padding='10 0'", "-110,200 0,200 110,200 -110,140")]                 // three fit
    [InlineData("columns='3' align='bottomLeft'", "-150,-140 -40,-140 70,-140 -150,-200")]
    [InlineData("horizontal='true' vertical='false' columns='2'", "-150,30 -150,-30 -40,30 -40,-30")]
    public void Cells_stand_side_by_side(string attributes, string lefts)
    {
        var list = Make($"size='400 450' spacing='10' {attributes}", "size='100 50'");
        Init(list, 4);
        Assert.Equal(lefts, string.Join(' ', Enumerable.Range(0, 4).Select(i => list.RowAt<Label>(i)!.Transform).Select(static cell =>
        {
            var at = cell.ToWorld(cell.Rect.Center);
            return $"{at.X},{at.Y}";
        })));
    }

    [Fact]
    public void A_thrown_list_rolls_out_and_stops_under_a_finger()
    {
        var list = Make("size='300 500'", "height='50' stretch='x' also='Button'");
        Init(list, 10_000);
        Finger.Drag(new Vector2(0, -200), new Vector2(0, 200), 0.1f);
        float thrown = list.Offset.Y;
        Step(10);
        Assert.True(list.Offset.Y > thrown + 200, $"{thrown} {list.Offset.Y}");
        _tapped = -1;
        Finger.Down(Vector2.Zero);
        float stopped = list.Offset.Y;
        Finger.Up(Vector2.Zero);
        Step(20);
        Assert.Equal((stopped, -1), (list.Offset.Y, _tapped));

        // Pulled beyond its beginning it follows unwillingly and springs back.
        list.Offset = Vector2.Zero;
        Finger.Down(Vector2.Zero);
        Finger.Move(new Vector2(0, -20));
        Finger.Move(new Vector2(0, -220));
        Assert.InRange(list.Beyond.Y, -120, -60);
        Finger.Up(new Vector2(0, -220));
        Step(60);
        Assert.False(list.IsMoving);
        Assert.Equal(Vector2.Zero, list.Offset);
    }

    /// <summary>Also where rows come into sight that are higher than was guessed.</summary>
    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void Each_notch_of_a_fast_wheel_counts(int notch)
    {
        for (int i = 0; i < 300; i++) _heights[i] = 20 + (i * 37 % 180);
        var list = Make("size='300 500'", "height='50' stretch='x'");
        Init(list, 300);
        list.Refill(150);
        Step(2);
        float before = Top();
        for (int i = 0; i < 10; i++)
        {
            InputFeed.Wheel(Vector2.Zero, notch);
            Step(1);
        }

        Step(40);
        Assert.Equal(-1500 * notch, Top() - before, 1f);

        float Top()
        {
            var row = list.RowAt<Label>(list.FirstRow)!.Transform;
            return Enumerable.Range(0, list.FirstRow).Sum(i => _heights[i]) + row.ToWorld(new(0, row.Rect.MaxY)).Y;
        }
    }

    [Fact]
    public void A_row_that_the_wheel_turns_away_under_the_finger_is_not_tapped()
    {
        var list = Make("size='300 500'", "height='50' stretch='x' also='Button'");
        Init(list, 100);
        Finger.Down(Vector2.Zero);
        InputFeed.Wheel(Vector2.Zero, -3);
        Step(30);
        Finger.Up(Vector2.Zero);
        Assert.Equal(-1, _tapped);
    }

    [Fact]
    public void A_list_in_a_row_of_a_list_scrolls_sideways()
    {
        LayoutLibrary.Open($"{Checkout.Root}/content/Layouts");
        var outer = LayoutLibrary.Read("""
            <List size="400 600">
              <Label height="150"><List horizontal="true" vertical="false"><Label size="100 140" /></List></Label>
            </List>
            """).Create<ListView>();
        outer.Init<Label>(50, static (row, index) =>
        {
            var inner = row.GameObject.GetInChildren<ListView>()!;
            inner.Init<Label>(20, (cell, column) => cell.Text = $"{index}/{column}");
            inner.Refill();
        });
        outer.Refill();
        var second = outer.RowAt<Label>(1)!.GameObject.GetInChildren<ListView>()!;
        Finger.Drag(new Vector2(0, 75), new Vector2(-200, 80), 0.3f);
        Step(60);
        Assert.True(second.Offset.X > 150 && outer.Offset.Y == 0);
        Assert.Equal($"1/{second.FirstRow}", second.RowAt<Label>(second.FirstRow)!.Text);
        float before = second.Offset.X;
        InputFeed.Wheel(new Vector2(0, 75), -1, isSideways: true);
        Step(60);
        Assert.Equal((before + 150, 0), (second.Offset.X, outer.Offset.Y));
        InputFeed.Wheel(new Vector2(0, 75), -2);
        Finger.Drag(new Vector2(0, 75), new Vector2(10, 280), 0.3f);
        Assert.True(outer.Offset.Y > 150);
    }

    [Fact]
    public void The_bar_of_a_list_that_opens_further_down_says_so_at_once()
    {
        Write(("list", """
            <List size="300 500"><Group part="content"><Label height="50" stretch="x" /></Group><Group part="bar" size="20 500"><Group part="thumb" stretch="y" /></Group></List>
            """));
        var list = LayoutLibrary.Load("list").Create<ListView>();
        var thumb = list.GameObject.Child(1).Child(0).Transform;
        Init(list, 100);
        list.Refill(50);
        Step(2);
        Assert.Equal(0.5f, thumb.AnchorMax.Y, 0.01f);
        list.RefillFromEnd();
        Step(2);
        Assert.Equal(0, thumb.AnchorMin.Y, 0.01f);
    }

    [Fact]
    public void A_rolling_list_allocates_nothing()
    {
        var list = Make("size='300 500'", "height='50' stretch='x'");
        list.Init<Label>(100_000, static (row, index) => row.Transform.Scale = new Vector2(index));
        list.Refill();
        list.GlideTo(new Vector2(0, 3_000_000), 60);
        Step(60);
        Assert.Equal(0, Allocation.Of(() => Step(600)));
    }

    private static float Bottom(ListView list, int index)
    {
        var row = list.RowAt<Component>(index)!.Transform;
        return row.ToWorld(row.Rect.Min).Y;
    }

    private static float Top(ListView list, int index) => Bottom(list, index) + list.RowAt<Component>(index)!.Transform.Height;

    private ListView Make(string list, string row)
    {
        Write(("list", $"<List {list}><Group part='content'><Label {row} /></Group></List>"));
        return LayoutLibrary.Load("list").Create<ListView>();
    }

    private void Init(ListView list, int count)
    {
        list.Init<Label>(count, Fill, (_, index) => _tapped = index);
        list.Refill();
    }

    private void Fill(Label row, int index)
    {
        _filled.Add(index);
        row.Text = $"{index}";
        if (_heights.TryGetValue(index, out float height)) row.Transform.Height = height;
    }
}
