using Game.Services;
using Game.Services.Assets;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>A picture that comes from an address. The same address is loaded once, also when it cannot be had.</summary>
public sealed class WebPicture : Component
{
    private const float FadeSeconds = 0.15f;

    [Bind] private Image _picture;

    private string _url = "";

    /// <summary>Whether the picture keeps the size that it has there.</summary>
    public bool KeepsOwnSize { get; set; }

    /// <summary>Completes when the picture is there, or when it is known that it cannot be had.</summary>
    [NotInLayout]
    public Task Loading { get; private set; } = Task.CompletedTask;

    /// <summary>Shows nothing until the picture is there.</summary>
    public void Show(string? url)
    {
        url ??= "";
        if (url == _url) return;
        _url = url;
        _picture.Sprite = null;
        Loading = url.Length > 0 ? Load(url) : Task.CompletedTask;
    }

    private async Task Load(string url)
    {
        var sprite = await UINetwork.GetSpriteAsync(url);
        // The row may be gone by now, or show another one.
        if (this == null || _url != url) return;
        _picture.Sprite = sprite;
        if (KeepsOwnSize) _picture.SetNativeSize();
        Util.SetAlpha(_picture, 0);
        _ = _picture.FadeTo(1, FadeSeconds);
    }
}
