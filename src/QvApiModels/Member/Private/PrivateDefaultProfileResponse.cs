namespace QvApiModels.Member.Private;

/// <summary>The member service's answer to another service.</summary>
public sealed class PrivateDefaultProfileResponse
{
    public DefaultProfile<DefaultInsignia>? Profile { get; set; }
}
