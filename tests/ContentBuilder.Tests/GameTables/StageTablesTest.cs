using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace ContentBuilder.Tests.GameTables;

/// <summary>What battles and menus take for granted about the campaign, the tower and the islands.</summary>
public sealed class StageTablesTest(BuiltTables files) : IClassFixture<BuiltTables>, IAsyncLifetime
{
    private readonly MetaTableService _tables = new(files);

    private IEnumerable<WaveStageData> Stages => [.. _tables.CampaignRepository.GetValues(), .. _tables.SkyIslandStageRepository.GetValues()];

    public Task InitializeAsync() => _tables.LoadAsync(0);

    public Task DisposeAsync() => Task.CompletedTask;

    [Fact]
    public void Every_part_of_the_game_has_its_unlock()
    {
        Assert.Equal(Enum.GetValues<ContentsType>(), _tables.ContentsUnlockRepository.GetValues().Select(row => row.ContentsType).Order());
    }

    [Fact]
    public void Every_battle_has_a_monster_for_each_place()
    {
        var floors = _tables.TowerRepository.GetTowerDatas();
        Assert.All(Stages, stage => CheckWave(stage.WBFormationId, StageWaves.Of(_tables, stage)[^1]));
        Assert.All(floors, floor => CheckWave(floor.W1FormationId, StageWaves.Of(floor)));

        void CheckWave(int formation, int[] monsters) => Assert.Equal(_tables.UnitFormationRepository.GetOrThrow(formation).Count, monsters.Length);
    }
}
