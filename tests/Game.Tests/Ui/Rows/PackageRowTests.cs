/*
 * Checks the cells of the package shop, above all what a reused cell, price or badge must let go
 * of when its content changes. Each test makes a cell and works with it or with the badge or price
 * found inside. The badge test also sets inbox and unlock data in the shared DataManager before it
 * looks at the dot.
 */
using Game.Data;
using Game.Shell;
using Game.Ui.Rows.Packages;
using Game.Ui.Widgets;
using QvApiModels.ContentsUnlock;

namespace Game.Tests.Ui.Rows;

public sealed class PackageRowTests : RowTest
{
    private const int ForFree = 1023;
    private const int ForMoney = 1045;

    [Fact]
    public void A_reused_cell_keeps_neither_the_price_nor_the_mark_of_the_package_before()
    {
        var cell = Make<PackageshopCellListItem>("Package/PackageshopCellListItem");
        cell.UpdateView(Package(ForMoney));
        cell.UpdateView(Package(ForFree));
        var badge = cell.GameObject.GetInChildren<UIBadge>()!;
        Assert.Equal(nameof(BadgeCondition.Packageshop_DailyFree), badge.Conditions);
        cell.UpdateView(Package(ForMoney));
        Assert.Equal("", badge.Conditions);

        cell.UpdateView(Package(ForFree));
        string price = Tables.PackageShopCustomRepository.GetPriceNoCash(ForFree);
        // Waits for prices that come late, so that one meant for the paid package would show up
        // here if it replaced the free one's.
        Step(120);
        Assert.Contains(price, Texts(cell));
    }

    [Fact]
    public void The_coin_comes_back_after_a_price_in_real_money()
    {
        var price = Make<PackageshopCellListItem>("Package/PackageshopCellListItem").GameObject.GetInChildren<PackagePrice>()!;
        // A real-money price hides the coin; the currency price after it must switch it on again.
        price.Show(ForMoney);
        Assert.False(Sees(price, "_imgCurrency"));
        price.Show(QvMetaTable.Defines.RewardType.Currency, InventoryDataManager.GoldId, 5);
        Assert.True(Sees(price, "_imgCurrency"));
    }

    [Fact]
    public void A_mark_stays_dark_until_its_feature_has_opened()
    {
        var data = GameService.Instance.DataManager;
        data.Inbox.SetInboxList([new() { PostId = 1 }]);
        data.Badge.SetData(BadgeDataManager.Category.Inbox);
        data.ContentUnlock.SetContentsUnlock(new() { contentsUnlockInfos = [new() { ContentsType = ContentsType.Store, UnlockType = UnlockType.Lock }] });
        var badge = Make<PackageshopCellListItem>("Package/PackageshopCellListItem").GameObject.GetInChildren<UIBadge>()!;
        // Off while its conditions are changed, so that switching it on makes it look at the new
        // ones.
        badge.GameObject.SetActive(false);
        (badge.Conditions, badge.Since) = (nameof(BadgeCondition.Inbox_NotRead), ContentsType.Store);
        badge.GameObject.SetActive(true);
        Assert.False(Sees(badge, "_goDot"));
        // This answer no longer lists the store as locked, and that is enough to light the dot on
        // the active badge.
        data.ContentUnlock.SetContentsUnlock(new());
        Assert.True(Sees(badge, "_goDot"));
    }

    private static PackageshopCellListItem.PackageshopCellListItemData Package(int id) => new() { IsActive = true, TableId = id };
}
