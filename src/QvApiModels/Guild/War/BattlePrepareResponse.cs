namespace QvApiModels.Guild.War;

/// <summary>The answer to POST /guild/war/battle/prepare.</summary>
public sealed class BattlePrepareResponse
{
    public long OpponentUserId { get; set; }
    public Deck? Deck { get; set; }
    public int AttackCount { get; set; }
    public int AttackMaxCount { get; set; }
    public WarMemberState? Opponent { get; set; }

    /// <summary>The user who holds the defender for an attack, or 0.</summary>
    public long LockId { get; set; }
}
