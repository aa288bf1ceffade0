using Game.Shell;
using Game.Ui;
using QvApiModels.Auth;
using QvApiModels.ContentsUnlock;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Lobby.Outside;

/// <summary>The land outside: the tower, the league, the parade and the islands.</summary>
public sealed class OutsideBg : ContentBgBase
{
    [Bind] private ScrollView _drag;

    private OutsideContent _content = null!;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _content = (OutsideContent)content;
    }

    protected override void OnStarted() => _drag.HorizontalPosition = 0.5f;

    [Bind] private void OnClick_ChallengeTower() => Enter(ServiceMaintenanceEnums.ChallengeTower, ContentsType.ChallengeTower, _content.OnStartChallengeTowerAsync);

    [Bind] private void OnClick_League() => Enter(ServiceMaintenanceEnums.LeagueWar, ContentsType.LeagueWar, _content.OnStartLeagueSelectAsync);

    [Bind] private void OnClick_Advent() => Enter(ServiceMaintenanceEnums.Advent, ContentsType.Advent, () => _content.OnStartAdventAsync(0));

    [Bind] private void OnClick_SkyIsland() => Enter(ServiceMaintenanceEnums.SkyIsland, ContentsType.SkyIsland, _content.OnStartSkyIslandAsync);

    private static void Enter(ServiceMaintenanceEnums service, ContentsType content, Func<Task> way) =>
        DataManager.Maintenance.CheckMaintenance(service, () => DataManager.ContentUnlock.OpenContent(content, () => _ = GameService.Instance.SceneController.LobbyScene!.Enter(way)));
}
