using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Sponsors;

/// <summary>What a creator shows of themselves. Until it has come, and when it does not, one sees what lies below.</summary>
public sealed class CreatorPicture : Component
{
    [Bind] private Image _imgIcon;

    private string? _address;

    public static bool IsOnTheWeb(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp);

    public void Show(string? address)
    {
        _address = address;
        _imgIcon.GameObject.SetActive(false);
        if (IsOnTheWeb(address)) _ = Load(address!);
    }

    private async Task Load(string address)
    {
        var picture = await GameService.Instance.UITextureDownload.LoadSprite(address, false, null);
        if (this == null || picture == null || _address != address) return;
        _imgIcon.Sprite = picture;
        _imgIcon.GameObject.SetActive(true);
    }
}
