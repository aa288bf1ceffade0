namespace QvApiModels.Advent;

/// <summary>An operation's boss, whose wounds stay between attacks.</summary>
public sealed class AdventBossRaid
{
    public int BossListId { get; set; }
    public int BossId { get; set; }
    public int Level { get; set; }
    public long CurrentHp { get; set; }
    public long MaxHp { get; set; }

    /// <summary>The boss was beaten before: its first reward is taken.</summary>
    public bool IsFirstClear { get; set; }
}
