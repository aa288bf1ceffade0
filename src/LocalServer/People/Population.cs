using LocalServer.Campaign;
using QvApiModels.ErrorCodes;
using QvApiModels.Member;
using QvMetaTable.Defines;

namespace LocalServer.People;

/// <summary>Everybody in the world at the time of one call: the real players and the <see cref="Crowd"/>.</summary>
internal sealed class Population(Call call)
{
    /// <summary>When the world began, in Unix milliseconds.</summary>
    public long FoundedAt { get; } = call.World<WorldState>().FoundedAt;

    /// <summary>How many days old the world is.</summary>
    public int Age => AgeAt(call.NowMs);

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

    public int AgeAt(long time) => Math.Max(0, Calendar.DayOf(time) - Calendar.DayOf(FoundedAt));

    /// <summary>A made-up player by place, from 0 (the most ambitious) to <see cref="Crowd.Size"/> - 1.</summary>
    public Person MadeUp(int place) => MadeUp(Crowd.IdOf(place));

    /// <summary>The places of so many made-up players around this power, of those who have come as far as a feature.</summary>
    public ArraySegment<int> PlacesNear(int power, int count, ContentsType contents)
    {
        int[] ranked = [.. call.Realm.Crowd.RankedAt(Age).Where(place => CampaignProgress.Of(call, place, Age).HasOpened(contents))];
        int stronger = 0, weaker = ranked.Length - 1;
        while (stronger < weaker)
        {
            int middle = (stronger + weaker) / 2;
            if (MadeUp(ranked[middle]).Power > power) stronger = middle + 1;
            else weaker = middle;
        }

        count = Math.Min(count, ranked.Length);
        return new(ranked, Math.Clamp(weaker - (count / 2), 0, ranked.Length - count), count);
    }

    /// <summary>Different made-up players of about this power who have come as far as a feature.</summary>
    public List<Person> Near(int power, int count, ContentsType contents, Dice dice) =>
        [.. dice.Shuffled(PlacesNear(power, Math.Max(60, count * 3), contents)).Take(count).Select(MadeUp)];

    private Person MadeUp(long userId) => call.Realm.Crowd.Get(userId, call.Today, Age);
}
