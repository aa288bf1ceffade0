/*
 * Shows one of three views of the market's book at a time, picked by the tab type kept in the
 * content. Opening the page and clicking a tab both end in UpdateTab, which stores the choice,
 * sets the toggles and switches the views on or off. Because the choice lives in the content, the
 * page opens on the tab stored there.
 */
using Game.Ui.Pages;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Features.FleaMarkets.FleaMarketCollectionContent;

namespace Game.Features.FleaMarkets;

/// <summary>The book of the market: a tab for the stalls, and one for the customers. That of the commissions is hidden.</summary>
public sealed class FleaMarketCollectionPage : Page<FleaMarketCollectionContent>
{
    [Bind] private ToggleGroup _tabs;
    [Bind] private FleaMarketCommissionBoardView _commissionBoardView;
    [Bind] private FleaMarketStallView _stallView;
    [Bind] private FleaMarketCustomerView _customerView;

    public override PageId GetId() => PageId.FleamarketCollection;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        UpdateTab(_content.CurTabViewType);
    }

    /// <summary>After something about the stalls has changed.</summary>
    public void UpdateView() => _stallView.UpdateView();

    private void UpdateTab(TabViewType type)
    {
        _content.CurTabViewType = type;
        // The enum's number doubles as the toggle's index, here and in OnTab, so the order of
        // TabViewType must match that of the toggles in the layout.
        _tabs.SelectQuietly((int)type);
        _commissionBoardView.GameObject.SetActive(type == TabViewType.CommissionBoard);
        _stallView.GameObject.SetActive(type == TabViewType.Stall);
        _customerView.GameObject.SetActive(type == TabViewType.Customer);
        if (type == TabViewType.Stall) _stallView.UpdateView();
        else if (type == TabViewType.Customer) _customerView.Open();
    }

    [Bind] private void OnTab(int index) => UpdateTab((TabViewType)index);

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Guide() => OnGuide();
}
