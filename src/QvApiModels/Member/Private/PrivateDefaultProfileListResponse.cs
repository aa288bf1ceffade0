namespace QvApiModels.Member.Private;

/// <summary>The member service's answer to another service.</summary>
public sealed class PrivateDefaultProfileListResponse
{
    public List<DefaultProfile<DefaultInsignia>>? Profiles { get; set; }
}
