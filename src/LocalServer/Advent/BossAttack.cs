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

    /// <summary>The totals of the newest report, by which an older one is known.</summary>
    public RaidTotals Totals { get; set; } = new(0, 0, 0);

    /// <summary>How much health the boss lost.</summary>
    public long Wounds { get; set; }
}
