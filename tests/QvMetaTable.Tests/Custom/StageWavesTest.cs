using QvMetaTable.Custom;

namespace QvMetaTable.Tests.Custom;

public class StageWavesTest
{
    private const string Formations = "Id,Count\n10,3\n11,9\n12,2";

    [Fact]
    public async Task The_waves_of_a_stage_end_with_the_boss()
    {
        MetaTableService service = await SmallWorld.Load(
            ("unit_formation_data", Formations),
            ("campaign_data",
                "Id,MainBoss,TotalWave,BossEffect,WLvMin,Unit2,SpecialUnit,W1FormationId,BgmW1,W4FormationId,WBFormationId,WBM1Unit,WBM1Lv,WBM1Turn,WBM3Unit\n"
                + "1,WBM3Unit,3,True,7,300,301,10,march,11,12,100,9,2,102\n2,WBM2Unit,3,,,,,,,,,1,,,\n3,WBM1Unit,3,,,,,10,,,,1,,,"));
        var waves = new WaveMaker(service.UnitFormationRepository, new Random(1));
        var stage = new CampaignCustomData(service.CampaignRepository.Get(1)!, waves);

        WaveData first = stage.GetWaveData(1);
        Assert.Equal((10, "march", true), (first.FormationId, first.BGM, first.HasBossEffect));
        Assert.Equal([1, 2, 3], first.Monsters.Select(monster => monster.Turn).Order());
        Assert.All(first.Monsters, monster => Assert.True(monster is { TableId: 300 or 301, Level: 7 }));
        Assert.Equal([(100, 9, 2), (102, 0, 0)], stage.GetWaveData(3).Monsters.Select(boss => (boss.TableId, boss.Level, boss.Turn)));
        Assert.Equal((102, 5), (stage.GetMainBossId, stage.GetWaveData(4).Monsters.Length));
        Assert.Throws<ArgumentOutOfRangeException>(() => stage.GetWaveData(5));
        Assert.Equal(
            "MainBoss 값에 맞지 않는 값이 연결되어 있습니다. Campaign ID : 2",
            Assert.Throws<InvalidDataException>(() => new CampaignCustomData(service.CampaignRepository.Get(2)!, waves)).Message);
        Assert.Contains("no monsters", Assert.Throws<InvalidDataException>(() => new CampaignCustomData(service.CampaignRepository.Get(3)!, waves).GetWaveData(1)).Message);
    }

    [Fact]
    public async Task Special_monsters_of_an_island_come_when_they_are_asked_for()
    {
        MetaTableService service = await SmallWorld.Load(
            ("unit_formation_data", Formations),
            ("sky_island_stage_data", "Id,MainBoss,TotalWave,Unit1,SpecialUnit,W1FormationId,WBM1Unit\n1,WBM1Unit,2,300,301,11,1"));
        var stage = new SkyIslandStageCustomData(service.SkyIslandStageRepository.Get(1)!, new WaveMaker(service.UnitFormationRepository, new Random(1)));

        Assert.All(stage.GetWaveData(1, false).Monsters, monster => Assert.Equal(300, monster.TableId));
        Assert.Contains(stage.GetWaveData(1, true).Monsters, monster => monster.TableId == 301);
    }

    [Fact]
    public async Task An_advent_battle_has_the_monsters_of_the_table_at_the_level_asked_for()
    {
        MetaTableService service = await SmallWorld.Load(
            ("unit_formation_data", Formations),
            ("advent_data", "Id,MainBoss,TotalWave,W2FormationId,W2M1Unit,W2M2Unit,HardClearRewardId\n1,W2M2Unit,2,12,100,101,8"));
        var battle = new AdventCustomData(service.AdventRepository.Get(1)!, new WaveMaker(service.UnitFormationRepository, new Random(1)));

        Assert.Equal([(100, 30), (101, 30)], battle.GetLastWave(30).Monsters.Select(monster => (monster.TableId, monster.Level)));
        Assert.Equal((101, 8, 0), (battle.GetMainBossId, battle.GetMainClearRewardId(QvMetaTable.Defines.AdventDifficulty.Hard), battle.GetMainClearRewardId((QvMetaTable.Defines.AdventDifficulty)5)));
    }

    [Fact]
    public async Task A_guild_raid_boss_goes_from_phase_to_phase()
    {
        MetaTableService service = await SmallWorld.Load((
            "guild_raid_boss_data", "Id,RaidBossId,MonsterId,EndLevel,Weak1,Weak7\n1,1,11,10,,\n2,1,12,20,3,5\n3,1,13,30,,"));
        var bosses = new GuildRaidBossCustomRepository(service.GuildRaidBossRepository);

        Assert.Equal((11, 12), (bosses.GetMonsterId(1, 10), bosses.GetMonsterId(1, 11)));
        Assert.Equal([3, 0, 0, 0, 0, 0, 5], bosses.GetWeakPt(1, 11));
        Assert.Equal((11, 12, 13), (bosses.GetNextMonsterId(1, 11, 9), bosses.GetNextMonsterId(1, 11, 10), bosses.GetNextMonsterId(1, 13, 40)));
        Assert.Equal((2, 1, 13), (bosses.GetPhase(1, 12), bosses.GetPhase(1, 99), bosses.GetMobId(1, 3)));
        Assert.Equal((15, 60, true), (bosses.GetRaidLv(1, 12, 5), bosses.GetRaidLv(1, 99, 5), bosses.IsLastStep(1, 13, 30)));
        Assert.Equal("Not Found Level Range : 31", Assert.Throws<InvalidDataException>(() => bosses.GetMonsterId(1, 31)).Message);
    }
}
