using Game.Battle.Flow;
using Game.Tests;
using Game.Tests.MetaTable;

namespace Battle.Tests.Flow;

/// <summary>Every mode can be fought to its end.</summary>
public sealed class ModeBattleTest(PackagedTables tables) : PackageTest, IClassFixture<PackagedTables>
{
    private readonly ModeBattles _battles = new(tables.Manager);

    public static TheoryData<string> Modes => [.. ModeBattles.All];

    [Theory]
    [MemberData(nameof(Modes))]
    public void A_battle_runs_from_its_start_to_its_end(string mode)
    {
        var battle = _battles.Begin(mode, heroLevel: 10);
        bool isOver = ModeBattles.Play(battle);
        Assert.Empty(Errors);
        Assert.True(isOver, $"The battle hangs in turn {battle.BattleLog.GetTurn(ExtractType.Total)}, {battle.BattleState}.");
    }
}
