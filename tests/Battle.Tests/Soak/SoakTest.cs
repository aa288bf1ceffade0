
namespace Battle.Tests.Soak;

/// <summary>Many battles of all modes, each decided by its number. Every one must end, without an error, and with bars that say what is true.</summary>
public sealed class SoakTest : DataTest
{
    private const int Battles = 200;

    [Fact]
    public void Every_battle_comes_to_its_end()
    {
        List<string> faults = [];
        for (int seed = 1; seed <= Battles; seed++)
        {
            if (new SoakBattle(seed).Play() is { } fault) faults.Add(fault);
        }

        Assert.Empty(faults);
    }
}
