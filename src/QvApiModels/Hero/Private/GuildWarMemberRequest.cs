/*
 * Names one user and some hero slots; the members are fields, so code that reflects over
 * properties alone does not see them.
 */
namespace QvApiModels.Hero.Private;

/// <summary>Travels in <see cref="GuildWarMembersRequest"/>.</summary>
public sealed class GuildWarMemberRequest
{
    public long UserId;
    public List<long>? SlotIds;

    public override string ToString() => TextForm.WithBlanks(this);
}
