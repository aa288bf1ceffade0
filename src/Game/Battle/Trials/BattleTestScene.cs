using System.Text.Json.Serialization;
using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Shell;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>What a developer wants to see fought, without a server and without the lobby. It is written down in a file.</summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "Scene")]
[JsonDerivedType(typeof(CampaignTestScene), nameof(CampaignTestScene))]
[JsonDerivedType(typeof(UnitTestScene), nameof(UnitTestScene))]
[JsonDerivedType(typeof(ChallengeTowerTestScene), nameof(ChallengeTowerTestScene))]
[JsonDerivedType(typeof(GuildRaidTestScene), nameof(GuildRaidTestScene))]
[JsonDerivedType(typeof(SkyIslandStageTestScene), nameof(SkyIslandStageTestScene))]
[JsonDerivedType(typeof(GuildWarTestScene), nameof(GuildWarTestScene))]
[JsonDerivedType(typeof(AdventFieldTestScene), nameof(AdventFieldTestScene))]
[JsonDerivedType(typeof(AdventRaidTestScene), nameof(AdventRaidTestScene))]
public abstract class BattleTestScene
{
    private List<HeroInventoryUnitWithCostume> _heroes = [];

    public required UnitTestData[] CardUnits { get; init; }

    /// <summary>0 for nobody.</summary>
    public int HelperID { get; init; }

    public LocalizeType Language { get; init; } = LocalizeType.ENG;

    /// <summary>The share of their full health that all enemies begin with.</summary>
    public float EnemyHpPercent { get; init; } = 1;

    /// <summary>The share of their mana that all enemies begin with.</summary>
    public float EnemyMpPercent { get; init; } = 1;

    [JsonIgnore]
    public abstract GameMode Mode { get; }

    /// <summary>The enemies whom the file names, in modes that have no others.</summary>
    [JsonIgnore]
    protected virtual UnitTestData[]? Enemies => null;

    /// <summary>Leaves in the data managers what a player would have brought along.</summary>
    public virtual void Prepare(GameService game)
    {
        _heroes = [.. CardUnits.Select(static (unit, i) => unit.ToHero<HeroInventoryUnitWithCostume>(i + 1))];
        game.DataManager.Hero.OnInitialize();
        game.DataManager.Hero.SetResponse(new ListWithCostumeResponse { Heroes = _heroes });
        if (HelperID != 0) game.DataManager.Helper.SetHelper(new QvApiModels.Helper.Helper { HelperId = HelperID, SupplyCounts = [100, 100, 100] });
        game.DataManager.Helper.SetSelectedHelper(HelperID);
        game.DataManager.GameMode.SetGameMode(Mode);
    }

    public IngameStageManager Begin(IngameScene scene)
    {
        var battle = Create(scene, _heroes);
        var enemies = battle.TeamManager.GetUnits(TeamType.Field);
        for (int i = 0; i < enemies.Length; i++) Set(enemies[i], Enemies?[i].Hp ?? EnemyHpPercent, Enemies?[i].Mp ?? EnemyMpPercent);
        foreach (var (hero, data) in battle.TeamManager.GetUnits(TeamType.Card).Zip(CardUnits)) Set(hero, data.Hp, data.Mp);
        return battle;
    }

    protected static long GetMonsterHp(int monsterId, int level)
    {
        var tables = GameService.Instance.MetaTableManager;
        return new Stat(tables.UnitStatRepository.GetOrThrow(tables.MonsterRepository.GetOrThrow(monsterId).StatId), level)[StatType.Hp];
    }

    protected abstract IngameStageManager Create(IngameScene scene, List<HeroInventoryUnitWithCostume> heroes);

    private static void Set(UnitBase unit, float hp, float mp)
    {
        unit.SetHp(hp);
        unit.SetMp(mp);
        unit.UI.InitHp(unit.CurrentHp, unit.MaxHp);
        unit.UI.InitMp(unit.MpPct);
    }
}
