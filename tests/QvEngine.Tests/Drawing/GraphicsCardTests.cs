using QvEngine.Drawing;
using QvValues;
using SkiaSharp;

namespace QvEngine.Tests.Drawing;

public class GraphicsCardTests : PictureTest
{
    [Fact]
    public void OpenGL_and_memory_draw_the_same_picture()
    {
        var window = Add("window", -100, 200, 300, 300);
        window.GameObject.Add<Mask>().UsesShape = true;
        Add("turned", 20, 30, 200, 100, window.GameObject).Transform.Rotation = 30;
        Add("small", 200, 300, 20, 20);
        Add("grey", 200, 200, 90, 90).Effect = GreyEffect.Full;
        Add("belt", -149, 499, 400, 200).Effect = new ScrollEffect(Whole) { Offset = new(0.3f, 0.3f) };
        var light = Add("light", 0, 200, 100, 100);
        (light.Blend, light.Color) = (Blend.Additive, new Color(0.5f, 0.4f, 0.3f, 0.5f));
        var cover = Add("cover", 0, -200, 400, 200);
        cover.GameObject.Add<CutOut>().Holes.Add(Add("hole", 30, -200, 50, 50));
        var text = new GameObject("text").Add<Text>();
        (text.Value, text.Size, text.Material) = ("Boulder King", 40, TextMaterial.Rim(Color.Parse("#7E0F3C")));
        text.Transform.AnchoredPosition = new(0, -400);
        text.Transform.Size = new(400, 60);

        // Of a single pixel there are no smaller copies.
        using var dot = SKImage.Create(new SKImageInfo(1, 1));
        new GameObject("dot").Add<RawImage>().Texture = new Texture("dot", dot);

        using var gl = OffscreenGl.TryCreate();
        Assert.NotNull(gl);
        using var renderer = new FrameRenderer(gl.Context);
        using var surface = gl.MakeSurface(720, 1280);
        using var memory = Snapshot.Take();
        using var card = new SKBitmap(memory.Info);
        for (int frame = 0; frame < 2; frame++) renderer.Draw(surface, 720, 1280);
        Assert.True(surface.ReadPixels(card.Info, card.GetPixels(), card.RowBytes, 0, 0));

        // Edges may be rounded to the neighbouring pixel.
        int different = 0;
        for (int y = 0; y < card.Height; y++)
            for (int x = 0; x < card.Width; x++)
            {
                SKColor a = memory.GetPixel(x, y), b = card.GetPixel(x, y);
                if (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) > 24) different++;
            }

        Assert.InRange(different, 0, 600);
        Assert.Empty(Errors);
    }
}
