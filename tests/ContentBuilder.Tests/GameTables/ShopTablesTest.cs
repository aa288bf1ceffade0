using QvMetaTable;
using QvMetaTable.Defines;

namespace ContentBuilder.Tests.GameTables;

/// <summary>What screens and server take for granted about goods, shops, draws and the flea market.</summary>
public sealed class ShopTablesTest(BuiltTables files) : IClassFixture<BuiltTables>
{
    private const int EveryDraw = 10000;

    [Fact]
    public async Task The_published_rates_add_up()
    {
        var tables = await Load();

        IEnumerable<int>[] sums =
        [
            tables.HeroGachaGroupRepository.GetValues().GroupBy(row => row.GachaGroupId).Select(group => group.Sum(row => row.Rate)),
            tables.HeroGachaRepository.GetValues().GroupBy(row => row.GachaNum).Select(pool => pool.Sum(row => row.Rate)),
            tables.HelperGachaGroupRepository.GetValues().GroupBy(row => row.CustomGroupId).Select(group => group.Sum(row => row.Rate)),
            tables.HelperGachaRepository.GetValues().GroupBy(row => row.GachaNum).Select(pool => pool.Sum(row => row.Rate)),
        ];
        Assert.All(sums, table => Assert.Equal([EveryDraw], table.Distinct()));
    }

    [Fact]
    public async Task A_pick_up_names_its_guest_first_and_only_once()
    {
        var tables = await Load();

        foreach (var pickUp in tables.HeroGachaTypeRepository.GetValues().Where(row => row.TargetGacha == GachaType.Pickup))
        {
            var heroes = tables.HeroGachaGroupRepository.GetListByGroupId(pickUp.GachaGroupId)!
                .SelectMany(grade => tables.HeroGachaRepository.GetHeroGachaDatasByGachaNum(grade.GachaNum)!)
                .Select(row => row.CharTableId)
                .ToList();
            Assert.Equal(pickUp.UnitId, heroes[0]);
            Assert.Distinct(heroes);
        }
    }

    [Fact]
    public async Task What_refills_an_energy_can_be_had()
    {
        var tables = await Load();
        HashSet<int> had =
        [
            .. tables.RewardRepository.GetValues().SelectMany(row => row.GetEntries()).Where(entry => entry.Type == RewardType.Item).Select(entry => entry.Id),
            .. tables.ShopProductRepository.GetValues().Where(row => row.GoodsType == RewardType.Item).Select(row => row.GoodsId),
            .. tables.PackageProductRepository.GetValues().Where(row => row.ProductType == ProductType.Item).Select(row => row.ProductId),
        ];

        Assert.Empty(tables.ApCurrencyRepository.GetValues().Select(row => row.ItemId).Where(id => id != 0).Except(had));
    }

    [Fact]
    public async Task No_shelf_has_a_gap()
    {
        var tables = await Load();

        Assert.All(tables.ShopBundleRepository.GetValues().GroupBy(row => row.BundleId), shelf =>
            Assert.Equal(Enumerable.Range(1, shelf.Count()), shelf.Where(row => row.ProductId01 != 0).Select(row => row.ProductSlot).Order()));
    }

    private async Task<MetaTableService> Load()
    {
        var tables = new MetaTableService(files);
        await tables.LoadAsync(0);
        return tables;
    }
}
