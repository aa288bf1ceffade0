using QvApiModels.Endpoints;
using QvApiModels.Hero;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of heroes, their growth, costumes and fates.</summary>
public sealed class Hero(QvClientImpl client)
{
    public Task<CostumeListResponse> CostumeListAsync() => client.CallAsync(HeroApi.CostumeList);

    public Task<EquipCostumeResponse> CostumeEquipAsync(long costumeSlotId, long heroSlotId) =>
        client.SendAsync(HeroApi.CostumeEquip, new() { CostumeSlotId = costumeSlotId, HeroSlotId = heroSlotId });

    public Task<FateInfo> GetFateInfo(int fateInfoId) => client.CallAsync(HeroApi.GetFateInfo, fateInfoId);

    public Task<FateResponse> GetList() => client.CallAsync(HeroApi.GetList);

    public Task<FateRewardResponse> GetRewardAsync(int fateId, int fateLvId, string? transactionId) =>
        client.CallAsync(HeroApi.GetReward, fateId, fateLvId, transactionId);

    public Task<FateLobbyResponse> GetLobbyAsync() => client.CallAsync(HeroApi.GetLobby);

    public Task<FateBuffsResponse> GetBuffListAsync(List<long>? userIdList) =>
        client.SendAsync(HeroApi.GetBuffList, new() { UserIdList = userIdList });

    public Task<SlotResponse> GetAsync(long slotId) => client.CallAsync(HeroApi.Get, slotId);

    public Task<ListResponse> ListAsync() => client.CallAsync(HeroApi.List);

    public Task<ListWithCostumeResponse> ListWithCostumeAsync() => client.CallAsync(HeroApi.ListWithCostume);

    public Task<List<int>> FavorAsync() => client.CallAsync(HeroApi.Favor);

    public Task<LevelupResponse> LevelUpAsync(long slotId, int levelupCount) =>
        client.SendAsync(HeroApi.LevelUp, new() { SlotId = slotId, LevelupCount = levelupCount });

    public Task<PromoteResponse> PromoteAsync(long slotId) => client.SendAsync(HeroApi.Promote, new() { SlotId = slotId });

    public Task<AwakeResponse> AwakeAsync(long slotId) => client.SendAsync(HeroApi.Awake, new() { SlotId = slotId });

    public Task<SkillUpResponse> SkillUpAsync(long slotId, int skillUpCount) =>
        client.SendAsync(HeroApi.SkillUp, new() { SlotId = slotId, SkillUpCount = skillUpCount });

    public Task<EquipLevelupResponse> EquipLevelUpAsync(long slotId, EquipPosition equipPosition) =>
        client.SendAsync(HeroApi.EquipLevelUp, new() { SlotId = slotId, EquipPosition = equipPosition });

    public Task<LockEquipPassiveSkillResponse> LockEquipPassiveSkillAsync(long slotId, EquipPosition equipPosition, bool locked) =>
        client.SendAsync(HeroApi.LockEquipPassiveSkill, new() { SlotId = slotId, EquipPosition = equipPosition, Locked = locked });

    public Task<ChangeEquipPassiveSkillResponse> ChangeEquipPassiveSkillAsync(long slotId, EquipPosition equipPosition) =>
        client.SendAsync(HeroApi.ChangeEquipPassiveSkill, new() { SlotId = slotId, EquipPosition = equipPosition });

    public Task<ConfirmEquipPassiveSkillResponse> ConfirmEquipPassiveSkillAsync(long slotId, EquipPosition equipPosition, bool selectNew) =>
        client.SendAsync(HeroApi.ConfirmEquipPassiveSkill, new() { SlotId = slotId, EquipPosition = equipPosition, SelectNew = selectNew });

    public Task<BattlePowerTopHeroListResponse> GetBattlePowerTop5HeroListAsync() => client.CallAsync(HeroApi.GetBattlePowerTop5HeroList);

    public Task<HeroGrowthRankListResponse> GetRanksAsync() => client.CallAsync(HeroApi.GetRanks);

    public Task<FirstHeroGrowthAchieveResponse> GetFirstHeroGrowthAsync() => client.CallAsync(HeroApi.GetFirstHeroGrowth);

    public Task<HeroFirstGrowthRewardResponse> FirstHeroGrowthRewardAsync(int growthScore, string? transactionId) =>
        client.SendAsync(HeroApi.FirstHeroGrowthReward, new() { GrowthScore = growthScore, TransactionId = transactionId });

    public Task<HeroResetResponse> HeroResetLevelAsync(long slotId, string? transactionId) =>
        client.SendAsync(HeroApi.HeroResetLevel, new() { SlotId = slotId, TransactionId = transactionId });

    public Task<HeroResetResponse> HeroResetSkillLevelAsync(long slotId, string? transactionId) =>
        client.SendAsync(HeroApi.HeroResetSkillLevel, new() { SlotId = slotId, TransactionId = transactionId });

    public Task<HeroResetResponse> HeroResetEquipmentLevelAsync(long slotId, string? transactionId) =>
        client.SendAsync(HeroApi.HeroResetEquipmentLevel, new() { SlotId = slotId, TransactionId = transactionId });
}
