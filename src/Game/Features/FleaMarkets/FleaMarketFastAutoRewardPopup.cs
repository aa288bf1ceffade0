/*
 * Presents the instant collection with its earnings, remaining uses, price and a countdown to the
 * next day. Open sets what stays the same while the popup is up, and UpdateView what a purchase
 * changes; the content calls the latter again after a successful use. The purchase itself is left
 * to the content.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.FleaMarkets;

/// <summary>Offers a rush hour: for free, for diamonds, or not before tomorrow.</summary>
public sealed class FleaMarketFastAutoRewardPopup : Popup<FleaMarketFastAutoRewardContent>
{
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtRemainCount;
    [Bind] private Countdown _resetTime;
    [Bind] private EarningCell[] _rewardCurrencies = [];
    [Bind] private EarningCell _gifts;
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnConfirm;
    [Bind] private Button _btnPurchase;
    [Bind] private Text _txtCost;
    [Bind] private Button _btnCountLack;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _txtDesc.Value = LocalText.GetStringFormat("Fast_Auto_Reward_Desc", FleaMarketFastAutoRewardContent.FastAutoRewardGetTime);
        EarningCell.Show(_rewardCurrencies, FleaMarketFastAutoRewardContent.GetRewardDatas());
        _gifts.ShowGifts();
        UpdateView();
    }

    public void UpdateView()
    {
        _txtRemainCount.Value = LocalText.GetStringFormat("Fast_Auto_Reward_RemainCount", _content.RemainingCount);
        _resetTime.Begin(_content.FastAutoRewardResetAt, OnNewDay, static left => UIUtils.GetRemainingDateString(left));
        // Exactly one of the three buttons shows: with uses left, a cost of 0 gives the confirm
        // button and a cost of 50 the purchase button; with none left, the third one stands there.
        bool isLeft = _content.RemainingCount > 0;
        _btnConfirm.GameObject.SetActive(isLeft && _content.Cost < 1);
        _btnPurchase.GameObject.SetActive(isLeft && _content.Cost > 0);
        _btnCountLack.GameObject.SetActive(!isLeft);
        // This changes only the look. The click handler does not check it, so a click with too few
        // diamonds still reaches the content.
        _btnPurchase.LooksEnabled = DataManager.Inventory.Dia >= _content.Cost;
        _txtCost.Value = UIUtils.ToMonetary(_content.Cost);
    }

    protected override void OnStarted()
    {
        _btnCancel.Clicked += Close;
        // Both buttons share a handler, since the content tells a free use from a paid one by its
        // cost.
        _btnConfirm.Clicked += OnClick_Purchase;
        _btnPurchase.Clicked += OnClick_Purchase;
        _btnCountLack.Clicked += static () => ToastManager.ShowSystemMsgStringId("Fast_Auto_Reward_RemainCountZero");
    }

    /// <summary>
    /// UpdateView begins the countdown again at the next opening.
    /// </summary>
    protected override void OnHidden() => _resetTime.Stop();

    /// <summary>The offer of yesterday is gone. The next look brings that of today.</summary>
    private void OnNewDay()
    {
        // A countdown that ends after the popup has closed must neither close it again nor send a
        // request.
        if (!IsOpened) return;
        Close();
        DataManager.FleaMarket.OnReqFastCollectAsync();
    }

    /// <summary>Who has too few diamonds is told so, and where there are more.</summary>
    private void OnClick_Purchase() => _content.OnReqFastCollect();
}
