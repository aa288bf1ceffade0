/*
 * Checks what is reported for broken items, currencies, boxes, rewards, shop products and texts.
 * The first theory hands a table's name, its CSV and the expected findings to
 * SmallWorld.AssertReported. The second builds a single package_shop_data row from a fragment and
 * compares the whole report itself. In the expected texts | stands for a line break.
 */
namespace QvMetaTable.Tests.Tables;

public class GoodsCheckTest
{
    /// <summary>
    /// Findings need not follow the order of the CSV: in consumable_box_data the row with RewardNum
    /// 1 is reported before the one with 2, and the finding about the whole group 7 comes last.
    /// Group 8 also has a pick count of 0, but holds nothing except Fix and passes. In reward_data
    /// each slot of row 7 gives one finding; slot 3 has count 0 too, yet is reported for its
    /// costume alone. HeroCostume is refused in shop_product_data but accepted in
    /// package_product_data.
    /// </summary>
    [Theory]
    [InlineData("item_data", "Id,ConsumeType,GetCurrencyId,PopupType,IconResource\n7,GetCurrency,9,Use,#REF!\n8,GetApCurrency,9,Normal,",
        "ID : 7|CurrencyData가 존재하지 않습니다. 9|Value값이 유효하지 않습니다. 0|'IconResource' 칼럼에 #REF! 문자열이 들어있습니다."
        + "||ID : 8|ApCurrencyData가 존재하지 않습니다. 9")]
    [InlineData("currency_data", "Id,Ver,ExchangeCurrencyId\n1,0,0\n7,1,0\n8,1,9",
        "ID : 7|Ver 이 0이 아닐경우, ExchangeCurrencyId 가 존재해야 합니다.||ID : 8|ExchangeCurrencyId 에 해당하는 CurrencyData데이터가 없습니다.")]
    [InlineData("consumable_box_data",
        "Id,RewardNum,RandomPickCount,Type,RewardType,RewardId,RewardCount,RewardRate\n7,2,0,RandomRestoreExtract,Item,9,0,0\n7,1,0,Fix,Helper,9,1,5\n8,1,0,Fix,Item,1,1,0",
        "ID : 7|Fix는 5가 0이어야 합니다.||ID : 7|RandomRestoreExtract은 0가 0을 초과해야 합니다.|RewardCount값이 0 이하입니다."
        + "|ItemData가 존재하지 않습니다. 9||ID : 7|random pick count가 모두 0입니다.")]
    [InlineData("consumable_select_data", "Id,RewardNum,SelectNum,Type,RewardId,RewardAmount\n7,0,1,Hero,9,1\n8,1,0,Currency,9,0",
        "ID : 7|RewardNum은 0을 초과해야 합니다.|UnitData가 존재하지 않습니다. 9||ID : 8|CurrencyData가 존재하지 않습니다."
        + "|RewardAmount값은 0을 초과해야 합니다. 0||ID : 8|select num이 모두 0입니다.")]
    [InlineData("reward_data",
        "Id,RewardType1,RewardId1,RewardCount1,RewardType2,RewardId2,RewardCount2,RewardType3,RewardId3,RewardCount3,RewardType4,RewardId4,RewardCount4\n"
        + "7,Undefined,5,0,Currency,9100019,1,Item,2,0,Item,1,0\n8,Currency,1,-1,Hero,9,1,Helper,1,0,HeroCostume,9,1",
        "ID : 7|RewardType이 Undefined 이나, 값이 존재합니다. id: 5 count: 0|CurrencyData 9100019은 사용되어서는 안됩니다."
        + "|Costume 은 ItemData로 지급할 수 없습니다.|Count 0가 비정상입니다.||ID : 8|Hero 9 가 존재하지 않습니다.|UnitCostumeData가 존재하지 않습니다.")]
    [InlineData("shop_product_data", "Id,GoodsType,GoodsId,GoodsValue\n7,Currency,9100019,0\n8,HeroCostume,1,1\n9,Item,1,1",
        "ID : 7|CurrencyData 지급할수 없는 ID 입니다. 9100019|Count 0가 비정상입니다.||ID : 8|지원하지 않는 타입입니다. HeroCostume")]
    [InlineData("package_product_data", "Id,ProductType,ProductId,ProductAmountType,ProductAmount\n7,AP,9,APFull,1\n8,Undefined,1,Normal,0\n9,HeroCostume,1,Normal,1",
        "ID : 7|ApCurrencyData가 존재하지 않습니다. 9|APFull은 ProductAmount가 0이어야 합니다. 1"
        + "||ID : 8|지원하지 않는 타입입니다. Undefined|ProductAmount 개수가 유효하지 않습니다. 0")]
    [InlineData("string_data", "Id,Kor,Eng\ntext,<b>a,<b>b\ntwo,,#REF!", "ID : text|StringData format not valid : <b>a||ID : two|'Eng' 칼럼에 #REF! 문자열이 들어있습니다.")]
    public Task A_broken_row_is_reported(string table, string csv, string findings) => SmallWorld.AssertReported(table, csv, findings);

    /// <summary>
    /// Each columns text fills the nine fields from PriceType to ProductListId, so its commas must
    /// stay in step with the header below. The first two Cash packages both lack product names,
    /// which is reported when IsAdminActive is True and passes when it is False.
    /// </summary>
    [Theory]
    [InlineData("Cash,,,,Daily,None,,False,", "")]
    [InlineData("Cash,,,,Undefined,Undefined,,True,", "PackagePurchaseLimitType이 비정상 적입니다. Undefined"
        + "|AppearCondition이 None이 아니지만 AppearConditionValue값이 존재하지 않습니다. 0|AppStore이 Cash 인 상품은 IAP Product name 이 필요합니다."
        + "|GooglePlay이 Cash 인 상품은 IAP Product name 이 필요합니다.|OneStore이 Cash 인 상품은 IAP Product name 이 필요합니다.")]
    [InlineData("Free,1,5,,None,Schedule,,False,",
        "Free 상품에 PriceTypeId 가 존재합니다|Free 상품에 PriceAmount 가 존재합니다.|Free 상품의 구매 제한이 None 입니다.")]
    [InlineData("Currency,9,5,,Daily,UserLevel,3,False,", "CurrencyData가 존재하지 않습니다. PriceTypeId:9")]
    [InlineData("CurrencyAndCharge,0,,5,Daily,None,,False,2", // only the three charges that have a price of their own are looked at
        "구매 가격이 비정상 적입니다. ChargePriceAmount0|PriceType이 CurrencyAndCharge 이나, PriceTypeId가 비정상 적입니다."
        + "|CurrencyData가 존재하지 않습니다. PriceTypeId:0|PackageProductData가 AP가 아닙니다. productId:7 ProductListId:2")]
    public async Task A_package_that_cannot_be_sold_is_reported(string columns, string findings)
    {
        // Both products belong to list 2, but 7 is an Item, so the last case must name 7 and leave
        // out 6.
        MetaTableService service = await SmallWorld.Load(
            ("package_product_data", "Id,ProductListId,ProductType\n6,2,AP\n7,2,Item"),
            ("package_shop_data",
                "Id,PriceType,PriceTypeId,PriceAmount,PackagePurchaseCount,PackagePurchaseLimitType,AppearCondition,AppearConditionValue,IsAdminActive,"
                + $"ProductListId,ChargePriceAmount1,ChargePriceAmount2,ChargePriceAmount3\n1,{columns},10,0,30"));

        // Without findings the text is empty and lacks even the id line. Otherwise a|b becomes the
        // id line, a and b on lines of their own, then a blank line.
        string expected = findings == "" ? "" : $"ID : 1\n{findings.Replace('|', '\n')}\n\n";
        Assert.Equal(expected, SmallWorld.Check(service, "package_shop_data"));
    }
}
