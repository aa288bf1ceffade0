using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>The velvet that closes before a change of scene. The same at every height, so that a strip of it can be drawn as high as the screen.</summary>
internal static class Curtains
{
    private const int Folds = 5;
    private const float Hem = 14;

    /// <summary>The left half: its golden hem is on the right.</summary>
    public static void Draw(SKCanvas c, float width, float height)
    {
        var velvet = Palette.Purple;
        float fold = (width - Hem) / Folds;
        for (int i = 0; i < Folds; i++)
        {
            using var shader = SKShader.CreateLinearGradient(
                new(i * fold, 0), new((i + 1) * fold, 0), [velvet.Shade, velvet.Light, velvet.Base, velvet.Shade, velvet.Line], [0, .24f, .46f, .8f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            c.DrawRect(i * fold, 0, fold + 1, height, paint);
        }

        using var gold = SKShader.CreateLinearGradient(
            new(width - Hem, 0), new(width, 0), [Palette.Gold.Line, Palette.Gold.Light, Palette.Gold.Base, Palette.Gold.Deep], [0, .3f, .6f, 1], SKShaderTileMode.Clamp);
        using var hem = new SKPaint { Shader = gold };
        c.DrawRect(width - Hem, 0, Hem, height, hem);
    }
}
