namespace QvApiModels.Member.Admin;

/// <summary>Sent to the member service by an administration tool.</summary>
public sealed class AdminVeskMappingExchangeRequest
{
    public long FromVeskMemberId { get; set; }
    public long ToVeskMemberId { get; set; }
    public string? AdminUser { get; set; }
}
