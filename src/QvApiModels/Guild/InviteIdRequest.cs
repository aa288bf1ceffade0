namespace QvApiModels.Guild;

public sealed class InviteIdRequest
{
    [Required] public long InviteId { get; set; }
}
