using Game.Services.Sounds;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Popups;

/// <summary>Asks before something is done that takes two kinds of money.</summary>
public sealed class CommonCurrency2Popup : PricePopup
{
    [Bind] private Image _imgCurrency1;
    [Bind] private Text _txtCurrency1;
    [Bind] private Image _imgCurrency2;
    [Bind] private Text _txtCurrency2;

    private Action? _onCloseAction;

    /// <param name="onClose">For every way out.</param>
    public void Initialize(
        int currencyId1, int currencyId2, long needAmount1, long needAmount2, string title, string message, string confirm, string cancel, Action? doneConfirm,
        Action? doneCancel, Action? onClose)
    {
        _onCloseAction = onClose;
        Ask(title, message, confirm, cancel, doneConfirm, doneCancel);
        bool lacks = ShowCost(_imgCurrency1, _txtCurrency1, currencyId1, needAmount1);
        lacks |= ShowCost(_imgCurrency2, _txtCurrency2, currencyId2, needAmount2);
        CanPay = !lacks;
    }

    public override void Close()
    {
        if (IsOpened) SoundManager.PlayUISound(SoundManager.Btn.Bell);
        var onClose = _onCloseAction;
        _onCloseAction = null;
        onClose?.Invoke();
        base.Close();
    }

    /// <returns>Whether the player has too little.</returns>
    private static bool ShowCost(Image icon, Text label, int currencyId, long needed)
    {
        long owned = DataManager.Inventory.GetCurrencyAmount(currencyId);
        icon.Sprite = AtlasService.GetCurrencySmallIcon(currencyId);
        label.Value = $"{UIUtils.ToMonetary(owned)}/{UIUtils.ToMonetary(needed)}";
        return UIUtils.CheckCurrencyLackBrown(label, owned, needed);
    }
}
