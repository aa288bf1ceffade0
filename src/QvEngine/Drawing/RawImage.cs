using QvValues;

namespace QvEngine.Drawing;

/// <summary>A whole texture in its object's rectangle: films, downloaded pictures, and grounds that scroll.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture { get; set; }

    /// <summary>
    /// The part of the texture that is shown, as parts of its size from the lower left. Beyond 0..1 the picture goes on if it
    /// <see cref="Texture.Repeats"/>; changing the corner lets it scroll.
    /// </summary>
    public Rect Part { get; set; } = new(0, 0, 1, 1);

    public Blend Blend { get; set; }

    /// <inheritdoc />
    protected internal override void Draw(DrawList list)
    {
        if (Texture is null) return;

        // Whole turns of a picture that goes on make no difference, and texels below 0 mean light.
        float x = Part.X - MathF.Floor(MathF.Min(Part.X, Part.MaxX));
        float y = 1 - Part.MaxY - MathF.Floor(MathF.Min(1 - Part.MaxY, 1 - Part.Y));
        var texels = new Rect(x * Texture.Width, y * Texture.Height, Part.Width * Texture.Width, Part.Height * Texture.Height);
        list.Quad(Texture, Transform.WorldMatrix, Transform.Rect, texels, Color, Blend, Effect);
    }
}
