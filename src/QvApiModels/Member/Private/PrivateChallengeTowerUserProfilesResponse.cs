namespace QvApiModels.Member.Private;

/// <summary>The member service's answer to another service.</summary>
public sealed class PrivateChallengeTowerUserProfilesResponse
{
    public List<DefaultProfile<DefaultInsignia>>? Profiles { get; set; }
}
