namespace QvApiModels.Member.Private;

/// <summary>Sent to the member service by another service.</summary>
public sealed class PrivateHelperProflesRequest
{
    [Required] public HashSet<long>? UserIds { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
