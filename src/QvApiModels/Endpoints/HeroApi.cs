using QvApiModels.Hero;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of heroes, their growth, costumes and fates.</summary>
public static class HeroApi
{
    public static readonly Endpoint<Nothing, CostumeListResponse> CostumeList =
        new("GET", "/hero/costume/list");

    public static readonly Endpoint<EquipCostumeRequest, EquipCostumeResponse> CostumeEquip =
        new("POST", "/hero/costume/equip");

    public static readonly Endpoint<Nothing, FateInfo> GetFateInfo =
        new("GET", "/hero/fate/get-fateinfo", "fateInfoId");

    public static readonly Endpoint<Nothing, FateResponse> GetList =
        new("GET", "/hero/fate/get-list");

    public static readonly Endpoint<Nothing, FateRewardResponse> GetReward =
        new("GET", "/hero/fate/get-reward", "fateId", "fateLvId", "transactionId");

    public static readonly Endpoint<Nothing, FateLobbyResponse> GetLobby =
        new("GET", "/hero/fate/");

    public static readonly Endpoint<FateBuffRequest, FateBuffsResponse> GetBuffList =
        new("POST", "/hero/fate/get-bufflist");

    public static readonly Endpoint<Nothing, SlotResponse> Get =
        new("GET", "/hero/", "slotId");

    public static readonly Endpoint<Nothing, ListResponse> List =
        new("GET", "/hero/list");

    public static readonly Endpoint<Nothing, ListWithCostumeResponse> ListWithCostume =
        new("GET", "/hero/list-with-costume");

    public static readonly Endpoint<Nothing, List<int>> Favor =
        new("GET", "/hero/favor");

    public static readonly Endpoint<LevelupRequest, LevelupResponse> LevelUp =
        new("POST", "/hero/levelup");

    public static readonly Endpoint<PromoteRequest, PromoteResponse> Promote =
        new("POST", "/hero/promote");

    public static readonly Endpoint<AwakeRequest, AwakeResponse> Awake =
        new("POST", "/hero/awake");

    public static readonly Endpoint<SkillUpRequest, SkillUpResponse> SkillUp =
        new("POST", "/hero/skill-up");

    public static readonly Endpoint<EquipLevelupRequest, EquipLevelupResponse> EquipLevelUp =
        new("POST", "/hero/equip-levelup");

    public static readonly Endpoint<LockEquipPassiveSkillRequest, LockEquipPassiveSkillResponse> LockEquipPassiveSkill =
        new("POST", "/hero/lock-equip-passive-skill");

    public static readonly Endpoint<ChangeEquipPassiveSkillRequest, ChangeEquipPassiveSkillResponse> ChangeEquipPassiveSkill =
        new("POST", "/hero/change-equip-passive-skill");

    public static readonly Endpoint<ConfirmEquipPassiveSkillRequest, ConfirmEquipPassiveSkillResponse> ConfirmEquipPassiveSkill =
        new("POST", "/hero/confirm-equip-passive-skill");

    public static readonly Endpoint<Nothing, BattlePowerTopHeroListResponse> GetBattlePowerTop5HeroList =
        new("GET", "/hero/battle-power-top-5/heroes");

    public static readonly Endpoint<Nothing, HeroGrowthRankListResponse> GetRanks =
        new("GET", "/hero/growth-ranks");

    public static readonly Endpoint<Nothing, FirstHeroGrowthAchieveResponse> GetFirstHeroGrowth =
        new("GET", "/hero/first-growth-rewards");

    public static readonly Endpoint<HeroFirstGrowthRewardRequest, HeroFirstGrowthRewardResponse> FirstHeroGrowthReward =
        new("POST", "/hero/first-growth-reward");

    public static readonly Endpoint<HeroResetLevelRequest, HeroResetResponse> HeroResetLevel =
        new("POST", "/hero/reset/level");

    public static readonly Endpoint<HeroResetSkillLevelRequest, HeroResetResponse> HeroResetSkillLevel =
        new("POST", "/hero/reset/skill");

    public static readonly Endpoint<HeroResetEquipmentLevelRequest, HeroResetResponse> HeroResetEquipmentLevel =
        new("POST", "/hero/reset/equipment");
}
