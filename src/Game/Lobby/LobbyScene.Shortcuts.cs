using System.Globalization;
using Game.Features.FleaMarkets;
using Game.Services;
using Game.Shell;
using Game.Ui;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;
using FilterType = Game.Features.Bag.InventoryContent.FilterType;

namespace Game.Lobby;

/// <content>Places that data can name: banners, missions, events and the plus beside the player's money lead there.</content>
public sealed partial class LobbyScene
{
    public const string Inv_SummonLobby = "SummonLobby";
    public const string Inv_MoveLegendGacha = "MoveLegendGacha";
    public const string Inv_ShopNormal = "ShopNormal";
    public const string Inv_ShopLeagueWar = "ShopLeagueWar";
    public const string Inv_ShopGuild = "ShopGuild";
    public const string Inv_GuildLobby = "GuildLobby";
    public const string Inv_GuildRaidLobby = "GuildRaidLobby";
    public const string Inv_GuildWarLobby = "GuildWarLobby";
    public const string Inv_GuildWarBattleField = "GuildWarBattleField";
    public const string Inv_InventoryCategoryAll = "InventoryCategoryAll";
    public const string Inv_InventoryCategoryHero = "InventoryCategoryHero";
    public const string Inv_InventoryCategoryBoost = "InventoryCategoryBoost";
    public const string Inv_InventoryCategoryConsume = "InventoryCategoryConsume";
    public const string Inv_InventoryCategoryEtc = "InventoryCategoryEtc";
    public const string Inv_InventoryUse = "InventoryUse";
    public const string Inv_AdventLobby = "AdventLobby";
    public const string Inv_AdventShop = "AdventShop";
    public const string Inv_TowerLobby = "TowerLobby";
    public const string Inv_LeagueWarLobby = "LeagueWarLobby";
    public const string Inv_CampaignLobby = "CampaignLobby";
    public const string Inv_MarketLobby = "MarketLobby";
    public const string Inv_EnergyLobby = "EnergyLobby";
    public const string Inv_HeroList = "HeroList";
    public const string Inv_SkyIslandLobby = "SkyIslandLobby";
    public const string Inv_ExpeditionLobby = "ExpeditionLobby";
    public const string Inv_PackageShopSeasonPass = "PackageShopSeasonPass";
    public const string Inv_PackageShopBuyDia = "PackageShopBuyDia";
    public const string Inv_MovePackageShop = "MovePackageShop";
    public const string Inv_UserInfoLobby = "UserInfoLobby";
    public const string Inv_MoveEvent = "MoveEvent";
    public const string Inv_NoticeLobby = "NoticeLobby";
    public const string Inv_MoveNoticeMainBanner = "MoveNoticeMainBanner";

    private const int SeasonPassPackage = 1030, DiamondPackage = 1045;

    /// <summary>
    /// Each name with its way. A way answers whether the player got there; its number is null when none was given.
    /// The build checks the tables by a list of the same names in ContentBuilder/Names/Stock.cs.
    /// </summary>
    private static readonly Dictionary<string, ShortCut> ShortCuts = new()
    {
        [Inv_SummonLobby] = Behind(ContentsType.Tavern, static lobby => lobby.Territory.OnSelectTavern()),
        [Inv_MoveLegendGacha] = Behind(ContentsType.Tavern, static lobby => lobby.Enter(lobby.Territory.OnSelectLegendGacha)),
        [Inv_ShopNormal] = Behind(ContentsType.Store, static lobby => lobby.Territory.OnSelectShop(ShopType.Normal)),
        [Inv_ShopLeagueWar] = Behind(ContentsType.Store, static lobby => lobby.Territory.OnSelectShop(ShopType.League)),
        [Inv_ShopGuild] = Behind(ContentsType.Store, static lobby => lobby.Territory.OnSelectShop(ShopType.Guild)),
        [Inv_GuildLobby] = Behind(ContentsType.Guild, static lobby => lobby.Territory.OnReqGetGuildAndUser()),
        [Inv_GuildRaidLobby] = Behind(ContentsType.Guild, static lobby => lobby.Enter(lobby.Territory.OnStartGuildRaid)),
        [Inv_GuildWarLobby] = Behind(ContentsType.Guild, static lobby => lobby.Enter(lobby.Territory.OnStartGuildWar)),
        [Inv_GuildWarBattleField] = Behind(ContentsType.Guild, static lobby => lobby.Enter(lobby.Territory.OnStartGuildWarBattleField)),
        [Inv_InventoryCategoryAll] = Plain(static lobby => lobby.OpenBag(FilterType.All)),
        [Inv_InventoryCategoryHero] = Plain(static lobby => lobby.OpenBag(FilterType.Hero)),
        [Inv_InventoryCategoryBoost] = Plain(static lobby => lobby.OpenBag(FilterType.Boost)),
        [Inv_InventoryCategoryConsume] = Plain(static lobby => lobby.OpenBag(FilterType.Consume)),
        [Inv_InventoryCategoryEtc] = Plain(static lobby => lobby.OpenBag(FilterType.Etc)),
        [Inv_InventoryUse] = Numbered(static async (lobby, itemId) =>
        {
            if (!await lobby.OpenBag(FilterType.All)) return false;
            lobby.Inventory.OnOpenItemPopup(itemId);
            return true;
        }),
        [Inv_AdventLobby] = Either(static (lobby, lobbyId) => lobby.Enter(() => lobby.Outside.OnStartAdventAsync(lobbyId))) with { Gate = ContentsType.Advent },
        [Inv_AdventShop] = Behind(ContentsType.Advent, static lobby => lobby.Enter(lobby.Outside.OnStartAdventShop)),
        [Inv_TowerLobby] = Behind(ContentsType.ChallengeTower, static lobby => lobby.Enter(lobby.Outside.OnStartChallengeTowerAsync)),
        [Inv_LeagueWarLobby] = Behind(ContentsType.LeagueWar, static lobby => lobby.Enter(() =>
        {
            lobby.OnSelectOutside(false);
            return lobby.Outside.OnStartLeagueLobbyAsync();
        })),
        [Inv_CampaignLobby] = Plain(static lobby => Done(() => lobby.OnSelectCampaign(true))),
        [Inv_MarketLobby] = Plain(static lobby => Done(lobby.OpenMarket)),

        // Where energy is of use: on the islands, when the road has no stage left.
        [Inv_EnergyLobby] = Plain(static lobby => DataManager.Campaign.IsClearedMaxChapterStage ? lobby.OpenIslands() : Done(() => lobby.OnSelectCampaign(true))),
        [Inv_HeroList] = Plain(static lobby => Done(lobby.OnSelectHeroes)),
        [Inv_SkyIslandLobby] = Behind(ContentsType.SkyIsland, static lobby => lobby.Enter(lobby.Outside.OnStartSkyIslandAsync)),
        [Inv_ExpeditionLobby] = Behind(ContentsType.Expedition, static lobby => lobby.Enter(lobby.Territory.OnSelectExpedition)),
        [Inv_PackageShopSeasonPass] = Plain(static lobby => lobby.Enter(() => lobby.OnSelectPackageShop(SeasonPassPackage))),
        [Inv_PackageShopBuyDia] = Plain(static lobby => lobby.Enter(() => lobby.OnSelectPackageShop(DiamondPackage))),
        [Inv_MovePackageShop] = Either(static (lobby, package) => lobby.Enter(() => lobby.OnSelectPackageShop(package))),
        [Inv_UserInfoLobby] = Plain(static lobby => Done(lobby.OnOpenUserSetup)),
        [Inv_MoveEvent] = Either(static (lobby, eventId) => lobby.OpenEvent(eventId)),
        [Inv_NoticeLobby] = Plain(static lobby => Silently(() => lobby.OnSelectNotice(0))),
        [Inv_MoveNoticeMainBanner] = Numbered(static (lobby, bannerId) => Silently(() => lobby.OnSelectNotice(bannerId))),
    };

    /// <summary>All names that data can use.</summary>
    public static IReadOnlyCollection<string> Inv_AllMethods => ShortCuts.Keys;

    public static bool HasMethod(string name) => ShortCuts.ContainsKey(name);

    /// <summary>Follows a shortcut from any screen. In a battle there is no lobby, and nothing happens.</summary>
    /// <param name="shortCut">See <see cref="InvokeShortCut"/>.</param>
    /// <param name="done">When the player is there.</param>
    public static void GoTo(string? shortCut, Action? done = null) => Run(lobby => lobby.InvokeShortCut(shortCut, done));

    /// <summary>What a screen wants of the lobby, when there is one. In a battle nothing happens.</summary>
    public static void Run(Action<LobbyScene> way)
    {
        var lobby = GameService.Instance.SceneController.LobbyScene;
        if (lobby != null) way(lobby);
    }

    /// <summary>
    /// Leads to the place that a text names, with a number in it where the place has several things: "ShopGuild", "MovePackageShop1045".
    /// A name that this version does not know does nothing.
    /// </summary>
    /// <param name="done">When the player is there.</param>
    public void InvokeShortCut(string? shortCut, Action? done)
    {
        if (Find(shortCut, out int number) is not { } way) return;
        // After the tap that asked for it: the popup in which the banner hangs may still want to close.
        CallLater(0, () => _ = Follow(way, Math.Max(number, 0), done));
    }

    /// <summary>Whether the player has opened the place that a text names.</summary>
    public static bool IsOpen(string shortCut) => Find(shortCut, out _) is not { Gate: { } gate } || DataManager.ContentUnlock.IsOpen(gate);

    public void PackageShopBuyDia() => InvokeShortCut(Inv_PackageShopBuyDia, null);

    public void PackageShopRelayPackage(int tableId) => _ = Enter(() => OnSelectPackageShop(tableId));

    private static ShortCut? Find(string? shortCut, out int number)
    {
        string name = (shortCut ?? "").Trim();
        number = Util.GetNumeric(name);
        if (number >= 0) name = name.Replace(number.ToString(CultureInfo.InvariantCulture), "", StringComparison.Ordinal);
        return ShortCuts.TryGetValue(name, out var way) && (number >= 0 ? way.TakesNumber : way.GoesWithout) ? way : null;
    }

    private async Task Follow(ShortCut way, int number, Action? done)
    {
        if (await Go(way, number)) done?.Invoke();
    }

    /// <summary>Who is turned away at the gate has been told why.</summary>
    private Task<bool> Go(ShortCut way, int number)
    {
        if (way.Gate is not { } gate) return way.Go(this, number);
        var result = Task.FromResult(false);
        DataManager.ContentUnlock.OpenContent(gate, () => result = way.Go(this, number));
        return result;
    }

    private Task<bool> OpenIslands() => Go(ShortCuts[Inv_SkyIslandLobby], 0);

    /// <summary>The market stands by the road, which also leads to it as long as it is locked.</summary>
    private void OpenMarket()
    {
        OnSelectCampaign(true);
        DataManager.ContentUnlock.OpenContent(ContentsType.FleaMarket, ContentBase.OfScene<FleaMarketContent>().OpenLane);
    }

    private Task<bool> OpenBag(FilterType filter) => Enter(() =>
    {
        Inventory.SetFilterType(filter);
        return Inventory.OnStartContentAsync();
    });

    /// <summary>An event that is over says so.</summary>
    private async Task<bool> OpenEvent(int eventId)
    {
        if (eventId == 0) return await OnSelectEvent();
        bool isKnown = DataManager.Event.HasEventId(EventPopupType.Banner, eventId) || DataManager.Event.HasEventId(EventPopupType.List, eventId);
        if (!isKnown || MetaTableManager.EventRepository.Get(eventId) is not { } row)
        {
            GameService.Instance.ToastManager.ShowSystemMsgStringId("Event_Close_Msg");
            return false;
        }

        return await (row.EventPopupType == EventPopupType.List ? OnSelectEvent(eventId) : OpenEventBannerPopup(row.EventType, row.GroupNum));
    }

    private static Task<bool> Done(Action way)
    {
        way();
        return Task.FromResult(true);
    }

    /// <summary>The notice board lies over the place from which it was called, so nobody has arrived anywhere.</summary>
    private static Task<bool> Silently(Action way)
    {
        way();
        return Task.FromResult(false);
    }

    private static ShortCut Plain(Func<LobbyScene, Task<bool>> go) => new((lobby, _) => go(lobby), false, true);

    /// <summary>A place that is still locked for some.</summary>
    private static ShortCut Behind(ContentsType gate, Func<LobbyScene, Task<bool>> go) => Plain(go) with { Gate = gate };

    private static ShortCut Numbered(Func<LobbyScene, int, Task<bool>> go) => new(go, true, false);

    private static ShortCut Either(Func<LobbyScene, int, Task<bool>> go) => new(go, true, true);

    private sealed record ShortCut(Func<LobbyScene, int, Task<bool>> Go, bool TakesNumber, bool GoesWithout, ContentsType? Gate = null);
}
