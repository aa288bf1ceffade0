using LocalServer.Guild;
using LocalServer.People;
using QvApiModels.Advent;

namespace LocalServer.Advent;

/// <summary>A season's ranking by the best march, as it stands now or stood when the battles ended.</summary>
internal sealed class AdventStandings
{
    private readonly Call _call;
    private readonly List<AdventScores.Entry> _real;
    private readonly MadeUpMarchers _madeUp;
    private readonly Ranking _ranking;

    public AdventStandings(Call call, AdventSeason season)
    {
        _call = call;
        _real = call.Find<AdventScores>(season.Number)?.Entries ?? [];
        _madeUp = new MadeUpMarchers(call, season);
        _ranking = new Ranking(call, _real.Select(entry => (entry.UserId, entry.Best)), _madeUp.BestOf);
    }

    public int Count => _ranking.Count;

    public int OrderOf(long userId) => _ranking.OrderOf(userId);

    public List<AdventRankingList> Top(int count = Ranking.ListLength) => [.. _ranking.Top(count).Select(entry => RowOf(_call.People.Get(entry.UserId)))];

    /// <summary>Who has beaten no boss has a row too, with the order 0.</summary>
    public AdventRankingList RowOf(Person person) => Fill(new AdventRankingList(), person, EntryOf(person));

    public AdventRankingDetail DetailOf(Person person)
    {
        AdventScores.Entry? entry = EntryOf(person);
        List<AdventRankingDeck> decks = entry?.Decks ?? [];
        return Fill(new AdventRankingDetail { Decks = decks, TotalDamage = decks.Sum(deck => deck.Damage) }, person, entry);
    }

    private AdventScores.Entry? EntryOf(Person person) => person.IsMadeUp ? _madeUp.EntryOf(person) : _real.Find(entry => entry.UserId == person.UserId);

    private TRow Fill<TRow>(TRow row, Person person, AdventScores.Entry? entry) where TRow : AdventRankingList
    {
        Lodge? guild = Lodges.OfUser(_call, person.UserId);
        row.UserId = person.UserId;
        row.RankingOrder = OrderOf(person.UserId);
        row.Point = entry?.Best ?? 0;
        row.SeasonPoint = entry?.SeasonPoints ?? 0;
        row.ClearTimeMs = entry?.ClearTimeMs ?? 0;
        row.Level = person.Level;
        row.NickName = person.Nickname;
        row.ThumbnailMetaId = person.Account.ThumbnailId;
        row.FrameMetaId = person.Account.FrameId;
        row.FlagMetaId = person.Account.FlagId;
        row.HasGuild = guild != null;
        row.GuildName = guild?.Name ?? "";
        row.GuildMarkId = guild?.MarkId ?? 0;
        return row;
    }
}
