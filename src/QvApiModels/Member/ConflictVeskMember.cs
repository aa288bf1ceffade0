namespace QvApiModels.Member;

/// <summary>The other platform account to which a sign-in provider is linked already.</summary>
public sealed class ConflictVeskMember
{
    public long VeskMemberId { get; set; }
    public string? ProviderSns { get; set; }
    public string? ProviderSnsSrl { get; set; }
    public string? ProviderUserSrl { get; set; }
}
