using QvApiModels.Common;
using QvApiModels.Endpoints;

namespace QvSdk.Generated;

/// <summary>Fetches from the content host where players can read about a maintenance.</summary>
public sealed class Maintenance(QvClientImpl client)
{
    public Task<MaintenanceExtraInfo> GetMaintenanceExtraAsync() =>
        client.CallStaticResourceAsync<MaintenanceExtraInfo>(HttpRequest.Create(StaticFiles.MaintenanceExtra, "GET"));
}
