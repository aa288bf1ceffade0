namespace QvEngine.Drawing;

/// <summary>A sprite that fills its object's rectangle. Without a sprite nothing is drawn.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    public Blend Blend { get; set; }

    /// <summary>Gives the object the sprite's natural size.</summary>
    public void SetNativeSize()
    {
        if (Sprite is not null) Transform.Size = Sprite.Size;
    }

    /// <inheritdoc />
    protected internal override void Draw(DrawList list)
    {
        if (Sprite is not null) list.Sprite(Sprite, Transform.WorldMatrix, Transform.Rect, Color, Blend, Effect);
    }
}
