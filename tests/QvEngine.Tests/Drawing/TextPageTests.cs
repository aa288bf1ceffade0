using QvEngine.Drawing;
using SkiaSharp;

namespace QvEngine.Tests.Drawing;

public sealed class TextPageTests : EngineTest
{
    /// <summary>As the rows of a list do while it scrolls.</summary>
    [Fact]
    public void Texts_that_come_and_go_allocate_nothing_and_keep_their_own_pictures()
    {
        using var renderer = new FrameRenderer();
        Text[] texts = [Add("Lantern", 24, 100), Add("Wick", 60, 0), Add("Glim", 24, -100)];
        using var before = Snapshot.Take();

        void Blink()
        {
            for (int i = 0; i < 12; i++)
            {
                texts[i % 3].GameObject.SetActive(!texts[i % 3].GameObject.ActiveSelf);
                renderer.Collect(720, 1280);
            }
        }

        Blink();
        Assert.Equal(0, Allocation.Of(Blink));
        using var after = new SKBitmap(before.Info);
        using (var surface = SKSurface.Create(after.Info, after.GetPixels())) renderer.Draw(surface, 720, 1280);
        Assert.True(before.GetPixelSpan().SequenceEqual(after.GetPixelSpan()));
    }

    /// <summary>As a field moves it whose player writes on and on.</summary>
    [Fact]
    public void A_line_that_is_longer_than_a_page_can_be_seen_up_to_its_end()
    {
        var text = Add(new string('H', 300), 24, 0);
        (text.Wraps, text.Align) = (false, TextAlign.Left);
        float width = text.PreferredWidth;
        Assert.True(width > 4000);
        int atStart = CountInk();
        for (float moved = 500; moved < width - 560; moved += 500)
        {
            text.Transform.AnchoredPosition = new(-moved, 0);
            Assert.InRange(CountInk(), atStart, atStart * 2);
        }

        text.Transform.AnchoredPosition = new(400 - width, 0);
        Assert.InRange(CountInk(), atStart * 0.95, atStart * 1.05);
    }

    private static int CountInk()
    {
        using var picture = Snapshot.Take();
        var paper = picture.GetPixel(0, 0);
        return picture.Pixels.Count(pixel => pixel != paper);
    }

    private static Text Add(string value, float size, float y)
    {
        var text = new GameObject(value).Add<Text>();
        (text.Value, text.Size) = (value, size);
        text.Transform.Size = new(400, 90);
        text.Transform.AnchoredPosition = new(0, y);
        return text;
    }
}
