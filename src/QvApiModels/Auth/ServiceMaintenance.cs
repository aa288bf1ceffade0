namespace QvApiModels.Auth;

/// <summary>A time in which one mode is closed.</summary>
public sealed class ServiceMaintenance : Maintenance
{
    public ServiceMaintenanceEnums ServiceName { get; set; }
}
