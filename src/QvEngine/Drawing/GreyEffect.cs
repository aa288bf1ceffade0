using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Takes the colours away: for what is locked, used up or defeated.</summary>
public sealed class GreyEffect : Effect
{
    private static readonly SKRuntimeEffect Program = Shaders.CompileFilter("""
        uniform half amount;
        half4 main(half4 c) { return half4(mix(c.rgb, half3(dot(c.rgb, half3(0.299, 0.587, 0.114))), amount), c.a); }
        """);

    private float _amount = 1;

    /// <summary>Wholly grey. Share it, so that all grey things go out together.</summary>
    public static GreyEffect Full { get; } = new();

    /// <summary>0 keeps the colours, 1 takes them all.</summary>
    public float Amount
    {
        get => _amount;
        set => Set(ref _amount, value);
    }

    internal override SKColorFilter MakeFilter() => Program.ToColorFilter(new SKRuntimeEffectUniforms(Program) { ["amount"] = _amount });
}
