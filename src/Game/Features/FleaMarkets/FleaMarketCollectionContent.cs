using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Market;
using QvApiModels.FleaMarket;
using QvCore.Logics;
using QvMetaTable.Tables;
using static Game.Ui.Rows.Market.FleaMarketCustomerListItem;
using static Game.Ui.Rows.Market.FleaMarketStallListItem;

namespace Game.Features.FleaMarkets;

/// <summary>The book of all stalls and customers. From here a stall is bought, and opened in place of another one.</summary>
public sealed class FleaMarketCollectionContent : ContentBase
{
    private const int GuideSections = 5;

    private FleaMarketCollectionPage? _view;
    private Action? _doneMainStall;

    public enum TabViewType
    {
        CommissionBoard,
        Stall,
        Customer,
    }

    public TabViewType CurTabViewType { get; set; } = TabViewType.Stall;

    public List<FleaMarketStallListItemData> StallList { get; private set; } = [];

    public List<FleaMarketCustomerListItemData> CustomerListItemDatas { get; private set; } = [];

    public List<FleaMarketCommissionBoardListItem.FleaMarketCommissionBoardListItemData> CommissionListItemDatas { get; } = [];

    /// <param name="doneMainStall">When another stall has opened.</param>
    public void SetData(TabViewType type, Action? doneMainStall) => (CurTabViewType, _doneMainStall) = (type, doneMainStall);

    public override void OnStartContent()
    {
        PerformStallListItemData();
        CustomerListItemDatas = [.. MetaTableManager.FleaMarketCustomerRepository.GetDatas()
            .Select(static (customer, i) => new FleaMarketCustomerListItemData(i, customer, checksLock: true, checksNew: true))];
        PageManager.OpenPage(PageId.FleamarketCollection, page =>
        {
            _view = (FleaMarketCollectionPage)page;
            _view.OnInitialize(this);
        });
    }

    public void OnStallInfoPopup(FleaMarketStallListItemData stall) => PopupManager.OpenPopup(PopupId.FleamarketStallInfo, popup =>
        ((FleaMarketStallInfoPopup)popup).SetData(this, stall));

    /// <summary>What is free needs no question.</summary>
    /// <param name="done">When it is the player's.</param>
    public void OnPurchase(FleaMarketStallListItemData stall, Action? done)
    {
        var row = stall.StallData;
        if (row.BuyCurrencyAmount < 1) Purchase();
        else
            PopupManager.OpenMessageCurrencyPopup_ConfirmCancel(
                LocalText.GetString(row.StrName), LocalText.GetString("Common_Do_Buy"), row.BuyCurrencyId, row.BuyCurrencyAmount, Purchase);

        void Purchase() => NetworkHandler.FleaMarket.PurchaseStallAsync(row.Id, answer =>
        {
            OnPurchased(stall, answer);
            done?.Invoke();
        });
    }

    /// <summary>Opens a stall. What the one before has earned is collected first.</summary>
    public void OnChangeMainStall(int stallId)
    {
        if (DataManager.FleaMarket.MainStall == null)
        {
            SetMainStall(stallId, Task.CompletedTask);
            return;
        }

        PopupManager.OpenMessagePopup_ConfirmCancel(LocalText.GetString("Fleamarket_Main_Stall_Change_Title"), LocalText.GetString("Fleamarket_Main_Stall_Change_Body"), () =>
        {
            // It sells from now on, however long the player looks at what came in.
            var seen = new TaskCompletionSource();
            OfScene<FleaMarketContent>().FinishCollect(() => seen.TrySetResult(), () => SetMainStall(stallId, seen.Task));
        });
    }

    public void OnCustomerInfoPopup(FleaMarketCustomerData customer) => PopupManager.OpenPopup(PopupId.FleamarketCustomerInfo, popup =>
        ((FleaMarketCustomerInfoPopup)popup).SetData(customer));

    public static void OnCommissionInfo(FleaMarketCommissionData? commission)
    {
        if (commission != null) PopupManager.OpenPopup(PopupId.FleamarketCommissionInfo, popup => ((FleaMarketCommissionInfoPopup)popup).SetData(commission));
    }

    /// <summary>Sorts by stars (0) or by name. Whoever comes stands before those who do not yet, and new ones before old ones.</summary>
    public void UpdateCustomerSort(int index, bool isDescending)
    {
        DataManager.SortDropdown.SetFleaMarketCustomerSortType((SortDropdownDataManager.FleaMarketCustomerSortType)index, true);
        DataManager.SortDropdown.SetFleaMarketCustomerDescending(isDescending, true);
        var sorted = CustomerListItemDatas.OrderBy(static customer => customer.IsLock).ThenByDescending(static customer => customer.IsNew);
        sorted = (index, isDescending) switch
        {
            (0, true) => sorted.ThenByDescending(static customer => customer.BirthGrade),
            (0, false) => sorted.ThenBy(static customer => customer.BirthGrade),
            (_, true) => sorted.ThenByDescending(static customer => UIUtils.GetNameKey(customer.Name), StringComparer.Ordinal),
            _ => sorted.ThenBy(static customer => UIUtils.GetNameKey(customer.Name), StringComparer.Ordinal),
        };
        CustomerListItemDatas = [.. sorted.ThenBy(static customer => customer.CustomerData.Id)];
        for (int i = 0; i < CustomerListItemDatas.Count; i++) CustomerListItemDatas[i].Index = i;
    }

    /// <summary>The player has seen who is new.</summary>
    public void ClearNewCustomer()
    {
        foreach (var customer in CustomerListItemDatas) customer.IsNew = false;
    }

    public static void OnGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("FleaMarket_Help_Desc_Title_Main"),
        [.. Enumerable.Range(1, GuideSections).Select(static i => LocalText.GetString($"FleaMarket_Help_Desc_Title_0{i}"))],
        [.. Enumerable.Range(1, GuideSections).Select(static i => LocalText.GetString($"FleaMarket_Help_Desc_Body_0{i}"))]));

    private void PerformStallListItemData() => StallList = [.. MetaTableManager.FleaMarketStallCustomRepository.GetAll().Select(static (row, i) =>
    {
        var owned = DataManager.FleaMarket.GetStall(row.Id);
        int level = owned?.Level ?? 1;
        return new FleaMarketStallListItemData
        {
            Index = i,
            StallData = row,
            LvData = MetaTableManager.FleaMarketStallLvRepository.GetLvData(row.StallLvGroupNum, level),
            BuffData = MetaTableManager.GlobalBuffRepository.Get(row.GlobalBuffId),
            CustomerDatas = [.. row.VisitCustomers.Select(static visit => MetaTableManager.FleaMarketCustomerRepository.Get(visit.Id)).OfType<FleaMarketCustomerData>()],
            Level = level,
            IsMain = owned?.IsMain ?? false,
            IsGet = owned != null,
            IsLock = !Logics.Unlocks.CanBuy(row, DataManager.User.User?.Level ?? 1, DataManager.Campaign.ClearedStage?.StageId ?? 0),
        };
    })];

    private void OnPurchased(FleaMarketStallListItemData stall, PurchaseResponse answer)
    {
        DataManager.FleaMarket.SetStalls(answer.Stalls);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);

        // Some let energy come faster.
        DataManager.Ap.RefreshData();
        if (IsGone) return;
        if (DataManager.FleaMarket.AutoCollection != null) OfScene<FleaMarketContent>().OnRefreshReqGetCurrentCollect();
        PerformStallListItemData();
        if (_view != null) _view.UpdateView();
        PopupManager.OpenPopup(PopupId.FleamarketStallAcquire, popup => ((FleaMarketStallAcquirePopup)popup).SetData(stall.StallData.StrName, stall.LvData?.ResourceName));

        // The first one opens by itself: whoever leaves at the cheer earns from now on.
        if (DataManager.FleaMarket.MainStall == null) SetMainStall(stall.StallData.Id, Popup.UntilClosed(PopupManager.GetTopPopup()));
    }

    /// <param name="seen">Ends when the player has seen what the stall before brought in. Only then the way leads back to the road.</param>
    private void SetMainStall(int stallId, Task seen) => NetworkHandler.FleaMarket.SetMainStallAsync(stallId, answer =>
    {
        if (answer.MainStall is { } stall) DataManager.FleaMarket.UpdateMainStalls(stall);
        NetworkHandler.InBackground(DataManager.FleaMarket.OnReqFastCollectAsync);
        if (IsGone) return;
        PerformStallListItemData();
        if (_view != null) _view.UpdateView();
        OfScene<FleaMarketContent>().StartCollect(() => _ = Leave());

        async Task Leave()
        {
            await seen;
            if (IsGone) return;
            if (_view != null && _view.IsOpened) _view.Close();
            _doneMainStall?.Invoke();
        }
    });
}
