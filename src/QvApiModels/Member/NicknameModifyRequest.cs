namespace QvApiModels.Member;

/// <summary>The body of POST /member/nickname.</summary>
public sealed class NicknameModifyRequest : ITransactional
{
    [Required] public string? Nickname { get; set; }
    [Required] public string? TransactionId { get; set; }
}
