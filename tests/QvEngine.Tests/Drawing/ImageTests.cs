using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Tests.Drawing;

public class ImageTests : PictureTest
{
    private const string Nothing = "4A2A5E";

    [Theory]
    [InlineData(ImageFill.LeftToRight, "FF0000 4A2A5E 0000FF 4A2A5E")]
    [InlineData(ImageFill.RightToLeft, "4A2A5E 00FF00 4A2A5E FFFFFF")]
    [InlineData(ImageFill.BottomToTop, "4A2A5E 4A2A5E 0000FF FFFFFF")]
    [InlineData(ImageFill.TopToBottom, "FF0000 00FF00 4A2A5E 4A2A5E")]
    [InlineData(ImageFill.Clockwise, "4A2A5E 00FF00 4A2A5E FFFFFF")]
    [InlineData(ImageFill.CounterClockwise, "FF0000 4A2A5E 0000FF 4A2A5E")]
    public void Half_an_image_appears_from_its_side(ImageFill fill, string colors)
    {
        var image = Add("image", 0, 0, 100, 100);
        image.Fill = fill;
        image.FillAmount = 0.5f;
        Assert.Equal(colors, Look((-25, 25), (25, 25), (-25, -25), (25, -25)));
    }

    [Fact]
    public void Borders_keep_their_size_and_the_middle_is_stretched_or_repeated()
    {
        var image = Add("image", 0, 0, 300, 100);
        image.Sprite = Whole with { Border = new(16, 16, 16, 16), PixelsPerUnit = 1 };
        Assert.Equal("FF0000 FF0000 00FF00 00FF00", Look((-140, 40), (-70, 40), (70, 40), (140, 40)));

        // The middle of 32 pixels changes its colour every 16 units.
        image.Mode = ImageMode.Tiled;
        Assert.Equal("FF0000 00FF00 FF0000 00FF00", Look((-130, 40), (-110, 40), (-94, 40), (-78, 40)));
    }

    [Fact]
    public void A_scaled_picture_blends_what_lies_around_each_point()
    {
        using var scaled = Quarters.Scaled(4, 4);
        Add("image", 0, 0, 400, 400).Sprite = new("scaled", scaled) { Source = new(0, 0, 4, 4), FullSize = new(4) };
        Assert.Matches("^FF0000 (7F7F7F|808080)$", Look((-150, 150), (50, -50)));
    }

    [Fact]
    public void A_squeezed_middle_shows_nothing_of_the_picture_s_surroundings()
    {
        var image = Add("image", 0, 0, 300, 12);
        image.Sprite = Whole with { Source = new(0, 0, 64, 32), FullSize = new(64, 32), Border = new(4, 4, 4, 4), PixelsPerUnit = 1 };
        Assert.Equal("FF0000 FF0000 FF0000 00FF00", Look((-100, 4), (-100, 0.5f), (-100, -1.5f), (100, -1.5f)));
    }

    [Fact]
    public void Masks_cut_what_is_below_them()
    {
        var window = Add("window", 0, 0, 100, 100);
        window.Enabled = false;
        window.GameObject.Add<Mask>();
        var inside = Add("inside", 50, 0, 200, 200, window.GameObject);
        inside.Sprite = Sprite.White;
        inside.Color = Color.Parse("#FF0000");
        Assert.Equal($"{Nothing} FF0000 {Nothing} {Nothing}", Look((-55, 40), (-45, 40), (45, 55), (55, 40)));

        inside.Transform.Rotation = 10;
        Assert.Equal($"FF0000 {Nothing}", Look((-30, 30), (55, 40)));

        window.Transform.Rotation = 45;
        Assert.Equal($"FF0000 {Nothing} {Nothing}", Look((0, 60), (45, 45), (0, 75)));

        // Only half of the shape is painted.
        window.Transform.Rotation = 0;
        window.Sprite = Whole with { Source = new Rect(0, 0, 32, 64) };
        window.Get<Mask>()!.UsesShape = true;
        Assert.Equal($"FF0000 {Nothing}", Look((-30, 30), (30, 30)));
    }

    [Fact]
    public void A_cover_is_left_open_where_its_holes_are()
    {
        Add("ground", 0, 0, 200, 200);
        var cover = Add("cover", 0, 0, 200, 200);
        cover.Color = Color.Parse("#000000");
        var hole = Add("hole", 50, 50, 40, 40);
        hole.Enabled = false;
        cover.GameObject.Add<CutOut>().Holes.Add(hole);
        Assert.Equal("000000 00FF00", Look((-50, 50), (50, 50)));
        Assert.Empty(Errors);
    }
}
