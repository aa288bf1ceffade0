using System.Runtime.InteropServices;

namespace QvSdk.Tamo.Device;

/// <summary>The answers of a machine that has no mobile network and no id for advertisers. A phone's platform overrides them.</summary>
public class TamoMobilePlatform
{
    public virtual string GetNetCountryIso() => "";

    public virtual string GetNetCarrier() => "";

    public virtual string GetOsVersion() => RuntimeInformation.OSDescription;

    public virtual Task<string?> GetAdidAsync()
    {
        TamoLogger.Debug("[Device] RequestAdvertisingIdentifierAsync call false");
        return Task.FromResult<string?>(null);
    }

    public virtual Task<bool> RequestAdidPermissionAsync() => Task.FromResult(true);

    public virtual void OpenPermissionSettings()
    {
        // A desktop has no page of permissions.
    }
}
