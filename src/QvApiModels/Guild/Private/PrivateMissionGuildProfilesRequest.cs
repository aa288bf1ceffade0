namespace QvApiModels.Guild.Private;

/// <summary>Sent to the guild service by another service.</summary>
public sealed class PrivateMissionGuildProfilesRequest
{
    [Required] public HashSet<long>? UserIds { get; set; }
}
