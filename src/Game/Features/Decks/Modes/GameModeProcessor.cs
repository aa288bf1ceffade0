using System.Globalization;
using Game.Data;
using Game.MetaTable;
using Game.Requests;
using Game.Services;
using Game.Shell;
using Game.Ui.Rows.Heroes;
using QvApiModels.Common;
using QvEngine.Storage;

namespace Game.Features.Decks.Modes;

/// <summary>What setting up a troop means in one mode: which troops fought before, who waits, when one may begin, and how.</summary>
public abstract partial class GameModeProcessor
{
    private readonly List<DeckAdapter> _usedDecks = [];
    private bool _isCheckHelperSelect;

    /// <summary>The troops that fought before, that of last time first.</summary>
    public IReadOnlyList<DeckAdapter> UsedDecks => _usedDecks;

    /// <summary>The troop that is being set up.</summary>
    public DeckAdapter CurrentDeck { get; protected set; } = new();

    public OpponentHeroDeck? OpponentHeroDeck { get; protected set; }

    /// <summary>Whether the player does not want to be asked about the helper today.</summary>
    public bool IsCheckHelperSelect
    {
        get => _isCheckHelperSelect;
        set
        {
            _isCheckHelperSelect = value;
            Preferences.SetInt(CheckHelperSelectKey, value ? 1 : 0);
            Preferences.Save();
        }
    }

    /// <summary>How long there is time to begin. Zero: as long as one likes.</summary>
    public virtual TimeSpan EndTime => TimeSpan.Zero;

    protected static DataManager Data => GameService.Instance.DataManager;

    protected static MetaTableManager Tables => GameService.Instance.MetaTableManager;

    protected static NetworkHandler Network => GameService.Instance.NetworkHandler;

    private static string CheckHelperSelectKey =>
        string.Create(CultureInfo.InvariantCulture, $"DeckCheckHelperSelect_{Data.User.UserId}_{Util.GetCurrentDateTime():yyyy-MM-dd}");

    public void OnInitialize()
    {
        _usedDecks.Clear();
        PerformUsedDecksResponse();
        PerformEnemyDecks();
        PerformStageEffectIds();
        CurrentDeck = GetFirstDeck();
        _isCheckHelperSelect = Preferences.GetInt(CheckHelperSelectKey) == 1;
    }

    /// <param name="fail">What a tap on the start key does instead, and may do even before a troop that is ready: buy energy.</param>
    public abstract bool IsReadyForBattle(out Action? fail);

    /// <summary>Tells the server, and then goes into battle.</summary>
    /// <param name="fail">Runs when somebody else was faster.</param>
    public abstract void StartBattle(Action? fail);

    /// <summary>Calls a troop back that fought before.</summary>
    public virtual void SetCurrentDeck(int deckIndex)
    {
        if (deckIndex >= 0 && deckIndex < _usedDecks.Count) CurrentDeck = _usedDecks[deckIndex].Copy();
    }

    public void SetCurrentDeckSlot(int slotIndex, long heroId) =>
        (CurrentDeck.HeroIds[slotIndex], CurrentDeck.HeroMetaIds[slotIndex]) = (heroId, Data.Hero.GetHeroInventoryUnit(heroId)?.UnitMetaId ?? 0);

    public virtual void SetCurrentDeckHelper(int helperId)
    {
        CurrentDeck.HelperId = helperId;
        Data.Helper.SetSelectedHelper(helperId);
    }

    public int GetCurrentDeckHeroPower() => CurrentDeck.HeroMetaIds.Sum(static id => id > 0 ? Data.Hero.GetUnitPower(id) : 0);

    /// <summary>Reads who the opponent is.</summary>
    public virtual void PerformOpponentHeroDeck() => OpponentHeroDeck = null;

    /// <summary>Marks a hero who may not fight now.</summary>
    public virtual void PerformDeckHeroListItemData(DeckHeroItem.ItemData data) { }

    /// <summary>Keeps the troop that defends.</summary>
    public virtual void UpdateDefenderDeck(Action done) => done();

    /// <summary>Another field was chosen: the opponent's values are others now.</summary>
    public virtual void UpdateStatInfo() { }

    /// <summary>The player comes back to the troop from another page, where the same mode may have shown another stage.</summary>
    public virtual void OnReturn() { }

    /// <summary>The player leaves without a battle.</summary>
    public virtual void OnBack() { }

    protected virtual void PerformUsedDecksResponse() { }

    /// <summary>With whom the page opens: the troop of last time.</summary>
    protected virtual DeckAdapter GetFirstDeck() => _usedDecks.Count > 0 ? _usedDecks[0].Copy() : new DeckAdapter();

    protected void AddUsedDecks(IEnumerable<IDeck?>? decks)
    {
        foreach (var deck in decks ?? [])
            if (deck != null) AddUsedDeck(deck.Name, deck.HeroIds, deck.HelperId);
    }

    /// <summary>Heroes and helpers who are gone leave their places empty.</summary>
    protected void AddUsedDeck(string? name, List<long>? heroIds, int helperId)
    {
        var heroes = Enumerable.Range(0, DeckAdapter.Size).Select(i => Data.Hero.GetHeroInventoryUnit(heroIds?.ElementAtOrDefault(i) ?? 0)).ToList();
        _usedDecks.Add(new DeckAdapter
        {
            Name = name ?? "",
            HeroIds = heroes.ConvertAll(static hero => hero?.Id ?? 0),
            HeroMetaIds = heroes.ConvertAll(static hero => hero?.UnitMetaId ?? 0),
            HelperId = Data.Helper.ContainsHelper(helperId) ? helperId : 0,
        });
    }
}
