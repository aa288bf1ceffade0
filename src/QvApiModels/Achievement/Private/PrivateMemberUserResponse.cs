namespace QvApiModels.Achievement.Private;

/// <summary>The achievement service's answer to another service.</summary>
public sealed class PrivateMemberUserResponse
{
    public Dictionary<string, UserLog>? TypeToUserLog { get; set; }
}
