using QvApiModels.Store;

namespace QvApiModels.Auth;

/// <summary>The body of POST /auth/login.</summary>
public sealed class LoginRequest
{
    /// <summary>In <see cref="ExtraInfo"/>: the store in which the player pays, see <see cref="StoreReceipt.NameOf"/>.</summary>
    public const string StoreInfo = "STORE";

    /// <summary>From the platform's sign-in.</summary>
    [Required] public string? AccessToken { get; set; }

    public StoreType? StoreType { get; set; }
    public string? AppVersion { get; set; }
    [Required] public int Region { get; set; }

    /// <summary>JSON about the device: texts by name.</summary>
    public string? ExtraInfo { get; set; }
}
