using LocalServer.Battles;
using QvApiModels.Advent;

namespace LocalServer.Advent;

/// <summary>One attack on the boss: who went, and what the battle has reported of it.</summary>
internal sealed class BossAttack
{
    public required Lineup Deck { get; set; }

    public List<AdventRankingHero> Heroes { get; set; } = [];

    public int Power { get; set; }

    public long BegunAt { get; set; }

    public long ReportedAt { get; set; }

    public bool IsOver { get; set; }

    public int Turns { get; set; }

    /// <summary>Of those, as many as there was time for.</summary>
    public int BelievedTurns => TroopLimits.TurnsWithin(Turns, BegunAt, ReportedAt);

    public long BelievedCombo => Math.Min(Totals.Combo, BelievedTurns * TroopLimits.LongestCombo);

    public long BelievedRestore => Math.Min(Totals.Restore, TroopLimits.MostHeal(Power, BelievedTurns));

    /// <summary>The totals of the newest report, by which an older one is known.</summary>
    public RaidTotals Totals { get; set; } = new(0, 0, 0);

    /// <summary>How much health the boss lost.</summary>
    public long Wounds { get; set; }
}
