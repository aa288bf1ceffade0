using Game.Shell;
using Game.Ui.Pages;

namespace Game.Lobby.Town;

/// <summary>The menus around the town.</summary>
public sealed class TerritoryPage : PlacePage
{
    protected override string Music => "BGM_Territory";

    public override PageId GetId() => PageId.Territory;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        GameService.Instance.NetworkHandler.InBackground(DataManager.Hero.SetFateLobbyResponse);
    }
}
