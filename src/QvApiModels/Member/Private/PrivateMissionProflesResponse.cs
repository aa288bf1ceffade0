namespace QvApiModels.Member.Private;

/// <summary>The member service's answer to another service.</summary>
public sealed class PrivateMissionProflesResponse
{
    public HashSet<DefaultProfile<DefaultInsignia>>? Profiles { get; set; }
}
