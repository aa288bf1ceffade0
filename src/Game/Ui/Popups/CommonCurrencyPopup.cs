using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Popups;

/// <summary>Asks before something is bought.</summary>
public class CommonCurrencyPopup : PricePopup
{
    private const float SecondMessage = 40;

    [Bind] private Text _txtMessage2;
    [Bind] private Image _imgHasCurrency;
    [Bind] private Text _txtHasCurrency;
    [Bind] private Image _imgNeedCurrency;
    [Bind] private Text _txtNeedCurrency;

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
        _txtMessage2.Value = message2;
        _txtMessage2.GameObject.SetActive(message2.Length > 0);
        Ask(title, message, confirm, null, doneConfirm, doneCancel, message2.Length > 0 ? SecondMessage : 0);
        SetCurrency(consumeType, consumeId);
        UpdateNeedCurrency(needAmount);
    }

    /// <summary>The price changed while the player thinks about it.</summary>
    public void UpdateNeedCurrency(long needAmount)
    {
        _txtNeedCurrency.Value = needAmount < 1 ? LocalText.GetString("Common_Price_Free") : UIUtils.ToMonetary(needAmount);
        CanPay = !UIUtils.CheckCurrencyLackBrown(_txtHasCurrency, _hasAmount, needAmount);
    }

    private void SetCurrency(ConsumeType consumeType, int consumeId)
    {
        var type = consumeType == ConsumeType.Item ? RewardType.Item : RewardType.Currency;
        _imgHasCurrency.Sprite = _imgNeedCurrency.Sprite = AtlasService.GetPriceSmallIcon(type, consumeId);
        _hasAmount = DataManager.Inventory.GetAmount(type, consumeId);
        _txtHasCurrency.Value = UIUtils.ToMonetary(_hasAmount);
    }
}
