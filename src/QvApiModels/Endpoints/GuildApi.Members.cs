using QvApiModels.Guild;

namespace QvApiModels.Endpoints;

public static partial class GuildApi
{
    public static readonly Endpoint<Nothing, Nothing> SendInviteGuild =
        new("POST", "/guild/invite/user/{0}/send");

    public static readonly Endpoint<Nothing, Nothing> CancelInviteGuild =
        new("POST", "/guild/invite/{0}/cancel");

    public static readonly Endpoint<Nothing, Nothing> ConfirmInviteGuild =
        new("POST", "/guild/invite/{0}/confirm");

    public static readonly Endpoint<Nothing, AcceptInviteGuildResponse> AcceptInviteGuild =
        new("POST", "/guild/invite/{0}/accept");

    public static readonly Endpoint<GuildIdRequest, SendJoinGuildResponse> SendJoinGuild =
        new("POST", "/guild/join/send");

    public static readonly Endpoint<JoinIdRequest, GuildUsers> AcceptJoinGuild =
        new("POST", "/guild/join/accept");

    public static readonly Endpoint<JoinIdRequest, GuildUsers> RejectJoinGuild =
        new("POST", "/guild/join/reject");

    public static readonly Endpoint<ModifyGuildUserRequest, Nothing> ModifyGuildUser =
        new("POST", "/guild/user/modify");

    public static readonly Endpoint<Nothing, GuildUsers> ListGuildUser =
        new("GET", "/guild/user/list", "guildId");

    public static readonly Endpoint<Nothing, GuildAndUser> WithdrawUser =
        new("POST", "/guild/user/withdraw");

    public static readonly Endpoint<Nothing, GuildUsers> KickGuildUser =
        new("POST", "/guild/user/{0}/kick");

    public static readonly Endpoint<GradeGuildUserRequest, GuildUsers> GradeGuildUser =
        new("POST", "/guild/user/{0}/grade");

    public static readonly Endpoint<Nothing, bool> CheckGuildUser =
        new("POST", "/guild/user/check");
}
