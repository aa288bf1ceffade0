using System.Numerics;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>A sprite that fills its object's rectangle. Without a sprite nothing is drawn.</summary>
public class Image : Graphic
{
    private float _fillAmount = 1;

    public Sprite? Sprite { get; set; }

    public Blend Blend { get; set; }

    public ImageMode Mode { get; set; }

    /// <summary>The part that is seen, 0..1.</summary>
    public float FillAmount
    {
        get => _fillAmount;
        set => _fillAmount = Math.Clamp(value, 0, 1);
    }

    public ImageFill Fill { get; set; }

    /// <summary>Keeps the sprite's proportions: it becomes as large as the rectangle allows and stands in its middle.</summary>
    public bool KeepsAspect { get; set; }

    /// <summary>
    /// The height for which a frame was painted. In a lower place its edges become thinner with it, instead of covering what it frames.
    /// With 0 they always keep their size.
    /// </summary>
    public float FrameHeight { get; set; }

    /// <summary>Mirrored left to right.</summary>
    public bool IsFlipped { get; set; }

    /// <summary>Gives the object the sprite's natural size.</summary>
    public void SetNativeSize()
    {
        if (Sprite is not null) Transform.Size = Sprite.Size;
    }

    /// <inheritdoc />
    protected internal override void Draw(DrawList list) => Draw(list, Color, Effect);

    internal void Draw(DrawList list, Color color, Effect? effect)
    {
        if (Sprite is not { } sprite || _fillAmount <= 0) return;
        var world = Transform.WorldMatrix;
        var rect = Transform.Rect;
        if (KeepsAspect) rect = Fit(rect, sprite.FullSize);
        if (IsFlipped) world = Matrix3x2.CreateScale(-1, 1, new Vector2(rect.Center.X, 0)) * world;

        if (_fillAmount < 1 && Fill >= ImageFill.Clockwise)
            RadialFill.Draw(list, sprite, world, rect, color, _fillAmount, Fill == ImageFill.Clockwise != IsFlipped, Blend, effect);
        else if (_fillAmount < 1 || sprite.Border != default || Mode == ImageMode.Tiled)
            SpriteGrid.Draw(list, sprite, sprite.PixelsPerUnit * MathF.Max(1, FrameHeight / rect.Height), world, rect, color, Mode, Visible(rect), Blend, effect);
        else
            list.Sprite(sprite, world, rect, color, Blend, effect);
    }

    private static Rect Fit(Rect rect, Vector2 size)
    {
        float scale = MathF.Min(rect.Width / size.X, rect.Height / size.Y);
        return new Rect(rect.Center.X - (size.X * scale / 2), rect.Center.Y - (size.Y * scale / 2), size.X * scale, size.Y * scale);
    }

    private Rect Visible(Rect rect)
    {
        float width = rect.Width * _fillAmount, height = rect.Height * _fillAmount;
        var fill = !IsFlipped ? Fill : Fill switch { ImageFill.LeftToRight => ImageFill.RightToLeft, ImageFill.RightToLeft => ImageFill.LeftToRight, _ => Fill };
        return fill switch
        {
            ImageFill.LeftToRight => rect with { Width = width },
            ImageFill.RightToLeft => rect with { X = rect.MaxX - width, Width = width },
            ImageFill.BottomToTop => rect with { Height = height },
            ImageFill.TopToBottom => rect with { Y = rect.MaxY - height, Height = height },
            _ => rect,
        };
    }
}
