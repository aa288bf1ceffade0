namespace LocalServer.Guild.Raids;

/// <summary>A guild's latest raid as it is stored. Times are Unix milliseconds.</summary>
internal sealed class RaidProgress
{
    public long Number { get; set; }

    public int BossId { get; set; }

    /// <summary>What boosts have added to the strong colour, in hundredths of a per cent.</summary>
    public int Bonus { get; set; }

    /// <summary>The attacks of made-up members up to this time are in the list.</summary>
    public long PlayedUntil { get; set; }

    /// <summary>The boss is beaten or the time is up, and the rewards are credited.</summary>
    public bool IsOver { get; set; }

    /// <summary>Only ever added to: a <see cref="RaidBattle"/> knows its attack by the place in this list.</summary>
    public List<Attack> Attacks { get; set; } = [];

    /// <summary>One battle against the boss.</summary>
    public sealed class Attack
    {
        public long UserId { get; set; }

        public long At { get; set; }

        public long Damage { get; set; }

        public bool IsRunning { get; set; }
    }
}
