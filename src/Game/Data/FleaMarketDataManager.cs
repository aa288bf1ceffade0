using Game.Services;
using QvApiModels.FleaMarket;
using QvCore.Logics;
using QvEngine;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using CampaignData = QvMetaTable.Tables.CampaignData;
using FleaMarketCustomerData = QvMetaTable.Tables.FleaMarketCustomerData;
using FleaMarketScriptGroupData = QvMetaTable.Tables.FleaMarketScriptGroupData;
using FleaMarketStallData = QvMetaTable.Tables.FleaMarketStallData;

namespace Game.Data;

/// <summary>The player's stalls, what they collect, and who comes to buy.</summary>
public sealed class FleaMarketDataManager : FeatureData
{
    private static readonly TimeSpan ShortestCollection = TimeSpan.FromMinutes(1);

    private readonly List<FleaMarketCustomerData> _customers = [];
    private readonly Dictionary<int, List<string>> _dicCustomerScripts = [];
    private Dictionary<int, Stall> _stalls = [];

    public AutoCollection? AutoCollection { get; private set; }

    /// <summary>The stage on the road that decides what is collected.</summary>
    public CampaignData? StartedCampaignData { get; private set; }

    /// <summary>Whether the server has said which stalls the player has. The start passes over it when the server breaks down.</summary>
    public bool KnowsStalls { get; private set; }

    public Stall? MainStall { get; private set; }

    /// <summary>Whether today's fast collection is still free.</summary>
    public bool HasFreeCollect { get; private set; }

    private static FleaMarketCustomerRepository CustomerRows => Tables.FleaMarketCustomerRepository;

    private FleaMarketStallData? MainStallRow => MainStall is { } stall ? Tables.FleaMarketStallRepository.Get(stall.Id) : null;

    public void SetStallResponse(GetStallResponse response)
    {
        KnowsStalls = true;
        MainStall = response.MainStall;
        SetStalls(response.Stalls);
        SetCustomerDatas();
    }

    public void SetStalls(Dictionary<int, Stall>? stalls) => _stalls = stalls ?? [];

    public void UpdateMainStalls(Stall stall)
    {
        MainStall = stall;
        foreach (var (id, each) in _stalls) each.IsMain = id == stall.Id;
        SetCustomerDatas();
    }

    public List<Stall> GetStalls() => [.. _stalls.Values];

    public Stall? GetStall(int id) => _stalls.GetValueOrDefault(id);

    public int GetStallCount() => _stalls.Count;

    /// <summary>What a stage's rate brings in that time, with all that the player's stalls and fates add to it.</summary>
    public long GetIncome(int amountPerMinute, long minutes)
    {
        const GlobalBuffType More = GlobalBuffType.FleamarketAutoRewardIncresePct;
        float stalls = Logics.FleaMarket.GetBuff(Tables.MetaTableService, _stalls.Values.Select(static stall => (stall.Id, stall.Level)), More);
        return Logics.FleaMarket.GetIncome(amountPerMinute, minutes, stalls + Managers.Hero.GetGlobalBuffValue(More));
    }

    public void UpdateAutoCollectionInfo(AutoCollection? autoCollection)
    {
        AutoCollection = autoCollection;
        if (autoCollection != null) UpdateStartedCampaignData(autoCollection.StageId);
    }

    /// <summary>Also after each stage that the player clears: a running collection follows them.</summary>
    public void UpdateStartedCampaignData(int clearedStageId)
    {
        if (AutoCollection != null) StartedCampaignData = Tables.CampaignRepository.Get(clearedStageId);
    }

    public TimeSpan GetAutoCollectSpendTime() => AutoCollection is { } running
        ? TimeSpan.FromMilliseconds(Math.Min(running.CompletedAt, Util.GetCurrentTimeStampMilliseconds()) - running.StartedAt)
        : TimeSpan.Zero;

    public bool CanReceiveFastCollect() => AutoCollection != null && GetAutoCollectSpendTime() > ShortestCollection;

    public void OnReqFastCollectAsync()
    {
        if (MainStall != null) Network.FleaMarket.GetFastCollectAsync(state => SetFreeInfo(state.TodayFastAutoRewardCount));
    }

    public void SetFreeInfo(int todayFastAutoRewardCount)
    {
        bool isFree = todayFastAutoRewardCount < 1;
        if (isFree == HasFreeCollect) return;
        HasFreeCollect = isFree;
        Managers.Badge.SetData(BadgeDataManager.Category.FleaMarket);
    }

    /// <summary>Everybody's customers, then those of the main stall. Who stands for a hero only comes to somebody who has that hero.</summary>
    public void SetCustomerDatas()
    {
        _customers.Clear();
        if (MainStallRow is not { } row) return;
        var heroes = Managers.Hero;
        foreach (var customer in CustomerRows.GetPublicDatas()) Welcome(customer);
        foreach (var customer in CustomersOf(row))
            if (customer.ReferenceHeroId < 1 || heroes.GetHeroInventoryUnitMetaId(customer.ReferenceHeroId) != null) Welcome(customer);
    }

    /// <summary>A new hero brings customers.</summary>
    public void SetCustomerData(int heroId)
    {
        if (MainStallRow is not { } row) return;
        foreach (var customer in CustomersOf(row).Where(customer => customer.ReferenceHeroId == heroId))
            Welcome(customer);
    }

    public List<FleaMarketCustomerData> GetCustomerDatas() => _customers;

    public void SetCustomerScriptData(FleaMarketCustomerData customer)
    {
        if (_dicCustomerScripts.ContainsKey(customer.Id)) return;
        var chats = Tables.FleaMarketScriptGroupRepository.Get(customer.FleaMarketScriptGroupId)?.ActChats ?? [];
        _dicCustomerScripts[customer.Id] = [.. chats.Select(static act => act.Chat ?? "").Where(static chat => chat.Length > 0)];
    }

    public List<string>? GetCustomerScripts(int customerId) => _dicCustomerScripts.GetValueOrDefault(customerId);

    /// <summary>"" for somebody who has nothing to say.</summary>
    public string GetRandomCustomerScript(int customerId) =>
        GetCustomerScripts(customerId) is { Count: > 0 } lines ? lines[Chance.Range(0, lines.Count)] : "";

    public static string GetCommissionChat(int customerId) => ScriptsOf(customerId)?.CommissionChat1 ?? "";

    public static string GetCommissionClear(int customerId) => ScriptsOf(customerId)?.CommissionClear1 ?? "";

    private static FleaMarketScriptGroupData? ScriptsOf(int customerId) =>
        CustomerRows.Get(customerId) is { } customer ? Tables.FleaMarketScriptGroupRepository.Get(customer.FleaMarketScriptGroupId) : null;

    private static IEnumerable<FleaMarketCustomerData> CustomersOf(FleaMarketStallData stall) =>
        stall.VisitCustomers.Select(visit => CustomerRows.Get(visit.Id)).OfType<FleaMarketCustomerData>();

    private void Welcome(FleaMarketCustomerData customer)
    {
        _customers.Add(customer);
        SetCustomerScriptData(customer);
    }
}
