using Game.Shell;
using QvApiModels.ContentsUnlock;
using static Game.Platform.PlatformService;

namespace Game.Lobby;

/// <content>What the device's alarms need to know: when a party returns, a league opens or islands drift by.</content>
public sealed partial class LobbyScene
{
    /// <summary>Asks for what the player wants to be reminded of, and for what the keys of the lobby mark.</summary>
    public void GetDataFromServerForLocalPush() => NetworkHandler.InBackground(() =>
    {
        if (Wants(AlarmId.ALARM_EXPEDITION_RETURN)) DataManager.Expedition.OnReqExpeditionProgress(null);
        if (Wants(AlarmId.ALARM_LEAGUEWAR_OPEN)) GetLeaguePushInfoSeasonData();

        GetSkyIslandPushInfoLobby();
        if (DataManager.ContentUnlock.IsOpen(ContentsType.LeagueWar)) NetworkHandler.TopHonor.GetLeagueSelectTopHonorAsync(DataManager.TopHonor.SetSelectTopHonor);
        DataManager.Hero.SetFateLobbyResponse();
        Territory.RequestRankingReward();
    });

    public void GetLeaguePushInfoSeasonData()
    {
        if (DataManager.ContentUnlock.IsOpen(ContentsType.LeagueWar)) NetworkHandler.League.GetSeasonAsync(DataManager.League.SetSeason);
    }

    public void GetSkyIslandPushInfoLobby()
    {
        if (DataManager.ContentUnlock.IsOpen(ContentsType.SkyIsland)) DataManager.SkyIsland.GetLobbyAsync();
    }

    public void GetGuildRaidPushInfoGuildLobby()
    {
        if (DataManager.ContentUnlock.IsOpen(ContentsType.Guild)) _ = OpenGuildContentsResultConfirmPopup();
    }

    private static bool Wants(int alarm) => GameService.Instance.PlatformService.HasUserAllowedLocalPushType(alarm);
}
