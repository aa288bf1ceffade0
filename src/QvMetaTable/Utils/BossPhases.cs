using QvMetaTable.Interface;

namespace QvMetaTable.Utils;

/// <summary>The way of a raid boss through its phases, first to last.</summary>
public static class BossPhases
{
    /// <summary>Whether the boss has reached the end of its last phase.</summary>
    public static bool IsLastStep(this IReadOnlyList<IBossPhase> phases, int mobId, int mobLv) =>
        phases[^1].MonsterId == mobId && phases[^1].EndLevel <= mobLv;

    /// <summary>The monster that the boss is after this level: that of the next phase once the phase's end is reached.</summary>
    public static int GetNextMonsterId(this IReadOnlyList<IBossPhase> phases, int bossId, int mobId, int mobLv)
    {
        for (int i = 0; i < phases.Count; i++)
        {
            if (phases[i].MonsterId == mobId)
                return i < phases.Count - 1 && mobLv >= phases[i].EndLevel ? phases[i + 1].MonsterId : mobId;
        }

        throw new ArgumentException($"Not Found Boss TableData. BossId : {bossId}, MobId : {mobId}, MobLv : {mobLv}", nameof(mobId));
    }

    /// <summary>The boss's level counted on from phase to phase.</summary>
    public static int GetRaidLv(this IReadOnlyList<IBossPhase> phases, int mobId, int mobLv)
    {
        int level = 0;
        foreach (IBossPhase phase in phases)
        {
            if (phase.MonsterId == mobId)
                return level + mobLv;
            level += phase.EndLevel;
        }

        return level;
    }
}
