using Game.Services.Sounds;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>Asks before something is done that takes two kinds of money.</summary>
public sealed class CommonCurrency2Popup : Popup
{
    private const float ShortMessage = 70;
    private const float LongestMessage = 700;

    [Bind] private Transform _rtView;
    [Bind] private GameObject _goTitle;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtMessage;
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnConfirm;
    [Bind] private Image _imgCurrency1;
    [Bind] private Text _txtCurrency1;
    [Bind] private Image _imgCurrency2;
    [Bind] private Text _txtCurrency2;

    private Action? _doneConfirm;
    private Action? _doneCancel;
    private Action? _onCloseAction;

    /// <param name="onClose">For every way out.</param>
    public void Initialize(
        int currencyId1, int currencyId2, long needAmount1, long needAmount2, string title, string message, string confirm, string cancel, Action? doneConfirm,
        Action? doneCancel, Action? onClose)
    {
        (_doneConfirm, _doneCancel, _onCloseAction) = (doneConfirm, doneCancel, onClose);
        _goTitle.SetActive(title.Length > 0);
        _txtTitle.Value = title;
        _txtMessage.Value = message;
        _rtView.Height += Math.Clamp(_txtMessage.PreferredHeight - ShortMessage, 0, LongestMessage);
        (_btnConfirm.Text, _btnCancel.Text) = (confirm, cancel);
        bool lacks = ShowCost(_imgCurrency1, _txtCurrency1, currencyId1, needAmount1);
        lacks |= ShowCost(_imgCurrency2, _txtCurrency2, currencyId2, needAmount2);
        _btnConfirm.LooksEnabled = !lacks;
    }

    public override void Close()
    {
        SoundManager.PlayUISound(SoundManager.Btn.Bell);
        var onClose = _onCloseAction;
        _onCloseAction = null;
        onClose?.Invoke();
        base.Close();
    }

    public override void OnClick_Beside() => OnClick_Cancel();

    public override bool OnClick_Escape()
    {
        if (!base.OnClick_Escape()) return false;
        if (!IsOpened) _doneCancel?.Invoke();
        return true;
    }

    protected override void OnStarted()
    {
        _btnConfirm.Clicked += OnClick_Confirm;
        _btnCancel.Clicked += OnClick_Cancel;
    }

    /// <returns>Whether the player has too little.</returns>
    private static bool ShowCost(Image icon, Text label, int currencyId, long needed)
    {
        long owned = DataManager.Inventory.GetCurrencyAmount(currencyId);
        icon.Sprite = AtlasService.GetCurrencySmallIcon(currencyId);
        label.Value = $"{UIUtils.ToMonetary(owned)}/{UIUtils.ToMonetary(needed)}";
        return UIUtils.CheckCurrencyLackBrown(label, owned, needed);
    }

    private void OnClick_Confirm()
    {
        if (!_btnConfirm.LooksEnabled)
        {
            ToastManager.ShowSystemMsgGetSystemStringId("Sys_Msg_Require_Currency");
            return;
        }

        _doneConfirm?.Invoke();
        Close();
    }

    private void OnClick_Cancel()
    {
        _doneCancel?.Invoke();
        Close();
    }
}
