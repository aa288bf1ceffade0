using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvEngine.Routines;
using QvSdk;

namespace Game.Requests;

/// <summary>Heroes: growth, costumes, fates and resets.</summary>
public sealed class HeroRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void GetAsync(long slotId, Action<SlotResponse>? done) => Send(() => Client.Hero.GetAsync(slotId), done);

    public void ListAsync(Action<ListResponse>? done) => Send(() => Client.Hero.ListAsync(), done);

    public void ListWithCostumeAsync(Action<ListWithCostumeResponse>? done) => Send(() => Client.Hero.ListWithCostumeAsync(), done);

    /// <summary>A player has heroes. Right after the account was made they may take a moment.</summary>
    public void ListAsyncUntilHeroListNotEmpty(Action<ListWithCostumeResponse>? done)
    {
        Send(FetchHeroes, done);

        async Task<ListWithCostumeResponse> FetchHeroes()
        {
            const int MostTries = 3;
            const float PauseStep = 0.2f;
            for (int tries = 0; ; tries++)
            {
                var answer = await Client.Hero.ListWithCostumeAsync();
                if (answer.Heroes is { Count: > 0 } || tries + 1 == MostTries) return answer;
                await Wait.RealSeconds(tries * PauseStep);
            }
        }
    }

    public void LevelupAsync(long slotId, int levelupCount, Action<LevelupResponse?>? done, Action? refCurrency) =>
        Send(new Order<LevelupResponse>(nameof(LevelupAsync), () => Client.Hero.LevelUpAsync(slotId, levelupCount), done)
        {
            EndsWithNull = true,
            Refused = refusal => RefreshFor(refusal, refCurrency, QvErrorCode.ECH_HERO_LEVELUP_INSUFFICIENT_ITEM),
        });

    public void PromoteAsync(long slotId, Action<PromoteResponse?>? done, Action? refCurrency) =>
        Send(new Order<PromoteResponse>(nameof(PromoteAsync), () => Client.Hero.PromoteAsync(slotId), done)
        {
            EndsWithNull = true,
            Refused = refusal => RefreshFor(refusal, refCurrency, QvErrorCode.ECH_HERO_PROMOTE_SOUL_STONE_MISMATCH, QvErrorCode.ECH_HERO_PROMOTE_INSUFFICIENT_ITEM),
        });

    public void AwakeAsync(long slotId, Action<AwakeResponse?>? done) =>
        Send(new Order<AwakeResponse>(nameof(AwakeAsync), () => Client.Hero.AwakeAsync(slotId), done) { EndsWithNull = true });

    public void SkillUpAsync(long slotId, int skillUpCount, Action<SkillUpResponse?>? done, Action? refCurrency) =>
        Send(new Order<SkillUpResponse>(nameof(SkillUpAsync), () => Client.Hero.SkillUpAsync(slotId, skillUpCount), done)
        {
            EndsWithNull = true,
            Refused = refusal => RefreshFor(refusal, refCurrency, QvErrorCode.ECH_HERO_SKILL_UP_INSUFFICIENT_ITEM),
        });

    public void EquipLevelupAsync(long slotId, EquipPosition equipPosition, Action<EquipLevelupResponse?>? done, Action? refCurrency) =>
        Send(new Order<EquipLevelupResponse>(nameof(EquipLevelupAsync), () => Client.Hero.EquipLevelUpAsync(slotId, equipPosition), done)
        {
            EndsWithNull = true,
            Refused = refusal => RefreshFor(refusal, refCurrency, QvErrorCode.ECH_HERO_EQUIP_LEVEL_UP_INSUFFICIENT_ITEM),
        });

    public void LockEquipPassiveSkillAsync(long slotId, EquipPosition equipPosition, bool locked, Action<LockEquipPassiveSkillResponse?>? done) =>
        Send(new Order<LockEquipPassiveSkillResponse>(
            nameof(LockEquipPassiveSkillAsync), () => Client.Hero.LockEquipPassiveSkillAsync(slotId, equipPosition, locked), done)
        {
            EndsWithNull = true,
        });

    public void ChangeEquipPassiveSkillAsync(long slotId, EquipPosition equipPosition, Action<ChangeEquipPassiveSkillResponse?>? done) =>
        Send(new Order<ChangeEquipPassiveSkillResponse>(
            nameof(ChangeEquipPassiveSkillAsync), () => Client.Hero.ChangeEquipPassiveSkillAsync(slotId, equipPosition), done)
        {
            EndsWithNull = true,
        });

    public void ConfirmEquipPassiveSkillAsync(long slotId, EquipPosition equipPosition, bool selectNew, Action<ConfirmEquipPassiveSkillResponse?>? done) =>
        Send(new Order<ConfirmEquipPassiveSkillResponse>(
            nameof(ConfirmEquipPassiveSkillAsync), () => Client.Hero.ConfirmEquipPassiveSkillAsync(slotId, equipPosition, selectNew), done)
        {
            EndsWithNull = true,
        });

    public void CostumeEquipAsync(long costumeSlotId, long heroSlotId, Action<EquipCostumeResponse?>? done) =>
        Send(new Order<EquipCostumeResponse>(nameof(CostumeEquipAsync), () => Client.Hero.CostumeEquipAsync(costumeSlotId, heroSlotId), done) { EndsWithNull = true });

    public void GetBattlePowerTop5HeroListAsync(Action<BattlePowerTopHeroListResponse>? done) =>
        Send(new Order<BattlePowerTopHeroListResponse>(
            nameof(GetBattlePowerTop5HeroListAsync), () => Client.Hero.GetBattlePowerTop5HeroListAsync(), done)
        {
            BackgroundRepeats = BackOffTries,
        });

    public void GetFateInfo(int fateMetaId, Action<FateInfo>? done) => Send(() => Client.Hero.GetFateInfo(fateMetaId), done);

    /// <returns>Null when they could not be fetched.</returns>
    public Task<FateResponse?> GetFateList() => SendAsync(() => Client.Hero.GetList());

    public Task<FateRewardResponse?> GetFateRewardAsync(int fateId, int fateLvId, Action<FateRewardResponse>? done) =>
        SendAsync(id => Client.Hero.GetRewardAsync(fateId, fateLvId, id), done);

    public void GetFateBuffListAsync(List<long>? userIdList, Action<FateBuffsResponse>? done) =>
        Send(new Order<FateBuffsResponse>(nameof(GetFateBuffListAsync), () => Client.Hero.GetBuffListAsync(userIdList), done) { BackgroundRepeats = BackOffTries });

    /// <summary>For whoever waits: null once it has failed.</summary>
    public Task<FateBuffsResponse?> GetFateBuffListAsync(List<long>? userIdList) =>
        SendAsync(new Order<FateBuffsResponse>(nameof(GetFateBuffListAsync), () => Client.Hero.GetBuffListAsync(userIdList)) { Repeats = 1 });

    public void GetFateLobbyAsync(Action<FateLobbyResponse>? done) => Send(() => Client.Hero.GetLobbyAsync(), done);

    /// <returns>Null when it could not be fetched.</returns>
    public Task<HeroGrowthRankListResponse?> GetRanksAsync() => SendAsync(() => Client.Hero.GetRanksAsync());

    public void GetFirstHeroGrowthAsync(Action<FirstHeroGrowthAchieveResponse>? done) => Send(() => Client.Hero.GetFirstHeroGrowthAsync(), done);

    public void FirstHeroGrowthRewardAsync(int growthScore, Action<HeroFirstGrowthRewardResponse>? done) =>
        Send(id => Client.Hero.FirstHeroGrowthRewardAsync(growthScore, id), done);

    public void HeroResetLevelAsync(long slotId, string? transactionId, Action<HeroResetResponse>? done) =>
        Send(() => Client.Hero.HeroResetLevelAsync(slotId, transactionId), done);

    public void HeroResetSkillLevelAsync(long slotId, string? transactionId, Action<HeroResetResponse>? done) =>
        Send(() => Client.Hero.HeroResetSkillLevelAsync(slotId, transactionId), done);

    public void HeroResetEquipmentLevelAsync(long slotId, string? transactionId, Action<HeroResetResponse>? done) =>
        Send(() => Client.Hero.HeroResetEquipmentLevelAsync(slotId, transactionId), done);
}
