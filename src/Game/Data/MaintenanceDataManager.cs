using System.Globalization;
using Game.Services.Texts;
using QvApiModels.Auth;

namespace Game.Data;

/// <summary>Which modes are closed for maintenance since the login.</summary>
public sealed class MaintenanceDataManager : FeatureData
{
    private readonly Dictionary<ServiceMaintenanceEnums, ServiceMaintenance> _serviceMaintenances = [];

    public void Initialize(List<ServiceMaintenance>? serviceMaintenances)
    {
        _serviceMaintenances.Clear();
        foreach (var service in serviceMaintenances ?? [])
            if (service.IsMaintenance) _serviceMaintenances[service.ServiceName] = service;
    }

    public bool ContainsKeyMaintenance(ServiceMaintenanceEnums type) => _serviceMaintenances.ContainsKey(type);

    /// <summary>The door of a mode: leads on, or tells the player why not.</summary>
    public void CheckMaintenance(ServiceMaintenanceEnums type, Action? done)
    {
        if (ContainsKeyMaintenance(type)) Toasts.ShowSystemMsgStringId(GetMaintenanceString(type));
        else done?.Invoke();
    }

    public static string GetMaintenanceString(ServiceMaintenanceEnums type) => type == ServiceMaintenanceEnums.GuildWar
        ? LocalText.GetString("Contents_Lock_Guild_war")
        : string.Format(CultureInfo.InvariantCulture, LocalText.GetSystemString("Check_Contents"), LocalText.GetString(TitleOf(type)));

    private static string TitleOf(ServiceMaintenanceEnums type) => type switch
    {
        ServiceMaintenanceEnums.Campaign => "Contents_Title_Campaign",
        ServiceMaintenanceEnums.ChallengeTower => "Contents_Title_Tower",
        ServiceMaintenanceEnums.LeagueWar => "Contents_Title_League_War",
        ServiceMaintenanceEnums.Expedition => "Contents_Title_Expedition",
        ServiceMaintenanceEnums.SkyIsland => "Contents_Title_Sky_Island",
        ServiceMaintenanceEnums.GuildRaid => "Contents_Title_Guild_Raid",
        ServiceMaintenanceEnums.Advent => "Contents_Title_Advent",
        _ => "",
    };
}
