namespace QvApiModels.Member;

public sealed class ConflictVeskMember
{
    public long VeskMemberId { get; set; }
    public string? ProviderSns { get; set; }
    public string? ProviderSnsSrl { get; set; }
    public string? ProviderUserSrl { get; set; }
}
