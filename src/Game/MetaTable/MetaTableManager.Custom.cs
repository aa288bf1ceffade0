using QvCore.Custom;
using QvMetaTable.Custom;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace Game.MetaTable;

/// <content>What the game works out from the tables, by the names under which the rest of the game asks for it.</content>
public sealed partial class MetaTableManager
{
    public TextCustomRepository<StringData> StringCustomRepository => Custom.Strings;
    public TextCustomRepository<ScriptData> ScriptCustomRepository => Custom.Scripts;
    public CustomRepository<ActiveSkillData, ActiveSkillCustomData, int> ActiveSkillCustomRepository => Custom.Skills.ActiveSkillCustomRepository;
    public CustomRepository<PassiveSkillData, PassiveSkillCustomData, int> PassiveSkillCustomRepository => Custom.Skills.PassiveSkillCustomRepository;
    public CustomRepository<BoostData, BoostCustomData, int> BoostCustomRepository => Custom.Skills.BoostCustomRepository;
    public CustomRepository<StatusEffectData, StatusEffectCustomData, int> StatusEffectCustomRepository => Custom.Skills.StatusEffectCustomRepository;
    public CustomRepository<FunctionSetData, FunctionSetCustomData, string> FunctionSetCustomRepository => Custom.Skills.FunctionSetCustomRepository;
    public CustomRepository<SkillFunctionData, SkillFunctionCustomData, string> SkillFunctionCustomRepository =>
        Custom.Skills.SkillFunctionCustomRepository;
    public CustomRepository<StatusEffectFunctionData, StatusEffectFunctionCustomData, string> StatusEffectFunctionCustomRepository =>
        Custom.Skills.StatusEffectFunctionCustomRepository;
    public CustomRepository<FunctionFxData, FunctionFxCustomData, string> FunctionFxCustomRepository => Custom.Skills.FunctionFxCustomRepository;
    public UnitCustomRepository UnitCustomRepository => Custom.Units;
    public MonsterCustomRepository MonsterCustomRepository => Custom.Monsters;
    public UnitCostumeCustomRepository UnitCostumeCustomRepository => Custom.UnitCostumes;
    public CustomRepository<UnitFormationData, UnitFormationCustomData, int> UnitFormationCustomRepository => Custom.UnitFormations;
    public CustomRepository<BonusBlockData, BonusBlockCustomData, int> BonusBlockCustomRepository => Custom.BonusBlocks;
    public EquipmentReinforceCustomRepository EquipmentReinforceCustomRepository => Custom.EquipmentReinforces;
    public CustomRepository<CampaignData, CampaignCustomData, int> CampaignCustomRepository => Custom.Campaign;
    public CustomRepository<SkyIslandStageData, SkyIslandStageCustomData, int> SkyIslandStageCustomRepository => Custom.SkyIslandStages;
    public CustomRepository<AdventData, AdventCustomData, int> AdventCustomRepository => Custom.Advent;
    public GuildRaidBossCustomRepository GuildRaidBossCustomRepository => Custom.GuildRaidBosses;
    public RewardCustomRepository RewardCustomRepository => Custom.Rewards;
    public QuestPointRewardCustomRepository QuestPointRewardCustomRepository => Custom.QuestPointRewards;
    public ShopCustomRepository ShopCustomRepository => Custom.Shops;
    public PackageShopCustomRepository PackageShopCustomRepository => Custom.PackageShop;
    public BanNameCustomRepository BanNameCustomRepository => Custom.BanNames;
    public BanWordCustomRepository BanWordCustomRepository => Custom.BanWords;
    public ContentsUnlockCustomRepository ContentsUnlockCustomRepository => Custom.ContentsUnlocks;
    public FleaMarketStallCustomRepository FleaMarketStallCustomRepository => Custom.FleaMarketStalls;
    public IngameTutorialCustomRepository IngameTutorialCustomRepository => Custom.IngameTutorials;
    public OutgameTutorialCustomRepository OutgameTutorialCustomRepository => Custom.OutgameTutorials;
    public StoryReplayCustomRepository StoryReplayCustomRepository => Custom.StoryReplays;
    public StorySystemCustomRepository StorySystemCustomRepository => Custom.Stories;

    /// <summary>These rows need nothing added.</summary>
    public UnitStatRepository UnitStatCustomRepository => UnitStatRepository;
    public LeagueWarRepository LeagueWarCustomRepository => LeagueWarRepository;

    /// <summary>A status effect with its values, as descriptions show it.</summary>
    public StatusEffectSet GetStatusEffectSet(int id, float[] values, int turn) => new(id, values, turn, Custom.Skills);
}
