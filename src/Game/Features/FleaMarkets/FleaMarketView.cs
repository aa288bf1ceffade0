/*
 * Shows the market's handle with its stall picture and rates, slides the lane up and down, and
 * sends the buttons' clicks to the content. UpdateView draws the handle from DataManager and the
 * content; a change of stall or sale comes in through OnChangeMainStall or OnReStartSales, which
 * also restart the sale on the lane. Open and Close share IsOpen, the resting height _upY and the
 * page's escape handler, so the three have to change together. Clicks that need the content pass
 * through WithStalls, which does nothing before a content is set.
 */
using System.Globalization;
using Game.Features.FleaMarkets.Lane;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.ContentsUnlock;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using static Game.Features.FleaMarkets.FleaMarketCollectionContent;

namespace Game.Features.FleaMarkets;

/// <summary>The market before the campaign's road: a handle, and the lane that it brings up. The sale plays while the lane is up.</summary>
public sealed class FleaMarketView : ContentViewBase<FleaMarketContent>
{
    private const float UpSeconds = 0.32f;
    private const float DownSeconds = 0.2f;

    [Bind] private Image _imgStall;
    [Bind] private GameObject _goCoin;
    [Bind] private Text _txtRate;
    [Bind] private Transform _lane;
    [Bind] private FleaMarketSaleActionController _saleActionController;
    [Bind] private FleaMarketAdView _adView;
    [Bind] private GameObject _goRewardInfo;
    [Bind] private EarningCell[] _currencies = [];
    [Bind] private Text _txtCollect;
    [Bind] private GameObject _goFxChangeStall;
    [Bind] private GameObject _goFxReward;

    /// <summary>
    /// Read once in OnCreated, before any slide. Open and Close reckon from it and not from the
    /// lane's present height, which a slide cut short may have left halfway.
    /// </summary>
    private float _upY;

    /// <summary>Whether the lane is up, or on its way there.</summary>
    [NotInLayout]
    public bool IsOpen { get; private set; }

    private Page? Page => GameObject.GetInParents<Page>();

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        UpdateView();
    }

    /// <summary>What the stall earns, and which one it is.</summary>
    public void UpdateView()
    {
        var market = DataManager.FleaMarket;
        // Stays empty while no sale runs or no content is set, which hides the earnings and the
        // coin below. WriteRate divides by ten: an income of 12345 reads "1,234.5/m".
        List<(int CurrencyId, string Amount)> rates = market.AutoCollection == null || _content == null
            ? []
            : [.. _content.AutoRewards.Select(static rate => (rate.Key, WriteRate(rate.Value)))];
        _goRewardInfo.SetActive(rates.Count > 0);
        EarningCell.Show(_currencies, rates);
        _goCoin.SetActive(rates.Count > 0);
        _txtCollect.Value = LocalText.GetString(market.MainStall == null ? "Fleamarket_Open_First" : "Fleamarket_Collect");
        // On an empty list the default pair has a null Amount, so the handle shows the collect
        // text instead of a rate.
        _txtRate.Value = rates.FirstOrDefault().Amount ?? _txtCollect.Value;
        // Without a main stall or its table row the picture stays as it was.
        if (market.MainStall is { } stall && MetaTableManager.FleaMarketStallRepository.Get(stall.Id) is { } row)
            _imgStall.Sprite = SpriteService.GetFleaMarketImg(MetaTableManager.FleaMarketStallLvRepository.GetLvData(row.StallLvGroupNum, stall.Level)?.ResourceName);
    }

    public void OnChangeMainStall()
    {
        OnReStartSales();
        Play(_goFxChangeStall);
    }

    public void OnReStartSales()
    {
        UpdateView();
        _saleActionController.OnReStartSales();
    }

    public void ShowFxReward() => Play(_goFxReward);

    /// <summary>Brings the lane up. The back key takes it down again.</summary>
    public void Open()
    {
        if (IsOpen) return;
        IsOpen = true;
        // A closing slide may still be running; left alone, it would pull against this one and
        // switch the lane off at its end.
        Tween.KillAll(_lane);
        _lane.GameObject.SetActive(true);
        // Starts one lane height below the resting place, even when the lane was caught halfway
        // down.
        _lane.AnchoredPosition = _lane.AnchoredPosition with { Y = _upY - _lane.Height };
        _lane.MoveYTo(_upY, UpSeconds).SetEase(Ease.OutCubic);
        SoundManager.PlayUISound(SoundManager.Efx.PageOpen);
        if (Page is { } page && page != null) page.EscapeCloseEvent = Close;
    }

    public void Close()
    {
        if (!IsOpen) return;
        IsOpen = false;
        // Gives the back key back to the page, which would otherwise go on calling Close.
        if (Page is { } page && page != null) page.EscapeCloseEvent = null;
        Tween.KillAll(_lane);
        // The lane is switched off only when the slide is over, so that it stays visible on its
        // way down.
        _lane.MoveYTo(_upY - _lane.Height, DownSeconds).SetEase(Ease.InQuad).OnComplete(() => _lane.GameObject.SetActive(false));
    }

    protected override void OnCreated()
    {
        _upY = _lane.AnchoredPosition.Y;
        _goFxChangeStall.SetActive(false);
        _goFxReward.SetActive(false);
    }

    /// <summary>On the way back from another page the lane is still up, and so is the way to take it down.</summary>
    protected override void OnShown()
    {
        if (IsOpen && Page is { } page && page != null) page.EscapeCloseEvent = Close;
    }

    /// <summary>With a tenth, so that one sees what a new stall adds: it is a few percent.</summary>
    private static string WriteRate(int amount) => string.Create(CultureInfo.InvariantCulture, $"{DataManager.FleaMarket.GetIncome(amount, 10) / 10m:#,0.#}/m");

    private static void Play(GameObject effect)
    {
        // Off and on again, so that an effect still showing starts from the beginning.
        effect.SetActive(false);
        effect.SetActive(true);
        SoundManager.PlayUISound(SoundManager.Efx.GetReward);
    }

    [Bind] private void OnClick_Open() => DataManager.ContentUnlock.OpenContent(ContentsType.FleaMarket, Open);

    [Bind] private void OnClick_Close() => Close();

    /// <summary>
    /// One button, three cases: without a main stall it opens the collections, with a running sale
    /// it collects, and otherwise it starts a sale.
    /// </summary>
    [Bind]
    private void OnClick_AutoRewardPopup() => WithStalls(content =>
    {
        if (DataManager.FleaMarket.MainStall == null) OnClick_Collections();
        else if (DataManager.FleaMarket.AutoCollection != null) content.OnReqGetCurrentCollect();
        else content.OnStartContent();
    });

    [Bind]
    private void OnClick_CommissionBoard()
    {
        if (FleaMarketAdView.HasAds) _adView.ClickAd();
        else OnClick_Collections();
    }

    [Bind]
    private void OnClick_Collections() => DataManager.ContentUnlock.OpenContent(
        ContentsType.FleaMarket, () => WithStalls(static content => content.OpenCollections(TabViewType.Stall)));

    [Bind]
    private void OnClick_FastAutoCollect() => WithStalls(static content =>
    {
        if (DataManager.FleaMarket.MainStall == null) ToastManager.ShowSystemMsgStringId("Fleamarket_Stall_NoHave");
        else content.OnReqFastAutoReward();
    });

    /// <summary>
    /// Keeps the content in a local, so that the way runs on the same one that was asked, even if
    /// the view gets another meanwhile.
    /// </summary>
    private void WithStalls(Action<FleaMarketContent> way)
    {
        var content = _content;
        if (content != null) content.WithStalls(() => way(content));
    }
}
