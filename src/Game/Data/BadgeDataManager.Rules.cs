namespace Game.Data;

/// <content>What lights each mark.</content>
public sealed partial class BadgeDataManager
{
    private static Data? Rebuild(Category category) => category switch
    {
        Category.Inbox => new InboxData(Managers.Inbox.HasNotReadItem()),
        Category.Tavern => new TavernData(Managers.Inventory.HasTavernTicket(1), Managers.Inventory.HasTavernTicket(10), Managers.Tavern.HasNewPickup()),
        Category.Hero => new HeroData(Managers.Hero.HasNewBadgeHero(HeroDataManager.Page.Heroes), Managers.Hero.CanHeroesGrow(), Managers.Hero.HasPromotable()),
        Category.Helper => new HelperData(Managers.Helper.HasNewHelper(HelperDataManager.Page.Heroes)),
        Category.Ranking => new RankingData(Managers.Ranking.HaveNewReward()),
        Category.Fate => new FateData(Managers.Hero.CanFateReward()),
        _ => null,
    };
}
