namespace QvApiModels.Member;

/// <summary>The body of POST /member/register.</summary>
public sealed class RegisterRequest
{
    [Required] public string? Nickname { get; set; }
    [Required] public int ThumbnailMetaId { get; set; }
}
