using Game.Features.Decks;
using Game.Features.Heroes;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.Hero;
using QvMetaTable.Tables;

namespace Journey.Tests.Afternoon;

/// <content>Whom they call, raise and take along.</content>
internal sealed partial class Newcomer
{
    private const int TavernOpens = 2000003, LevelsOpen = 2000002, TicketsInPost = 10;

    private bool _hasCalled;

    /// <summary>The best by birth of each colour.</summary>
    private static List<HeroInventoryUnitWithCostume> Favourites =>
    [
        .. Game.DataManager.Hero.GetHeroInventoryUnits().GroupBy(static hero => Unit(hero).ColorType)
            .Select(static color => color.OrderByDescending(static hero => Unit(hero).BirthGrade).ThenByDescending(static hero => hero.Level).First()).Take(TroopSize),
    ];

    private static UnitData Unit(HeroInventoryUnit hero) => Game.MetaTableManager.UnitRepository.GetOrThrow(hero.UnitMetaId);

    /// <summary>With the tickets from the post, of which the lesson in the tavern speaks.</summary>
    private void CallHeroes()
    {
        if (_hasCalled || Cleared < TavernOpens) return;
        _hasCalled = true;
        int before = Game.DataManager.Hero.GetHeroInventoryUnits().Count;
        player.Tap("Mail");
        player.Tap("_btnReceiveAll");
        player.Until(static () => Game.DataManager.Inventory.HasTavernTicket(TicketsInPost));
        Arrive();
        player.Tap("Town");
        player.Tap("Tavern");
        player.Tap("Call Heroes");
        player.Tap("_ten");
        player.Until(() => Game.DataManager.Hero.GetHeroInventoryUnits().Count > before);
        Arrive();
    }

    private static void ChooseTroop()
    {
        var deck = ContentBase.OfScene<DeckSetupContent>();
        var troop = Favourites;
        foreach (long other in deck.HeroListItemDatas.Select(static hero => hero.HeroId).Where(id => deck.IsHeroInDeck(id) && !troop.Exists(hero => hero.Id == id)).ToList()) deck.ToggleHero(other);
        foreach (var hero in troop.Where(hero => !deck.IsHeroInDeck(hero.Id))) deck.ToggleHero(hero.Id);
    }

    /// <summary>Raises the weakest of the troop, as long as gold and dust last.</summary>
    private void Train()
    {
        if (Cleared < LevelsOpen) return;
        while (Favourites.MinBy(static hero => hero.Level) is { } weakest && Game.DataManager.Hero.CanLevelUp(weakest.UnitMetaId))
        {
            player.Tap("Heroes");
            player.Until(static () => Game.PageManager.CurrentPage is HeroesPage { IsOpened: true });
            var heroes = ContentBase.OfScene<HeroesContent>();
            _ = heroes.ShowHeroDetail(heroes.HeroDatas.FindIndex(row => row.ListItemData.Id == weakest.Id));
            player.Until(static () => Game.PageManager.CurrentPage is { } page && page.GetId() == PageId.HeroDetail);

            // A few at once: nobody goes from one to the next for each level.
            int goal = Favourites.Max(static hero => hero.Level) + 1;
            while (LevelOf(weakest) < goal && Game.DataManager.Hero.CanLevelUp(weakest.UnitMetaId))
            {
                int level = LevelOf(weakest);
                player.Tap("LevelUp");
                player.Until(() => LevelOf(weakest) > level);
            }

            Arrive();
        }

        static int LevelOf(HeroInventoryUnit hero) => Game.DataManager.Hero.GetHeroInventoryUnit(hero.Id)!.Level;
    }
}
