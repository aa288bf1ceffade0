using System.Security.Cryptography;
using System.Text;

namespace QvSdk.Tamo.Device;

/// <summary>Facts about the device, each asked for once.</summary>
public static class TamoDevice
{
    private const string MachineIdFile = "/etc/machine-id";
    private const int IdentifierLength = 32;

    private static string? _adid;

    public static string DeviceIdentifier => field ??= Identify();
    public static string VendorId => DeviceIdentifier;
    public static string NetCountryIso => field ??= TamoPlatform.Instance.GetNetCountryIso();
    public static string NetCarrier => field ??= TamoPlatform.Instance.GetNetCarrier();
    public static string OSVersion => field ??= TamoPlatform.Instance.GetOsVersion();

    /// <summary>The id for advertisers; null if there is none or the player does not allow it.</summary>
    public static async Task<string?> GetAdidAsync()
    {
        if (_adid == null && await TamoPlatform.Instance.RequestAdidPermissionAsync())
        {
            _adid = await TamoPlatform.Instance.GetAdidAsync();
        }

        return _adid;
    }

    /// <summary>The machine's own id is not to be handed out, so it is hashed with our name.</summary>
    private static string Identify()
    {
        string machine = File.Exists(MachineIdFile) ? File.ReadAllText(MachineIdFile).Trim() : "";
        string source = nameof(TamoDevice) + (machine.Length > 0 ? machine : Environment.MachineName);
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(source)))[..IdentifierLength];
    }
}
