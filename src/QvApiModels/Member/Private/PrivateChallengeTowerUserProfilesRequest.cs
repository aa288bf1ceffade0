namespace QvApiModels.Member.Private;

/// <summary>Sent to the member service by another service.</summary>
public sealed class PrivateChallengeTowerUserProfilesRequest
{
    [Required] public HashSet<long>? UserIds { get; set; }
    public bool InsigniaEnabled { get; set; }
}
