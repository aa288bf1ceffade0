using LocalServer.Battles;
using LocalServer.People;
using QvApiModels.Guild;
using QvApiModels.Hero;

namespace LocalServer.Guild.Decks;

/// <summary>The decks that a player has used in the guild's battles, the latest first.</summary>
internal sealed class GuildDecks
{
    private const int MostKept = 5;

    public List<Deck> Raid { get; set; } = [];

    public List<Deck> WarAttack { get; set; } = [];

    public List<Deck> WarDefence { get; set; } = [];

    public List<Deck> DuelAttack { get; set; } = [];

    public List<Deck> DuelDefence { get; set; } = [];

    /// <summary>Checks a deck that a client sent, with the units that it claims for it if any, and puts it first on the list.</summary>
    public static Deck Keep(Player player, List<Deck> list, Deck? sent, int refusalCode, List<int>? unitIds = null)
    {
        Lineup? lineup = Lineup.Of(sent);
        Lineup.Check(lineup, player, unitIds, refusalCode, mayHaveGaps: false);

        var deck = new Deck { Name = lineup.Name ?? "", HeroIds = [.. lineup.HeroIds!], HelperId = lineup.HelperId };
        list.RemoveAll(older => older.HeroIds!.SequenceEqual(deck.HeroIds));
        list.Insert(0, deck);
        if (list.Count > MostKept) list.RemoveAt(MostKept);
        return deck;
    }

    /// <summary>The decks to attack with. Before the first attack they are those that the player uses elsewhere.</summary>
    public static List<Deck> AttacksOf(Player player, List<Deck> list) => list.Count > 0 ? list : Battle.UsualDecks(player).ConvertAll(static deck => deck.As<Deck>());

    /// <summary>The defence that somebody has chosen; their five strongest while they have chosen none.</summary>
    public static IReadOnlyList<HeroInventoryUnitWithCostume> DefenceOf(Call call, Person person, Func<GuildDecks, List<Deck>> list)
    {
        if (person.IsMadeUp || call.Find<GuildDecks>(person.UserId) is not { } decks || list(decks) is not [Deck chosen, ..]) return person.Best;
        List<HeroInventoryUnitWithCostume> heroes = [.. chosen.HeroIds!.SelectMany(slotId => person.Heroes.Where(hero => hero.Id == slotId))];
        return heroes.Count == chosen.HeroIds!.Count ? heroes : person.Best;
    }

    /// <summary>The calling player's list of defences, which always begins with the one that holds.</summary>
    public static List<Deck> DefencesOf(Player player, List<Deck> list) =>
        list.Count > 0 ? list : [new Deck { Name = "", HeroIds = [.. player.Heroes.Best.Select(hero => hero.Id)] }];
}
