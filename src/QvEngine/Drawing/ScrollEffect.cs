using System.Numerics;
using QvValues;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Moves a sprite's picture within its own frame; what leaves on one side comes back on the other: running water, belts, shine.</summary>
public sealed class ScrollEffect(Sprite sprite) : Effect
{
    private static readonly SKRuntimeEffect Program = Shaders.Compile("""
        uniform shader picture;
        uniform float4 frame;
        uniform float2 offset;
        half4 main(float2 p) { return picture.eval(frame.xy + mod(p - frame.xy + offset, frame.zw)); }
        """);

    private readonly Rect _frame = sprite.Source;
    private Vector2 _offset;

    /// <summary>How far the picture has moved to the right and upwards, as parts of its size.</summary>
    public Vector2 Offset
    {
        get => _offset;
        set => Set(ref _offset, value);
    }

    internal override bool HasSeams => true;

    internal override SKShader Shade(SKShader picture, Texture texture) => Shaders.Wrap(Program, picture, new SKRuntimeEffectUniforms(Program)
    {
        ["frame"] = new[] { _frame.X, _frame.Y, _frame.Width, _frame.Height },
        ["offset"] = new[] { -_offset.X * _frame.Width, _offset.Y * _frame.Height },
    });
}
