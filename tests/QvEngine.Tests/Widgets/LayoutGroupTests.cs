using System.Numerics;
using QvEngine.Drawing;
using QvEngine.Tests.Layouts;
using QvEngine.Widgets;

namespace QvEngine.Tests.Widgets;

public class LayoutGroupTests : LayoutTest
{
    [Theory]
    [InlineData("", "5,-5 25,-5 105,-5")]                                                       // upper left corners: x, y
    [InlineData("align='center'", "25,-45 45,-45 125,-45")]
    [InlineData("align='bottomRight' padding='0' spacing='0'", "70,-90 80,-90 150,-90")]
    public void A_row_places_its_visible_children(string attributes, string corners)
    {
        string row = attributes.Contains("padding") ? attributes : $"{attributes} padding='5' spacing='10'";
        var group = Make($"""
            <Row size="200 100" {row}>
              <Group size="10 10" />
              <Group size="50 10" active="false" />
              <Group size="70 10" pivot="left" />
              <Group size="50 10" standsFree="true" />
              <Group size="50 10" />
            </Row>
            """);
        Step(1);
        Assert.Equal(corners, Corners(group, 0, 2, 4));

        group.Child(1).SetActive(true);
        Step(1);
        Assert.NotEqual(corners, Corners(group, 0, 2, 4));
    }

    [Fact]
    public void Flexible_children_share_what_is_left()
    {
        var column = Make("""
            <Column size="100 190" spacing="10" fillsAcross="true">
              <Group size="10 30" /><Group flex="1" minHeight="20" /><Group flex="2" />
            </Column>
            """);
        LayoutPass.Run(column);
        Assert.Equal([30, 60, 80], Heights(column));                                            // 190 - 30 - 20 - 20 are shared 1 : 2
        Assert.All(Enumerable.Range(0, 3), i => Assert.Equal(100, column.Child(i).Transform.Width));
    }

    [Fact]
    public void A_bubble_grows_with_its_text_and_pushes_the_next_one_down()
    {
        var chat = Make("""
            <Column size="300 500" fit="height" spacing="5">
              <Column fit="both" padding="10"><Words name="first" length="100" fit="both" maxWidth="200" /></Column>
              <Column fit="both" padding="10"><Words name="second" length="30" fit="both" maxWidth="200" /></Column>
            </Column>
            """);
        Step(1);
        Assert.Equal([30, 30], Heights(chat));
        Assert.Equal((120, 65), (chat.Child(0).Transform.Width, chat.Transform.Height));

        chat.GetInChildren<Words>()!.Length = 450;                                              // three lines of at most 200
        Step(1);
        Assert.Equal([50, 30], Heights(chat));
        Assert.Equal((220, 85), (chat.Child(0).Transform.Width, chat.Transform.Height));
        Assert.Equal("0,0 0,-55", Corners(chat, 0, 1));
    }

    [Theory]
    [InlineData("columns='3'", 0, 0, 0, -120)]
    [InlineData("columns='3' align='top' alignsLastLine='true'", 30, 0, 140, -120)]             // the single last one stands in the middle
    [InlineData("columns='3' startCorner='bottomRight'", 220, -120, 220, 0)]
    [InlineData("rows='3'", 0, 0, 220, 0)]
    [InlineData("", 0, 0, 220, -60)]                                                            // four fit the width
    public void A_grid_fills_line_by_line(string attributes, float firstX, float firstY, float lastX, float lastY)
    {
        var grid = Make($"""
            <Grid size="{(attributes.Contains("top") ? 380 : attributes.Length == 0 ? 430 : 320)} 170" cellSize="100 50" spacing="10" {attributes}>
              <Group /><Group /><Group /><Group /><Group /><Group /><Group />
            </Grid>
            """);
        Step(1);
        Assert.Equal($"{firstX},{firstY} {lastX},{lastY}", Corners(grid, 0, 6));
    }

    [Fact]
    public void What_changed_after_the_layout_is_laid_out_before_it_is_drawn()
    {
        var column = Make("<Column size='100 200'><Group size='10 30' /><Group size='10 30' /></Column>");
        Step(1);
        column.Child(0).Transform.Height = 50;
        Snapshot.Take(0.1f).Dispose();
        Assert.Equal("0,0 0,-50", Corners(column, 0, 1));
    }

    [Fact]
    public void Settled_groups_cost_nothing_but_a_look()
    {
        var page = Make("<Column size='700 1200' />");
        for (int i = 0; i < 100; i++)
            for (int j = 0; j < 5; j++) new GameObject("cell", j == 0 ? new GameObject("row", page).Add<Row>().GameObject : page.Child(i));
        Step(2);
        Assert.Equal(0, Allocation.Of(() => Step(600)));
    }

    private static float[] Heights(GameObject group) => [.. group.Children.ToArray().Select(static child => child.Transform.Height)];

    private static string Corners(GameObject group, params int[] children)
    {
        var corner = new Vector2(group.Transform.Rect.X, group.Transform.Rect.MaxY);
        return string.Join(' ', children.Select(i =>
        {
            var child = group.Child(i).Transform;
            var at = child.LocalPosition + new Vector2(child.Rect.X, child.Rect.MaxY) - corner;
            return $"{MathF.Round(at.X)},{MathF.Round(at.Y)}";
        }));
    }

    private GameObject Make(string xml)
    {
        Write(("page", xml));
        return QvEngine.Layouts.LayoutLibrary.Load("page").Create();
    }
}
