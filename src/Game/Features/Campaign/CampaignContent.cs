using Game.Services;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Auth;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Features.Campaign;

/// <summary>The road: the map of the chapter in which the player is, and the way into its next stage.</summary>
public sealed class CampaignContent : ContentBase
{
    private const string NothingLeft = "Contents_Btn_Last_Stage";

    private CampaignPage? _page;
    private CampaignStageInfoContent _campaignStageInfo = null!;

    /// <summary>Whether the player sees how the lamp of the stage just won begins to burn.</summary>
    public bool IsLighting => IsOnRoad && _page!.IsLighting;

    private bool IsOnRoad => _page != null && PageManager.CurrentPage == _page;

    /// <summary>Reads the page and the land of the player's chapter, so that neither holds up the frame in which it opens.</summary>
    public static async Task ReadAheadAsync()
    {
        await ResourceManager.LoadResourceAsync<Layout>(PageManager.PathOf(PageId.Campaign), ResourceManager.Bundle.ui_page, null);
        if (DataManager.Campaign.CampaignData is { } stage) await CampaignBg.ReadAheadAsync(stage.Chapter);
    }

    public override void OnInitialize()
    {
        _campaignStageInfo = GameObject.GetOrAdd<CampaignStageInfoContent>();
        _campaignStageInfo.OnInitialize();
    }

    public override void OnStartContent()
    {
        DataManager.GameMode.ResetCampaignMode();
        PageManager.OpenPage(PageId.Campaign, page => (_page = (CampaignPage)page).OnInitialize(this));
        if (_page != null) _page.UpdateView();
    }

    /// <summary>The map's loud key.</summary>
    public void OnChallenge() => DataManager.Maintenance.CheckMaintenance(ServiceMaintenanceEnums.Campaign, () =>
    {
        if (!IsAtTheEnd() && SceneController.LobbyScene is not { IsEntering: true }) _campaignStageInfo.OnStartContent();
    });

    /// <summary>Straight on after a win, as soon as its lamp burns and nothing else wants to be read. Who was led elsewhere meanwhile is left alone.</summary>
    public async Task OnChallengeAsync()
    {
        var page = _page;
        if (page != null) page.SetActiveHurry(true);
        var reading = PopupManager.Prepare(PopupId.CampaignStageInfo);
        await Wait.Until(() => IsGone || !IsOnRoad || (PopupManager.GetTopPopup() == null && !IsLighting));
        await reading;
        if (page != null) page.SetActiveHurry(false);
        if (!IsGone && IsOnRoad && !IsAtTheEnd()) _campaignStageInfo.OnStartContent();
    }

    /// <summary>Goes on with battles in a row. Returns whether the next stage is on its way to the troop's page.</summary>
    public bool StartCampaginRepeatMode()
    {
        OnStartContent();
        bool isOpen = false;
        DataManager.Maintenance.CheckMaintenance(ServiceMaintenanceEnums.Campaign, () => isOpen = true);
        if (!isOpen || IsAtTheEnd()) return false;
        _campaignStageInfo.OnStartContent();
        _campaignStageInfo.OnChallenge();
        return true;
    }

    public void OnExitGame() => PopupManager.OpenMessagePopup_ConfirmCancel(LocalText.GetString("Common_Game_Quit"), Util.ApplicationQuit, isDimmedCloseable: true);

    private static bool IsAtTheEnd()
    {
        if (DataManager.Campaign.IsClearedMaxChapterStage) PopupManager.OpenMessagePopup(LocalText.GetString(NothingLeft));
        return DataManager.Campaign.IsClearedMaxChapterStage;
    }
}
