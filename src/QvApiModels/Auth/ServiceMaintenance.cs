namespace QvApiModels.Auth;

public sealed class ServiceMaintenance : Maintenance
{
    public ServiceMaintenanceEnums ServiceName { get; set; }
}
