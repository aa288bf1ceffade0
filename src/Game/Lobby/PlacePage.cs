using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;

namespace Game.Lobby;

/// <summary>The menus around a place of the lobby, which is seen as long as they are.</summary>
public abstract class PlacePage : Page
{
    private PlaceContent? _place;

    protected abstract string Music { get; }

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _place = (PlaceContent)content;
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        SoundManager.Play_BGM(Music);
        if (_place != null) _place.OnEnablePage(true);
    }

    protected override void GoBack()
    {
        if (_place != null) _place.OnCampaign();
    }

    protected override void OnShown()
    {
        if (_place != null) GameService.Instance.SceneController.LobbyScene!.OpenPopupsOnPurpose();
    }

    protected override void OnHidden()
    {
        if (_place != null) _place.OnEnablePage(false);
    }
}
