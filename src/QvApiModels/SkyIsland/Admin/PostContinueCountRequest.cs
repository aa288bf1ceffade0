namespace QvApiModels.SkyIsland.Admin;

/// <summary>Sent to the sky island service by an administration tool.</summary>
public sealed class PostContinueCountRequest
{
    [Required] public long UserId { get; set; }
    [Required] public int Count { get; set; }
}
