using QvApiModels.Guild;
using QvApiModels.Guild.Ranking;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of guilds, with their attendance puzzle, raid, war and duel.</summary>
public static partial class GuildApi
{
    public static readonly Endpoint<Nothing, GuildAndUser> GetGuildAndUser =
        new("GET", "/guild/guild-user");

    public static readonly Endpoint<CreateGuildRequest, CreateGuildResponse> CreateGuild =
        new("POST", "/guild/create");

    public static readonly Endpoint<ModifyGuildRequest, Guild.Guild> ModifyGuild =
        new("POST", "/guild/modify");

    public static readonly Endpoint<Nothing, GetGuildResponse> GetGuild =
        new("GET", "/guild/{0}");

    public static readonly Endpoint<Nothing, Nothing> DestroyGuild =
        new("DELETE", "/guild/destroy");

    public static readonly Endpoint<Nothing, SearchGuildResponse> SearchGuild =
        new("GET", "/guild/search", "name", "maxCount");

    public static readonly Endpoint<Nothing, SearchGuildResponse> ListGuild =
        new("GET", "/guild/list", "count");

    public static readonly Endpoint<Nothing, RecommendGuildResponse> RecommendGuild =
        new("GET", "/guild/recommend", "language", "count");

    public static readonly Endpoint<RankRequest, RankResponse> GetRank =
        new("POST", "/guild/rank/");

    public static readonly Endpoint<RankRewardRequest, RankRewardResponse> GetRankReward =
        new("POST", "/guild/rank/reward");

    public static readonly Endpoint<Nothing, RankGuildResponse> GetRankGuild =
        new("GET", "/guild/rank/guild/{0}");

    public static readonly Endpoint<Nothing, GuildLobbyResponse> ObsoleteGetGuildLobby =
        new("GET", "/guild/lobby/");

    public static readonly Endpoint<GuildLobbyRequest, GuildLobbyResponse> GetGuildLobby =
        new("POST", "/guild/lobby/");
}
