/*
 * Builds a fixed load for drawing and moves it on frame by frame. The constructor paints one
 * atlas, cuts the ground and all sprites from it, and keeps the transforms and texts in arrays,
 * which Advance then changes in place. Both random generators have fixed seeds, so each run builds
 * the same scene, as long as the order of the draws stays.
 */
using System.Numerics;
using QvEngine;
using QvEngine.Drawing;
using QvValues;
using SkiaSharp;

namespace Bench;

/// <summary>A heavy battle: 1,500 turning, tinted sprites of one atlas, a tenth of them light, and 120 outlined texts of which 20 change every frame.</summary>
internal sealed class BattleScene
{
    /// <summary>After so many frames the texts show the same numbers again.</summary>
    public const int RoundFrames = 1000;

    private const int SpriteCount = 1500;
    private const int TextCount = 120;
    private const int ChangingTexts = 20;
    private const int ToySize = 144;

    private readonly Transform[] _sprites = new Transform[SpriteCount];
    private readonly Text[] _texts = new Text[TextCount];
    private readonly string[] _numbers = new string[RoundFrames];
    private int _frame;

    public BattleScene()
    {
        FrameLoop.Reset();
        var random = new Random(1);
        var toys = PaintToys();
        var ground = new GameObject("ground").Add<Image>();
        ground.Sprite = new Sprite("ground", toys) { Source = new Rect(20, 20, 80, 80), FullSize = new(80) };
        ground.Transform.Size = Screen.Size;
        for (int i = 0; i < SpriteCount; i++)
        {
            var image = new GameObject("sprite").Add<Image>();
            // Cells are 146 apart and 144 wide, which leaves a pixel free on each side. The last
            // column spans 1899 to 2043, inside the 2048 of the atlas. PaintToys must keep the
            // same grid.
            var place = new Rect((random.Next(14) * 146) + 1, (random.Next(14) * 146) + 1, ToySize, ToySize);
            image.Sprite = new Sprite("toy", toys) { Source = place, FullSize = new(ToySize) };
            image.Color = new Color(random.NextSingle(), random.NextSingle(), random.NextSingle(), 0.5f);
            // Light sprites are spread among the others, at 0, 10, 20 and so on, not grouped.
            image.Blend = i % 10 == 0 ? Blend.Additive : Blend.Normal;
            image.SetNativeSize();
            _sprites[i] = image.Transform;
            _sprites[i].AnchoredPosition = RandomPlace(random);
        }

        // Made beforehand, "-100" to "-1099", so that Advance builds no strings.
        for (int i = 0; i < _numbers.Length; i++) _numbers[i] = $"-{i + 100}";
        for (int i = 0; i < TextCount; i++)
        {
            // Every third text starts with the name, but Advance turns those among the first 20
            // into numbers.
            var text = _texts[i] = new GameObject("text").Add<Text>();
            (text.Value, text.Size, text.Color, text.Material) = (i % 3 == 0 ? "Boulder King" : _numbers[i], 28, Color.White, TextMaterial.Rim(Color.Parse("#7E0F3C")));
            text.Transform.Size = new Vector2(240, 40);
            text.Transform.AnchoredPosition = RandomPlace(random);
        }
    }

    /// <summary>All sprites turn, and some texts show another number.</summary>
    public void Advance()
    {
        _frame++;
        for (int i = 0; i < SpriteCount; i++) _sprites[i].Rotation = (i * 7) + _frame;
        // Steps of 37 keep the 20 numbers of a frame apart, as 19 * 37 = 703 is below 1000. In
        // frame 300 the last one takes (300 + 703) % 1000 = 3, "-103".
        for (int i = 0; i < ChangingTexts; i++) _texts[i].Value = _numbers[(_frame + (i * 37)) % _numbers.Length];
    }

    private static Vector2 RandomPlace(Random random) => new((random.NextSingle() - 0.5f) * Screen.Width, (random.NextSingle() - 0.5f) * Screen.Height);

    private static Texture PaintToys()
    {
        var random = new Random(2);
        using var surface = SKSurface.Create(new SKImageInfo(2048, 2048));
        using var paint = new SKPaint { IsAntialias = true };
        for (int i = 0; i < 14 * 14; i++)
        {
            // The centre of a cell: toy 15 is in column 1, row 1, at 219, 219. Its radius of 70
            // stays within the 147 to 291 that a sprite cuts out.
            float x = (i % 14 * 146) + 73, y = (i / 14 * 146) + 73;
            paint.Color = SKColor.FromHsl(random.Next(360), 80, 60);
            surface.Canvas.DrawCircle(x, y, 70, paint);
            paint.Color = SKColors.White;
            surface.Canvas.DrawCircle(x, y, 30, paint);
        }

        return new Texture("toys", surface.Snapshot());
    }
}
