using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Tables;

namespace ContentBuilder.Tests.GameTables;

/// <summary>The monsters and rewards of the campaign, the tower and the islands exist.</summary>
public sealed class StageTablesTest(BuiltTables files) : IClassFixture<BuiltTables>, IAsyncLifetime
{
    private readonly MetaTableService _tables = new(files);

    private IEnumerable<WaveStageData> Stages => [.. _tables.CampaignRepository.GetValues(), .. _tables.SkyIslandStageRepository.GetValues()];

    public Task InitializeAsync() => _tables.LoadAsync(0);

    public Task DisposeAsync() => Task.CompletedTask;

    [Fact]
    public void The_tables_pass_their_own_checks()
    {
        IVerify[] verified =
        [
            _tables.CampaignRepository, _tables.TowerRepository, _tables.TowerConditionsVictoryRepository, _tables.SkyIslandRepository,
            _tables.SkyIslandStageRepository, _tables.SkyIslandScheduleRepository, _tables.ExpeditionRepository, _tables.ExpeditionDiaryRepository,
            _tables.ExpeditionRateRepository, _tables.ExpeditionRewardRepository, _tables.RewardRepository,
        ];
        Assert.All(verified, table => Assert.True(table.Verify(_tables).Success, table.Verify(_tables).Report));
        Assert.Equal(Enum.GetValues<ContentsType>(), _tables.ContentsUnlockRepository.GetValues().Select(row => row.ContentsType).Order());
    }

    [Fact]
    public void Every_battle_has_a_monster_for_each_place()
    {
        var floors = _tables.TowerRepository.GetTowerDatas();
        Assert.All(Stages, stage => CheckWave(stage.WBFormationId, StageWaves.Of(_tables, stage)[^1]));
        Assert.All(floors, floor => CheckWave(floor.W1FormationId, StageWaves.Of(floor)));

        void CheckWave(int formation, int[] monsters)
        {
            Assert.Equal(_tables.UnitFormationRepository.GetOrThrow(formation).Count, monsters.Length);
            Assert.All(monsters, id => Assert.NotNull(_tables.MonsterRepository.Get(id)));
        }
    }

    [Fact]
    public void Rewards_exist()
    {
        var bands = _tables.TowerRankingRewardRepository.GetDatas();
        var goals = _tables.RankingFirstAchievedRepository.GetValues();
        int[] rewards =
        [
            .. _tables.TowerRepository.GetValues().SelectMany(row => new[] { row.ConditionVictoryReward1, row.ConditionVictoryReward2, row.ConditionVictoryReward3 }),
            .. bands.Select(row => row.RewardId),
            .. goals.Select(row => row.RewardId),
        ];
        Assert.All(rewards, id => Assert.NotNull(_tables.RewardRepository.Get(id)));
    }
}
