using LocalServer.Battles;
using QvMetaTable.Tables;

namespace LocalServer.Tests.Campaign;

public sealed class TroopLimitsTests
{
    /// <summary>A troop is worth some 1,600 at its beginning and 8,000 at level 70. The last floor of the tower has 28,000 health.</summary>
    [Theory]
    [InlineData(1_600, 1, 3_000, true)]
    [InlineData(1_600, 20, 28_000, true)]       // hard to believe, but nobody can tell
    [InlineData(1_600, 1, 60_000, false)]
    [InlineData(8_000, 1, 28_000, true)]        // one great turn
    [InlineData(8_000, 60, 1_000_000, true)]
    [InlineData(8_000, 3, 1_000_000, false)]
    public void Only_what_no_troop_can_do_is_a_lie(int power, int turns, long health, bool isPossible) =>
        Assert.Equal(isPossible, health <= TroopLimits.MostDamage(power, turns, health));

    /// <summary>Whoever a floor is recommended for may win it in a single turn.</summary>
    [Fact]
    public async Task Nobody_honest_is_refused_on_any_island()
    {
        await using TestServer server = await TestServer.Start();
        foreach (SkyIslandStageData stage in server.Tables.SkyIslandStageRepository.GetValues())
        {
            long health = TroopLimits.HealthOfLastWave(server.Tables, stage);
            Assert.True(health > 0 && health <= TroopLimits.MostDamage(stage.RecommendPower / 2, turns: 1, health), $"{stage.Id}");
        }
    }
}
