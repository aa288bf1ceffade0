using QvApiModels.Common;
using QvApiModels.League.TopHonor;

namespace LocalServer.League.Honor;

/// <summary>A season of the top honor as it is stored, under its number. Its tournament is stored beside it.</summary>
internal sealed class HonorBook
{
    /// <summary>The last phase that was begun.</summary>
    public HonorPhase Phase { get; set; }

    /// <summary>Unit ids.</summary>
    public List<int>? Bans { get; set; }

    /// <summary>The real players, in the order of their applications.</summary>
    public List<Entrant> Entrants { get; set; } = [];

    /// <summary>All league battles with a real player on either side.</summary>
    public List<Bout> Bouts { get; set; } = [];

    /// <summary>A real player who has applied.</summary>
    public sealed class Entrant
    {
        public long UserId { get; set; }

        public Deck Defence { get; set; } = new();

        /// <summary>The user ids of the opponents on offer; null until the player has looked.</summary>
        public List<long>? Offers { get; set; }

        public int Renewals { get; set; }

        /// <summary>What the last renewal cost, for a client that did not hear it.</summary>
        public List<RewardItem> RenewalPrice { get; set; } = [];
    }

    /// <summary>An attack. It counts as lost until it is reported as won, so that leaving a battle saves nothing.</summary>
    public sealed class Bout
    {
        public long AttackerId { get; set; }

        public long DefenderId { get; set; }

        public List<long> HeroIds { get; set; } = [];

        public int AttackPower { get; set; }

        public int DefencePower { get; set; }

        /// <summary>The points for winning it.</summary>
        public int Worth { get; set; }

        /// <summary>Those of made-up players are planned ahead and stay unseen until then.</summary>
        public long At { get; set; }

        public bool? IsWon { get; set; }
    }
}
