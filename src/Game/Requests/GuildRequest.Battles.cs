using QvApiModels.Guild;
using QvApiModels.Guild.ClientLog;
using QvApiModels.Guild.Duel;
using QvApiModels.Guild.Raid;
using QvApiModels.Guild.War;
using QvApiModels.InGameVerifier;
using QvApiModels.LogMq.Common.ClientLog;

namespace Game.Requests;

/// <content>Raid, war and duel.</content>
public sealed partial class GuildRequest
{
    public Task<GuildDuelResponse?> GetDuelUsersAsync() => SendAsync<GuildDuelResponse>(() => Client.Guild.GetDuelUsers(), null);

    public Task<DuelDecksResponse?> GetDuelAttackerDeckAsync() => SendAsync<DuelDecksResponse>(() => Client.Guild.DuelAttackerDecksAsync(), null);

    public Task<DuelDecksResponse?> GetDuelDefenderDeckAsync() => SendAsync<DuelDecksResponse>(() => Client.Guild.DuelDefenderDecksAsync(), null);

    public void UpdateDuelAttackerDeckAsync(Deck? deck, Action<DuelUpdateDecksResponse?>? done) =>
        Send(new Order<DuelUpdateDecksResponse>(nameof(UpdateDuelAttackerDeckAsync), () => Client.Guild.DuelUpdateAttackerDeckAsync(deck), done)
        {
            EndsWithNull = true,
        });

    public void UpdateDuelDefenderDeckAsync(Deck? deck, List<int>? heroMetaIds, Action<DuelUpdateDecksResponse?>? done) =>
        Send(new Order<DuelUpdateDecksResponse>(nameof(UpdateDuelDefenderDeckAsync), () => Client.Guild.DuelUpdateDefenderDeckAsync(deck, heroMetaIds), done)
        {
            EndsWithNull = true,
        });

    public Task<DecksResponse?> RaidDecksAsync(Action<DecksResponse>? done) => SendAsync(() => Client.Guild.DecksAsync(), done);

    public void UnAvailableHeroResetListAsync(Action<UnAvailableHeroResetList>? done) =>
        Send(() => Client.Guild.UnAvailableHeroResetListAsync(), done);

    public Task<RaidResponse?> GetGuildRaidAsync(Action<RaidResponse>? done) => SendAsync(() => Client.Guild.GetGuildRaidAsync(), done);

    public void GetRaidStateAsync(long guildId, Action<RaidStateResponse>? done) => Send(() => Client.Guild.GetRaidStateAsync(guildId), done);

    public void PrepareRaidAsync(int raidBossId, int mobId, Deck? deck, Action<RaidPrepareResponse>? done) =>
        Send(new Order<RaidPrepareResponse>(nameof(PrepareRaidAsync), () => Client.Guild.PrepareRaidBattleAsync(raidBossId, mobId, deck), done)
        {
            IsGuarded = true,
        });

    public void ResultRaidAsync(
        int raidBossId, int raidLevel, int monsterId, int monsterLevel, int turnCount,
        int puzzleDamage, long skillDamage, InGameVerificationLog? inGameLog, bool isClear, Action<RaidResultResponse>? done) =>
        Send(new Order<RaidResultResponse>(
            nameof(ResultRaidAsync),
            () => Client.Guild.ResultRaidBattleAsync(raidBossId, raidLevel, monsterId, monsterLevel, turnCount, puzzleDamage, skillDamage, inGameLog, isClear),
            done)
        {
            IsGuarded = true,
            AsksToResend = true,
        });

    public Task<WarResponse?> GetWarAsync(Action<WarResponse>? done) => SendAsync(() => Client.Guild.GetWarAsync(), done);

    public Task<WarRecordResponse?> GetWarRecordAsync(long guildId) => SendAsync<WarRecordResponse>(() => Client.Guild.GetWarRecordAsync(guildId), null);

    public Task<WarBattleFieldResponse?> GetWarBattleFieldAsync(Action<WarBattleFieldResponse>? done) => SendAsync(() => Client.Guild.GetWarBattleFieldAsync(), done);

    public Task<WarVictoryPointRankResponse?> GetWarVictoryPointRankAsync() => SendAsync<WarVictoryPointRankResponse>(() => Client.Guild.GetWarRanksAsync(), null);

    public Task<WarParticipationRecordResponse?> GetWarParticipationRecordAsync() => SendAsync<WarParticipationRecordResponse>(() => Client.Guild.GetWarParticipantsAsync(), null);

    public Task<WarResultResponse?> GetWarEndResultAsync(Action<WarResultResponse>? done) =>
        SendAsync(id => Client.Guild.GetWarEndResultAsync(id), done);

    public Task<WarDefenderDecksResponse?> WarDefenderDecksAsync() => SendAsync<WarDefenderDecksResponse>(() => Client.Guild.DefenderDecksAsync(), null);

    public void WarUpdateDefenderDeckAsync(Deck? deck, List<int>? heroMetaIds, Action<WarDefenderDeckResponse>? done) =>
        Send(() => Client.Guild.UpdateDefenderDeckAsync(deck, heroMetaIds), done);

    public Task<WarAttackerDecksResponse?> AttackerDecksAsync(long opponentUserId, Action<WarAttackerDecksResponse>? done) =>
        SendAsync(() => Client.Guild.AttackerDecksAsync(opponentUserId), done);

    public Task<WarOpponentStatusResponse?> GetStatusAsync(long opponentUserId) => SendAsync<WarOpponentStatusResponse>(() => Client.Guild.GetStatusAsync(opponentUserId), null);

    public void AttackerReturnAsync(long opponentUserId) => Send(() => Client.Guild.AttackerReturnAsync(opponentUserId), null);

    public void PrepareWarBattleAsync(long opponentUserId, Deck? deck, Action<BattlePrepareResponse>? done) =>
        Send(new Order<BattlePrepareResponse>(nameof(PrepareWarBattleAsync), () => Client.Guild.PrepareWarBattleAsync(opponentUserId, deck), done)
        {
            IsGuarded = true,
        });

    /// <summary>Each turn tells how the whole battle stands. A lost one is not sent so late that it would count in the next attack.</summary>
    public void UpdateWarBattleAsync(int defenseRank, long defenseUserId, List<BattleUnit>? defenseUnits, int turnCount, Action<BattleUpdateResponse>? done) =>
        Report(() => Client.Guild.UpdateWarBattleAsync(defenseRank, defenseUserId, defenseUnits, turnCount), done, repeats: 1);

    public void ResultWarBattleAsync(int defenseRank, long defenseUserId, List<BattleUnit>? defenseUnits, int turnCount, bool isClear, Action<BattleResultResponse>? done) =>
        Send(new Order<BattleResultResponse>(
            nameof(ResultWarBattleAsync), () => Client.Guild.ResultWarBattleAsync(defenseRank, defenseUserId, defenseUnits, turnCount, isClear), done)
        {
            IsGuarded = true,
            AsksToResend = true,
        });

    public void ClientGuildRaidPrepareAsync(LogInit? logInit, long guildId, int attackCount, int raidBossId) =>
        Report(() => Client.Guild.ClientGuildRaidPrepareAsync(logInit, guildId, attackCount, raidBossId));

    public void ClientGuildRaidUpdateAsync(LogUpdate? logUpdate, LogGuildRaid? logGuildRaid) =>
        Report(() => Client.Guild.ClientGuildRaidUpdateAsync(logUpdate, logGuildRaid));

    public void ClientGuildRaidResultAsync(bool isClear, LogUpdate? logUpdate, LogGuildRaid? logGuildRaid) =>
        Report(() => Client.Guild.ClientGuildRaidResultAsync(isClear, logUpdate, logGuildRaid));

    public void ClientGuildWarPrepareAsync(LogInit? logInit, long guildId, int attackCount, long defenceUserId, long defenceGuildId, int defenceRank) =>
        Report(() => Client.Guild.ClientGuildWarPrepareAsync(logInit, guildId, attackCount, defenceUserId, defenceGuildId, defenceRank));

    public void ClientGuildWarUpdateAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Guild.ClientGuildWarUpdateAsync(logUpdate, logEnemy));

    public void ClientGuildWarResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Guild.ClientGuildWarResultAsync(isClear, logUpdate, logEnemy));
}
