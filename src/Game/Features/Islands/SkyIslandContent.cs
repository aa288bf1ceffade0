using Game.Features.Decks;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.SkyIsland;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Features.Islands;

/// <summary>The islands that drift by for some days: which are here, and the way to their stages.</summary>
public sealed partial class SkyIslandContent : ContentBase
{
    /// <summary>Before the server is asked again: its clock may be a little behind.</summary>
    private const float RejoinPause = 1.5f;

    private SkyIslandPage? _view;
    private SkyIslandDetailContent _detail = null!;
    private bool _isRejoining;

    public static List<SkyIslandOpen> SkyIslandOpens => DataManager.SkyIsland.SkyIslandOpens;

    public override void OnInitialize()
    {
        _detail = GameObject.GetOrAdd<SkyIslandDetailContent>();
        _detail.SetContent(this);
    }

    public override Task OnStartContentAsync() => GetStageAsync(OpenPage);

    public override void OnEndContent() => DataManager.GameMode.ResetCampaignMode();

    /// <summary>Shows the islands that were fetched last.</summary>
    public void OpenPage()
    {
        // Asking for the page that is open already would not fill it anew.
        if (_view != null && _view.IsOpened && PageManager.CurrentPage == _view) _view.OnInitialize(this);
        PageManager.OpenPage(PageId.SkyIsland, page => (_view = (SkyIslandPage)page).OnInitialize(this));
        DataManager.SkyIsland.SetLastLobbyEnter();
    }

    public void OnSelectIsland(SkyIslandListItem.SkyIslandListItemData island)
    {
        _detail.SetData(island);
        _detail.OpenPage();
    }

    /// <summary>To the troop that is to play this stage.</summary>
    public async Task OnReqSkyIsland(int stageId)
    {
        var islands = DataManager.SkyIsland;
        var page = PageManager.CurrentPage;
        if (page == null || islands.SkyIslandData is not { } island || MetaTableManager.SkyIslandStageRepository.Get(stageId) is not { } stage) return;
        await page.Hold(async () =>
        {
            islands.SetSkyIslandStageData(stage);
            DataManager.GameMode.SetGameMode(GameMode.Sky_Island);
            DataManager.GameMode.SetCurrencyInfo(island.ApCurrencyId, stage.ApCost);
            if (await NetworkHandler.SkyIsland.DecksAsync() is not { } decks || await NetworkHandler.Helper.GetAllHelperAsync() is not { } helpers || IsGone) return;

            // The island may have left meanwhile, and its page is closed.
            if (PageManager.CurrentPage != page) return;
            islands.UsedDecksResponse = decks;
            DataManager.Helper.SetAllHelperResponse(helpers);
            await OfScene<DeckSetupContent>().OnStartContentAsync();
        });
    }

    /// <summary>Islands have left or come while the player looked at one, or at the map: shows who is here now.</summary>
    public async Task ForceRejoin()
    {
        if (_isRejoining) return;
        _isRejoining = true;
        try
        {
            var before = SkyIslandOpens;
            await Wait.RealSeconds(RejoinPause);
            if (IsGone || _view == null || !_view.IsOpened || !await GetStageAsync()) return;

            // One that is always here begins anew where it is.
            if (before.Exists(static left => !SkyIslandOpens.Exists(open => open.Id == left.Id))) ToastManager.ShowSystemMsgStringId("Sky_Island_Gone");

            // The one that the player looks at may be here for longer.
            if (!SkyIslandOpens.Exists(open => open.EndAt == _detail.ListItemData?.EndTime)) _detail.ClosePage();
            if (_view != null && _view.IsOpened) _view.OnInitialize(this);
        }
        finally
        {
            _isRejoining = false;
        }
    }

    public static void OnSelectGuide() => PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
        LocalText.GetString("Sky_Island_Desc_Title_Main"),
        [LocalText.GetString("Sky_Island_Desc_Title_01"), LocalText.GetString("Sky_Island_Desc_Title_02"), LocalText.GetString("Sky_Island_Desc_Title_03")],
        [LocalText.GetString("Sky_Island_Desc_Body_01"), LocalText.GetString("Sky_Island_Desc_Body_02"), LocalText.GetString("Sky_Island_Desc_Body_03")]));

    /// <summary>Builds an island, as large as it is on the map. Null when it has no model.</summary>
    public static GameObject? LoadIsland(int islandId, GameObject parent)
    {
        const float Usual = 0.5f, Large = 0.7f;
        if (MetaTableManager.SkyIslandRepository.Get(islandId) is not { } row) return null;
        var model = ResourceManager.LoadResource<Layout>("UI/OutGame/SkyIsland/" + row.ResourceName, ResourceManager.Bundle.ui_outgame)?.Create(parent);
        if (model != null) model.Transform.Scale = new(row.IslandSize == IslandSize.Large ? Large : Usual);
        return model;
    }

    /// <summary>Whether the player has won all stages of an island.</summary>
    public static bool ClearedAllStage(int islandId) => MetaTableManager.SkyIslandRepository.Get(islandId) is { } island
        && Enumerable.Range(island.MinStageId, Math.Max(island.MaxStageId - island.MinStageId + 1, 0)).All(DataManager.SkyIsland.ClearedStages.Contains);

    /// <summary>Whether the island has come since the player last looked at its stages.</summary>
    public static bool IsNewIsland(int islandId) => DataManager.SkyIsland.HasNewIsland(islandId);

    /// <summary>Returns whether the server has told which islands are here.</summary>
    /// <param name="done">Also runs when the player had to ask twice.</param>
    private async Task<bool> GetStageAsync(Action? done = null) => await NetworkHandler.SkyIsland.GetStageAsync(answer =>
    {
        if (IsGone) return;
        DataManager.SkyIsland.OnStageRes(answer);
        done?.Invoke();
    }) is not null && !IsGone;
}
