using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable.Custom;

/// <summary>The way of the guild raid bosses through their phases. An unknown boss is an error.</summary>
public sealed class GuildRaidBossCustomRepository(GuildRaidBossRepository repository)
{
    /// <summary>The monster that the boss is at a level of its phase.</summary>
    public int GetMonsterId(int id, int lv) => PhaseUpTo(id, lv).MonsterId;

    /// <summary>The weak point in each column of the board, as a row from 1.</summary>
    public int[] GetWeakPt(int id, int lv)
    {
        GuildRaidBossData phase = PhaseUpTo(id, lv);
        return [phase.Weak1, phase.Weak2, phase.Weak3, phase.Weak4, phase.Weak5, phase.Weak6, phase.Weak7];
    }

    /// <summary>The monster that the boss is after this level: that of the next phase once the phase's end is reached.</summary>
    public int GetNextMonsterId(int bossId, int mobId, int mobLv) => Phases(bossId).GetNextMonsterId(bossId, mobId, mobLv);

    /// <summary>Whether the boss has reached the end of its last phase.</summary>
    public bool IsLastStep(int bossId, int mobId, int mobLv) => Phases(bossId).IsLastStep(mobId, mobLv);

    /// <summary>The monster of a phase, by number from 1.</summary>
    public int GetMobId(int bossId, int phase) => Phases(bossId)[phase - 1].MonsterId;

    /// <summary>The number of the phase in which the boss is this monster; 1 when it never is.</summary>
    public int GetPhase(int bossId, int mobId) =>
        Math.Max(0, Phases(bossId).ToList().FindIndex(phase => phase.MonsterId == mobId)) + 1;

    /// <summary>The boss's level counted on from phase to phase.</summary>
    public int GetRaidLv(int bossId, int mobId, int mobLv) => Phases(bossId).GetRaidLv(mobId, mobLv);

    private IReadOnlyList<GuildRaidBossData> Phases(int bossId) => repository.RaidBossIds[bossId];

    private GuildRaidBossData PhaseUpTo(int bossId, int lv)
    {
        GuildRaidBossData? phase = Phases(bossId).FirstOrDefault(phase => phase.EndLevel >= lv);
        return phase != null ? phase : throw new InvalidDataException($"Not Found Level Range : {lv}");
    }
}
