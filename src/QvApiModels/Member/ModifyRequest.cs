namespace QvApiModels.Member;

/// <summary>The body of POST /member/modify.</summary>
public sealed class ModifyRequest
{
    public string? Nickname { get; set; }
    public int? ThumbnailMetaId { get; set; }
}
