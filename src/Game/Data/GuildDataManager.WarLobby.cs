using System.Globalization;
using Game.Services;
using Game.Services.Texts;
using QvApiModels.Auth;
using QvApiModels.Guild;
using QvApiModels.Guild.War;

namespace Game.Data;

/// <content>How the lobby shows the guild war.</content>
public sealed partial class GuildDataManager
{
    public GuildWarLobby? WarLobbyResponse { get; private set; }

    /// <summary>The war that concerns the player now, if there is one.</summary>
    private GuildWarLobby? OwnWar => IsWarStateLobby() ? WarLobbyResponse : null;

    public void SetWarLobbyResponse(GuildWarLobby? response) => WarLobbyResponse = response;

    /// <summary>Whether the war concerns the player now.</summary>
    public bool IsWarStateLobby() =>
        !IsLocked() && !Managers.Maintenance.ContainsKeyMaintenance(ServiceMaintenanceEnums.GuildWar) && IsInGuildState() && WarLobbyResponse switch
        {
            { WarState: WarState.Matching or WarState.Waiting or WarState.EndWar } => true,
            { WarState: WarState.DuringWar } during => during.IsParticipant,
            _ => false,
        };

    public TimeSpan GetGuildWarStateTimeLobby() => OwnWar is { } war ? Util.GetTimeMs(war.EndTime) : TimeSpan.Zero;

    public string GetStringWarStateLobby() => OwnWar is not { } war ? "" : LocalText.GetString(war.WarState switch
    {
        WarState.Matching => "Guild_War_State_Notification_Match",
        WarState.Waiting => "Guild_War_State_Notification_Wait",
        WarState.DuringWar => "Guild_War_State_Notification_Battle",
        _ => "Guild_War_State_Notification_Result",
    });

    /// <summary>Attacks that are left, of all. Nothing as long as nobody has counted them.</summary>
    public string GetWarCountLobby() => OwnWar is { WarState: WarState.DuringWar, AttackMaxCount: > 0 } war
        ? string.Create(CultureInfo.InvariantCulture, $"{Math.Max(0, war.AttackMaxCount - war.AttackCount)}/{war.AttackMaxCount}")
        : "";
}
