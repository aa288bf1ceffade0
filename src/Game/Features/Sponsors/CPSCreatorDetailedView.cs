using Game.Platform.Sponsors;
using Game.Shell;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Sponsors;

/// <summary>Somebody who makes films about the game.</summary>
public sealed class CPSCreatorDetailedView : ContentViewBase
{
    [Bind] private CreatorPicture _picture;
    [Bind] private Text _txtChannelName;
    [Bind] private Text _txtPayCode;
    [Bind] private Text _txtComment;
    [Bind] private Button _btnChannelUrl;
    [Bind] private Button _btnSupportCancel;

    private CreatorInfo? _creator;

    /// <summary>The player wants to support them no longer.</summary>
    public event Action? Cancelled;

    /// <param name="creator">Null for nobody.</param>
    public void UpdateView(CreatorInfo? creator)
    {
        _creator = creator;
        GameObject.SetActive(creator != null);
        if (creator == null) return;
        _txtChannelName.Value = creator.ChannelName ?? "";
        _txtPayCode.Value = creator.PayCode ?? "";
        _txtComment.Value = creator.Comment ?? "";
        _btnChannelUrl.GameObject.SetActive(CreatorPicture.IsOnTheWeb(creator.ChannelAddress));
        _picture.Show(creator.ImageUrl);
    }

    protected override void OnStarted()
    {
        _btnChannelUrl.Clicked += OpenChannel;
        _btnSupportCancel.Clicked += () => Cancelled?.Invoke();
    }

    private void OpenChannel()
    {
        if (_creator is { ChannelAddress: { } address } && CreatorPicture.IsOnTheWeb(address)) GameService.Instance.PlatformService.Host.OpenUrl(address);
    }
}
