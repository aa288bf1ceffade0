using Game.Battle.Flow;
using Game.Battle.Modes;
using Game.Shell;
using QvApiModels.Guild.Raid;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>The boss of a guild raid, in one of its phases.</summary>
public sealed class GuildRaidTestScene : BattleTestScene
{
    public required int RaidBossId { get; init; }

    public int Phase { get; init; } = 1;

    public int MobLv { get; init; } = 1;

    /// <summary>What the guild has added to strong blocks, in hundredths of a percent.</summary>
    public int DamageAdditive { get; init; }

    public override GameMode Mode => GameMode.GuildRaid;

    protected override IngameStageManager Create(IngameScene scene, List<HeroInventoryUnitWithCostume> heroes)
    {
        var bosses = GameService.Instance.MetaTableManager.GuildRaidBossCustomRepository;
        int monster = bosses.GetMobId(RaidBossId, Phase);
        long health = GetMonsterHp(monster, MobLv);
        var raid = new Raid
        {
            RaidBossId = RaidBossId,
            MonsterId = monster,
            RaidBossLevel = bosses.GetRaidLv(RaidBossId, monster, MobLv),
            MonsterLevel = MobLv,
            CurrentHp = health,
            MaxHp = health,
            AdditiveDamageF2 = DamageAdditive,
        };
        GameService.Instance.DataManager.Guild.SetRaidResponse(new RaidResponse { Raid = raid });
        var battle = scene.Create<GuildRaidStageManager>();
        battle.Initialize(raid, heroes);
        return battle;
    }
}
