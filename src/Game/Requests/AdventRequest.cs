using QvApiModels.Advent;
using QvApiModels.Advent.ClientLog;
using QvApiModels.ErrorCodes;
using QvApiModels.LogMq.Common.ClientLog;
using QvSdk;

namespace Game.Requests;

/// <summary>The parade: scouting, field, raid, ranking and shop.</summary>
public sealed class AdventRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public Task<AdventLobbyResponse?> GetLobbyAsync(Action<AdventLobbyResponse>? done, Action? doneError) =>
        SendAsync(new Order<AdventLobbyResponse>(nameof(GetLobbyAsync), id => Client.Helper.GetLobbyAsync(id), done) { Failed = doneError });

    // Whoever waits for these gets null when they failed. The player was told, and the answer to a retry still comes to "done".
    public Task<AdventFieldResponse?> GetFieldAsync(int adventLobbyId, Action<AdventFieldResponse>? done) => SendAsync(() => Client.Helper.GetFieldAsync(adventLobbyId), done);

    public Task<SelectOperationResponse?> SelectOperationAsync(int adventLobbyId, int operationId, Action<SelectOperationResponse>? done) =>
        SendAsync(id => Client.Helper.SelectOperationAsync(adventLobbyId, operationId, id), done);

    /// <param name="done">Gets null when the server knows of no plan that could be exchanged.</param>
    public Task<SearchOperationResponse?> SearchOperationAsync(int adventLobbyId, Action<SearchOperationResponse?>? done) =>
        SendAsync(new Order<SearchOperationResponse>(nameof(SearchOperationAsync), id => Client.Helper.SearchOperationAsync(adventLobbyId, id), done)
        {
            Told = refusal =>
            {
                if (refusal.ResultCode == QvErrorCode.ECA_ADVENT_OPERATION_ENTITY_NOT_EXIST) done?.Invoke(null);
            },
        });

    public void AbandonOperationAsync(int adventLobbyId, Action<AdventAbandonResponse>? done) =>
        Send(() => Client.Helper.AbandonOperationAsync(adventLobbyId), done);

    public Task<AdventScoutingQuestRewardResponse?> GetScoutingQuestRewardAsync(int adventLobbyId, int questId, Action<AdventScoutingQuestRewardResponse>? done) =>
        SendAsync(id => Client.Helper.GetScoutingQuestRewardAsync(adventLobbyId, questId, id), done);

    public Task<AdventRankResponse?> GetRankAsync(int adventLobbyId, Action<AdventRankResponse>? done) => SendAsync(() => Client.Helper.GetRankAsync(adventLobbyId), done);

    public Task<AdventRankDetailResponse?> GetDetailAsync(long userId, int adventLobbyId, Action<AdventRankDetailResponse>? done) =>
        SendAsync(() => Client.Helper.GetDetailAsync(userId, adventLobbyId), done);

    public Task<AdventEndRankResponse?> GetEndRankAsync(int adventLobbyId, Action<AdventEndRankResponse>? done) =>
        SendAsync(() => Client.Helper.GetEndRankAsync(adventLobbyId), done);

    public void GetSeasonRewardAsync(int adventLobbyId, int adventPointRewardId, Action<AdventSeasonRewardResponse>? done) =>
        Send(id => Client.Helper.GetSeasonRewardAsync(id, adventLobbyId, adventPointRewardId), done);

    public void GetSeasonRewardAsync(int adventLobbyId, Action<AdventSeasonRewardsResponse>? done) =>
        Send(id => Client.Helper.GetSeasonRewardAsync(id, adventLobbyId), done);

    public Task<AdventShopResponse?> ShopListAsync(Action<AdventShopResponse>? done) => SendAsync(() => Client.Helper.ShopListAsync(), done);

    public void AncientShopPurchaseAsync(int productId, Action<AncientShopPurchaseResponse>? done) =>
        Send(id => Client.Helper.AncientShopPurchaseAsync(id, productId), done);

    public void AdventShopPurchaseAsync(int productId, int adventLobbyId, Action<AdventShopPurchaseResponse>? done) =>
        Send(id => Client.Helper.AdventShopPurchaseAsync(id, productId, adventLobbyId), done);

    public Task<AdventFieldDeckResponse?> GetDecksAsync(int adventLobbyId, Action<AdventFieldDeckResponse>? done) =>
        SendAsync(() => Client.Helper.GetFieldDecksAsync(adventLobbyId), done);

    public void PrepareFieldAsync(int adventLobbyId, int fieldId, string? transactionId, Deck? deck, Action<AdventFieldPrepareResponse>? done, Action? doneError = null) =>
        Send(new Order<AdventFieldPrepareResponse>(nameof(PrepareFieldAsync), () => Client.Helper.PrepareFieldAsync(adventLobbyId, fieldId, transactionId, deck), done)
        {
            IsGuarded = true,
            Failed = doneError,
        });

    public void ContinueStageAsync(string? transactionId, int adventLobbyId, int fieldId, Action<AdventFieldContinueResponse>? done) =>
        Send(() => Client.Helper.ContinueFieldAsync(transactionId, adventLobbyId, fieldId), done);

    public void ResultFieldAsync(bool isClear, int adventLobbyId, int fieldId, Deck? deck, Action<AdventFieldResultResponse>? done) =>
        Send(new Order<AdventFieldResultResponse>(nameof(ResultFieldAsync), id => Client.Helper.ResultFieldAsync(id, isClear, adventLobbyId, fieldId, deck), done)
        {
            IsGuarded = true,
            AsksToResend = true,
            Repeats = BackOffTries,
        });

    public Task<AdventRaidDeckResponse?> GetRaidDecksAsync(int adventLobbyId, Action<AdventRaidDeckResponse>? done) =>
        SendAsync(() => Client.Helper.GetRaidDecksAsync(adventLobbyId), done);

    public void PrepareRaidAsync(int adventLobbyId, int adventBossListId, string? transactionId, Deck? deck, Action<AdventRaidPrepareResponse>? done, Action? doneError = null) =>
        Send(new Order<AdventRaidPrepareResponse>(nameof(PrepareRaidAsync), () => Client.Helper.PrepareRaidAsync(adventLobbyId, adventBossListId, transactionId, deck), done)
        {
            IsGuarded = true,
            Failed = doneError,
        });

    public void UpdateRaidAsync(
        int adventLobbyId, int listId, int bossId, int level, long hp, long puzzleDamage, long skillDamage, long restore, int combo, Action<AdventRaidUpdateResponse>? done) =>
        Send(new Order<AdventRaidUpdateResponse>(
            nameof(UpdateRaidAsync), () => Client.Helper.UpdateRaidAsync(adventLobbyId, listId, bossId, level, hp, puzzleDamage, skillDamage, restore, combo), done)
        {
            IsSilent = true,
            Repeats = BackOffTries,
            RepeatsRefusals = true,
        });

    public void ResultRaidAsync(
        string? transactionId, bool isClear, int adventLobbyId, int listId, int bossId, int level,
        long hp, long puzzleDamage, long skillDamage, long restore, int combo, Action<AdventRaidResultResponse>? done) =>
        Send(new Order<AdventRaidResultResponse>(
            nameof(ResultRaidAsync),
            () => Client.Helper.ResultRaidAsync(transactionId, isClear, adventLobbyId, listId, bossId, level, hp, puzzleDamage, skillDamage, restore, combo),
            done)
        {
            IsGuarded = true,
        });

    public void ClientAdventFieldPrepareAsync(LogInit? logInit, int adventLobbyId, long seasonId) =>
        Report(() => Client.Helper.ClientAdventFieldPrepareAsync(logInit, adventLobbyId, seasonId));

    public void ClientAdventFieldWaveAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Helper.ClientAdventFieldWaveAsync(logUpdate, logEnemy));

    public void ClientAdventFieldResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Helper.ClientAdventFieldResultAsync(isClear, logUpdate, logEnemy));

    public void ClientAdventRaidPrepareAsync(LogInit? logInit, int adventLobbyId, long seasonId) =>
        Report(() => Client.Helper.ClientAdventRaidPrepareAsync(logInit, adventLobbyId, seasonId));

    public void ClientAdventRaidUpdateAsync(LogUpdate? logUpdate, LogAdventRaid? logAdventRaid) =>
        Report(() => Client.Helper.ClientAdventRaidUpdateAsync(logUpdate, logAdventRaid));

    public void ClientAdventRaidResultAsync(bool isClear, LogUpdate? logUpdate, LogAdventRaid? logAdventRaid) =>
        Report(() => Client.Helper.ClientAdventRaidResultAsync(isClear, logUpdate, logAdventRaid));
}
