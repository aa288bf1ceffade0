namespace LocalServer.People;

/// <summary>A list of real and made-up players by score, the best first. Who has no score, or whose account is erased, is not in it.</summary>
internal sealed class Ranking
{
    /// <summary>How many rows the screens show.</summary>
    public const int ListLength = 100;

    private readonly List<(long UserId, long Score)> _entries;

    /// <param name="real">The real players' scores. Among equals they stand in this order, and before the made-up ones.</param>
    /// <param name="scoreOfPlace">The score of the made-up player at a place; <see cref="Crowd.AmbitionOf"/> is a cheap way to one.</param>
    /// <param name="idOfPlace">For a ranking in which the made-up players have other places than in the crowd.</param>
    /// <param name="idle">Real players who have done nothing for their score yet. Among equals they stand last.</param>
    public Ranking(
        Call call,
        IEnumerable<(long UserId, long Score)> real,
        Func<int, long> scoreOfPlace,
        Func<int, long>? idOfPlace = null,
        IEnumerable<(long UserId, long Score)>? idle = null)
    {
        idOfPlace ??= Crowd.IdOf;
        IEnumerable<(long UserId, long Score)> madeUp = Enumerable.Range(0, Crowd.Size).Select(place => (idOfPlace(place), scoreOfPlace(place)));
        _entries = [.. Living(real).Concat(madeUp).Concat(Living(idle ?? [])).Where(entry => entry.Score > 0).OrderByDescending(entry => entry.Score)];

        IEnumerable<(long UserId, long Score)> Living(IEnumerable<(long UserId, long Score)> entries) =>
            entries.Where(entry => !call.People.IsErased(entry.UserId));
    }

    public int Count => _entries.Count;

    /// <summary>The first so many, with their order from 1.</summary>
    public IEnumerable<(int Order, long UserId, long Score)> Top(int count = ListLength) =>
        _entries.Take(count).Select((entry, index) => (index + 1, entry.UserId, entry.Score));

    /// <summary>The best, and behind them this player's own row: for the answers that have no other place for it.</summary>
    public IEnumerable<(int Order, long UserId, long Score)> TopAnd(long userId) =>
        OrderOf(userId) is > ListLength and int order ? Top().Append((order, userId, _entries[order - 1].Score)) : Top();

    /// <summary>From 1; 0 for who is not in the list.</summary>
    public int OrderOf(long userId) => _entries.FindIndex(entry => entry.UserId == userId) + 1;
}
