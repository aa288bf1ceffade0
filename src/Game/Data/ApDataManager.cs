using Game.Requests;
using Game.Shell;
using Game.Ui.Popups;
using QvApiModels.Inventory;
using QvEngine;

namespace Game.Data;

/// <summary>
/// Energy and its like. The server counts; here runs only the time to the next point, and when it is up the server is asked again.
/// </summary>
public sealed partial class ApDataManager : Component
{
    public const int DefaultApId = 9110000;
    public const int TowerApId = 9110001;
    public const int AirTicketId = 9110003;
    public const int LeagueApId = 9110005;

    private const float Second = 1;

    /// <summary>How long the server is left alone when it has not answered.</summary>
    private const double Patience = 60;

    private readonly Dictionary<int, ApItemInfo> _apItems = [];
    private double _askAgainAt;

    /// <summary>The server has counted anew.</summary>
    public event Action? ApCountChanged;

    private static InventoryRequest Requests => GameService.Instance.NetworkHandler.Inventory;

    protected override void OnShown() => CallLater(Second, CountDown, Second);

    /// <summary>Asks for all kinds.</summary>
    public void RequestInventoryAp(Action? done) => Requests.CurrentApAsync(answer =>
    {
        if (this == null || answer == null) return;
        _askAgainAt = 0;
        InitData(answer);
        done?.Invoke();
        ApCountChanged?.Invoke();
    });

    /// <summary>Asks for one kind.</summary>
    /// <param name="metaId">The kind.</param>
    /// <param name="done">What cannot go on without the count. Null when nothing waits for it: then the player does not either, and a failure is passed over.</param>
    public void RequestInventoryMonoAp(int metaId, Action? done)
    {
        if (done == null) GameService.Instance.NetworkHandler.InBackground(Ask);
        else Ask();

        void Ask() => Requests.CurrentMonoApAsync(metaId, answer =>
        {
            if (this == null) return;
            InitData(answer);
            done?.Invoke();
            ApCountChanged?.Invoke();
        });
    }

    public void RefreshData()
    {
        _askAgainAt = Time.UnscaledNow + Patience;
        GameService.Instance.NetworkHandler.InBackground(() => RequestInventoryAp(null));
    }

    /// <summary>Whoever holds one kind sees what is new.</summary>
    public void InitData(ApResponse response)
    {
        foreach (var item in response.ApItems ?? []) InitItem(response.CurrentTime, item);
    }

    public void InitData(MonoApResponse? response)
    {
        if (response?.ApItem is { } item) InitItem(response.CurrentTime, item);
        else Log.Warning("InitData : apResponse == null");
    }

    /// <summary>The keys of what a kind of energy is called and what it is for; null for what is no energy. Passes and keys are called what their refills are.</summary>
    public static (string StrName, string StrDesc)? GetWords(int apCurrencyId)
    {
        var tables = GameService.Instance.MetaTableManager;
        if (tables.ApCurrencyRepository.Get(apCurrencyId) is not { } energy) return null;
        return energy.Id != DefaultApId && tables.ItemRepository.Get(energy.ItemId) is { } refill
            ? (refill.StrName ?? "", refill.StrDesc ?? "")
            : ("AP_CampaignAP_Name", "AP_CampaignAP_Desc");
    }

    public ApItemInfo? GetApItem(int apCurrencyId) => _apItems.GetValueOrDefault(apCurrencyId);

    public bool IsEnoughAp(int apCurrencyId, int needCost) => GetApItem(apCurrencyId)?.IsEnoughAp(needCost) == true;

    /// <summary>Whether it is enough together with what the refills in the bag give.</summary>
    public bool HasApItem(int apCurrencyId, int needCost) => GetApItem(apCurrencyId) is { } item
        && item.ApCount + GetRefills(apCurrencyId).Sum(static refill => refill.Stack.Count * refill.Points) >= needCost;

    public bool CanUseItem(int apCurrencyId) => GetApItem(apCurrencyId)?.GetApCurrencyData()?.CanUseItem == true;

    /// <summary>Offers the player to buy more.</summary>
    /// <param name="popups">Where the one stands from which the player asks; the scene's without it.</param>
    public void OpenApChargingPopup(int apCurrencyId, ChargeApOpenType type, PopupManager? popups = null) => GetApItem(apCurrencyId)?.OpenApChargingPopup(type, popups);

    /// <summary>Counts what an answer says was spent or gained, and asks the server how much there is now.</summary>
    public void Change(int apCurrencyId, long amount)
    {
        GetApItem(apCurrencyId)?.Change(amount);
        ApCountChanged?.Invoke();
        RequestInventoryMonoAp(apCurrencyId, null);
    }

    /// <summary>Takes over the count after a purchase.</summary>
    public void ResChargeAp(int apCurrencyId, int nowCount, long currentTime)
    {
        if (GetApItem(apCurrencyId)?.Item is not { } item) return;
        (item.Count, item.LastReplenishedTime) = (nowCount, currentTime);
        ApCountChanged?.Invoke();
    }

    private void InitItem(long currentTime, ApResponse.ApItem source)
    {
        if (!_apItems.TryGetValue(source.ApCurrencyId, out var item)) _apItems[source.ApCurrencyId] = item = new ApItemInfo();
        item.InitData(currentTime, source);
    }

    private void CountDown()
    {
        bool canCharge = false;
        foreach (var item in _apItems.Values) canCharge |= item.CountDown();
        bool isSignedIn = GameService.Instance.NetworkHandler.Client != null;
        if (canCharge && isSignedIn && Time.UnscaledNow >= _askAgainAt) RefreshData();
    }
}
