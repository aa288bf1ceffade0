using QvApiModels.League.TopHonor;

namespace LocalServer.League.Tournaments;

/// <summary>A season's tournament as it is stored, under the season's number.</summary>
internal sealed class Bracket
{
    /// <summary>In the order of the first round's positions.</summary>
    public List<Seat> Seats { get; set; } = [];

    /// <summary>For whom each real player cheers.</summary>
    public Dictionary<long, long> Votes { get; set; } = [];

    /// <summary>One of the sixteen.</summary>
    public sealed class Seat
    {
        public long UserId { get; set; }

        /// <summary>At the time of the draw; 0 for none.</summary>
        public long GuildId { get; set; }

        public int LeagueRank { get; set; }

        /// <summary>The farthest that they have come.</summary>
        public TournamentLevel Level { get; set; } = TournamentLevel.Tournament16;

        public List<Defence> Decks { get; set; } = [];

        /// <summary>Those that they make in the running round.</summary>
        public List<Attack> Attacks { get; set; } = [];

        public List<long> UsedHeroes() => [.. Attacks.SelectMany(attack => attack.HeroIds)];
    }

    /// <summary>A deck that stands for all rounds, and is whole again in each.</summary>
    public sealed class Defence
    {
        public int Slot { get; set; }

        public List<long> HeroIds { get; set; } = [];

        /// <summary>The score for beating it.</summary>
        public int Worth { get; set; }
    }

    /// <summary>An attack on one deck. One that is left keeps the score of its last report.</summary>
    public sealed class Attack
    {
        public int Slot { get; set; }

        public List<long> HeroIds { get; set; } = [];

        /// <summary>Those of made-up players are planned ahead and stay unseen until then; 0 for a real player's.</summary>
        public long SeenFrom { get; set; }

        public int Score { get; set; }

        /// <summary>One comes at the end of every turn.</summary>
        public int Reports { get; set; }

        public bool? IsWon { get; set; }
    }
}
