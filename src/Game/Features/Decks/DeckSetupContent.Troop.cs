using QvMetaTable.Defines;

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

    public void ResetSlots()
    {
        for (int i = 0; i < DeckAdapter.Size; i++) SetSlot(i, 0);
        UpdateView();
    }

    /// <summary>The strongest who may fight take the free places.</summary>
    public void FillDeck()
    {
        var (heroes, units) = (DataManager.Hero, MetaTableManager.UnitRepository);
        var free = HeroListItemDatas.Count > 0
            ? HeroListItemDatas.Where(static hero => !hero.IsGrayScale()).Select(static hero => hero.HeroId)
            : heroes.GetHeroInventoryUnits().Where(hero => units.Get(hero.UnitMetaId) is { SpeciesType: not SpeciesType.Player }).Select(static hero => hero.Id);
        foreach (long hero in free.Where(id => !IsHeroInDeck(id)).OrderByDescending(id => heroes.GetUnitPower(heroes.GetHeroInventoryUnit(id)!.UnitMetaId)).ToList())
        {
            if (SelectedSlotIndex < 0) break;
            SetSlot(SelectedSlotIndex, hero);
        }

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
