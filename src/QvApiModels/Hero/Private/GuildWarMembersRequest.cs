namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class GuildWarMembersRequest
{
    public List<GuildWarMemberRequest>? Requests;

    public override string ToString() => TextForm.WithBlanks(this);
}
