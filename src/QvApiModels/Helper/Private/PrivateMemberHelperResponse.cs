namespace QvApiModels.Helper.Private;

/// <summary>The helper service's answer to another service.</summary>
public sealed class PrivateMemberHelperResponse
{
    public Dictionary<int, Helper>? MetaIdToHelper { get; set; }
}
