using Game.Ui.Pages;

namespace Game.Lobby.Outside;

/// <summary>The menus around the land outside.</summary>
public sealed class OutsidePage : PlacePage
{
    protected override string Music => "BGM_Outside";

    public override PageId GetId() => PageId.Outside;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        DataManager.League.UpdateSeasonData();
    }
}
