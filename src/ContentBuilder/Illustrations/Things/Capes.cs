using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>The capes that awakened heroes get: they hang from the shoulders of whatever pose there is.</summary>
internal static class Capes
{
    private const int Waves = 5;

    /// <summary>Behind the whole figure.</summary>
    /// <param name="color">Its cloth.</param>
    /// <param name="hem">Its border.</param>
    /// <param name="left">Where its hem begins.</param>
    /// <param name="right">Where its hem ends.</param>
    /// <param name="low">How far it hangs, as a place on the picture.</param>
    /// <param name="lift">How much higher the wind holds its left end.</param>
    public static Action<Stage> Of(string color, string hem, float left, float right, float low, float lift = 60) => s =>
    {
        SKPoint from = s.Body.At(-42, 8), to = s.Body.At(42, 8), top = new((from.X + to.X) / 2, from.Y);
        s.Swing("mantle", "chest", top, new((left + right) / 2, low - (lift * .5f)), c =>
        {
            using var cape = new SKPathBuilder();
            cape.MoveTo(from);
            cape.CubicTo(from.X - 34, from.Y + 50, left + ((from.X - left) * .3f), low - lift - 90, left, low - lift);
            for (int i = 1; i <= Waves; i++)
            {
                SKPoint next = Hem((float)i / Waves), middle = Hem((i - .5f) / Waves);
                cape.QuadTo(middle.X, middle.Y + (i % 2 == 0 ? 26 : -10), next.X, next.Y);
            }

            cape.CubicTo(right - ((right - to.X) * .3f), low - 110, to.X + 34, to.Y + 60, to.X, to.Y);
            cape.Close();
            using var outline = cape.Detach();
            Drape.Paint(c, Tone.Of(color), outline, [.. Enumerable.Range(0, Waves).Select(i =>
            {
                SKPoint end = Hem((i + .5f) / Waves), start = new(from.X + ((to.X - from.X) * (i + .5f) / Waves), from.Y + 20);
                return new[] { start.X, start.Y, (start.X * .45f) + (end.X * .55f), (start.Y * .5f) + (end.Y * .5f), end.X, end.Y - 8 };
            })], hem);
        });

        SKPoint Hem(float way) => new(left + ((right - left) * way), low - (lift * (1 - way) * (1 - way)));
    };
}
