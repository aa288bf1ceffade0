/*
 * Shows either a customer's request or the state of the wait for the next one, as the record's
 * type says. Show switches all parts on or off at each fill, so nothing remains from the row's
 * last record. For a request, ShowCommission then looks up the customer, the quest and the quest's
 * reward, each from the one before or from the commission's ids.
 */
using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Market;

/// <summary>A request of a customer, or how long the next one takes. The market lists none yet.</summary>
public sealed class FleaMarketCommissionBoardListItem : ListItem<FleaMarketCommissionBoardListItem.FleaMarketCommissionBoardListItemData>
{
    [Bind] private GameObject _goCommission;
    [Bind] private GameObject _goRefresh;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtBody;
    [Bind] private Text _txtCount;
    [Bind] private FleaMarketCustomerIcon _customerIcon;
    [Bind] private Currency[] _currencies = [];
    [Bind] private GameObject _goCommissionCancel;
    [Bind] private GameObject _goCommissionClear;
    [Bind] private GameObject _goRefreshing;
    [Bind] private GameObject _goRefreshComplete;
    [Bind] private Text _txtRefreshDesc;

    public enum CommissionType
    {
        /// <summary>
        /// The first value, so a record whose type was not set counts as an open request.
        /// </summary>
        Commission,
        CommissionClear,
        Refreshing,
        RefreshingComplete,
    }

    protected override void Show(FleaMarketCommissionBoardListItemData data)
    {
        // Splits the four types into two halves: CommissionClear, for example, shows _goCommission
        // and _goCommissionClear and hides the refresh parts.
        bool isCommission = data.Type is CommissionType.Commission or CommissionType.CommissionClear;
        _goCommission.SetActive(isCommission);
        _goRefresh.SetActive(!isCommission);
        _goCommissionCancel.SetActive(data.Type == CommissionType.Commission);
        _goCommissionClear.SetActive(data.Type == CommissionType.CommissionClear);
        _goRefreshing.SetActive(data.Type == CommissionType.Refreshing);
        _goRefreshComplete.SetActive(data.Type == CommissionType.RefreshingComplete);
        // Set for requests too, where any type but Refreshing takes the second key.
        _txtRefreshDesc.Value = LocalText.GetString(
            data.Type == CommissionType.Refreshing ? "Fleamarket_Commission_Refreshing" : "Fleamarket_Commission_Refreshing_Complete");
        if (isCommission) ShowCommission(data.CommissionData);
    }

    private void ShowCommission(FleaMarketCommissionData? commission)
    {
        // A missing commission asks for customer 0, and the icon hides itself if the table has
        // none. The false keeps heroes who have not joined in colour.
        _customerIcon.UpdateView(commission?.CustomerId ?? 0, false);
        var quest = MetaTableManager.QuestRepository.Get(commission?.QuestId ?? 0);
        _txtTitle.Value = LocalText.GetString(quest?.StrTitle);
        _txtBody.Value = LocalText.GetString(quest?.StrBody);
        _txtCount.Value = "1/3";
        var prices = MetaTableManager.RewardCustomRepository.GetCurrencies(quest?.RewardId ?? 0);
        // Runs over the slots and not the prices: with three slots and two prices, slots 0 and 1
        // are filled and slot 2 is hidden. Prices beyond the last slot are not shown.
        for (int i = 0; i < _currencies.Length; i++)
        {
            _currencies[i].Go.SetActive(i < prices.Count);
            if (i >= prices.Count) continue;
            _currencies[i].ImgIcon.Sprite = AtlasService.GetCurrencySmallIcon(prices[i].Id);
            _currencies[i].TxtValue.Value = UIUtils.ToMonetary(prices[i].Amount);
        }
    }

    public sealed class FleaMarketCommissionBoardListItemData : ListItemData
    {
        /// <summary>
        /// May be null; the look-ups then use id 0.
        /// </summary>
        public FleaMarketCommissionData? CommissionData { get; set; }

        public CommissionType Type { get; set; }
    }

    /// <summary>Money that the request pays.</summary>
    private sealed class Currency
    {
        [Bind] public GameObject Go;
        [Bind] public Image ImgIcon;
        [Bind] public Text TxtValue;
    }
}
