using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Guild.Ranking;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of guilds, with their attendance puzzle, raid, war and duel.</summary>
public sealed partial class Guild(QvClientImpl client)
{
    public Task<GuildAndUser> GetGuildAndUserAsync() => client.CallAsync(GuildApi.GetGuildAndUser);

    public Task<CreateGuildResponse> CreateGuildAsync(
        string? name, string? intro, string? notice, int markId, GuildJoinType joinType, int battlePower, int language, bool pPublic,
        string? transactionId) =>
        client.SendAsync(GuildApi.CreateGuild, new()
        {
            Name = name,
            Intro = intro,
            Notice = notice,
            MarkId = markId,
            JoinType = joinType,
            BattlePower = battlePower,
            Language = language,
            Public = pPublic,
            TransactionId = transactionId,
        });

    public Task<QvApiModels.Guild.Guild> ModifyGuildAsync(
        string? name, string? intro, string? notice, int? markId, GuildJoinType? joinType, int? battlePower, int? language, bool? pPublic) =>
        client.SendAsync(GuildApi.ModifyGuild, new()
        {
            Name = name,
            Intro = intro,
            Notice = notice,
            MarkId = markId,
            JoinType = joinType,
            BattlePower = battlePower,
            Language = language,
            Public = pPublic,
        });

    public Task<GetGuildResponse> GetGuildAsync(long? guildId) => client.CallAsync(GuildApi.GetGuild, guildId);

    public Task DestroyGuildAsync() => client.CallAsync(GuildApi.DestroyGuild);

    public Task<SearchGuildResponse> SearchGuildAsync(string? name, int maxCount) => client.CallAsync(GuildApi.SearchGuild, name, maxCount);

    public Task<SearchGuildResponse> ListGuildAsync(int count) => client.CallAsync(GuildApi.ListGuild, count);

    public Task<RecommendGuildResponse> RecommendGuildAsync(int language, int count) => client.CallAsync(GuildApi.RecommendGuild, language, count);

    public Task<RankResponse> GetRankAsync(long userId) => client.SendAsync(GuildApi.GetRank, new() { UserId = userId });

    public Task<RankRewardResponse> GetRankRewardAsync(long userId) => client.SendAsync(GuildApi.GetRankReward, new() { UserId = userId });

    public Task<RankGuildResponse> GetRankGuildAsync(long guildId) => client.CallAsync(GuildApi.GetRankGuild, guildId);

    public Task<GuildLobbyResponse> ObsoleteGetGuildLobbyAsync() => client.CallAsync(GuildApi.ObsoleteGetGuildLobby);

    public Task<GuildLobbyResponse> GetGuildLobbyAsync(string? transactionId) =>
        client.SendAsync(GuildApi.GetGuildLobby, new() { TransactionId = transactionId });
}
