using Game.Shell;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Guild.Raid;
using Guild = QvApiModels.Guild.Guild;

namespace Game.Requests;

/// <content>What differs from a plain call: founding, joining, and rewards that did not get through.</content>
public sealed partial class GuildRequest
{
    public void CreateGuildAsync(
        string name, string intro, int markId, GuildJoinType joinType, int battlePower, int language, bool pPublic, Action<CreateGuildResponse>? done) =>
        Send(id => Client.Guild.CreateGuildAsync(name, intro, null, markId, joinType, battlePower, language, pPublic, id), done);

    public void ModifyGuildAsync(
        string? name, string? intro, int? markId, GuildJoinType? joinType, int? battlePower, int? language, bool? pPublic, Action<Guild>? done) =>
        Send(() => Client.Guild.ModifyGuildAsync(name, intro, null, markId, joinType, battlePower, language, pPublic), done);

    public void ModifyGuildAsync(string notice, Action<Guild>? done) =>
        Send(() => Client.Guild.ModifyGuildAsync(null, null, notice, null, null, null, null, null), done);

    /// <param name="hasEnded">Runs when there is no such guild any more. Without it the player is told.</param>
    public Task<GetGuildResponse?> GetGuildAsync(long? guildId, Action<GetGuildResponse>? done, Action? hasEnded = null) => guildId is null
        ? Task.FromResult<GetGuildResponse?>(null)
        : SendAsync(new Order<GetGuildResponse>(nameof(GetGuildAsync), () => Client.Guild.GetGuildAsync(guildId), done)
        {
            Refused = refusal => hasEnded != null && When(refusal, QvErrorCode.ECG_GUILD_NOT_FOUND, hasEnded),
        });

    /// <param name="done">Gets the members, and whether the applicant is one now: they may have joined another guild meanwhile.</param>
    public void AcceptJoinGuildAsync(long joinId, Action<GuildUsers?, bool>? done) =>
        Decide(nameof(AcceptJoinGuildAsync), joinId, () => Client.Guild.AcceptJoinGuildAsync(joinId), done);

    /// <inheritdoc cref="AcceptJoinGuildAsync"/>
    public void RejectJoinGuildAsync(long joinId, Action<GuildUsers?, bool>? done) =>
        Decide(nameof(RejectJoinGuildAsync), joinId, () => Client.Guild.RejectJoinGuildAsync(joinId), done);

    /// <param name="hasLeft">Runs instead when they are no member any more.</param>
    public void KickGuildUserAsync(long userId, Action<GuildUsers>? done, Action? hasLeft) =>
        Manage(nameof(KickGuildUserAsync), () => Client.Guild.KickGuildUserAsync(userId), done, hasLeft);

    /// <inheritdoc cref="KickGuildUserAsync"/>
    public void GradeGuildUserAsync(long userId, GuildUserGrade userGrade, bool isDelegate, Action<GuildUsers>? done, Action? hasLeft) =>
        Manage(nameof(GradeGuildUserAsync), () => Client.Guild.GradeGuildUserAsync(userId, userGrade, isDelegate), done, hasLeft);

    public void ModifyGuildUserAsync(bool? kickIsViewed, bool? tutorial, Action? done)
    {
        Send(Modify, _ => done?.Invoke());

        async Task<bool> Modify()
        {
            await Client.Guild.ModifyGuildUserAsync(kickIsViewed, tutorial);
            return true;
        }
    }

    public void DestroyGuildAsync(Action? done)
    {
        Send(Destroy, _ => done?.Invoke());

        async Task<bool> Destroy()
        {
            await Client.Guild.DestroyGuildAsync();
            return true;
        }
    }

    public void RaidUpdateDeckAsync(Deck? deck, List<int>? heroMetaIds, Action<DeckResponse>? done) => Send(() => Client.Guild.UpdateDeckAsync(deck, heroMetaIds), done);

    /// <inheritdoc cref="UpdateWarBattleAsync"/>
    public void UpdateRaidAsync(RaidUpdateRequest req, Action<RaidUpdateResponse>? done) => Report(
        () => Client.Guild.UpdateRaidBattleAsync(
            req.RaidBossId, req.RaidLevel, req.MonsterId, req.MonsterLevel, req.TurnCount, req.PuzzleDamage, req.SkillDamage, req.InGameLog),
        done,
        repeats: 1);

    /// <summary>Lets the server look whether the player still is a member. Nobody waits for that, and nobody is told when it fails.</summary>
    public void CheckGuildUser(long userId) =>
        Report(() => Client.Guild.CheckGuildUser(userId), null);

    /// <summary>Rewards that did not get through may be fetched again.</summary>
    protected override void OpenPopupPerApiExceptionErrorCode(int resultCode, string log, Retry retry)
    {
        if (resultCode is QvErrorCode.ECG_GUILD_RAID_REWARD_FAIL
            or QvErrorCode.ECG_GUILD_WAR_RESULT_REWARD_FAIL
            or QvErrorCode.ECG_GUILD_WAR_REWARD_FAIL
            or QvErrorCode.ECG_GUILD_WAR_REWARD_INVENTORY_TRANSACTION_FAIL
            or QvErrorCode.ECG_GUILD_WAR_REWARD_ALL_INVENTORY_TRANSACTION_FAIL
            or QvErrorCode.ECG_GUILD_RANK_REWARD_TRANSACTION_FAILED) retry.Offer(log);
        else base.OpenPopupPerApiExceptionErrorCode(resultCode, log, retry);
    }

    private void Manage(string name, Func<Task<GuildUsers>> call, Action<GuildUsers>? done, Action? hasLeft) =>
        Send(new Order<GuildUsers>(name, call, done) { Refused = refusal => When(refusal, QvErrorCode.ECM_USER_NOT_FOUND, hasLeft) });

    private void Decide(string name, long joinId, Func<Task<GuildUsers>> call, Action<GuildUsers?, bool>? done) =>
        Send(new Order<GuildUsers>(name, call, users => done?.Invoke(users, true))
        {
            Told = refusal => RefreshFor(refusal, () => Drop(joinId, done), QvErrorCode.ECG_ALREADY_HAS_GUILD, QvErrorCode.ECG_JOIN_REQUEST_NOT_FOUND),
        });

    private static void Drop(long joinId, Action<GuildUsers?, bool>? done)
    {
        var guild = GameService.Instance.DataManager.Guild;
        guild.UpdateUserJoinings(joinId);
        done?.Invoke(guild.GuildUsers, false);
    }
}
