using ContentBuilder.Atlases;
using ContentBuilder.Figures;
using ContentBuilder.Posters;
using ContentBuilder.Scenes;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Tables;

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
    public async Task Every_row_is_sound_and_has_its_texts()
    {
        var tables = await Load();

        IVerify[] verified =
        [
            tables.ItemRepository, tables.CurrencyRepository, tables.ConsumableBoxRepository, tables.ConsumableSelectRepository,
            tables.ShopProductRepository, tables.PackageShopRepository, tables.PackageProductRepository,
            tables.HeroGachaGroupRepository, tables.HeroGachaRepository, tables.HelperGachaTypeRepository, tables.HelperGachaCustomRepository,
            tables.HelperGachaGroupRepository, tables.HelperGachaRepository, tables.LegendGachaTypeRepository, tables.LegendGachaGroupRepository,
            tables.LegendGachaRepository, tables.FleaMarketStallRepository, tables.FleaMarketStallLvRepository,
            tables.FleaMarketCustomerRepository, tables.FleaMarketCommissionRepository,
        ];
        Assert.All(verified, table => Assert.True(table.Verify(tables).Success, table.Verify(tables).Report));

        var shown = tables.PackageShopRepository.GetValues().Where(row => row.PackageLayoutType != PackageLayoutType.Invisible);
        string?[] texts =
        [
            .. tables.ItemRepository.GetValues().SelectMany(row => new[] { row.StrName, row.StrDesc }),
            .. tables.ShopRepository.GetValues().SelectMany(row => new[] { row.NpcDefaultStringId01, row.NpcDefaultStringId02, row.NpcStringId01, row.NpcStringId02 }),
            .. shown.SelectMany(row => new[] { row.StrLabelTitle, $"Package_SubCategory_{row.SubIconResource}" }),
            .. tables.SeasonPassRepository.GetValues().SelectMany(row => new[] { row.SeasonTitleStr, row.StrSaleDate }),
            .. tables.SeasonPassAddFunctionRepository.GetValues().Select(row => row.StrFunction),
            .. tables.HeroGachaTypeRepository.GetValues().Select(row => row.TitleString),
            .. tables.FleaMarketStallRepository.GetValues().SelectMany(row => new[] { row.StrName, row.StrSaleGoods, row.StrBuyUnlockCondition }),
            .. tables.FleaMarketCustomerRepository.GetValues().SelectMany(row => new[] { row.StrName, row.StrDesc, row.StrFavoriteGoods }),
        ];
        Assert.All(texts, key => Assert.NotNull(tables.StringRepository.Get(key!)));

        var chats = tables.FleaMarketCustomerRepository.GetValues()
            .SelectMany(row => tables.FleaMarketScriptGroupRepository.GetOrThrow(row.FleaMarketScriptGroupId).ActChats)
            .Where(line => !string.IsNullOrEmpty(line.Chat));
        Assert.All(chats, line => Assert.NotNull(tables.ScriptRepository.Get(line.Chat!)));
    }

    [Fact]
    public async Task Every_picture_that_the_rows_lead_to_is_painted()
    {
        var tables = await Load();
        HashSet<string> painted =
        [
            .. AtlasBook.All.SelectMany(atlas => atlas.Sprites()).Select(sprite => sprite.Name),
            .. PictureBook.All.Concat(PosterBook.All).Select(picture => picture.Name),
            .. FigureBook.All.Select(figure => figure.Name),
        ];

        IEnumerable<string>[] wanted =
        [
            tables.ItemRepository.GetValues().Where(row => row.Category <= ItemCategory.FleaMarket).Select(row => $"itemicon_li_{row.IconResource}"),
            tables.PackageShopRepository.GetValues().SelectMany(PicturesOf),
            tables.SeasonPassRepository.GetValues().Select(row => $"packageshop_page_{row.SeasonpassResource}"),
            tables.SeasonPassAddFunctionRepository.GetValues().Select(row => row.IconResource!),
            tables.HeroGachaTypeRepository.GetValues().Where(row => row.TargetGacha == GachaType.Pickup).Select(row => $"tavern_pickup_{row.UnitId}id"),
            tables.FleaMarketStallLvRepository.GetValues().SelectMany(row => new[] { row.ResourceName!, $"{row.ResourceName}_SkeletonData" }),
            tables.FleaMarketCustomerRepository.GetValues().SelectMany(row => new[] { $"customer_li_{row.ResourceName}", $"minimi_{row.ResourceName}_SkeletonData" }),
        ];
        Assert.Empty(wanted.SelectMany(names => names).Except(painted));
    }

    private static IEnumerable<string> PicturesOf(PackageShopData row)
    {
        if (row.PackageLayoutType == PackageLayoutType.Invisible) yield break;

        yield return $"packageshop_sub_category_{row.SubIconResource}_selected";
        if (row.IsShowPopup) yield return $"packageshop_trigger_popup_{row.PackageResource}{(row.PackagePageIndex == 0 ? "" : $"_{row.PackagePageIndex}")}";
        if (row.PackageLayoutType is PackageLayoutType.PageType or PackageLayoutType.CustomPackage) yield return $"packageshop_page_{row.PackageResource}";

        bool isRow = row.PackageLayoutType is PackageLayoutType.VerticalList or PackageLayoutType.HorizontalList or PackageLayoutType.CellList;
        if (isRow) yield return $"packageshop_page_{row.PackageResource}_{row.PackagePageIndex}";
        if (isRow || row.PackageLayoutType == PackageLayoutType.RelayPackage) yield return $"packageshop_page_{row.SubIconResource}_bg";
    }

    private async Task<MetaTableService> Load()
    {
        var tables = new MetaTableService(files);
        await tables.LoadAsync(0);
        return tables;
    }
}
