using LocalServer.Heroes;
using LocalServer.Inventory;
using QvApiModels.ErrorCodes;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Battles;

/// <summary>
/// What the battles of all modes share: the deck, the entry, the continues, and one result for each entry. A report about any other battle
/// than the open one is refused with the code on which the client leaves its battle; on any other it would send the report for ever.
/// </summary>
internal sealed class Battle(Player player, BattleMode mode)
{
    private readonly BattleState _state = player.State<BattleState>();

    /// <summary>The decks to offer, the last one first: those of this mode, else the player's usual ones.</summary>
    public List<Lineup> Decks => [.. _state.Decks.GetValueOrDefault(mode.Mode) ?? UsualDecks(player)];

    private GameModeData Rules => player.Call.Tables.GameModeRepository.GetOrThrow(mode.Mode);

    private BattleTicket? Last => _state.Tickets.GetValueOrDefault(mode.Mode);

    /// <summary>What to begin with where one has not fought yet: the decks of the campaign, else the strongest heroes, or none while somebody is missing.</summary>
    public static List<Lineup> UsualDecks(Player player) => player.State<BattleState>().Decks.GetValueOrDefault(GameMode.Campaign)
        ?? (player.Heroes.Best is { Count: Roster.DeckSize } best ? [new Lineup(null, best.ConvertAll(static hero => hero.Id), 0)] : []);

    /// <summary>Checks a deck and keeps it for the next time.</summary>
    public Lineup SaveDeck(Lineup? deck, List<int>? unitIds, bool mayHaveGaps = true)
    {
        Lineup.Check(deck, player, unitIds, mode.DeckCode, mayHaveGaps);
        return _state.Keep(mode.Mode, deck with { HeroIds = [.. deck.HeroIds!], HelperId = Rules.CanUseHelper ? deck.HelperId : 0 });
    }

    /// <summary>Takes the entry and opens the battle in place of any that was left open.</summary>
    public BattleTicket Begin(int stageId, Lineup? deck, List<int>? unitIds, params IEnumerable<Goods> entry)
    {
        deck = SaveDeck(deck, unitIds, mayHaveGaps: false);
        var heroes = deck.HeroIds!.ConvertAll(player.Heroes.Get);
        player.Pay(mode.EntryReason, mode.EntryCode, entry);
        return _state.Tickets[mode.Mode] = new BattleTicket
        {
            StageId = stageId,
            SlotIds = heroes.ConvertAll(hero => hero.Id),
            UnitIds = heroes.ConvertAll(hero => hero.UnitMetaId),
            HelperId = deck.HelperId,
            Power = heroes.Sum(hero => hero.BattlePower),
            BegunAt = player.Call.NowMs,
        };
    }

    /// <summary>So much of what the mode's battles are paid in.</summary>
    public Goods Entry(int amount) => Goods.Currency(Rules.CurrencyId, amount);

    public bool IsOpen(int stageId) => Last is { IsWon: null } ticket && ticket.StageId == stageId;

    /// <summary>The battle that goes on at this stage.</summary>
    public BattleTicket Open(int stageId) => IsOpen(stageId) ? Last! : throw new Refusal(QvErrorCode.ECC_INVALID_STAGE_PROCESS, "No such battle goes on.");

    /// <summary>Takes the price of the next continue. There are as many as the mode's row has prices.</summary>
    public BattleTicket Continue(int stageId)
    {
        BattleTicket ticket = Open(stageId);
        Price price = Logics.Prices.GetContinue(Rules, ticket.ContinueCount) ?? throw new Refusal(QvErrorCode.ECC_INVALID_STAGE_PROCESS, "No continue is left.");
        ticket.ContinuePrice = player.Pay(mode.ContinueReason, Goods.Of(price));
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
}
