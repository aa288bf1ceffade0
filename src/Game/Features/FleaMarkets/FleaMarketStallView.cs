/*
 * Lists the market's stalls in a scrolling list, under a header with the number owned out of all
 * there are and the time until a sale is full. OnInitialize gives the list its length and its row
 * callback, while the header is written only by UpdateView, which also refreshes the rows. A click
 * on a row goes straight to the content, which does the actual work.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Market;
using QvCore.Logics;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Ui.Rows.Market.FleaMarketStallListItem;

namespace Game.Features.FleaMarkets;

/// <summary>All stalls, and for how long the player's may stay open: the more, the longer.</summary>
public sealed class FleaMarketStallView : ContentPart<FleaMarketCollectionContent>
{
    [Bind] private Text _txtHaveStalls;
    [Bind] private GameObject _goMaxSaleHour;
    [Bind] private Text _txtMaxSaleHour;
    [Bind] private ListView _loopScroll;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _loopScroll.Init<FleaMarketStallListItem>(_content.StallList.Count, UpdateScrollItem);
        _loopScroll.Refill();
    }

    public void UpdateView()
    {
        int owned = DataManager.FleaMarket.GetStallCount();
        int minutes = Logics.FleaMarket.GetMinutesUntilFull(MetaTableManager.MetaTableService, owned);
        _txtHaveStalls.Value = string.Create(CultureInfo.InvariantCulture, $"{owned}/{MetaTableManager.FleaMarketStallCustomRepository.GetCount()}");
        // With 0 minutes there is no time worth showing, so the block is hidden.
        _goMaxSaleHour.SetActive(minutes > 0);
        _txtMaxSaleHour.Value = LocalText.GetStringFormat("Fleamarket_Max_Auto_Reward_Title", UIUtils.GetTimeString(minutes));
        _loopScroll.Refresh();
    }

    private void UpdateScrollItem(FleaMarketStallListItem row, int index)
    {
        row.UpdateView(_content.StallList[index]);
        // Assigned and not added, so a row filled again for another index drops its former
        // handlers.
        row.ClickEvent = stall => _content.OnStallInfoPopup((FleaMarketStallListItemData)stall);
        row.ClickEventPurchase = _content.OnStallInfoPopup;
        row.ClickEventCustomer = _content.OnCustomerInfoPopup;
        row.ClickEventEquip = stall =>
        {
            // The main stall is already equipped, so a click on it asks for nothing.
            if (!stall.IsMain) _content.OnChangeMainStall(stall.StallData.Id);
        };
    }
}
