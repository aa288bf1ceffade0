using Game.Ui.Pages;

namespace Game.Lobby.Outside;

/// <summary>The menus around the land outside.</summary>
public sealed class OutsidePage : PlacePage
{
    /// <summary>The tune of the whole land outside.</summary>
    public const string Tune = "BGM_Outside";

    protected override string Music => Tune;

    public override PageId GetId() => PageId.Outside;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        DataManager.League.UpdateSeasonData();
    }
}
