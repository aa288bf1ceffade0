using QvCore.Custom;
using QvMetaTable;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.MetaTable;

/// <summary>What the game works out from one version of the tables.</summary>
internal sealed class CustomTables
{
    public CustomTables(
        MetaTableService service, ClientMetaTableService clientService, LocalizeType language, int countryCode, IPackageStore store)
    {
        var waves = new WaveMaker(service.UnitFormationRepository, Random.Shared);
        Strings = new(service.StringRepository) { LocalizeType = language };
        Scripts = new(service.ScriptRepository) { LocalizeType = language };
        Skills = new(service, Strings);
        Units = new(service, Skills, clientService.UnitSpineViewRepository);
        Monsters = new(service.MonsterRepository, Skills);
        UnitCostumes = new(service.UnitCostumeRepository);
        UnitFormations = new(service.UnitFormationRepository, row => new UnitFormationCustomData(row));
        BonusBlocks = new(service.BonusBlockRepository, row => new BonusBlockCustomData(row));
        EquipmentReinforces = new(service.EquipmentReinforceRepository);
        Campaign = new(service.CampaignRepository, row => new CampaignCustomData(row, waves));
        SkyIslandStages = new(service.SkyIslandStageRepository, row => new SkyIslandStageCustomData(row, waves));
        Advent = new(service.AdventRepository, row => new AdventCustomData(row, waves));
        GuildRaidBosses = new(service.GuildRaidBossRepository);
        Rewards = new(service.RewardRepository);
        QuestPointRewards = new(service.QuestPointRewardRepository);
        Shops = new(service.ShopRepository);
        PackageShop = new(service.PackageShopRepository, Strings, store);
        BanNames = new(service.BanNameRepository);
        BanWords = new(service.BanWordRepository);
        ContentsUnlocks = new(service.ContentsUnlockRepository);
        FleaMarketStalls = new(service.FleaMarketStallRepository, countryCode);
        IngameTutorials = new(service.IngameTutorialRepository);
        OutgameTutorials = new(service.OutgameTutorialRepository);
        StoryReplays = new(clientService.StoryReplayRepository, countryCode);
        Stories = new(clientService.StorySystemRepository);
    }

    public TextCustomRepository<StringData> Strings { get; }
    public TextCustomRepository<ScriptData> Scripts { get; }
    public SkillLookups Skills { get; }
    public UnitCustomRepository Units { get; }
    public MonsterCustomRepository Monsters { get; }
    public UnitCostumeCustomRepository UnitCostumes { get; }
    public CustomRepository<UnitFormationData, UnitFormationCustomData, int> UnitFormations { get; }
    public CustomRepository<BonusBlockData, BonusBlockCustomData, int> BonusBlocks { get; }
    public EquipmentReinforceCustomRepository EquipmentReinforces { get; }
    public CustomRepository<CampaignData, CampaignCustomData, int> Campaign { get; }
    public CustomRepository<SkyIslandStageData, SkyIslandStageCustomData, int> SkyIslandStages { get; }
    public CustomRepository<AdventData, AdventCustomData, int> Advent { get; }
    public GuildRaidBossCustomRepository GuildRaidBosses { get; }
    public RewardCustomRepository Rewards { get; }
    public QuestPointRewardCustomRepository QuestPointRewards { get; }
    public ShopCustomRepository Shops { get; }
    public PackageShopCustomRepository PackageShop { get; }
    public BanNameCustomRepository BanNames { get; }
    public BanWordCustomRepository BanWords { get; }
    public ContentsUnlockCustomRepository ContentsUnlocks { get; }
    public FleaMarketStallCustomRepository FleaMarketStalls { get; }
    public IngameTutorialCustomRepository IngameTutorials { get; }
    public OutgameTutorialCustomRepository OutgameTutorials { get; }
    public StoryReplayCustomRepository StoryReplays { get; }
    public StorySystemCustomRepository Stories { get; }
}
