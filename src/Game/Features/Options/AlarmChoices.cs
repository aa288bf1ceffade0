using Game.Data;
using Game.Shell;
using static Game.Platform.PlatformService.AlarmId;

namespace Game.Features.Options;

/// <summary>
/// What the player wants to be told about. The switches pull each other along; nothing is kept until <see cref="Apply"/>.
/// </summary>
public sealed class AlarmChoices
{
    private static readonly AlarmType[] Features =
        [AlarmType.ApRecovered, AlarmType.LeagueWar, AlarmType.GuildRaid, AlarmType.SkyIsland, AlarmType.ChallengeTower, AlarmType.Expedition];

    private readonly Dictionary<AlarmType, bool> _on = Enum.GetValues<AlarmType>().ToDictionary(static type => type, IsKept);

    public bool this[AlarmType type] => _on[type];

    public void Turn(AlarmType type, bool isOn)
    {
        _on[type] = isOn;
        switch (type)
        {
            case AlarmType.Notice_Event:
                if (!isOn) _on[AlarmType.Evening_Alarm] = false;
                TurnFeatures(isOn);
                break;
            case AlarmType.Evening_Alarm:
                if (isOn) _on[AlarmType.Notice_Event] = true;
                break;
            case AlarmType.Content:
                if (isOn) _on[AlarmType.Notice_Event] = true;
                TurnFeatures(isOn);
                break;
            default:
                if (isOn) _on[AlarmType.Notice_Event] = true;
                _on[AlarmType.Content] = Array.Exists(Features, feature => _on[feature]);
                break;
        }
    }

    /// <summary>Keeps the choices. What is wanted anew is fetched, because its alarm is set with the answer, and all of it when the nights are wanted or not any more.</summary>
    public void Apply()
    {
        var platform = GameService.Instance.PlatformService;
        bool isNightTurned = _on[AlarmType.Evening_Alarm] != platform.IsAdvertiseNightTerm();
        if (_on[AlarmType.Notice_Event] != platform.IsAdvertiseTerm() || isNightTurned)
            platform.SetAdvertisePolicy(_on[AlarmType.Notice_Event], _on[AlarmType.Evening_Alarm]);

        var before = Features.ToDictionary(static feature => feature, IsKept);
        if (!_on[AlarmType.Content] && platform.HasUserAllowedLocalContentPush()) platform.CancelAllAlarm();
        platform.SetUserAllowedLocalContentPush(_on[AlarmType.Content]);
        foreach (var feature in Features)
        {
            platform.SetUserAllowedLocalPushType(AlarmIdOf(feature), _on[feature]);
            if (_on[feature] && (isNightTurned || !before[feature])) Fetch(feature);
            else if (before[feature] && !_on[feature]) Cancel(feature);
        }
    }

    private static bool IsKept(AlarmType type)
    {
        var platform = GameService.Instance.PlatformService;
        return type switch
        {
            AlarmType.Notice_Event => platform.IsAdvertiseTerm(),
            AlarmType.Evening_Alarm => platform.IsAdvertiseNightTerm(),
            AlarmType.Content => platform.HasUserAllowedLocalContentPush(),
            _ => platform.HasUserAllowedLocalPushType(AlarmIdOf(type)),
        };
    }

    private static int AlarmIdOf(AlarmType type) => type switch
    {
        AlarmType.ApRecovered => ALARM_CAMPAIGN_MAX_AP,
        AlarmType.LeagueWar => ALARM_LEAGUEWAR_OPEN,
        AlarmType.GuildRaid => ALARM_GUILDRAID_START,
        AlarmType.SkyIsland => ALARM_SKYISLAND_EVENT_OPEN,
        AlarmType.ChallengeTower => ALARM_CHALLENGETOWER_OPEN,
        AlarmType.Expedition => ALARM_EXPEDITION_RETURN,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    /// <summary>Each expedition has an alarm of its own.</summary>
    private static void Cancel(AlarmType type)
    {
        const int Expeditions = 3;
        for (int i = 0; i < (type == AlarmType.Expedition ? Expeditions : 1); i++) GameService.Instance.PlatformService.CancelAlarm(AlarmIdOf(type) + i);
    }

    private static void Fetch(AlarmType type)
    {
        var data = GameService.Instance.DataManager;
        // The guild's answer hands out rewards, which only the lobby can show.
        var lobby = GameService.Instance.SceneController.LobbyScene;
        if (lobby == null) return;
        switch (type)
        {
            case AlarmType.ApRecovered:
                data.Ap.RequestInventoryMonoAp(ApDataManager.DefaultApId, null);
                break;
            case AlarmType.LeagueWar:
                lobby.GetLeaguePushInfoSeasonData();
                break;
            case AlarmType.GuildRaid:
                lobby.GetGuildRaidPushInfoGuildLobby();
                break;
            case AlarmType.SkyIsland:
                lobby.GetSkyIslandPushInfoLobby();
                break;
            case AlarmType.Expedition:
                data.Expedition.OnReqExpeditionProgress(null);
                break;
        }
    }

    private void TurnFeatures(bool isOn)
    {
        _on[AlarmType.Content] = isOn;
        foreach (var feature in Features) _on[feature] = isOn;
    }
}
