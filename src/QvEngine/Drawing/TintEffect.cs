using QvValues;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>
/// Lifts the dark parts of a picture to a colour, where a graphic's own colour can only darken the light ones. White lets a figure flash,
/// red lets it glow.
/// </summary>
public sealed class TintEffect : Effect
{
    private static readonly SKRuntimeEffect Program = Shaders.CompileFilter("""
        uniform half4 dark;
        half4 main(half4 c) { return half4(c.rgb + dark.rgb * (c.a - c.rgb), c.a); }
        """);

    private Color _dark = Color.Parse("#000000");

    /// <summary>What black becomes. Light parts change less, white not at all.</summary>
    public Color Dark
    {
        get => _dark;
        set => Set(ref _dark, value);
    }

    internal override SKColorFilter MakeFilter() =>
        Program.ToColorFilter(new SKRuntimeEffectUniforms(Program) { ["dark"] = new[] { _dark.R, _dark.G, _dark.B, _dark.A } });
}
