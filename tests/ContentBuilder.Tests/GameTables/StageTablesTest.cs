using ContentBuilder.Atlases;
using QvCore.Puzzle.Maps;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Tables;

namespace ContentBuilder.Tests.GameTables;

/// <summary>Everything that the campaign, the tower, the islands and the expeditions name exists.</summary>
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
    public void Every_battle_has_its_board_and_a_monster_for_each_place()
    {
        var floors = _tables.TowerRepository.GetTowerDatas();
        string content = Path.Combine(Repository.FindRoot(), "content");
        Assert.All(
            Stages.Select(stage => stage.MapAsset).Concat(floors.Select(floor => floor.MapAsset)).OfType<string>(),
            map => Assert.True(File.Exists(Path.Combine(content, PuzzleMapData.PathOf(map))), map));

        Assert.All(Stages, stage => CheckWave(stage.WBFormationId, StageWaves.Of(_tables, stage)[^1]));
        Assert.All(floors, floor => CheckWave(floor.W1FormationId, StageWaves.Of(floor)));

        void CheckWave(int formation, int[] monsters)
        {
            Assert.Equal(_tables.UnitFormationRepository.GetOrThrow(formation).Count, monsters.Length);
            Assert.All(monsters, id => Assert.NotNull(_tables.MonsterRepository.Get(id)));
        }
    }

    [Fact]
    public void Texts_rewards_and_icons_exist()
    {
        var bands = _tables.TowerRankingRewardRepository.GetDatas();
        var goals = _tables.RankingFirstAchievedRepository.GetValues();
        string?[] texts =
        [
            .. Stages.SelectMany(row => new[] { row.StrChapter, row.StrStage }),
            .. _tables.TowerConditionsVictoryRepository.GetValues().Select(row => row.VictoryConditionsStr),
            .. bands.SelectMany(row => new[] { row.RankStr, row.RankDesc }),
            .. _tables.SkyIslandRepository.GetValues().SelectMany(row => new[] { row.StrName, row.DescTitle01, row.DescBody01, row.DescTitle02, row.DescBody02 }),
            .. _tables.RankingCategoryRepository.GetValues().SelectMany(row => new[] { row.CategoryStringId, row.SubstanceStringId }),
            .. goals.Select(row => row.RankingStringId),
            .. _tables.ContentsUnlockRepository.GetValues().Select(row => row.StringId),
        ];
        Assert.All(texts, key => Assert.NotNull(_tables.StringRepository.Get(key!)));

        string?[] lines =
        [
            .. _tables.ExpeditionRepository.GetValues().SelectMany(row => new[] { row.ScriptTitle, row.ScriptExpeditionDesc }),
            .. _tables.ExpeditionDiaryRepository.GetValues().Select(row => row.ScriptExpeditionDiary),
        ];
        Assert.All(lines, key => Assert.NotNull(_tables.ScriptRepository.Get(key!)));

        int[] rewards =
        [
            .. _tables.TowerRepository.GetValues().SelectMany(row => new[] { row.ConditionVictoryReward1, row.ConditionVictoryReward2, row.ConditionVictoryReward3 }),
            .. bands.Select(row => row.RewardId),
            .. goals.Select(row => row.RewardId),
        ];
        Assert.All(rewards, id => Assert.NotNull(_tables.RewardRepository.Get(id)));

        var sprites = AtlasBook.All.SelectMany(atlas => atlas.Sprites()).Select(sprite => sprite.Name).ToHashSet();
        Assert.All(_tables.ExpeditionAreaRepository.GetValues(), row => Assert.Contains(row.IconResource!, sprites));
        Assert.All(_tables.ExpeditionBonusConditionRepository.GetValues(), row => Assert.Contains(row.IconResource!, sprites));
    }
}
