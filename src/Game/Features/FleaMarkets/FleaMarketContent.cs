using Game.Data;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Common;
using static Game.Ui.Rows.Market.FleaMarketRewardListItem;

namespace Game.Features.FleaMarkets;

/// <summary>Keeps the player's stall selling: opens it again whenever its till was emptied. What it earns, the server works out.</summary>
public sealed class FleaMarketContent : ContentBase
{
    private readonly Dictionary<int, int> _autoRewards = [];

    private FleaMarketView? _view;
    private FleaMarketRewardPopup? _rewardPopup;

    /// <summary>What a minute brings at the stage, by currency, before the player's bonus.</summary>
    public IReadOnlyDictionary<int, int> AutoRewards => _autoRewards;

    /// <summary>What customers have left since the till was last emptied, the best first.</summary>
    public List<FleaMarketRewardListItemData> CustomerGiftListItemDatas { get; } = [];

    /// <summary>Each time the campaign's page is shown, on which the market stands.</summary>
    public override void OnStartContent()
    {
        if (_view == null && PageManager.CurrentPage is { } page && page != null && page.GameObject.GetInChildren<FleaMarketView>() is { } view) SetView(view);
        if (!DataManager.FleaMarket.KnowsStalls)
        {
            RequestStalls(null);
            return;
        }

        if (DataManager.FleaMarket is { AutoCollection: null, MainStall: not null }) StartCollect(UpdateView);
        else UpdateView();
        DataManager.FleaMarket.OnReqFastCollectAsync();
    }

    /// <summary>For a key that needs to know the player's stalls.</summary>
    public void WithStalls(Action done)
    {
        if (DataManager.FleaMarket.KnowsStalls) done();
        else RequestStalls(done);
    }

    public void SetView(FleaMarketView view)
    {
        _view = view;
        view.OnInitialize(this);
        UpdateView();
    }

    /// <summary>Gives the road back to who asks for it.</summary>
    public void CloseLane()
    {
        if (_view != null) _view.Close();
    }

    public void OpenLane()
    {
        if (_view != null) _view.Open();
    }

    public void OnReqGetCurrentCollect() => NetworkHandler.FleaMarket.GetCurrentCollectAsync(answer =>
    {
        DataManager.FleaMarket.UpdateAutoCollectionInfo(answer.CurrentAutoCollection);
        if (!IsGone && answer.CurrentAutoCollection != null) ShowTill();
    });

    /// <summary>Opens the till, with what is known.</summary>
    public void ShowTill()
    {
        SetAutoRewardDatas();
        SetCustomerGiftRewardData();
        PopupManager.OpenPopup(PopupId.FleamarketReward, popup =>
        {
            _rewardPopup = (FleaMarketRewardPopup)popup;
            _rewardPopup.OnInitialize(this);
        });
    }

    /// <summary>Customers may have left something while the player looks into the till, and a new stall makes the sale that runs better.</summary>
    public void OnRefreshReqGetCurrentCollect() => NetworkHandler.InBackground(() => NetworkHandler.FleaMarket.GetCurrentCollectAsync(answer =>
    {
        DataManager.FleaMarket.UpdateAutoCollectionInfo(answer.CurrentAutoCollection);
        UpdateView();
        SetCustomerGiftRewardData();
        if (_rewardPopup != null && _rewardPopup.IsOpened && DataManager.FleaMarket.AutoCollection != null) _rewardPopup.UpdateView();
    }));

    /// <summary>Empties the till, and opens the stall anew.</summary>
    public void OnReqFinishCollect() => FinishCollect(null, () => StartCollect(() =>
    {
        if (_view != null) _view.OnReStartSales();
    }));

    /// <param name="doneShow">When the player has seen what came in, or at once if it was nothing.</param>
    /// <param name="done">When it is the player's.</param>
    public void FinishCollect(Action? doneShow, Action? done = null) => NetworkHandler.FleaMarket.FinishCollectAsync(Requests.NetworkHandler.TransactionId, answer =>
    {
        // From now on nothing runs: should the next opening fail, the next visit tries again.
        DataManager.FleaMarket.UpdateAutoCollectionInfo(null);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.ChangedItems);
        if (IsGone) return;
        if (answer.ChangedItems is { Count: > 0 } takings)
        {
            if (_view != null) _view.ShowFxReward();
            PopupManager.OpenRewardPopup(UIUtils.GetRewardList(takings), doneShow);
        }
        else doneShow?.Invoke();
        done?.Invoke();
    });

    public void StartCollect(Action? done) => NetworkHandler.FleaMarket.StartCollectAsync(answer =>
    {
        DataManager.FleaMarket.UpdateAutoCollectionInfo(answer.CurrentAutoCollection);
        SetAutoRewardDatas();
        if (!IsGone) done?.Invoke();
    });

    public void OnReqFastAutoReward() => OfScene<FleaMarketFastAutoRewardContent>().OnReqFastAutoReward();

    public void OpenCollections(FleaMarketCollectionContent.TabViewType type)
    {
        var book = OfScene<FleaMarketCollectionContent>();
        book.SetData(type, () =>
        {
            if (_view != null) _view.OnChangeMainStall();
        });
        book.OnStartContent();
    }

    private void RequestStalls(Action? done) => NetworkHandler.FleaMarket.GetStallsAsync(answer =>
    {
        DataManager.FleaMarket.SetStallResponse(answer);
        if (IsGone) return;
        OnStartContent();
        done?.Invoke();
    });

    private void UpdateView()
    {
        SetAutoRewardDatas();
        if (_view != null) _view.UpdateView();
    }

    private void SetAutoRewardDatas()
    {
        _autoRewards.Clear();
        if (DataManager.FleaMarket.StartedCampaignData is not { } stage) return;
        foreach (var (id, amount) in MetaTableManager.RewardCustomRepository.GetCurrencies(stage.AutoRewardId)) _autoRewards[id] = amount;
    }

    private void SetCustomerGiftRewardData()
    {
        CustomerGiftListItemDatas.Clear();
        if (DataManager.FleaMarket.AutoCollection is not { } sale) return;
        IEnumerable<KeyValuePair<int, List<RewardItem>>> gifts = [.. sale.AcquiresCustomerPublics ?? [], .. sale.AcquiresCustomers ?? []];
        CustomerGiftListItemDatas.AddRange(gifts.SelectMany(static gift => GiftsOf(gift.Key, gift.Value))
            .OrderByDescending(static gift => gift.RewardListItemData?.ItemData?.ItemGrade));
    }

    private static IEnumerable<FleaMarketRewardListItemData> GiftsOf(int customerId, List<RewardItem> gifts) =>
        MetaTableManager.FleaMarketCustomerRepository.Get(customerId) is { } customer
            ? gifts.Select((gift, i) => new FleaMarketRewardListItemData { Index = i, RewardListItemData = UIUtils.GetReward(gift), CustomerData = customer })
            : [];
}
