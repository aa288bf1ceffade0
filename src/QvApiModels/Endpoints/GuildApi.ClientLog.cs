using QvApiModels.Guild.ClientLog;

namespace QvApiModels.Endpoints;

public static partial class GuildApi
{
    public static readonly Endpoint<ClientGuildRaidPrepareRequest, bool> ClientGuildRaidPrepare =
        new("POST", "/guild/client/log/guildraid/prepare");

    public static readonly Endpoint<ClientGuildRaidUpdateRequest, bool> ClientGuildRaidUpdate =
        new("POST", "/guild/client/log/guildraid/update");

    public static readonly Endpoint<ClientGuildRaidResultRequest, bool> ClientGuildRaidResult =
        new("POST", "/guild/client/log/guildraid/result");

    public static readonly Endpoint<ClientGuildWarPrepareRequest, bool> ClientGuildWarPrepare =
        new("POST", "/guild/client/log/guildwar/prepare");

    public static readonly Endpoint<ClientGuildWarUpdateRequest, bool> ClientGuildWarUpdate =
        new("POST", "/guild/client/log/guildwar/update");

    public static readonly Endpoint<ClientGuildWarResultRequest, bool> ClientGuildWarResult =
        new("POST", "/guild/client/log/guildwar/result");
}
