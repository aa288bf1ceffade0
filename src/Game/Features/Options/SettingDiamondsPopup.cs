using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Options;

/// <summary>How many diamonds were given, and how many bought.</summary>
public sealed class SettingDiamondsPopup : Popup
{
    [Bind] private Text _txtFreeDiamond;
    [Bind] private Text _txtCashDiamond;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _txtFreeDiamond.Value = UIUtils.ToMonetary(DataManager.Inventory.GetFreeDiamondAmount());
        _txtCashDiamond.Value = UIUtils.ToMonetary(DataManager.Inventory.GetCashDiamondAmount());
    }
}
