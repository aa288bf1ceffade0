using QvEngine;
using QvEngine.Drawing;

namespace Game.Ui.Widgets;

/// <summary>Shows one sprite after another on the image of the same object, whatever the speed of the game. A gap in the row ends it.</summary>
public sealed class Comp_ImageAnimation : Component
{
    private Image? _image;
    private int _curFrame;
    private double _lastTime;

    /// <summary>Seconds from one picture to the next.</summary>
    public float FrameGap { get; set; } = 0.25f;

    /// <summary>Whether the object takes the size of each picture.</summary>
    public bool AutoNativeSize { get; set; }

    public Sprite?[] Sprites { get; set; } = [];

    private int SpriteCount => Array.IndexOf(Sprites, null) is var end and >= 0 ? end : Sprites.Length;

    /// <summary>Lets an image play these sprites.</summary>
    public static Comp_ImageAnimation Begin(Image image, Sprite?[] sprites, float frameGap = 0.25f, bool nativeSize = false)
    {
        var animation = image.GameObject.GetOrAdd<Comp_ImageAnimation>();
        animation.SetSprites(sprites, frameGap, nativeSize);
        return animation;
    }

    public void SetSprites(Sprite?[] sprites, float frameGap, bool nativeSize)
    {
        (Sprites, FrameGap, AutoNativeSize) = ([.. sprites], frameGap, nativeSize);
        Show(0);
    }

    protected override void OnCreated()
    {
        _image = Get<Image>();
        Show(0);
    }

    protected override void OnFrame()
    {
        int count = SpriteCount;
        if (count == 0 || Time.UnscaledNow - _lastTime <= FrameGap) return;
        _lastTime = Time.UnscaledNow;
        Show(_curFrame = (_curFrame + 1) % count);
    }

    private void Show(int frame)
    {
        if (_image == null || frame >= SpriteCount) return;
        _image.Sprite = Sprites[frame];
        if (AutoNativeSize) _image.SetNativeSize();
    }
}
