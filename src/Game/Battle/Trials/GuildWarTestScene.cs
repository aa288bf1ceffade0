using Game.Battle.Flow;
using Game.Battle.Modes;
using Game.Services;
using Game.Shell;
using QvApiModels.Guild.War;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>The defenders of a guild war.</summary>
public sealed class GuildWarTestScene : BattleTestScene
{
    public int WarId { get; init; } = 100;

    public required UnitTestData[] FieldUnits { get; init; }

    public override GameMode Mode => GameMode.GuildWar;

    protected override UnitTestData[] Enemies => FieldUnits;

    protected override IngameStageManager Create(IngameScene scene, List<HeroInventoryUnitWithCostume> heroes)
    {
        var tables = GameService.Instance.MetaTableManager;
        float rate = Util.Stat(tables.FieldUnitStatRateRepository.GetOrThrow(StatRateType.GuildWar), StatType.Hp);
        var battle = scene.Create<GuildWarStageManager>();
        battle.Initialize(tables.GuildWarRepository.Get(WarId), defender: default, heroes, FieldUnits.Select(Defend), fateBuffs: null);
        return battle;

        WarMemberStateUnit Defend(UnitTestData unit, int index)
        {
            var hero = unit.ToHero<WarMemberStateUnit>(index + 1);
            hero.MaxHp = Util.AbsCeilToLong(rate * unit.GetStat(StatType.Hp));
            hero.CurrentHp = Util.AbsCeilToLong(unit.Hp * hero.MaxHp);
            return hero;
        }
    }
}
