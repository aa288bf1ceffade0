namespace QvApiModels.Guild;

/// <summary>Names an invitation. The endpoints take the id in their path instead.</summary>
public sealed class InviteIdRequest
{
    [Required] public long InviteId { get; set; }
}
