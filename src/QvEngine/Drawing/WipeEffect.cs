using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>
/// Takes a picture as a map for a transition: its dark parts are covered first, its light parts last, in the graphic's own colour. So one
/// picture of a star, of clouds or of a spiral makes a whole change of scenes.
/// </summary>
public sealed class WipeEffect : Effect
{
    private static readonly SKRuntimeEffect Program = Shaders.Compile("""
        uniform shader picture;
        uniform float amount;
        uniform float softness;
        half4 main(float2 p) {
            float light = dot(picture.eval(p).rgb, half3(0.299, 0.587, 0.114));
            return half4(half(1 - smoothstep(amount * (1 + softness) - softness, amount * (1 + softness), light + 0.0001)));
        }
        """);

    private float _amount;
    private float _softness = 0.1f;

    /// <summary>0 covers nothing, 1 all.</summary>
    public float Amount
    {
        get => _amount;
        set => Set(ref _amount, value);
    }

    /// <summary>Width of the edge as a part of the way from dark to light.</summary>
    public float Softness
    {
        get => _softness;
        set => Set(ref _softness, MathF.Max(value, 0.001f));
    }

    internal override SKShader Shade(SKShader picture, Texture texture) =>
        Shaders.Wrap(Program, picture, new SKRuntimeEffectUniforms(Program) { ["amount"] = _amount, ["softness"] = _softness });
}
