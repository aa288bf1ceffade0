using Game.Battle.Flow;
using Game.Battle.Modes;
using Game.Battle.Units;
using Game.Shell;
using QvApiModels.Hero;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>Any enemies, on the field of a stage.</summary>
public sealed class UnitTestScene : BattleTestScene
{
    public required int StageId { get; init; }

    public EnemyType EnemyType { get; init; } = EnemyType.Monster;

    public required UnitTestData[] FieldUnits { get; init; }

    public override GameMode Mode => GameMode.Campaign;

    protected override UnitTestData[] Enemies => FieldUnits;

    public override void Prepare(GameService game)
    {
        base.Prepare(game);
        game.DataManager.Campaign.CampaignData = game.MetaTableManager.CampaignRepository.GetOrThrow(StageId);
    }

    protected override IngameStageManager Create(IngameScene scene, List<HeroInventoryUnitWithCostume> heroes)
    {
        var battle = scene.Create<CampaignStageManager>();
        battle.InitializeCustomStage(StageId, [.. FieldUnits.Select(GetAwayData)], heroes);
        return battle;
    }

    private AwayData GetAwayData(UnitTestData unit)
    {
        if (EnemyType == EnemyType.Monster) return new MonsterAwayData(unit.MetaId, unit.Lv, unit.Turn, unit.SkillLv);
        int costume = unit.ToHero<HeroInventoryUnitWithCostume>(0).CostumeMetaId;
        return new HeroAwayData(unit.MetaId, unit.Lv, unit.Turn, unit.SkillLv, costume, unit.PromoteCnt, new Stat(unit.GetStat));
    }
}
