using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;

namespace Game.Lobby.Outside;

/// <summary>The menus around the land outside.</summary>
public sealed class OutsidePage : Page
{
    private OutsideContent? _content;

    public override PageId GetId() => PageId.Outside;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _content = (OutsideContent)content;
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        SoundManager.Play_BGM("BGM_Outside");
        if (_content != null) _content.OnEnablePage(true);
        DataManager.League.UpdateSeasonData();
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
