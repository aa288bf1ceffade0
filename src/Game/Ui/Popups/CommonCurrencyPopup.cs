using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Popups;

/// <summary>Asks before something is bought. Without enough for it the key is grey, and a tap says why.</summary>
public sealed class CommonCurrencyPopup : Popup
{
    private const float ShortMessage = 70;
    private const float LongestMessage = 700;
    private const float SecondMessage = 40;

    [Bind] private Transform _rtView;
    [Bind] private GameObject _goTitle;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtMessage;
    [Bind] private Text _txtMessage2;
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnConfirm;
    [Bind] private Image _imgHasCurrency;
    [Bind] private Text _txtHasCurrency;
    [Bind] private Image _imgNeedCurrency;
    [Bind] private Text _txtNeedCurrency;

    private Action? _doneConfirm;
    private Action? _doneCancel;
    private long _hasAmount;

    public enum ConsumeType
    {
        Currency,
        Item,
    }

    /// <param name="message2">A quiet line below the question; may be empty.</param>
    public void Initialize(
        string title, string message, string message2, string confirm, ConsumeType consumeType, int consumeId, long needAmount, Action? doneConfirm,
        Action? doneCancel)
    {
        (_doneConfirm, _doneCancel) = (doneConfirm, doneCancel);
        _goTitle.SetActive(title.Length > 0);
        _txtTitle.Value = title;
        _btnConfirm.Text = confirm;
        SetMessage(message, message2);
        SetCurrency(consumeType, consumeId);
        UpdateNeedCurrency(needAmount);
    }

    /// <summary>The price changed while the player thinks about it.</summary>
    public void UpdateNeedCurrency(long needAmount)
    {
        _txtNeedCurrency.Value = needAmount < 1 ? LocalText.GetString("Common_Price_Free") : UIUtils.ToMonetary(needAmount);
        _btnConfirm.LooksEnabled = !UIUtils.CheckCurrencyLackBrown(_txtHasCurrency, _hasAmount, needAmount);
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

    private void SetMessage(string message, string message2)
    {
        _txtMessage.Value = message;
        _txtMessage2.Value = message2;
        _txtMessage2.GameObject.SetActive(message2.Length > 0);
        _rtView.Height += Math.Clamp(_txtMessage.PreferredHeight - ShortMessage, 0, LongestMessage) + (message2.Length > 0 ? SecondMessage : 0);
    }

    private void SetCurrency(ConsumeType consumeType, int consumeId)
    {
        var type = consumeType == ConsumeType.Item ? RewardType.Item : RewardType.Currency;
        _imgHasCurrency.Sprite = _imgNeedCurrency.Sprite = AtlasService.GetPriceSmallIcon(type, consumeId);
        _hasAmount = DataManager.Inventory.GetAmount(type, consumeId);
        _txtHasCurrency.Value = UIUtils.ToMonetary(_hasAmount);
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
