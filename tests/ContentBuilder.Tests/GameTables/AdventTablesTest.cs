using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace ContentBuilder.Tests.GameTables;

/// <summary>The Moth Parade: a troop without gear and helper gets through what is meant for its level.</summary>
public sealed class AdventTablesTest(BuiltTables files) : IClassFixture<BuiltTables>, IAsyncLifetime
{
    private const int LevelsPerPromotion = 25;

    private static readonly int[] Troop = [1005, 1006, 1004, 1003, 1007];

    private readonly MetaTableService _tables = new(files);

    public Task InitializeAsync() => _tables.LoadAsync(0);

    public Task DisposeAsync() => Task.CompletedTask;

    [Fact]
    public void A_fields_leader_waits_in_its_last_battle()
    {
        Assert.All(_tables.AdventFieldRepository.GetValues().Where(field => field.MainBossType != AdventMainBossType.Raid), field =>
            Assert.Equal(field.FieldBossId, _tables.AdventRepository.GetOrThrow(field.AdventId).W2M2Unit));
    }

    [Theory]
    [InlineData(AdventDifficulty.Easy, 30)]
    [InlineData(AdventDifficulty.Normal, 50)]
    [InlineData(AdventDifficulty.Hard, 70)]
    public void A_troop_of_the_right_level_wins_every_float_and_one_far_below_loses_to_the_stars(AdventDifficulty difficulty, int level)
    {
        Assert.All(_tables.AdventOperationRepository.GetValues().Where(row => row.Difficulty == difficulty), operation =>
        {
            // Each twist has monsters two levels older, and is meant for a troop that is too.
            int twistLevel = level + (((operation.Id % 10) - 1) * 2);
            foreach (AdventFieldData field in _tables.AdventFieldRepository.GetNotRaidGroupDatas(operation.GroupNum))
            {
                int[][] waves = WavesOf(_tables.AdventRepository.GetOrThrow(field.AdventId));
                (int turns, float health) = Fight(twistLevel, waves, operation.MobLv);
                Assert.True(health >= 0.2f && turns <= 30, $"Field {field.Id}: {turns} turns, {health:P0} left");
                if (field.MainBossType == AdventMainBossType.Elite) Assert.Equal(0, Fight(twistLevel * 2 / 3, waves, operation.MobLv).Health);
            }
        });
    }

    [Theory]
    [InlineData(AdventDifficulty.Easy, 30)]
    [InlineData(AdventDifficulty.Normal, 50)]
    [InlineData(AdventDifficulty.Hard, 70)]
    public void A_troop_of_the_right_level_needs_three_or_four_attacks_for_the_leader(AdventDifficulty difficulty, int level)
    {
        Assert.All(_tables.AdventBossRepository.GetDatasByDifficulty(difficulty).GroupBy(phase => phase.BossGroupId), phases =>
        {
            var bars = phases.SelectMany(phase => Enumerable.Range(1, phase.EndLevel).Select(bar => Fight(level, [[phase.MonsterId]], bar))).ToList();
            int turnsOfAttack = phases.First().PlayTurn;
            Assert.InRange(bars.Sum(bar => bar.Turns), (2 * turnsOfAttack) + 1, 4 * turnsOfAttack);
            float lostInAnAttack = bars.Sum(bar => 1 - bar.Health) / bars.Sum(bar => bar.Turns) * turnsOfAttack;
            Assert.InRange(lostInAnAttack, 0.3f, 0.8f);
        });
    }

    private (int Turns, float Health) Fight(int level, int[][] waves, int monsterLevel) =>
        new BattleEstimate(_tables).Fight(Troop, level, level / LevelsPerPromotion, waves, monsterLevel);

    private int[][] WavesOf(AdventData stage) =>
    [
        [.. new[] { stage.W1M1Unit, stage.W1M2Unit, stage.W1M3Unit, stage.W1M4Unit }.Take(_tables.UnitFormationRepository.GetOrThrow(stage.W1FormationId).Count)],
        [.. new[] { stage.W2M1Unit, stage.W2M2Unit, stage.W2M3Unit, stage.W2M4Unit }.Take(_tables.UnitFormationRepository.GetOrThrow(stage.W2FormationId).Count)],
    ];
}
