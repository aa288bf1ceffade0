using Game.Services.Sounds;
using Game.Shell;
using Game.Ui.Pages;

namespace Game.Lobby;

/// <summary>The menus around a place of the lobby, which is seen as long as they are.</summary>
public abstract class PlacePage : Page<PlaceContent>
{
    protected abstract string Music { get; }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        SoundManager.Play_BGM(Music);
        if (_content != null) _content.OnEnablePage(true);
    }

    protected override void GoBack()
    {
        if (_content != null) _content.OnCampaign();
    }

    protected override void OnShown()
    {
        if (_content != null) GameService.Instance.SceneController.LobbyScene!.OpenPopupsOnPurpose();
    }

    protected override void OnHidden()
    {
        if (_content != null) _content.OnEnablePage(false);
    }
}
