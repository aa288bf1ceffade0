using Game.Services.Assets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Notices;

/// <summary>A picture of a notice, as wide as the text and as high as that makes it. It has no room of its own until it is there.</summary>
public sealed class NoticeDetailImage : Component
{
    [Bind] private Image _image;

    private string _url = "";

    /// <param name="failed">Called when the picture cannot be had.</param>
    public void SetImage(string url, Action? failed = null)
    {
        if (url == _url) return;
        _url = url;
        _image.Sprite = null;
        _ = Load(url, failed);
    }

    private async Task Load(string url, Action? failed)
    {
        var picture = await UINetwork.GetSpriteAsync(url);
        // Another notice may be open by now.
        if (this == null || url != _url) return;
        if (picture == null)
        {
            _url = "";
            failed?.Invoke();
            return;
        }

        _image.Sprite = picture;
        Transform.Height = picture.Size.Y * Transform.Width / picture.Size.X;
    }
}
