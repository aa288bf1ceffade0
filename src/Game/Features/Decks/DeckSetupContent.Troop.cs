namespace Game.Features.Decks;

/// <content>The five places of the troop.</content>
public sealed partial class DeckSetupContent
{
    /// <summary>The place that the next hero takes; -1 when all are taken.</summary>
    public int SelectedSlotIndex => Processor.CurrentDeck.HeroIds.IndexOf(0);

    public bool IsHeroInDeck(long heroId) => Processor.CurrentDeck.HeroIds.Contains(heroId);

    /// <summary>Puts a hero into the next free place, or takes one out of the troop.</summary>
    /// <returns>False when the troop is full.</returns>
    public bool ToggleHero(long heroId)
    {
        int slot = Processor.CurrentDeck.HeroIds.IndexOf(heroId);
        if (slot >= 0) SetSlot(slot, 0);
        else if (SelectedSlotIndex is >= 0 and var free) SetSlot(free, heroId);
        else return false;
        UpdateView();
        return true;
    }

    /// <summary>Two places change what stands in them; one of them may be free.</summary>
    public void SwapSlots(int one, int other)
    {
        var heroes = Processor.CurrentDeck.HeroIds;
        var (first, second) = (heroes[one], heroes[other]);
        SetSlot(one, second);
        SetSlot(other, first);
        UpdateView();
    }

    /// <summary>Begins with a troop that is kept elsewhere.</summary>
    public void SetHeroes(List<long> heroIds)
    {
        for (int i = 0; i < DeckAdapter.Size; i++) SetSlot(i, heroIds.ElementAtOrDefault(i));
        UpdateView();
    }

    public void ResetSlots()
    {
        for (int i = 0; i < DeckAdapter.Size; i++) SetSlot(i, 0);
        UpdateView();
    }

    /// <summary>Calls a troop back that fought before, with its helper.</summary>
    public void SetSelectedDeck(int deckIndex)
    {
        Processor.SetCurrentDeck(deckIndex);
        Processor.SetCurrentDeckHelper(Processor.CurrentDeck.HelperId);
        SelectedUsedDeckIndex = deckIndex;
        UpdateView();
    }

    private void SetSlot(int slotIndex, long heroId)
    {
        Processor.SetCurrentDeckSlot(slotIndex, heroId);
        SelectedUsedDeckIndex = NoDeck;
    }
}
