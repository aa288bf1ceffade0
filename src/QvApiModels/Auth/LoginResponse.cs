/*
 * Every part is nullable, so check each before use; Maintenance covers the whole game,
 * ServiceMaintenances single modes.
 */
using QvApiModels.Member;

namespace QvApiModels.Auth;

/// <summary>The answer to POST /auth/login.</summary>
public sealed class LoginResponse
{
    public string? SessionId { get; set; }
    public User? User { get; set; }
    public Maintenance? Maintenance { get; set; }
    public List<ServiceMaintenance>? ServiceMaintenances { get; set; }
    public Ban? Ban { get; set; }
}
