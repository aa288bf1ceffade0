using Game.Shell;
using Game.Ui;
using QvApiModels.Auth;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Lobby.Town;

/// <summary>The town itself: its houses, and what can be seen of them from outside.</summary>
public sealed class TerritoryBg : ContentBgBase
{
    [Bind] private ScrollView _drag;

    private TerritoryContent _content = null!;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _content = (TerritoryContent)content;
    }

    protected override void OnStarted() => _drag.HorizontalPosition = 0.5f;

    [Bind]
    private void OnClick_Expedition() => DataManager.Maintenance.CheckMaintenance(
        ServiceMaintenanceEnums.Expedition, () => DataManager.ContentUnlock.OpenContent(ContentsType.Expedition, () => _ = GameService.Instance.SceneController.LobbyScene!.Enter(_content.OnSelectExpedition)));

    [Bind] private void OnClick_Guild() => DataManager.ContentUnlock.OpenContent(ContentsType.Guild, _content.OnReqGetGuildAndUser);

    [Bind] private void OnClick_Tavern() => DataManager.ContentUnlock.OpenContent(ContentsType.Tavern, _content.OnSelectTavern);

    [Bind] private void OnClick_Shop() => DataManager.ContentUnlock.OpenContent(ContentsType.Store, () => _content.OnSelectShop(ShopType.Normal));

    [Bind] private void OnClick_RankingBoard() => _content.OnSelectRankingBoard();

    [Bind] private void OnClick_Library() => _content.OnSelectLibrary();

    [Bind] private void OnClick_InitializationHero() => _content.OnSelectInitializationHero();
}
