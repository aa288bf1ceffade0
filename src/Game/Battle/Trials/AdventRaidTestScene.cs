using Game.Battle.Flow;
using Game.Battle.Modes;
using Game.Shell;
using QvApiModels.Advent;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>The boss of an advent, in one of its phases.</summary>
public sealed class AdventRaidTestScene : BattleTestScene
{
    public required int ListId { get; init; }

    public int Phase { get; init; } = 1;

    public int MobLv { get; init; } = 1;

    public int OperationId { get; init; }

    public override GameMode Mode => GameMode.Advent;

    protected override IngameStageManager Create(IngameScene scene, List<HeroInventoryUnitWithCostume> heroes)
    {
        var boss = GameService.Instance.MetaTableManager.AdventBossRepository.GetByPhase(ListId, Phase);
        long health = GetMonsterHp(boss.MonsterId, MobLv);
        var battle = scene.Create<AdventRaidStageManager>();
        battle.Initialize(new AdventBossRaid { BossListId = ListId, BossId = boss.Id, Level = MobLv, CurrentHp = health, MaxHp = health }, lobbyId: 0, OperationId, heroes);
        return battle;
    }
}
