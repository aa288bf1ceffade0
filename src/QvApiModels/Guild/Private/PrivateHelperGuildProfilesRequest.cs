namespace QvApiModels.Guild.Private;

/// <summary>Sent to the guild service by another service.</summary>
public sealed class PrivateHelperGuildProfilesRequest
{
    [Required] public HashSet<long>? UserIds { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
