using QvValues;

namespace QvEngine.Drawing;

/// <summary>The rim and the shadow of letters. Texts on pictures have both, texts on quiet panels neither.</summary>
public sealed record TextMaterial
{
    /// <summary>Materials that a text can name in a tag: &lt;material=name&gt;.</summary>
    public static Dictionary<string, TextMaterial> Named { get; } = new(StringComparer.OrdinalIgnoreCase);

    public Color Outline { get; init; } = Color.Clear;

    /// <summary>In units; 0 takes a width that suits the size.</summary>
    public float OutlineWidth { get; init; }

    /// <summary>A clear shadow is none.</summary>
    public Color Shadow { get; init; } = Color.Clear;

    /// <summary>How far the shadow falls downwards, in units; 0 takes what suits the size.</summary>
    public float ShadowDepth { get; init; }

    /// <summary>The rim of a title: its colour all round and, fainter, below.</summary>
    public static TextMaterial Rim(Color color, float width = 0) => new() { Outline = color, OutlineWidth = width, Shadow = color.WithAlpha(color.A * 0.55f) };
}
