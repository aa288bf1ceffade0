using Game.Data;
using Game.Shell;
using Game.Ui;
using Game.Ui.Widgets;
using QvApiModels.Auth;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Lobby.Outside;

/// <summary>The land outside: the tower, the league, the parade and the islands, and what is left to play there.</summary>
public sealed class OutsideBg : ContentBgBase<OutsideContent>
{
    [Bind] private ScrollView _drag;
    [Bind] private UIContentProgress _skyIslandProgress;
    [Bind] private UIContentProgress _challengeTowerProgress;
    [Bind] private UIContentProgress _adventProgress;
    [Bind] private LeagueProgress _leagueProgress;
    [Bind] private AdventFx _adventFx;

    public override void SetActive(bool isValue)
    {
        base.SetActive(isValue);
        DataManager.ContentUnlock.UpdateContentUnlock -= UpdateBadge;
        if (!isValue) return;
        DataManager.ContentUnlock.UpdateContentUnlock += UpdateBadge;
        UpdateBadge();
        SetContentProgress();
        _adventFx.UpdateView();
    }

    /// <summary>Only what is open can be new.</summary>
    public void UpdateBadge()
    {
        Update(ContentsType.SkyIsland, BadgeDataManager.Category.SkyIsland);
        Update(ContentsType.ChallengeTower, BadgeDataManager.Category.ChallengeTower);
        Update(ContentsType.LeagueWar, BadgeDataManager.Category.LeagueWar);

        static void Update(ContentsType content, BadgeDataManager.Category category)
        {
            if (DataManager.ContentUnlock.IsOpen(content)) DataManager.Badge.SetData(category);
        }
    }

    public void SetContentProgress()
    {
        if (!_content.IsCheckContentProgress) return;
        Show(_skyIslandProgress, ContentsType.SkyIsland, GameMode.Sky_Island);
        Show(_challengeTowerProgress, ContentsType.ChallengeTower, GameMode.Challenge_Tower);
        Show(_adventProgress, ContentsType.Advent, GameMode.Advent);
        _leagueProgress.UpdateView(DataManager.ContentUnlock.IsOpen(ContentsType.LeagueWar));
        var network = GameService.Instance.NetworkHandler;
        if (DataManager.ContentUnlock.IsOpen(ContentsType.SkyIsland)) network.InBackground(() => DataManager.SkyIsland.GetLobbyAsync(ShowIslands));
        if (DataManager.ContentUnlock.IsOpen(ContentsType.LeagueWar))
            network.InBackground(() => network.TopHonor.GetLeagueSelectTopHonorAsync(DataManager.TopHonor.SetSelectTopHonor));

        // Which islands are here decides what they cost.
        void ShowIslands()
        {
            if (this != null) Show(_skyIslandProgress, ContentsType.SkyIsland, GameMode.Sky_Island);
        }

        static void Show(UIContentProgress progress, ContentsType content, GameMode mode)
        {
            progress.SetActive(DataManager.ContentUnlock.IsOpen(content));
            if (DataManager.ContentUnlock.IsOpen(content)) progress.SetView(mode);
        }
    }

    protected override void OnStarted() => _drag.HorizontalPosition = 0.5f;

    protected override void OnDestroyed() => DataManager.ContentUnlock.UpdateContentUnlock -= UpdateBadge;

    [Bind] private void OnClick_ChallengeTower() => Enter(ServiceMaintenanceEnums.ChallengeTower, ContentsType.ChallengeTower, _content.OnStartChallengeTowerAsync);

    [Bind] private void OnClick_League() => Enter(ServiceMaintenanceEnums.LeagueWar, ContentsType.LeagueWar, _content.OnStartLeagueSelectAsync);

    [Bind] private void OnClick_Advent() => Enter(ServiceMaintenanceEnums.Advent, ContentsType.Advent, () => _content.OnStartAdventAsync(0));

    [Bind] private void OnClick_SkyIsland() => Enter(ServiceMaintenanceEnums.SkyIsland, ContentsType.SkyIsland, _content.OnStartSkyIslandAsync);

    private static void Enter(ServiceMaintenanceEnums service, ContentsType content, Func<Task> way) => DataManager.Maintenance.CheckMaintenance(
        service, () => DataManager.ContentUnlock.OpenContent(content, () => _ = GameService.Instance.SceneController.LobbyScene!.Enter(way)));
}
