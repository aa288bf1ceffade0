using QvApiModels.ErrorCodes;
using QvApiModels.Member;

namespace LocalServer.People;

/// <summary>Everybody in the world at the time of one call: the real players and the <see cref="Crowd"/>.</summary>
internal sealed class Population(Call call)
{
    /// <summary>When the world began, in Unix milliseconds.</summary>
    public long FoundedAt { get; } = call.World<WorldState>().FoundedAt;

    private int Age => Math.Max(0, call.Today - Calendar.DayOf(FoundedAt));

    public Person? Find(long userId)
    {
        if (Crowd.Has(userId)) return MadeUp(userId);
        return call.FindPlayer(userId) is { } player ? Of(player) : null;
    }

    public Person Get(long userId) => Find(userId) ?? throw new Refusal(QvErrorCode.ECM_USER_NOT_FOUND);

    public bool IsErased(long userId) => !Crowd.Has(userId) && call.Find<Account>(userId)?.State == User.STATE_DEL;

    public static Person Of(Player player) => new()
    {
        UserId = player.Id,
        Account = player.Account,
        Heroes = player.Heroes.All,
        FateLevels = player.Heroes.FateLevels,
        Helpers = player.Heroes.Helpers,
    };

    /// <summary>A made-up player by place, from 0 (roughly the strongest) to <see cref="Crowd.Size"/> - 1 (a beginner).</summary>
    public Person MadeUp(int place) => MadeUp(Crowd.IdOf(place));

    /// <summary>The <see cref="Person.Progress"/> of that place today, without the cost of making up the whole person. It falls with the place.</summary>
    public double ProgressOf(int place) => Crowd.ProgressOf(place, Age);

    /// <summary>The place at which made-up players are about this strong.</summary>
    public int PlaceNear(int power)
    {
        int stronger = 0, weaker = Crowd.Size - 1;
        while (stronger < weaker)
        {
            int middle = (stronger + weaker) / 2;
            if (MadeUp(middle).Power > power) stronger = middle + 1;
            else weaker = middle;
        }

        return weaker;
    }

    /// <summary>Different made-up players of about this power.</summary>
    public List<Person> Near(int power, int count, Dice dice)
    {
        int span = Math.Min(Crowd.Size, Math.Max(60, count * 3));
        int first = Math.Clamp(PlaceNear(power) - (span / 2), 0, Crowd.Size - span);
        return [.. dice.Shuffled(Enumerable.Range(first, span)).Take(count).Select(MadeUp)];
    }

    private Person MadeUp(long userId) => call.Realm.Crowd.Get(userId, call.Today, Age);
}
