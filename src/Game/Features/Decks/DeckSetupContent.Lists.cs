using Game.Data;
using Game.Services.Texts;
using Game.Shell;
using Game.Stories;
using Game.Ui.Pages;
using Game.Ui.Rows.Heroes;
using QvMetaTable.Defines;
using SortType = Game.Data.SortDropdownDataManager.HeroSortType;

namespace Game.Features.Decks;

/// <content>Whom the player can choose from: all heroes, and the troops that fought before.</content>
public sealed partial class DeckSetupContent
{
    private const int NoDeck = -1;

    /// <summary>In the order in which they are shown.</summary>
    public List<DeckHeroListItem.DeckHeroListItemData> HeroListItemDatas { get; private set; } = [];

    public List<UsedDeckListItem.UsedDeckListItemData> UsedDeckListItemDatas { get; } = [];

    /// <summary>The troop that was called back, as long as its heroes stay; -1 for none.</summary>
    public int SelectedUsedDeckIndex { get; private set; } = NoDeck;

    /// <summary>Looks at a hero, who may come back stronger.</summary>
    public void OnHeroDetailMove(DeckHeroListItem.DeckHeroListItemData data)
    {
        _heroDetail.SetHeroData(PageId.DeckSetup, data.UnitMetaId, () =>
        {
            if (_gameModeProcessor == null) return;
            PerformHeroListItemData();
            SortAsChosen();
        });
        _ = _heroDetail.OnStartContentAsync();
    }

    /// <summary>Also when a lesson is over, which had an order of its own.</summary>
    private void SortAsChosen()
    {
        if (_gameModeProcessor == null) return;
        var (choices, page) = (DataManager.SortDropdown, DataManager.GameMode.GetModePageId());
        UpdateHeroSort((int)choices.GetDeckHeroSortType(page), choices.GetDeckHeroDescending(page));
        UpdateView();
    }

    /// <summary>Sorts the heroes, and remembers it for this mode. In a lesson the hero to be tapped comes first.</summary>
    public void UpdateHeroSort(int index, bool isDescending)
    {
        if (GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame))
        {
            int first = MetaTableManager.ConstantRepository.GetInt(ConstantKeys.Tutorial_Team_Select_First_Unit_Id);
            HeroListItemDatas = [.. HeroListItemDatas.OrderByDescending(hero => hero.UnitMetaId == first).ThenBy(static hero => hero.UnitMetaId)];
            return;
        }

        var (choices, page, type) = (DataManager.SortDropdown, DataManager.GameMode.GetModePageId(), (SortType)index);
        choices.SetDeckHeroSortType(page, type, true);
        choices.SetDeckHeroDescending(page, isDescending, true);
        if (KeyOf(type) is not { } key) return;

        // Colours and classes have an order of their own, which begins with red and with attackers.
        bool isDown = isDescending != type is SortType.Element or SortType.Class;
        var sorted = isDown ? HeroListItemDatas.OrderByDescending(key) : HeroListItemDatas.OrderBy(key);
        HeroListItemDatas = [.. sorted.ThenByDescending(static hero => hero.UnitMetaId)];
    }

    private static Func<DeckHeroListItem.DeckHeroListItemData, int>? KeyOf(SortType type) => type switch
    {
        SortType.Power => static hero => hero.HeroListItemData.Power,
        SortType.Level => static hero => hero.HeroListItemData.Lv,
        SortType.Grade => static hero => hero.HeroListItemData.Grade,
        SortType.Element => static hero => (int)hero.HeroListItemData.ColorType,
        SortType.Class => static hero => (int)hero.HeroListItemData.ClassType,
        _ => null,
    };

    private void PerformHeroListItemData()
    {
        HeroListItemDatas.Clear();
        foreach (var hero in DataManager.Hero.GetHeroInventoryUnits())
        {
            if (MetaTableManager.UnitRepository.Get(hero.UnitMetaId) is not { SpeciesType: not SpeciesType.Player } || !CheckSelectableHero(hero.UnitMetaId)) continue;
            var data = new DeckHeroListItem.DeckHeroListItemData(hero, HeroListItemDatas.Count);
            Processor.PerformDeckHeroListItemData(data);
            HeroListItemDatas.Add(data);
        }
    }

    private bool CheckSelectableHero(int unitMetaId) => Mode switch
    {
        SetupMode.TopHonorParticipateMode or SetupMode.TopHonorLeagueMode => !DataManager.TopHonor.IsLeagueBanHero(unitMetaId),
        SetupMode.TopHonorTournamentDefenceMode or SetupMode.TopHonorTournamentAttackMode => !DataManager.TopHonor.IsTournamentBanHero(unitMetaId),
        _ => true,
    };

    private void PerformUsedDeckListItemData()
    {
        UsedDeckListItemDatas.Clear();
        var decks = Processor.UsedDecks;
        for (int i = 0; i < decks.Count; i++)
        {
            string name = i == 0 ? DataManager.GameMode.GetModeString() : LocalText.GetStringFormat("Recently_Used_Team_Number", i);
            UsedDeckListItemDatas.Add(new(decks[i].HeroIds.ConvertAll(DataManager.Hero.GetHeroInventoryUnit), name) { Index = i });
        }

        // Some modes begin with an empty troop, and then the one of last time can be called back.
        SelectedUsedDeckIndex = decks.Count > 0 && decks[0].HeroIds.SequenceEqual(Processor.CurrentDeck.HeroIds) ? 0 : NoDeck;
    }
}
