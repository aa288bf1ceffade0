/*
 * Lists the goods of the stall given to Open and passes a tapped one to the content, which asks
 * before buying. UpdateView refreshes the same rows, so Open must have come first.
 */
using Game.Ui;
using Game.Ui.Rows.Advents;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Advent.Shops;

/// <summary>What old coins buy.</summary>
public sealed class AdventShopAncientCoinView : ContentPart<AdventShopContent>
{
    [Bind] private ListView _goods;

    public void Open(AdventShopContent.Stall stall)
    {
        _goods.Init<AdventShopListItem>(stall.Goods.Count, (row, index) =>
        {
            row.UpdateView(stall.Goods[index]);
            row.ClickEvent = data => _content.OnShopBuyPopup(stall.ViewId, (AdventShopListItem.ItemData)data);
        });
        _goods.Refill();
    }

    public void UpdateView() => _goods.Refresh();
}
