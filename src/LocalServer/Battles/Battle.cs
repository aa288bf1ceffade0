using LocalServer.Heroes;
using LocalServer.Inventory;
using QvApiModels.ErrorCodes;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Battles;

/// <summary>
/// What the battles of all modes share: the deck, the entry, the continues, and one result for each entry. A report about any other battle
/// than the open one is refused with the code on which the client leaves its battle; on any other it would send the report for ever.
/// </summary>
internal sealed class Battle(Player player, BattleMode mode)
{
    private const int LongestDeckName = 32;

    /// <summary>Nobody loses a whole troop this fast, so the same request within this time is a retry.</summary>
    private const long RetryTime = 30 * Calendar.Second;

    private readonly BattleState _state = player.State<BattleState>();

    /// <summary>The decks to offer, the last one first: those of this mode, else those of the campaign, else none.</summary>
    public List<Lineup> Decks => [.. _state.Decks.GetValueOrDefault(mode.Mode) ?? _state.Decks.GetValueOrDefault(GameMode.Campaign) ?? []];

    private GameModeData Rules => player.Call.Tables.GameModeRepository.GetOrThrow(mode.Mode);

    private BattleTicket? Last => _state.Tickets.GetValueOrDefault(mode.Mode);

    private long Now => player.Call.NowMs;

    /// <summary>Keeps a deck, which may have empty positions. The unit ids, where the client sends them, must be those of the slots.</summary>
    public Lineup SaveDeck(Lineup? deck, List<int>? unitIds)
    {
        Refusal.Unless(deck?.HeroIds?.Count == Roster.DeckSize, mode.DeckCode, "A deck has five positions.");
        Refusal.If(deck.Name?.Length > LongestDeckName, mode.DeckCode, "The deck's name is too long.");
        Refusal.Unless(deck.HelperId == 0 || player.Heroes.HasHelper(deck.HelperId), mode.DeckCode, "The helper is not the player's.");
        Refusal.If(deck.HeroIds.Where(id => id != 0).CountBy(id => id).Any(hero => hero.Value > 1), mode.DeckCode, "A hero stands twice.");
        List<int> owned = deck.HeroIds.ConvertAll(id =>
            id == 0 ? 0 : player.Heroes.Find(id)?.UnitMetaId ?? throw new Refusal(mode.DeckCode, "A hero is not the player's."));
        Refusal.Unless(unitIds == null || owned.SequenceEqual(unitIds), mode.DeckCode, "The heroes are not those of the slots.");
        return _state.Keep(mode.Mode, deck with { HeroIds = [.. deck.HeroIds], HelperId = Rules.CanUseHelper ? deck.HelperId : 0 });
    }

    /// <summary>Takes the entry and opens the battle in place of any that was left open.</summary>
    public BattleTicket Begin(int stageId, Lineup? deck, List<int>? unitIds, params IEnumerable<Goods> entry)
    {
        deck = SaveDeck(deck, unitIds);
        var heroes = player.Heroes.Deck(deck.HeroIds, deck.HelperId, mode.DeckCode);
        player.Pay(mode.EntryReason, mode.EntryCode, entry);
        return _state.Tickets[mode.Mode] = new BattleTicket
        {
            StageId = stageId,
            SlotIds = heroes.ConvertAll(hero => hero.Id),
            UnitIds = heroes.ConvertAll(hero => hero.UnitMetaId),
            HelperId = deck.HelperId,
            Power = heroes.Sum(hero => hero.BattlePower),
            BegunAt = Now,
        };
    }

    /// <summary>So much of what the mode's battles are paid in.</summary>
    public Goods Entry(int amount) => Goods.Currency(Rules.CurrencyId, amount);

    /// <summary>For a start without a transaction id: whether this very battle has just begun, so that it must not be paid again.</summary>
    public bool HasJustBegun(int stageId, Lineup? deck) =>
        Last is { IsWon: null, ContinueCount: 0 } ticket && ticket.StageId == stageId && IsTroopOf(ticket, deck)
        && ticket.HelperId == deck?.HelperId && Now - ticket.BegunAt < RetryTime;

    /// <summary>The battle that goes on at this stage.</summary>
    public BattleTicket Open(int stageId) =>
        Last is { IsWon: null } ticket && ticket.StageId == stageId ? ticket : throw new Refusal(QvErrorCode.ECC_INVALID_STAGE_PROCESS, "No such battle goes on.");

    /// <summary>Takes the price of the next continue. There are as many as the mode's row has prices.</summary>
    public BattleTicket Continue(int stageId)
    {
        BattleTicket ticket = Open(stageId);
        Goods price = PriceOfNextContinue(ticket) ?? throw new Refusal(QvErrorCode.ECC_INVALID_STAGE_PROCESS, "No continue is left.");
        ticket.ContinuePrice = player.Pay(mode.ContinueReason, price);
        ticket.ContinueCount++;
        return ticket;
    }

    /// <summary>Ends the battle as won, once, and only for the troop that began it.</summary>
    public BattleTicket Win(int stageId, Lineup? deck)
    {
        BattleTicket ticket = Open(stageId);
        Refusal.Unless(IsTroopOf(ticket, deck), QvErrorCode.ECC_INVALID_STAGE_PROCESS, "Another troop began this battle.");
        ticket.IsWon = true;
        return ticket;
    }

    /// <summary>Ends the battle as lost. Saying so again does no harm.</summary>
    public BattleTicket Lose(int stageId)
    {
        BattleTicket ticket = Last is { IsWon: false } lost && lost.StageId == stageId ? lost : Open(stageId);
        ticket.IsWon = false;
        return ticket;
    }

    /// <summary>Forgets a battle that was left open, when what it was about has started over.</summary>
    public void Abandon() => _state.Tickets.Remove(mode.Mode);

    private static bool IsTroopOf(BattleTicket ticket, Lineup? deck) => deck?.HeroIds is { } slots && slots.SequenceEqual(ticket.SlotIds);

    private Goods? PriceOfNextContinue(BattleTicket ticket) =>
        Logics.Prices.GetContinue(Rules, ticket.ContinueCount) is { } price ? Goods.Of(price) : null;
}
