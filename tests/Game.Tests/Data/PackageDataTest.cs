using Game.Data;
using QvApiModels.Store;
using QvMetaTable.Defines;

namespace Game.Tests.Data;

public sealed class PackageDataTest : DataTest
{
    private const int FirstLink = 1002, SecondLink = 1003, OwnChoice = 1006, ForLevel = 1010, ForHero = 1012, Always = 1024, Twice = 1026;

    private static PackageshopDataManager Shop => Managers.Packageshop;

    [Fact]
    public void Only_what_is_on_sale_is_displayed_and_new_until_it_was_seen()
    {
        Display(Stand(Always), Stand(Twice, start: Hour), Stand(ForLevel, end: 0), Stand(1101), Stand(ForHero, bought: 1));
        Assert.Equal([Always, ForHero], Shop.PackageDisplayStands.Select(stand => stand.Id));
        Assert.Equal([Always], New());
        Shop.SetPackagesSeen([Always]);
        Restart();
        Display(Stand(Always), Stand(ForLevel));
        Assert.Equal([ForLevel], New());
        Shop.UpdateDisplayStand(ForLevel, 1);
        Assert.False(Shop.HaveNewItem());
        Display(Stand(Always), Stand(ForLevel)); // on sale once more
        Assert.Equal([ForLevel], New());
    }

    [Fact]
    public void A_chain_opens_link_by_link()
    {
        Display(Stand(SecondLink), Stand(FirstLink));
        Assert.Equal([FirstLink, SecondLink], Shop.GetRelayPackageGroup(SecondLink).Select(step => step.Id));
        Assert.Equal((true, false), (Shop.CanBuyRelayPackage(FirstLink), Shop.CanBuyRelayPackage(SecondLink)));
        Shop.UpdateDisplayStand(FirstLink, 1);
        Assert.Equal((false, true), (Shop.CanBuyRelayPackage(FirstLink), Shop.CanBuyRelayPackage(SecondLink)));
        Display(Stand(SecondLink));
        Assert.False(Shop.CanBuyRelayPackage(SecondLink)); // nobody knows whether the one before was bought
    }

    [Fact]
    public void A_package_of_ones_own_choice_keeps_what_was_picked()
    {
        Display(Stand(OwnChoice), Stand(Always));
        Assert.Empty(Shop.GetCustomPackageGroup(Always));
        var groups = Shop.GetCustomPackageGroup(OwnChoice);
        Assert.Contains(groups, group => group.CustomPackageProductType == PackageshopDataManager.CustomPackageProductType.Choosable);
        Assert.All(groups, group =>
        {
            Assert.Equal(Enumerable.Range(1, group.ItemDatas.Count), group.ItemDatas.Select(item => item.Index));
            Assert.Equal(group.ItemDatas.Count > 1, group.CustomPackageProductType == PackageshopDataManager.CustomPackageProductType.Choosable);
        });
        groups[0].ItemDatas[0].IsSelect = true;
        Assert.True(Shop.GetCustomPackageGroup(OwnChoice)[0].ItemDatas[0].IsSelect);
    }

    [Fact]
    public void A_time_deal_is_offered_once_for_each_time_of_sale()
    {
        var deal = Stand(ForLevel);
        Display(deal, Stand(ForHero, bought: 1), Stand(Always));
        Assert.Equal([(ForLevel, false), (ForHero, true)], Offers());
        Assert.False(PackageshopDataManager.CheckTimeDealPackageAsShown(ForLevel, deal.StartDate, deal.EndDate + 1));
        Assert.True(PackageshopDataManager.CheckTimeDealPackageAsShown(ForLevel, deal.StartDate, deal.EndDate));
        Shop.PackageDisplayStands.Clear();
        Assert.Empty(Offers());
        Display(deal);
        Assert.Equal([(ForLevel, true)], Offers());
        Display(Stand(ForLevel, start: -Minute));
        Assert.Contains((ForLevel, false), Offers());
        Shop.GetDisplayStand(ForLevel)!.PurchaseCount = 1;
        Assert.Contains((ForLevel, true), Offers());
        Display(Stand(Always));
        Assert.Empty(Offers());

        static List<(int Id, bool IsShown)> Offers() => Shop.GetTimeDealListToShow().ConvertAll(offer => (offer.Id, offer.IsShown));
    }

    [Theory]
    [InlineData(30, 0, true)]
    [InlineData(30, -1, false)] // received today
    [InlineData(30, -2 * (int)(Day / 1000), true)]
    [InlineData(-1, 0, false)]
    public void A_monthly_package_brings_something_once_a_day(int secondsLeft, int receivedSecondsAgo, bool waits)
    {
        // Just after midnight a second ago is yesterday.
        long received = receivedSecondsAgo == 0 ? 0 : receivedSecondsAgo == -1 ? Now : Now + (receivedSecondsAgo * 1000L);
        Shop.SetExpiresInfo(new() { PackageExpiries = [new() { ShopId = 1014, ExpiryAt = Now + (secondsLeft * 1000), ReceiveAt = received }] });
        Assert.Equal((waits, false), (Shop.CanReceive_Item_1014, Shop.CanReceive_Item_1015));
    }

    private static void Display(params PackageDisplayStand[] stands) => Shop.SetDisplayStand(new PackageListResponse { Packages = [.. stands] });

    private static PackageDisplayStand Stand(int id, long start = -Hour, long end = Hour, int bought = 0) =>
        new() { Id = id, StartDate = Today + start, EndDate = end == 0 ? 0 : Today + Day + end, PurchaseCount = bought };

    private static long Today { get; } = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    private static IEnumerable<int> New() =>
        Shop.PackageInfos.Where(page => page.Key != MainPackageCategory.System).SelectMany(page => page.Value).Where(info => info.NewItem).Select(info => info.PackageShopData.Id);
}
