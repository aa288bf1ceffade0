using QvEngine.Drawing;
using QvValues;
using SkiaSharp;

namespace QvEngine.Tests.Drawing;

public class EffectTests : PictureTest
{
    public static TheoryData<Effect, string> Effects => new()
    {
        { GreyEffect.Full, "4C4C4C 969696 1D1D1D FFFFFF" },
        { new TintEffect { Dark = Color.Parse("#000080") }, "FF0080 00FF80 0000FF FFFFFF" },
        { new DissolveEffect { Amount = 1 }, "4A2A5E 4A2A5E 4A2A5E 4A2A5E" },
        { new ScrollEffect(Whole) { Offset = new(0.5f, 0) }, "00FF00 FF0000 FFFFFF 0000FF" },
        { new WipeEffect { Amount = 0.5f }, "FFFFFF 4A2A5E FFFFFF 4A2A5E" },
    };

    [Theory]
    [MemberData(nameof(Effects))]
    public void Effects_change_the_picture(Effect effect, string colors)
    {
        Add("image", 0, 0, 100, 100).Effect = effect;
        Assert.Equal(colors, Look((-25, 25), (25, 25), (-25, -25), (25, -25)));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_mask_cuts_what_has_an_effect_too()
    {
        var window = Add("window", 0, 0, 60, 60);
        window.GameObject.Add<Mask>();
        Add("image", 0, 0, 100, 100, window.GameObject).Effect = GreyEffect.Full;
        Assert.Equal("4C4C4C 4A2A5E", Look((-25, 25), (-45, 45)));
    }

    [Fact]
    public void A_changed_value_is_seen_at_once()
    {
        var effect = new GreyEffect { Amount = 0 };
        Add("image", 0, 0, 100, 100).Effect = effect;
        Assert.Equal("FF0000", Look((-25, 25)));
        effect.Amount = 1;
        Assert.Equal("4C4C4C", Look((-25, 25)));
    }

    [Fact]
    public void What_is_drawn_small_is_smooth_under_an_effect_too()
    {
        using var stripes = new SKBitmap(64, 64);
        for (int x = 0; x < 64; x++)
            for (int y = 0; y < 64; y++) stripes.SetPixel(x, y, (x + 1) % 4 < 2 ? SKColors.Black : SKColors.White);
        var image = Add("small", 0, 0, 16, 16);
        image.Sprite = new("stripes", new Texture("stripes", SKImage.FromBitmap(stripes))) { Source = new Rect(0, 0, 64, 64), FullSize = new(64) };
        image.Effect = GreyEffect.Full;
        Assert.Equal("808080 808080", Look((0, 0), (3, 0)));
    }
}
