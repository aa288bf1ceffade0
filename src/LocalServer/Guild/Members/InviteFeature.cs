using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using ContentsType = QvMetaTable.Defines.ContentsType;

namespace LocalServer.Guild.Members;

/// <summary>Invitations: they open the door whatever the guild's way of joining and its required power.</summary>
internal sealed class InviteFeature : IFeature
{
    private const long IdsPerGuild = 10_000_000_000;

    /// <summary>No answer carries the id of an invitation, so it is one that both sides can work out.</summary>
    public static long IdOf(long guildId, long userId) => (guildId * IdsPerGuild) + userId;

    public void Map(Routes routes)
    {
        routes.Map(GuildApi.SendInviteGuild, Send);
        routes.Map(GuildApi.CancelInviteGuild, Cancel);
        routes.Map(GuildApi.ConfirmInviteGuild, Confirm);
        routes.Map(GuildApi.AcceptInviteGuild, Accept).Needs(ContentsType.Guild);
    }

    private static void Send(Call call)
    {
        Lodge guild = Admission.AsDoorkeeper(call);
        long userId = call.People.Get(call.Path<long>(0)).UserId;
        Refusal.If(Lodges.IdOfUser(call, userId) != 0, QvErrorCode.ECG_ALREADY_HAS_GUILD);
        Refusal.Unless(Admission.HasRoom(call, guild), QvErrorCode.ECG_GUILD_IS_FULL);
        if (guild.Invitations.Exists(invitation => invitation.UserId == userId)) return;

        if (guild.Invitations.Count >= GuildRules.Of(call).MostApplications) guild.Invitations.RemoveAt(0);
        guild.Invitations.Add(new Lodge.Request { Id = IdOf(guild.Id, userId), UserId = userId, SentAt = call.NowMs });
    }

    /// <summary>The guild takes it back, or the invited player declines.</summary>
    private static void Cancel(Call call)
    {
        (Lodge guild, Lodge.Request invitation) = Named(call);
        Refusal.Unless(invitation.UserId == call.Player.Id || Admission.AsDoorkeeper(call) == guild, QvErrorCode.ECG_NO_PERMISSION);
        guild.Invitations.Remove(invitation);
    }

    private static void Confirm(Call call)
    {
        Lodge.Request invitation = Received(call).Invitation;
        Refusal.If(invitation.IsSeen, QvErrorCode.ECG_INVALID_GUILDINVITE_STATE);
        invitation.IsSeen = true;
    }

    private static AcceptInviteGuildResponse Accept(Call call)
    {
        Lodge guild = Received(call).Guild;
        Admission.DemandFree(call);
        Admission.Admit(call, Lodges.Open(call, guild.Id), call.Player.Id, call.NowMs);
        return new AcceptInviteGuildResponse { GuildAndUser = GuildRecords.Membership(call) };
    }

    private static (Lodge Guild, Lodge.Request Invitation) Received(Call call)
    {
        (Lodge guild, Lodge.Request invitation) = Named(call);
        Refusal.Unless(invitation.UserId == call.Player.Id, QvErrorCode.ECG_INVITE_NOT_FOUND);
        return (guild, invitation);
    }

    private static (Lodge Guild, Lodge.Request Invitation) Named(Call call)
    {
        long id = call.Path<long>(0);
        Lodge? guild = call.Find<Lodge>(id / IdsPerGuild);
        Lodge.Request? invitation = guild?.Invitations.Find(open => open.Id == id);
        Refusal.If(invitation == null, QvErrorCode.ECG_INVITE_NOT_FOUND);
        return (guild!, invitation);
    }
}
