using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;

namespace Game.Lobby.Town;

/// <summary>The menus around the town.</summary>
public sealed class TerritoryPage : Page
{
    private TerritoryContent? _content;

    public override PageId GetId() => PageId.Territory;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _content = (TerritoryContent)content;
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        SoundManager.Play_BGM("BGM_Territory");
        if (_content != null) _content.OnEnablePage(true);
        GameService.Instance.NetworkHandler.InBackground(DataManager.Hero.SetFateLobbyResponse);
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
