using QvApiModels.Guild;
using QvApiModels.Guild.Ranking;
using QvApiModels.InGameVerifier;
using QvSdk;

namespace Game.Requests;

/// <summary>The guild: its members, its lobby, the daily puzzle and the ranking.</summary>
public sealed partial class GuildRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public Task<GuildAndUser?> GetGuildAndUserAsync(Action<GuildAndUser>? done) => SendAsync(() => Client.Guild.GetGuildAndUserAsync(), done);

    public Task<SearchGuildResponse?> SearchGuildAsync(string? name, int maxCount, Action<SearchGuildResponse>? done) =>
        SendAsync(() => Client.Guild.SearchGuildAsync(name, maxCount), done);

    public Task<RecommendGuildResponse?> RecommendGuildAsync(int language, int count, Action<RecommendGuildResponse>? done) =>
        SendAsync(() => Client.Guild.RecommendGuildAsync(language, count), done);

    public void ListGuildAsync(int count, Action<SearchGuildResponse>? done) => Send(() => Client.Guild.ListGuildAsync(count), done);

    public void SendJoinGuildAsync(long guildId, Action<SendJoinGuildResponse>? done) => Send(() => Client.Guild.SendJoinGuildAsync(guildId), done);

    public void WithdrawUserAsync(Action<GuildAndUser>? done) => Send(() => Client.Guild.WithdrawUserAsync(), done);

    public void ListGuildUserAsync(long? guildId, Action<GuildUsers>? done) => Send(() => Client.Guild.ListGuildUserAsync(guildId), done);

    /// <summary>Rewards of battles come with the answer, and only with this one, so it is asked for until it is here.</summary>
    public Task<GuildLobbyResponse?> GetGuildLobbyAsync(Action<GuildLobbyResponse>? done) =>
        SendAsync(new Order<GuildLobbyResponse>(nameof(GetGuildLobbyAsync), id => Client.Guild.GetGuildLobbyAsync(id), done) { BackgroundRepeats = BackOffTries });

    public void GetAttendanceSeedAsync(Action<AttendanceSeedResponse>? done) => Send(() => Client.Guild.GetAttendanceSeedAsync(), done);

    public void MarkAttendanceStepAsync(InGameVerificationLog? log, Action<AttendanceStepResponse>? done, Action<QvApiException>? apiExceptionMessageClose) =>
        Send(new Order<AttendanceStepResponse>(nameof(MarkAttendanceStepAsync), () => Client.Guild.MarkAttendanceStepAsync(log), done)
        {
            Refused = refusal => TellAndTake(refusal, apiExceptionMessageClose),
        });

    public Task<AttendanceRewardResponse?> GetAttendanceRewardAsync(Action<AttendanceRewardResponse>? done) =>
        SendAsync(id => Client.Guild.GetAttendanceRewardAsync(id), done);

    public void GetAttendanceRewardLogAsync(Action<AttendanceRewardLogResponse>? done) =>
        Send(() => Client.Guild.GetAttendanceRewardLogAsync(), done);

    public void ReadAttendanceRewardLogAsync(Action<ReadAttendanceRewardLogResponse>? done) =>
        Send(() => Client.Guild.ReadAttendanceRewardLogAsync(), done);

    public Task<RankResponse?> GetRankAsync(long userId, Action<RankResponse>? done) => SendAsync(() => Client.Guild.GetRankAsync(userId), done);

    public void GetRankRewardAsync(long userId, Action<RankRewardResponse>? done) => Send(() => Client.Guild.GetRankRewardAsync(userId), done);

    public void GetRankGuildAsync(long guildId, Action<RankGuildResponse>? done) => Send(() => Client.Guild.GetRankGuildAsync(guildId), done);
}
