using QvValues;

namespace QvEngine.Drawing.Lettering;

/// <summary>All that decides how placed letters are painted.</summary>
internal readonly record struct TextLook(float Size, Color Top, Color Bottom, TextMaterial? Material)
{
    /// <summary>A rim that suits the size: strong enough on any picture.</summary>
    public static float RimWidth(TextMaterial material, float size) =>
        material.Outline.A <= 0 ? 0 : material.OutlineWidth > 0 ? material.OutlineWidth : MathF.Max(2.2f, size * 0.13f);

    public static float ShadowDepth(TextMaterial material, float size) =>
        material.Shadow.A <= 0 ? 0 : material.ShadowDepth > 0 ? material.ShadowDepth : (size * 0.085f) + 1;
}
