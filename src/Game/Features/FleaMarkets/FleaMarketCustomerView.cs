/*
 * Lists the customers with a count of those unlocked, in an order the player picks from a
 * dropdown. Open sets the count and hands UpdateSort to the dropdown as its callback. UpdateSort
 * has the content sort its list and then builds the rows from it, so no rows appear until that
 * callback runs. At the end Open clears the marks for new customers.
 */
using System.Globalization;
using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Market;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Ui.Rows.Market.FleaMarketCustomerListItem;

namespace Game.Features.FleaMarkets;

/// <summary>Everybody who may come to the market. Heroes come once they have joined the player.</summary>
public sealed class FleaMarketCustomerView : ContentPart<FleaMarketCollectionContent>
{
    [Bind] private Text _txtCount;
    [Bind] private UISortDropdown _uiSortDropdown;
    [Bind] private ListView _loopScroll;

    /// <summary>New ones are marked this once.</summary>
    public void Open()
    {
        var customers = _content.CustomerListItemDatas;
        // With 12 customers of whom 5 are locked this reads 7/12.
        _txtCount.Value = string.Create(CultureInfo.InvariantCulture, $"{customers.Count(static customer => !customer.IsLock)}/{customers.Count}");
        var sort = DataManager.SortDropdown;
        _uiSortDropdown.OnInitialize(
            UpdateSort, [LocalText.GetString("HeroInfo_Sort_Star"), LocalText.GetString("HeroInfo_Sort_Name")], sort.GetFleaMarketCustomerDescending());
        _uiSortDropdown.SetListItemIndex((int)sort.GetFleaMarketCustomerSortType());
        // If no badge was cleared there is nothing new, and the badge of the market need not be
        // set again.
        if (!DataManager.Hero.ClearNewBadgeHero(HeroDataManager.Page.FleaMarketCustomerCollect)) return;
        DataManager.Badge.SetData(BadgeDataManager.Category.FleaMarket);

        // The rows that stand there now keep their marks until the player comes again.
        _content.ClearNewCustomer();
    }

    private void UpdateSort(bool isDescending)
    {
        _content.UpdateCustomerSort(_uiSortDropdown.SelectIndex, isDescending);
        _loopScroll.Init<FleaMarketCustomerListItem>(_content.CustomerListItemDatas.Count, (row, index) =>
        {
            row.UpdateView(_content.CustomerListItemDatas[index]);
            row.ClickEvent = data =>
            {
                var customer = (FleaMarketCustomerListItemData)data;
                // The data is changed along with the row, or the mark would come back when a
                // refill draws the row from the data again.
                customer.IsNew = false;
                row.UpdateNewLabel(false);
                _content.OnCustomerInfoPopup(customer.CustomerData);
            };
        });
        _loopScroll.Refill();
    }
}
