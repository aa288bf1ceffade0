/*
 * Holds the repositories of the shared tables and the list that decides which of them are loaded.
 * They are created with the set, but their rows arrive only through LoadAsync, inherited from
 * MetaTableSet, so lookups have to wait until its task is complete. That method walks Repositories
 * one by one, stops at the first table that throws, and starts over from the first table on the
 * next call. While a load runs or has succeeded, further calls get the same task, whatever version
 * they ask for. A new table needs both a property and a place in the list.
 */
using QvMetaTable.Base;
using QvMetaTable.Repositories;

namespace QvMetaTable;

/// <summary>The tables that the game and its server share.</summary>
public sealed class MetaTableService(IMetaFileProvider metaFileProvider) : MetaTableSet(metaFileProvider)
{
    /// <summary>
    /// MetaTableCheck reads the Functions of each row through SkillLookups, which is given this
    /// whole service. A row here can therefore fail because of a row in another table, and the
    /// finding still carries this table's name and key.
    /// </summary>
    public ActiveSkillRepository ActiveSkillRepository { get; } = new();
    public ApCurrencyRepository ApCurrencyRepository { get; } = new();
    public StatusEffectRepository StatusEffectRepository { get; } = new();
    public BoardRepository BoardRepository { get; } = new();
    public BonusBlockRepository BonusBlockRepository { get; } = new();
    public BoostRepository BoostRepository { get; } = new();
    public BlockCounterRepository BlockCounterRepository { get; } = new();
    /// <summary>
    /// A row has to yield a wave for each number up to its TotalWave, so raising that from 3 to 4
    /// calls for a fourth wave. The client set's TutorialStageRepository has rows that go through
    /// the same CampaignCustomData, so a change to how campaign waves are read reaches the prologue
    /// too.
    /// </summary>
    public CampaignRepository CampaignRepository { get; } = new();
    public AdventLobbyRepository AdventLobbyRepository { get; } = new();
    public AdventScoutingQuestRepository AdventScoutingQuestRepository { get; } = new();
    /// <summary>
    /// Lookups by season scan the rows on each call. GetGroupFieldDatas keeps two kinds of nothing
    /// apart: null when the season lacks the field type, and an empty list when the type is there
    /// but not with the boss type asked for. A season with only Elite fields of a type gives an
    /// empty list for Normal. Asking it for Raid throws; GetRaidData serves that case and returns
    /// null if there is no such field.
    /// </summary>
    public AdventFieldRepository AdventFieldRepository { get; } = new();
    /// <summary>
    /// The check asks each row for its main boss and then for its waves, which come from the same
    /// WaveMaker as those of the campaign.
    /// </summary>
    public AdventRepository AdventRepository { get; } = new();
    public AdventOperationRepository AdventOperationRepository { get; } = new();
    /// <summary>
    /// Loading groups the rows by BossGroupId in the order of Id, and a phase's number is its place
    /// in that order: GetByPhase with phase 1 reads index 0, with phase 3 index 2. A row inserted
    /// with an Id between two others thus renumbers the phases after it. For an unknown boss
    /// GetDatas gives an empty list and GetLastData null, while the lookups by phase, monster or
    /// level throw KeyNotFoundException.
    /// </summary>
    public AdventBossRepository AdventBossRepository { get; } = new();
    public AdventBossListRepository AdventBossListRepository { get; } = new();
    public AdventPointRewardRepository AdventPointRewardRepository { get; } = new();
    /// <summary>
    /// A band holds the ranks above MinRankingConstant up to and including MaxRankingConstant, so
    /// neighbours share a bound: with 0 to 10 and 10 to 50, rank 10 falls in the first and rank 11
    /// in the second. A rank of 0 or less, or one outside the season's bands, gives null. Where
    /// bands overlap, the one with the lower Id wins, because the search takes the first match in
    /// that order.
    /// </summary>
    public AdventChallengerRewardRepository AdventChallengerRewardRepository { get; } = new();
    public AdventTierRewardRepository AdventTierRewardRepository { get; } = new();
    public AdventShopRepository AdventShopRepository { get; } = new();
    /// <summary>
    /// GoodsType, GoodsId and GoodsAmount have to pass as the first reward of a RewardData, which
    /// is the form in which MetaTableCheck tests them.
    /// </summary>
    public AdventShopProductRepository AdventShopProductRepository { get; } = new();
    public GuildHumanResourceRepository GuildHumanResourceRepository { get; } = new();
    public GuildLanguageRepository GuildLanguageRepository { get; } = new();
    public GuildMarkRepository GuildMarkRepository { get; } = new();
    public GuildMemberFunctionRepository GuildMemberFunctionRepository { get; } = new();
    public GuildRestrictPowerRepository GuildRestrictPowerRepository { get; } = new();
    public GuildRaidBossRepository GuildRaidBossRepository { get; } = new();
    public GuildRaidBossListRepository GuildRaidBossListRepository { get; } = new();
    public GuildRaidRewardGroupRepository GuildRaidRewardGroupRepository { get; } = new();
    public GuildAttendanceRepository GuildAttendanceRepository { get; } = new();
    public GuildWarRepository GuildWarRepository { get; } = new();
    public GuildWarCastleRepository GuildWarCastleRepository { get; } = new();
    public GuildWarPointRepository GuildWarPointRepository { get; } = new();
    public GuildWarRewardRepository GuildWarRewardRepository { get; } = new();
    public GuildRank10RecordWeightRepository GuildRank10RecordWeightRepository { get; } = new();
    public GuildRankRewardRepository GuildRankRewardRepository { get; } = new();
    /// <summary>
    /// Get gives null for a key without a row, and the check for missing constants rests on that.
    /// Raising FastAutoReward_MaxCount from 3 to 5 calls for two more rows, the costs for counts 4
    /// and 5.
    /// </summary>
    public ConstantRepository ConstantRepository { get; } = new();
    public ConsumableBoxRepository ConsumableBoxRepository { get; } = new();
    public ConsumableSelectRepository ConsumableSelectRepository { get; } = new();
    public CurrencyRepository CurrencyRepository { get; } = new();
    public EquipmentReinforceRepository EquipmentReinforceRepository { get; } = new();
    public EquipmentLvRepository EquipmentLvRepository { get; } = new();
    public EquipmentPassiveRepository EquipmentPassiveRepository { get; } = new();
    public GameModeRepository GameModeRepository { get; } = new();
    public HelperGachaGroupRepository HelperGachaGroupRepository { get; } = new();
    /// <summary>
    /// Verified through a HelperCustomRepository that wraps this table and is checked against the
    /// client set, so both sets have to be loaded before that.
    /// </summary>
    public HelperRepository HelperRepository { get; } = new();
    public HelperGachaRepository HelperGachaRepository { get; } = new();
    /// <summary>
    /// Loads from the list below like its neighbours, unlike HelperCustomRepository, which the
    /// caller builds over a table that is already loaded.
    /// </summary>
    public HelperGachaCustomRepository HelperGachaCustomRepository { get; } = new();
    public HelperGachaTypeRepository HelperGachaTypeRepository { get; } = new();
    public HeroGachaRepository HeroGachaRepository { get; } = new();
    public HeroGachaGroupRepository HeroGachaGroupRepository { get; } = new();
    public HeroGachaTypeRepository HeroGachaTypeRepository { get; } = new();
    public HeroRepository HeroRepository { get; } = new();
    public ItemRepository ItemRepository { get; } = new();
    public LeagueWarAddChanceRepository LeagueWarAddChanceRepository { get; } = new();
    public LeagueWarRepository LeagueWarRepository { get; } = new();
    public LeagueWarEloRepository LeagueWarEloRepository { get; } = new();
    public LeagueWarBotRepository LeagueWarBotRepository { get; } = new();
    public MailRepository MailRepository { get; } = new();
    /// <summary>
    /// MonsterCustomRepository joins these rows with the skill lookups, and the check fetches each
    /// monster once by its Id to see that this works.
    /// </summary>
    public MonsterRepository MonsterRepository { get; } = new();
    public PassiveSkillRepository PassiveSkillRepository { get; } = new();
    /// <summary>
    /// A row priced in Cash or Currency needs a PriceAmount above 0, or the check reports it as
    /// missing. Other price types may leave it at 0.
    /// </summary>
    public PackageShopRepository PackageShopRepository { get; } = new();
    public PackageProductRepository PackageProductRepository { get; } = new();
    public RewardRepository RewardRepository { get; } = new();
    public ShopRepository ShopRepository { get; } = new();
    public ShopBundleRepository ShopBundleRepository { get; } = new();
    public ShopProductRepository ShopProductRepository { get; } = new();
    public ShopRenewCostRepository ShopRenewCostRepository { get; } = new();
    public ShopAreaRepository ShopAreaRepository { get; } = new();
    public StartingSettingRepository StartingSettingRepository { get; } = new();
    /// <summary>
    /// Wrapped in a TextCustomRepository to give SkillLookups its texts. The strings needed before
    /// these tables arrive are kept apart in SystemStringRepository, which the check loads from the
    /// built-in files.
    /// </summary>
    public StringRepository StringRepository { get; } = new();
    public ScriptRepository ScriptRepository { get; } = new();
    public StageEffectRepository StageEffectRepository { get; } = new();
    public TowerRepository TowerRepository { get; } = new();
    public TowerConditionsVictoryRepository TowerConditionsVictoryRepository { get; } = new();
    public TowerRankingRewardRepository TowerRankingRewardRepository { get; } = new();
    /// <summary>
    /// One WaveMaker over this table serves campaign, prologue, sky island and advent battles in
    /// the check. An edit to a formation can therefore bring up findings under any of those tables,
    /// with the stage's key and not the formation's.
    /// </summary>
    public UnitFormationRepository UnitFormationRepository { get; } = new();
    /// <summary>
    /// UnitCustomRepository puts a hero together from this service, the skill lookups and the
    /// client set's UnitSpineViewRepository. A shared set alone is thus not enough to build one,
    /// and a new unit can need rows in both sets.
    /// </summary>
    public UnitRepository UnitRepository { get; } = new();
    public UnitStatRepository UnitStatRepository { get; } = new();
    public UnitGetSkillRepository UnitGetSkillRepository { get; } = new();
    public UnitCostumeRepository UnitCostumeRepository { get; } = new();
    public FleaMarketStallRepository FleaMarketStallRepository { get; } = new();
    public FleaMarketStallHaveRepository FleaMarketStallHaveRepository { get; } = new();
    public FleaMarketStallLvRepository FleaMarketStallLvRepository { get; } = new();
    public FleaMarketCustomerRepository FleaMarketCustomerRepository { get; } = new();
    public FleaMarketScriptGroupRepository FleaMarketScriptGroupRepository { get; } = new();
    public FleaMarketCommissionRepository FleaMarketCommissionRepository { get; } = new();
    public GlobalBuffRepository GlobalBuffRepository { get; } = new();
    public ExpeditionRateRepository ExpeditionRateRepository { get; } = new();
    public ExpeditionRepository ExpeditionRepository { get; } = new();
    public ExpeditionAreaRepository ExpeditionAreaRepository { get; } = new();
    public ExpeditionBonusConditionRepository ExpeditionBonusConditionRepository { get; } = new();
    public ExpeditionDiaryRepository ExpeditionDiaryRepository { get; } = new();
    public ExpeditionRewardRepository ExpeditionRewardRepository { get; } = new();
    public EventMonthlyAttendanceRepository EventMonthlyAttendanceRepository { get; } = new();
    public EventMonthlyAttendanceRewardRepository EventMonthlyAttendanceRewardRepository { get; } = new();
    public IngameTutorialRepository IngameTutorialRepository { get; } = new();
    public OutgameTutorialRepository OutgameTutorialRepository { get; } = new();
    public UserLevelRepository UserLevelRepository { get; } = new();
    public SeasonPassRepository SeasonPassRepository { get; } = new();
    /// <summary>
    /// The property's name differs from its type, QuestRepository, so a search for one does not
    /// find each use of the other.
    /// </summary>
    public QuestRepository QuestDataRepository { get; } = new();
    public QuestPointRewardRepository QuestPointRewardRepository { get; } = new();
    public ContentsUnlockRepository ContentsUnlockRepository { get; } = new();
    public UserTitleRepository UserTitleRepository { get; } = new();
    public UserThumbnailRepository UserThumbnailRepository { get; } = new();
    public UserFlagRepository UserFlagRepository { get; } = new();
    public UserFrameRepository UserFrameRepository { get; } = new();
    public UserLogRepository UserLogRepository { get; } = new();
    public UserAchievementRepository UserAchievementRepository { get; } = new();
    public SkyIslandRepository SkyIslandRepository { get; } = new();
    public SkyIslandScheduleRepository SkyIslandScheduleRepository { get; } = new();
    /// <summary>
    /// Waves are tried for each number from 1 to TotalWave, as for the campaign, but through
    /// SkyIslandStageCustomData, whose GetWaveData takes a second argument that the check sets to
    /// true.
    /// </summary>
    public SkyIslandStageRepository SkyIslandStageRepository { get; } = new();
    public BanWordRepository BanWordRepository { get; } = new();
    public BanNameRepository BanNameRepository { get; } = new();
    public EventRepository EventRepository { get; } = new();
    public EventChoiceGroupRepository EventChoiceGroupRepository { get; } = new();
    public EventContentsRepository EventContentsRepository { get; } = new();
    public EventWeeklyAttendanceRepository EventWeeklyAttendanceRepository { get; } = new();
    public EventPartMissionRepository EventPartMissionRepository { get; } = new();
    public EventEpisodeGroupRepository EventEpisodeGroupRepository { get; } = new();
    public EventTradeRepository EventTradeRepository { get; } = new();
    /// <summary>
    /// ProductType, ProductId and ProductAmount are tested as a package product would be. The check
    /// itself supplies ProductAmountType.Normal and does not take it from the row.
    /// </summary>
    public EventTradeShopRepository EventTradeShopRepository { get; } = new();
    public EventSeasonPassRepository EventSeasonPassRepository { get; } = new();
    public EventSeasonPassRewardRepository EventSeasonPassRewardRepository { get; } = new();
    public RankingCategoryRepository RankingCategoryRepository { get; } = new();
    public RankingFirstAchievedRepository RankingFirstAchievedRepository { get; } = new();
    public FateRepository FateRepository { get; } = new();
    public FateLvRepository FateLvRepository { get; } = new();
    public TriggerPopupRepository TriggerPopupRepository { get; } = new();
    public HeroGrowthPointRepository HeroGrowthPointRepository { get; } = new();
    public EventMiniGameFindWayRepository EventMiniGameFindWayRepository { get; } = new();
    public ResetCostRepository ResetCostRepository { get; } = new();
    public LegendGachaRepository LegendGachaRepository { get; } = new();
    public LegendGachaTypeRepository LegendGachaTypeRepository { get; } = new();
    public LegendGachaGroupRepository LegendGachaGroupRepository { get; } = new();
    public EventMiniGameRankingRewardRepository EventMiniGameRankingRewardRepository { get; } = new();
    public EventMiniGamePointRewardRepository EventMiniGamePointRewardRepository { get; } = new();
    public FunctionFxRepository FunctionFxRepository { get; } = new();
    public FunctionSetRepository FunctionSetRepository { get; } = new();
    public SkillFunctionRepository SkillFunctionRepository { get; } = new();
    public StatusEffectFunctionRepository StatusEffectFunctionRepository { get; } = new();
    public TopHonorRepository TopHonorRepository { get; } = new();
    public TopHonorLeagueRewardRepository TopHonorLeagueRewardRepository { get; } = new();
    public TopHonorTournamentCheerRewardRepository TopHonorTournamentCheerRewardRepository { get; } = new();
    public TopHonorTournamentGuildRewardRepository TopHonorTournamentGuildRewardRepository { get; } = new();
    public TopHonorTournamentRewardRepository TopHonorTournamentRewardRepository { get; } = new();
    public SeasonPassAddFunctionRepository SeasonPassAddFunctionRepository { get; } = new();

    /// <summary>No file belongs to it: nothing reads its rows.</summary>
    public BlockRepository BlockRepository { get; } = new();

    /// <summary>No file belongs to it: nothing reads its rows.</summary>
    public CoveredBlockRepository CoveredBlockRepository { get; } = new();

    /// <summary>
    /// Built on the first read and then kept, with the same instances that the properties return.
    /// The order is that of loading and also of the findings in MetaTableCheck. The compiler does
    /// not notice a property that is absent here: its table would get no rows from LoadAsync, and
    /// the check would neither load nor verify it. BlockRepository and CoveredBlockRepository are
    /// left out because they have no file to load from. A table listed twice would be loaded twice.
    /// </summary>
    public override IReadOnlyList<IRepository> Repositories => field ??=
    [
        ActiveSkillRepository,
        ApCurrencyRepository,
        StatusEffectRepository,
        BoardRepository,
        BonusBlockRepository,
        BoostRepository,
        BlockCounterRepository,
        CampaignRepository,
        AdventLobbyRepository,
        AdventScoutingQuestRepository,
        AdventFieldRepository,
        AdventRepository,
        AdventOperationRepository,
        AdventBossRepository,
        AdventBossListRepository,
        AdventPointRewardRepository,
        AdventChallengerRewardRepository,
        AdventTierRewardRepository,
        AdventShopRepository,
        AdventShopProductRepository,
        GuildHumanResourceRepository,
        GuildLanguageRepository,
        GuildMarkRepository,
        GuildMemberFunctionRepository,
        GuildRestrictPowerRepository,
        GuildRaidBossRepository,
        GuildRaidBossListRepository,
        GuildRaidRewardGroupRepository,
        GuildAttendanceRepository,
        GuildWarRepository,
        GuildWarCastleRepository,
        GuildWarPointRepository,
        GuildWarRewardRepository,
        GuildRank10RecordWeightRepository,
        GuildRankRewardRepository,
        ConstantRepository,
        ConsumableBoxRepository,
        ConsumableSelectRepository,
        CurrencyRepository,
        EquipmentReinforceRepository,
        EquipmentLvRepository,
        EquipmentPassiveRepository,
        GameModeRepository,
        HelperGachaGroupRepository,
        HelperRepository,
        HelperGachaRepository,
        HelperGachaCustomRepository,
        HelperGachaTypeRepository,
        HeroGachaRepository,
        HeroGachaGroupRepository,
        HeroGachaTypeRepository,
        HeroRepository,
        ItemRepository,
        LeagueWarAddChanceRepository,
        LeagueWarRepository,
        LeagueWarEloRepository,
        LeagueWarBotRepository,
        MailRepository,
        MonsterRepository,
        PassiveSkillRepository,
        PackageShopRepository,
        PackageProductRepository,
        RewardRepository,
        ShopRepository,
        ShopBundleRepository,
        ShopProductRepository,
        ShopRenewCostRepository,
        ShopAreaRepository,
        StartingSettingRepository,
        StringRepository,
        ScriptRepository,
        StageEffectRepository,
        TowerRepository,
        TowerConditionsVictoryRepository,
        TowerRankingRewardRepository,
        UnitFormationRepository,
        UnitRepository,
        UnitStatRepository,
        UnitGetSkillRepository,
        UnitCostumeRepository,
        FleaMarketStallRepository,
        FleaMarketStallHaveRepository,
        FleaMarketStallLvRepository,
        FleaMarketCustomerRepository,
        FleaMarketScriptGroupRepository,
        FleaMarketCommissionRepository,
        GlobalBuffRepository,
        ExpeditionRateRepository,
        ExpeditionRepository,
        ExpeditionAreaRepository,
        ExpeditionBonusConditionRepository,
        ExpeditionDiaryRepository,
        ExpeditionRewardRepository,
        EventMonthlyAttendanceRepository,
        EventMonthlyAttendanceRewardRepository,
        IngameTutorialRepository,
        OutgameTutorialRepository,
        UserLevelRepository,
        SeasonPassRepository,
        QuestDataRepository,
        QuestPointRewardRepository,
        ContentsUnlockRepository,
        UserTitleRepository,
        UserThumbnailRepository,
        UserFlagRepository,
        UserFrameRepository,
        UserLogRepository,
        UserAchievementRepository,
        SkyIslandRepository,
        SkyIslandScheduleRepository,
        SkyIslandStageRepository,
        BanWordRepository,
        BanNameRepository,
        EventRepository,
        EventChoiceGroupRepository,
        EventContentsRepository,
        EventWeeklyAttendanceRepository,
        EventPartMissionRepository,
        EventEpisodeGroupRepository,
        EventTradeRepository,
        EventTradeShopRepository,
        EventSeasonPassRepository,
        EventSeasonPassRewardRepository,
        RankingCategoryRepository,
        RankingFirstAchievedRepository,
        FateRepository,
        FateLvRepository,
        TriggerPopupRepository,
        HeroGrowthPointRepository,
        EventMiniGameFindWayRepository,
        ResetCostRepository,
        LegendGachaRepository,
        LegendGachaTypeRepository,
        LegendGachaGroupRepository,
        EventMiniGameRankingRewardRepository,
        EventMiniGamePointRewardRepository,
        FunctionFxRepository,
        FunctionSetRepository,
        SkillFunctionRepository,
        StatusEffectFunctionRepository,
        TopHonorRepository,
        TopHonorLeagueRewardRepository,
        TopHonorTournamentCheerRewardRepository,
        TopHonorTournamentGuildRewardRepository,
        TopHonorTournamentRewardRepository,
        SeasonPassAddFunctionRepository,
    ];
}
