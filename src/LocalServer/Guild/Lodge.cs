using LocalServer.People;
using QvApiModels.Guild.Enums;

namespace LocalServer.Guild;

/// <summary>A guild as it is stored, under its id. Its raid and its war are stored beside it. Times are Unix milliseconds.</summary>
internal sealed class Lodge
{
    public long Id { get; set; }

    public string Name { get; set; } = "";

    public string Intro { get; set; } = "";

    public string Notice { get; set; } = "";

    public int MarkId { get; set; }

    public GuildJoinType JoinType { get; set; }

    public int RequiredPower { get; set; }

    public int Language { get; set; }

    public bool IsPublic { get; set; }

    public long FoundedAt { get; set; }

    /// <summary>When the next made-up player knocks, at a guild that a real one has founded.</summary>
    public long NextVisitAt { get; set; }

    /// <summary>In the order of joining.</summary>
    public List<Member> Members { get; set; } = [];

    public List<Request> Applications { get; set; } = [];

    /// <summary>The ids of applications that were refused last. Another officer may still see them.</summary>
    public List<long> LastRefused { get; set; } = [];

    public List<Request> Invitations { get; set; } = [];

    public string ChatChannelId => $"guild-{Id}";

    public Member? FindMember(long userId) => Members.Find(member => member.UserId == userId);

    public IEnumerable<Member> MadeUpMembers() => Members.Where(member => Crowd.Has(member.UserId));

    /// <summary>Somebody who belongs to the guild.</summary>
    public sealed class Member
    {
        public long UserId { get; set; }

        public GuildUserGrade Grade { get; set; } = GuildUserGrade.CREW;

        public long JoinedAt { get; set; }
    }

    /// <summary>An application or an invitation that waits for its answer.</summary>
    public sealed class Request
    {
        public long Id { get; set; }

        public long UserId { get; set; }

        public long SentAt { get; set; }

        /// <summary>The invited player has confirmed that they saw it.</summary>
        public bool IsSeen { get; set; }
    }
}
