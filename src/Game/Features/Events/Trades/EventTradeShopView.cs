using Game.Data;
using Game.Services;
using Game.Ui;
using Game.Ui.Rows.Events;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Events.Trades;

/// <summary>What an event's stall has, for the event's own coins.</summary>
public sealed class EventTradeShopView : ContentViewBase
{
    [Bind] private Image _imgBg;
    [Bind] private Text _txtEventDate;
    [Bind] private UICurrency _hasPoint;
    [Bind] private ListView _items;

    private static EventTradeStall Stall => ContentBase.OfScene<EventTradeStall>();

    public void Open(EventInfoData info, int coinId)
    {
        DataManager.Event.LoadImgBg(_imgBg, info.MetaData!.ImageResource2);
        _txtEventDate.Value = info.Until > 0 ? UIUtils.GetEventTradeDateTimeString(Util.ToUtcDateTimeMilliseconds(info.Until)) : "";
        _hasPoint.SetData(coinId, RewardType.Currency);
        _items.Init<EventTradeShopListItem>(Stall.Items.Count, UpdateScrollItem);
        _items.Refill();
        GameObject.SetActive(true);
    }

    public void Close() => GameObject.SetActive(false);

    private void UpdateScrollItem(EventTradeShopListItem row, int index)
    {
        row.ClickEvent = data => Stall.OnTradeShopBuyPopup((EventTradeShopListItem.ItemData)data, UpdateView);
        row.UpdateView(Stall.Items[index]);
    }

    private void UpdateView()
    {
        if (IsGone) return;
        _items.Refresh();
    }
}
