/*
 * Shows what the running sale has earned so far, how long it has run and what customers left.
 * UpdateView draws the figures of the last answer, while OnFrame moves the clock each second and
 * the earnings each minute, and now and then has the content ask the server again. The content
 * then calls UpdateView in turn. Earnings counted here are written into the shared AutoCollection,
 * so its amounts and its ServerTime must move together.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Market;
using Game.Ui.Widgets;
using QvApiModels.FleaMarket;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.FleaMarkets;

/// <summary>The till, which fills while one looks. Between two answers of the server it counts by itself.</summary>
public sealed class FleaMarketRewardPopup : Popup<FleaMarketContent>
{
    private const int MinutesBetweenAnswers = 5;

    [Bind] private Text _txtTimeSpan;
    [Bind] private Text _txtCurrentStage;
    [Bind] private GameObject _goBrdNotPassedMinTime;
    [Bind] private GameObject _goMax;
    [Bind] private EarningCell[] _currencies = [];
    [Bind] private ListView _loopScroll;
    [Bind] private GameObject _goNoGifts;
    [Bind] private Button _btnGetReward;

    /// <summary>
    /// Whole seconds last drawn, set by UpdateTime. OnFrame uses it to skip frames within the same
    /// second, and CountOn to find the current minute.
    /// </summary>
    private int _shownSeconds;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        var stage = DataManager.FleaMarket.StartedCampaignData;
        _txtCurrentStage.Value = LocalText.GetStringFormat("Fleamarket_Till_Stage", LocalText.GetString(stage?.StrStage), stage?.StageNum?.Replace('_', '-'));
        UpdateView();
    }

    /// <summary>Shows the server's figures.</summary>
    public void UpdateView()
    {
        var gifts = _content.CustomerGiftListItemDatas;
        _loopScroll.Init<FleaMarketRewardListItem>(gifts.Count, (cell, index) => cell.UpdateView(gifts[index]));
        _loopScroll.Refill();
        _goNoGifts.SetActive(gifts.Count == 0);
        // The time comes first, because SetRewardInfo counts up to the seconds it stores.
        UpdateTime(DataManager.FleaMarket.GetAutoCollectSpendTime());
        SetRewardInfo();
    }

    protected override void OnStarted() => _btnGetReward.Clicked += OnClick_GetReward;

    protected override void OnFrame()
    {
        var spent = DataManager.FleaMarket.GetAutoCollectSpendTime();
        if (!IsOpened || (int)spent.TotalSeconds == _shownSeconds) return;
        // Taken before UpdateTime overwrites the seconds. Going from 119 to 120 seconds turns
        // minute 1 into 2, and only such a step forward redraws the earnings.
        int minute = _shownSeconds / 60;
        UpdateTime(spent);
        if (_shownSeconds / 60 <= minute) return;
        SetRewardInfo();
        // Asks at minutes 5, 10, 15 and so on.
        if (_shownSeconds / 60 % MinutesBetweenAnswers == 0) _content.OnRefreshReqGetCurrentCollect();
    }

    private void UpdateTime(TimeSpan spent)
    {
        _shownSeconds = (int)spent.TotalSeconds;
        _txtTimeSpan.Value = Countdown.Hours(spent);
        // The click handler reads this look as its rule too, so 59 seconds are refused and 60 are
        // enough.
        _btnGetReward.LooksEnabled = spent.TotalMinutes >= 1;
        _goBrdNotPassedMinTime.SetActive(!_btnGetReward.LooksEnabled);
        // The sale's times are in milliseconds. Without a sale the sign stays hidden.
        _goMax.SetActive(DataManager.FleaMarket.AutoCollection is { } sale && spent.TotalMilliseconds >= sale.CompletedAt - sale.StartedAt);
    }

    private void SetRewardInfo()
    {
        var sale = DataManager.FleaMarket.AutoCollection;
        if (sale != null) CountOn(sale);
        EarningCell.Show(_currencies, (sale?.AcquiresStall ?? []).ConvertAll(static taking => (taking.MetaId, UIUtils.ToMonetary(taking.Amount))));
    }

    /// <summary>The server's clock and this one change their minute at different moments. What was counted there is not counted again.</summary>
    private void CountOn(AutoCollection sale)
    {
        // Say the sale started at 0, ServerTime is 150000 and 185 seconds are shown: counted is 2
        // and now is 3, so the income of the third minute is added and ServerTime becomes 180000.
        // The next call then starts from 3. Were the clock here behind, at 59 seconds, now would
        // stay 2 and nothing would be added.
        long counted = (Math.Min(sale.ServerTime, sale.CompletedAt) - sale.StartedAt) / TimeSpan.MillisecondsPerMinute;
        long now = Math.Max(counted, _shownSeconds / 60);
        // Adding the difference of two totals makes the steps sum up to the same as one jump,
        // however GetIncome rounds. A currency without a rate counts as 0.
        foreach (var taking in sale.AcquiresStall ?? []) taking.Amount += IncomeUntil(taking.MetaId, now) - IncomeUntil(taking.MetaId, counted);
        sale.ServerTime = sale.StartedAt + (now * TimeSpan.MillisecondsPerMinute);

        long IncomeUntil(int currencyId, long minute) => DataManager.FleaMarket.GetIncome(_content.AutoRewards.GetValueOrDefault(currencyId), minute);
    }

    private void OnClick_GetReward()
    {
        if (!_btnGetReward.LooksEnabled)
        {
            ToastManager.ShowSystemMsgStringId("Sys_Msg_Fleamarket_After_1minute");
            return;
        }

        _content.OnReqFinishCollect();
        Close();
    }
}
