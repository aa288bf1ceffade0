namespace LocalServer.Guild.Wars;

/// <summary>A guild's latest war as it is stored. Home is that guild; the other side is always made up. Times are Unix milliseconds.</summary>
internal sealed class WarMatch
{
    public long Season { get; set; }

    public Side Home { get; set; } = new();

    public Side Away { get; set; } = new();

    /// <summary>In the order in which they began.</summary>
    public List<Battle> Battles { get; set; } = [];

    /// <summary>The attacks of made-up fighters up to this time have been played.</summary>
    public long PlayedUntil { get; set; }

    /// <summary>The time is up, and the rewards are credited.</summary>
    public bool IsOver { get; set; }

    /// <summary>One of the two guilds.</summary>
    public sealed class Side
    {
        public long GuildId { get; set; }

        public string Name { get; set; } = "";

        public int MarkId { get; set; }

        public List<WarFighter> Fighters { get; set; } = [];

        public WarFighter? Find(long userId) => Fighters.Find(fighter => fighter.UserId == userId);
    }

    /// <summary>One attack on one defence.</summary>
    public sealed class Battle
    {
        public long AttackerId { get; set; }

        public long DefenderId { get; set; }

        public long BegunAt { get; set; }

        /// <summary>When it ends unless a result comes first.</summary>
        public long EndsAt { get; set; }

        public int Turn { get; set; }

        /// <summary>Of the attackers.</summary>
        public int Power { get; set; }

        /// <summary>One comes at the end of every turn.</summary>
        public int Reports { get; set; }

        /// <summary>What the defence has lost in this battle.</summary>
        public long Damage { get; set; }

        public bool IsOver { get; set; }

        public bool IsClear { get; set; }

        public int Points { get; set; }
    }
}
