/*
 * Manages who belongs to a guild: invitations, requests to join, grades, kicks and leaving. The
 * invitation calls pass their id as an endpoint argument, the join calls in a body. The ids differ
 * in meaning though all are long: a user, an invitation, a request or a guild.
 */
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;

namespace QvSdk.Generated;

public sealed partial class Guild
{
    public Task SendInviteGuildAsync(long userId) => client.CallAsync(GuildApi.SendInviteGuild, userId);

    public Task CancelInviteGuildAsync(long inviteId) => client.CallAsync(GuildApi.CancelInviteGuild, inviteId);

    public Task ConfirmInviteGuildAsync(long inviteId) => client.CallAsync(GuildApi.ConfirmInviteGuild, inviteId);

    public Task<AcceptInviteGuildResponse> AcceptInviteGuildAsync(long inviteId) => client.CallAsync(GuildApi.AcceptInviteGuild, inviteId);

    public Task<SendJoinGuildResponse> SendJoinGuildAsync(long guildId) => client.SendAsync(GuildApi.SendJoinGuild, new() { GuildId = guildId });

    /// <summary>
    /// Takes the id of the request, not that of the user who made it.
    /// </summary>
    public Task<GuildUsers> AcceptJoinGuildAsync(long joinId) => client.SendAsync(GuildApi.AcceptJoinGuild, new() { JoinId = joinId });

    public Task<GuildUsers> RejectJoinGuildAsync(long joinId) => client.SendAsync(GuildApi.RejectJoinGuild, new() { JoinId = joinId });

    /// <summary>
    /// Null stays distinct from false in the body, so pass null for a flag that you do not mean to
    /// state.
    /// </summary>
    public Task ModifyGuildUserAsync(bool? kickIsViewed, bool? tutorial) =>
        client.SendAsync(GuildApi.ModifyGuildUser, new() { KickIsViewed = kickIsViewed, Tutorial = tutorial });

    /// <summary>
    /// A null guildId is handed on; no guild is filled in here.
    /// </summary>
    public Task<GuildUsers> ListGuildUserAsync(long? guildId) => client.CallAsync(GuildApi.ListGuildUser, guildId);

    public Task<GuildAndUser> WithdrawUserAsync() => client.CallAsync(GuildApi.WithdrawUser);

    public Task<GuildUsers> KickGuildUserAsync(long userId) => client.CallAsync(GuildApi.KickGuildUser, userId);

    /// <summary>
    /// Uses both ways at once: grade and delegate flag form the body, and the user id follows as an
    /// endpoint argument.
    /// </summary>
    public Task<GuildUsers> GradeGuildUserAsync(long userId, GuildUserGrade userGrade, bool isDelegate) =>
        client.SendAsync(GuildApi.GradeGuildUser, new() { UserGrade = userGrade, IsDelegate = isDelegate }, userId);

    /// <param name="userId">Not sent: the server goes by the session.</param>
    public Task<bool> CheckGuildUser(long? userId) => client.CallAsync(GuildApi.CheckGuildUser);
}
