namespace QvApiModels.Helper.Private;

/// <summary>Sent to the helper service by another service.</summary>
public sealed class PrivateMemberHelperRequest
{
    public HashSet<string>? Fields { get; set; }
}
