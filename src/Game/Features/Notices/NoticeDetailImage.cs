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

    public void SetImage(string url)
    {
        if (url == _url) return;
        _url = url;
        _image.Sprite = null;
        _ = Load(url);
    }

    private async Task Load(string url)
    {
        var picture = await UINetwork.GetSpriteAsync(url);
        // Another notice may be open by now.
        if (this == null || url != _url || picture == null) return;
        _image.Sprite = picture;
        Transform.Height = picture.Size.Y * Transform.Width / picture.Size.X;
    }
}
