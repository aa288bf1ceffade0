using System.Numerics;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>A named piece of a texture. All lengths are in the texture's pixels, y downwards, unless they say units.</summary>
public sealed record Sprite(string Name, Texture Texture)
{
    /// <summary>A plain white area: for covers, lines and everything that is only colour.</summary>
    public static Sprite White { get; } = new("white", Texture.White) { Source = new Rect(1, 1, 6, 6), FullSize = new Vector2(6) };

    /// <summary>A whole picture as a sprite.</summary>
    public static Sprite Of(Texture picture) =>
        new(picture.Name, picture) { Source = new Rect(0, 0, picture.Width, picture.Height), FullSize = new Vector2(picture.Width, picture.Height) };

    /// <summary>The painted part, without the empty rim that was cut off.</summary>
    public required Rect Source { get; init; }

    /// <summary>Size before the rim was cut off.</summary>
    public required Vector2 FullSize { get; init; }

    /// <summary>Where the painted part begins in the full picture, from the upper left.</summary>
    public Vector2 Offset { get; init; }

    /// <summary>Left, top, right and bottom borders that keep their size when the sprite is drawn sliced.</summary>
    public Vector4 Border { get; init; }

    /// <summary>The point that is put at an object's place, 0..1 from the lower left.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>Pixels for one unit of the screen.</summary>
    public float PixelsPerUnit { get; init; } = 2;

    /// <summary>The natural size on the screen in units.</summary>
    public Vector2 Size => FullSize / PixelsPerUnit;

    /// <summary>Where the painted part lies when the full picture fills a rectangle.</summary>
    internal Rect PaintedPart(Rect rect)
    {
        var scale = rect.Size / FullSize;
        return new Rect(rect.X + (Offset.X * scale.X), rect.MaxY - ((Offset.Y + Source.Height) * scale.Y), Source.Width * scale.X, Source.Height * scale.Y);
    }
}
