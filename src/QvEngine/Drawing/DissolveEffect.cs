using QvValues;
using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Lets a picture crumble away in spots with a glowing edge.</summary>
public sealed class DissolveEffect : Effect
{
    private static readonly SKRuntimeEffect Program = Shaders.Compile("""
        uniform shader picture;
        uniform half4 edge;
        uniform float amount;
        uniform float size;
        float random(float2 p) { return fract(sin(dot(p, float2(12.9898, 78.233))) * 43758.5453); }
        float spots(float2 p) {
            float2 cell = floor(p);
            float2 t = smoothstep(0, 1, p - cell);
            return mix(mix(random(cell), random(cell + float2(1, 0)), t.x), mix(random(cell + float2(0, 1)), random(cell + float2(1, 1)), t.x), t.y);
        }
        half4 main(float2 p) {
            half4 c = picture.eval(p);
            float left = spots(p / size) * 0.7 + spots(p / size * 2.7) * 0.3 - amount * 1.1 + 0.1;
            half rim = half(1 - smoothstep(0, 0.1, left)) * edge.a * half(step(0.0001, amount));
            return half4(mix(c.rgb, edge.rgb * c.a, rim), c.a) * half(smoothstep(-0.02, 0.02, left));
        }
        """);

    /// <summary>In pixels of the picture.</summary>
    private const float SpotSize = 24;

    private float _amount;
    private Color _edge = Color.Parse("#FFD02E");

    /// <summary>0 shows all, 1 nothing.</summary>
    public float Amount
    {
        get => _amount;
        set => Set(ref _amount, value);
    }

    /// <summary>Colour of the edge where the picture is about to go.</summary>
    public Color Edge
    {
        get => _edge;
        set => Set(ref _edge, value);
    }

    internal override SKShader Shade(SKShader picture, Texture texture) => Shaders.Wrap(Program, picture, new SKRuntimeEffectUniforms(Program)
    {
        ["edge"] = new[] { _edge.R, _edge.G, _edge.B, _edge.A },
        ["amount"] = _amount,
        ["size"] = SpotSize,
    });
}
