using System.Globalization;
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
        _txtFreeDiamond.Value = DataManager.Inventory.GetFreeDiamondAmount().ToString("N0", CultureInfo.InvariantCulture);
        _txtCashDiamond.Value = DataManager.Inventory.GetCashDiamondAmount().ToString("N0", CultureInfo.InvariantCulture);
    }
}
