using QvApiModels.Advent;
using QvApiModels.Endpoints;

namespace QvSdk.Generated;

public sealed partial class Helper
{
    public Task<AdventFieldPrepareResponse> PrepareFieldAsync(int adventLobbyId, int fieldId, string? transactionId, Deck? deck) =>
        client.SendAsync(HelperApi.PrepareField, new() { AdventLobbyId = adventLobbyId, FieldId = fieldId, TransactionId = transactionId, Deck = deck });

    public Task<AdventFieldResultResponse> ResultFieldAsync(string? transactionId, bool isClear, int adventLobbyId, int fieldId, Deck? deck) =>
        client.SendAsync(HelperApi.ResultField, new()
        {
            TransactionId = transactionId,
            IsClear = isClear,
            AdventLobbyId = adventLobbyId,
            FieldId = fieldId,
            Deck = deck,
        });

    public Task<AdventFieldContinueResponse> ContinueFieldAsync(string? transactionId, int adventLobbyId, int fieldId) =>
        client.SendAsync(HelperApi.ContinueField, new() { TransactionId = transactionId, AdventLobbyId = adventLobbyId, FieldId = fieldId });

    public Task<AdventRaidPrepareResponse> PrepareRaidAsync(int adventLobbyId, int adventBossListId, string? transactionId, Deck? deck) =>
        client.SendAsync(HelperApi.PrepareRaid, new()
        {
            AdventLobbyId = adventLobbyId,
            AdventBossListId = adventBossListId,
            TransactionId = transactionId,
            Deck = deck,
        });

    public Task<AdventRaidUpdateResponse> UpdateRaidAsync(
        int adventLobbyId, int bossListId, int bossId, int level, long hp, long puzzleDamage, long skillDamage, long restore, int combo) =>
        client.SendAsync(HelperApi.UpdateRaid, new()
        {
            AdventLobbyId = adventLobbyId,
            BossListId = bossListId,
            BossId = bossId,
            Level = level,
            Hp = hp,
            PuzzleDamage = puzzleDamage,
            SkillDamage = skillDamage,
            Restore = restore,
            Combo = combo,
        });

    public Task<AdventRaidResultResponse> ResultRaidAsync(
        string? transactionId, bool isClear, int adventLobbyId, int bossListId, int bossId, int level, long hp, long puzzleDamage, long skillDamage,
        long restore, int combo) =>
        client.SendAsync(HelperApi.ResultRaid, new()
        {
            TransactionId = transactionId,
            IsClear = isClear,
            AdventLobbyId = adventLobbyId,
            BossListId = bossListId,
            BossId = bossId,
            Level = level,
            Hp = hp,
            PuzzleDamage = puzzleDamage,
            SkillDamage = skillDamage,
            Restore = restore,
            Combo = combo,
        });

    public Task<AdventLobbyResponse> GetLobbyAsync(string? transactionId) =>
        client.SendAsync(HelperApi.GetLobby, new() { TransactionId = transactionId });

    public Task<AdventFieldResponse> GetFieldAsync(int adventLobbyId) => client.CallAsync(HelperApi.GetField, adventLobbyId);

    public Task<SelectOperationResponse> SelectOperationAsync(int adventLobbyId, int operationId, string? transactionId) =>
        client.SendAsync(HelperApi.SelectOperation, new() { AdventLobbyId = adventLobbyId, OperationId = operationId, TransactionId = transactionId });

    public Task<SearchOperationResponse> SearchOperationAsync(int adventLobbyId, string? transactionId) =>
        client.SendAsync(HelperApi.SearchOperation, new() { AdventLobbyId = adventLobbyId, TransactionId = transactionId });

    public Task<AdventAbandonResponse> AbandonOperationAsync(int adventId) => client.CallAsync(HelperApi.AbandonOperation, adventId);

    public Task<AdventFieldDeckResponse> GetFieldDecksAsync(int adventLobbyId) => client.CallAsync(HelperApi.GetFieldDecks, adventLobbyId);

    public Task<AdventRaidDeckResponse> GetRaidDecksAsync(int adventLobbyId) => client.CallAsync(HelperApi.GetRaidDecks, adventLobbyId);

    public Task<AdventScoutingQuestRewardResponse> GetScoutingQuestRewardAsync(int adventLobbyId, int questId, string? transactionId) =>
        client.SendAsync(HelperApi.GetScoutingQuestReward, new() { AdventLobbyId = adventLobbyId, QuestId = questId, TransactionId = transactionId });

    public Task<AdventRankResponse> GetRankAsync(int adventLobbyId) => client.SendAsync(HelperApi.GetRank, new() { AdventLobbyId = adventLobbyId });

    public Task<AdventRankDetailResponse> GetDetailAsync(long userId, int adventLobbyId) =>
        client.SendAsync(HelperApi.GetDetail, new() { UserId = userId, AdventLobbyId = adventLobbyId });

    public Task<AdventEndRankResponse> GetEndRankAsync(int adventLobbyId) =>
        client.SendAsync(HelperApi.GetEndRank, new() { AdventLobbyId = adventLobbyId });

    public Task<AdventSeasonRewardResponse> GetSeasonRewardAsync(string? transactionId, int adventLobbyId, int adventPointRewardId) =>
        client.SendAsync(HelperApi.GetSeasonReward, new()
        {
            TransactionId = transactionId,
            AdventLobbyId = adventLobbyId,
            AdventPointRewardId = adventPointRewardId,
        });

    public Task<AdventSeasonRewardsResponse> GetSeasonRewardAsync(string? transactionId, int adventLobbyId) =>
        client.SendAsync(HelperApi.GetSeasonRewards, new() { TransactionId = transactionId, AdventLobbyId = adventLobbyId });

    public Task<AdventShopResponse> ShopListAsync() => client.CallAsync(HelperApi.ShopList);

    public Task<AncientShopPurchaseResponse> AncientShopPurchaseAsync(string? transactionId, int productId) =>
        client.SendAsync(HelperApi.AncientShopPurchase, new() { TransactionId = transactionId, ProductId = productId });

    public Task<AdventShopPurchaseResponse> AdventShopPurchaseAsync(string? transactionId, int productId, int adventLobbyId) =>
        client.SendAsync(HelperApi.AdventShopPurchase, new() { TransactionId = transactionId, ProductId = productId, AdventLobbyId = adventLobbyId });
}
