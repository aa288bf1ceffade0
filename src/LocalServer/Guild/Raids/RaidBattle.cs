namespace LocalServer.Guild.Raids;

/// <summary>A real player's latest raid battle. Its reports may overtake one another.</summary>
internal sealed class RaidBattle
{
    /// <summary>How many raid battles the player has ever begun.</summary>
    public long Count { get; set; }

    public long GuildId { get; set; }

    public long RaidNumber { get; set; }

    public int BossId { get; set; }

    public int AttackIndex { get; set; }

    public int HelperId { get; set; }

    /// <summary>Of the troop that set out.</summary>
    public int Power { get; set; }

    /// <summary>One comes at the end of every turn.</summary>
    public int Reports { get; set; }

    /// <summary>What has counted for the guild.</summary>
    public long Damage { get; set; }

    public int BoostsCounted { get; set; }

    public bool IsOver { get; set; }

    public bool BeatBoss { get; set; }

    public bool GotTicketBack { get; set; }
}
