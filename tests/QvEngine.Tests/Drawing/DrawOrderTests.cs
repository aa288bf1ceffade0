using QvEngine.Drawing;
using QvValues;
using SkiaSharp;

namespace QvEngine.Tests.Drawing;

public class DrawOrderTests : PictureTest
{
    [Fact]
    public void A_sprite_stands_upright_in_its_rectangle()
    {
        Add("a", 100, 200, 80, 80);
        Assert.Equal("FF0000 00FF00 0000FF FFFFFF 4A2A5E", Look((80, 220), (120, 220), (80, 180), (120, 180), (141, 200)));
    }

    [Fact]
    public void Canvases_are_drawn_by_their_order_and_nested_ones_leave_the_tree()
    {
        var below = Add("below", 0, 0, 100, 100);
        var above = Add("above", 0, 0, 100, 100, below.GameObject);
        above.Color = Color.Parse("#FF0000");
        var low = new GameObject("low", above.GameObject).Add<Canvas>();
        low.SortingOrder = -1;
        Add("hidden", 0, 0, 300, 100, low.GameObject);
        Assert.Equal("FF0000 FFFFFF", Look((20, -20), (80, -20)));

        low.SortingOrder = 1;
        Assert.Equal("FFFFFF", Look((20, -20)));
        low.Enabled = false;
        Assert.Equal("FF0000 4A2A5E", Look((20, -20), (80, -20)));
    }

    [Fact]
    public void What_lies_below_a_full_ground_is_not_drawn()
    {
        Add("below", 0, 0, 100, 100);
        var ground = Add("ground", 0, 0, Screen.Width, Screen.Height);
        ground.Sprite = Sprite.White;
        ground.Color = Color.Parse("#00FF00");
        Add("above", 0, 0, 20, 20);
        using var renderer = new FrameRenderer();
        Assert.Equal((2, "00FF00"), (Steps(), Look((20, -20))));

        // As soon as something could show through or beside it, all is there again.
        ground.Color = Color.Parse("#00FF0080");
        Assert.Equal(3, Steps());
        ground.Color = Color.Parse("#00FF00");
        ground.Transform.AnchoredPosition = new(1, 0);
        Assert.Equal(3, Steps());

        int Steps()
        {
            renderer.Collect(360, 640);
            return renderer.List.Steps.Length;
        }
    }

    [Fact]
    public void Light_adds_up_and_groups_fade_all_below()
    {
        var ground = Add("ground", 0, 0, 100, 100);
        ground.Color = Color.Parse("#404040");
        var light = Add("light", 0, 0, 100, 100, ground.GameObject);
        light.Color = Color.Parse("#808080");
        light.Blend = Blend.Additive;
        Assert.Equal("C0C0C0", Look((20, -20)));

        light.GameObject.Add<CanvasGroup>().Alpha = 0.5f;
        Assert.Equal("808080", Look((20, -20)));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_still_layer_shows_its_first_picture_until_it_is_painted_anew()
    {
        var page = Add("page", 0, 100, 100, 100);
        var part = Add("part", 0, 0, 20, 20, page.GameObject);
        part.Color = Color.Parse("#000000");
        var still = page.GameObject.Add<StillLayer>();
        Assert.Equal("FF0000 000000 FFFFFF 4A2A5E", Look((-25, 125), (0, 100), (25, 75), (55, 100)));

        part.GameObject.SetActive(false);
        page.Transform.AnchoredPosition = new(0, 0);
        Assert.Equal("FF0000 000000", Look((-25, 25), (5, 0)));
        still.Repaint();
        Assert.Equal("FFFFFF", Look((5, -5)));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_window_in_memory_is_painted_only_where_something_changed()
    {
        Add("still", 0, 400, 100, 100);
        var moving = Add("moving", 0, -400, 100, 100);
        Add("grey", 0, 200, 100, 100).Effect = GreyEffect.Full;
        var growing = Add("growing", 0, 0, 100, 100);
        growing.Effect = GreyEffect.Full;
        using var surface = SKSurface.Create(new SKImageInfo(720, 1280, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var renderer = new FrameRenderer();
        renderer.Draw(surface, 720, 1280);

        // What is not painted anew stays black. The largest of those that share an effect decides how sharp all are.
        surface.Canvas.Clear(SKColors.Black);
        moving.Transform.AnchoredPosition = new(0, -460);
        growing.Transform.Size = new(110);
        renderer.Collect(720, 1280);
        renderer.Replay(surface, showsLast: true);
        using var pixels = surface.PeekPixels();
        Assert.Equal([SKColors.Black, new(0x4C, 0x4C, 0x4C), renderer.EdgeColor, SKColors.Red], new[] { 220, 420, 1000, 1080 }.Select(y => pixels.GetPixelColor(340, y)));
    }
}
