using Game.Data;
using Game.Shell;
using Game.Ui;
using Game.Ui.Widgets;
using QvApiModels.Auth;
using QvApiModels.Guild.Raid;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Lobby.Town;

/// <summary>The town itself: its houses, and what can be seen of them from outside.</summary>
public sealed class TerritoryBg : ContentBgBase<TerritoryContent>
{
    [Bind] private ScrollView _drag;
    [Bind] private GameObject _litCastle;
    [Bind] private GameObject _darkCastle;
    [Bind] private GameObject _isTavernSale;
    [Bind] private ExpeditionProgress _expeditionProgress;

    /// <summary>Until somebody who left a guild may join the next.</summary>
    [Bind] private Countdown _guildLimitTime;

    [Bind] private GameObject _goGuildWarState;
    [Bind] private Text _txtGuildWarState;
    [Bind] private UIContentProgress _uiContentProgressGuildRaid;
    [Bind] private UIContentProgress _uiContentProgressGuildWar;

    /// <summary>Until the war goes on to its next state, or a new day begins.</summary>
    [Bind] private Countdown _guildNews;

    public override void SetActive(bool isValue)
    {
        base.SetActive(isValue);
        DataManager.Badge.RemoveAction(BadgeDataManager.Category.Tavern, ShowSale);
        if (!isValue) return;
        DataManager.Badge.AddAction(BadgeDataManager.Category.Tavern, ShowSale);
        ShowSale();
        bool isLit = DataManager.Campaign.IsGreatLanternLit;
        _litCastle.SetActive(isLit);
        _darkCastle.SetActive(!isLit);
        _expeditionProgress.UpdateView();
        GameService.Instance.NetworkHandler.InBackground(() => DataManager.Expedition.OnReqExpeditionProgress(UpdateExpeditions));
        SetGuild();

        // That may have come while the player was in a house.
        if (DataManager.Guild.IsLobbyOver) AskForGuild();
    }

    public void SetGuild()
    {
        var guild = DataManager.Guild;
        bool mustWait = guild.IsAvailableJoinState() && guild.GetAvailableJointTime() > TimeSpan.Zero;
        _guildLimitTime.GameObject.SetActive(mustWait);
        _guildLimitTime.Begin(mustWait ? guild.GuildAndUser!.AvailableJoinAt ?? 0 : 0, () => _guildLimitTime.GameObject.SetActive(false));

        bool isRaidOpen = guild.IsInGuildState() && guild.CurrentRaidState == RaidState.Open && !DataManager.Maintenance.ContainsKeyMaintenance(ServiceMaintenanceEnums.GuildRaid)
            && DataManager.ContentUnlock.IsOpen(ContentsType.Guild);
        _uiContentProgressGuildRaid.SetActive(isRaidOpen);
        if (isRaidOpen) _uiContentProgressGuildRaid.SetView(GameMode.GuildRaid);
        SetGuildWarProgress();
    }

    public void SetGuildWarProgress()
    {
        var guild = DataManager.Guild;
        _uiContentProgressGuildWar.ShowWar(_goGuildWarState, _txtGuildWarState);
        // What should be over already is asked for with the next look at the town, not again and again.
        _guildNews.Begin(guild.IsLobbyOver ? 0 : guild.LobbyEndsAt, AskForGuild);
    }

    protected override void OnStarted() => _drag.HorizontalPosition = 0.5f;

    protected override void OnDestroyed() => DataManager.Badge.RemoveAction(BadgeDataManager.Category.Tavern, ShowSale);

    private void ShowSale() => _isTavernSale.SetActive(DataManager.Tavern.IsAnyGachaSale());

    /// <summary>The answer hands out the rewards of the last war, so the lobby asks.</summary>
    private static void AskForGuild() => LobbyScene.Run(static lobby => lobby.LookForGuildResults());

    private void UpdateExpeditions()
    {
        if (!IsGone) _expeditionProgress.UpdateView();
    }

    [Bind]
    private void OnClick_Expedition() => DataManager.Maintenance.CheckMaintenance(
        ServiceMaintenanceEnums.Expedition,
        () => DataManager.ContentUnlock.OpenContent(ContentsType.Expedition, () => _ = GameService.Instance.SceneController.LobbyScene!.Enter(_content.OnSelectExpedition)));

    [Bind] private void OnClick_Guild() => DataManager.ContentUnlock.OpenContent(ContentsType.Guild, () => _ = _content.OnReqGetGuildAndUser());

    [Bind] private void OnClick_Tavern() => DataManager.ContentUnlock.OpenContent(ContentsType.Tavern, () => _ = _content.OnSelectTavern());

    [Bind] private void OnClick_Shop() => DataManager.ContentUnlock.OpenContent(ContentsType.Store, () => _ = _content.OnSelectShop(ShopType.Normal));

    [Bind] private void OnClick_RankingBoard() => _content.OnSelectRankingBoard();

    [Bind] private void OnClick_Library() => _content.OnSelectLibrary();

    [Bind] private void OnClick_InitializationHero() => _content.OnSelectInitializationHero();
}
