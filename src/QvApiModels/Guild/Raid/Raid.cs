namespace QvApiModels.Guild.Raid;

/// <summary>The guild's raid on a chain of bosses, whose wounds stay between attacks.</summary>
public sealed class Raid
{
    /// <summary>The chain.</summary>
    public int RaidBossId { get; set; }

    public int MonsterId { get; set; }

    /// <summary>Counted through the whole chain.</summary>
    public int RaidBossLevel { get; set; }

    public int MonsterLevel { get; set; }
    public long CurrentHp { get; set; }
    public long MaxHp { get; set; }

    /// <summary>The guild's damage bonus, in hundredths of a percent.</summary>
    public int AdditiveDamageF2 { get; set; }

    public RaidState State { get; set; }
    public long StartTime { get; set; }

    /// <summary>When the fighting ends.</summary>
    public long ResultTime { get; set; }

    public long EndTime { get; set; }
}
