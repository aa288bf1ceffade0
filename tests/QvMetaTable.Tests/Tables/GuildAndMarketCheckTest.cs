/*
 * Checks what is reported for broken rows of the guild, league, flea market and gacha tables. The
 * single theory passes each case to SmallWorld.AssertReported: a table name, the CSV for it and
 * the findings expected, with | between lines and || between rows. Ids that the CSV doesn't
 * define, such as currency 1, have to come from the rest of the small world, so a change there can
 * break cases here.
 */
namespace QvMetaTable.Tests.Tables;

/// <summary>
/// Rows missing from the expected findings count as well: a sound row 6 beside a broken row 7 shows
/// that the check doesn't simply report everything.
/// </summary>
public class GuildAndMarketCheckTest
{
    /// <summary>
    /// Some messages count list places from 0: UpgradeCurrencyId3 appears as UpgradeCurrencies 2
    /// and GiftRewardId2 as GiftRewards 1, whereas UnitId3 and CurrencyAmountForTen2 keep their
    /// column's number. The number after "invalid GachaType" is the row's GachaId, here 42. What a
    /// league needs depends on its type: Gold is reported for a missing promotion reward, Master
    /// for missing win and champion rewards. In guild_attendance_data reward 3 exists, but is
    /// refused because it would pay out experience.
    /// </summary>
    [Theory]
    [InlineData("guild_attendance_data", "Id,BlockCount,RewardId\n6,1,1\n7,0,9\n8,1,3",
        "ID : 7|보상이 존재하지 않습니다. 9|블록 카운트가 0 이하 입니다. 0||ID : 8|길드 출석 보상으로 경험치 지급시 문제가 발생합니다.")]
    [InlineData("guild_raid_boss_list_data", "Id,NextRaidBossId,StageBg\n1,9,#REF!",
        "ID : 1|GuildRaidBossData이 존재하지 않습니다. 9|'StageBg' 칼럼에 #REF! 문자열이 들어있습니다.")]
    [InlineData("guild_raid_boss_data", "Id,RaidBossId,EndLevel\n7,1,3\n8,9,3",
        "ID : 7|RewardGroupID : 1, Level : 2 의 rewardId 값이 0입니다.|RewardData가 존재하지 않습니다. rewardId 9"
        + "||ID : 8|GuildRaidBossListData이 존재하지 않습니다. RaidBossId 9")]
    [InlineData("league_war_data", "Id,LeagueType,SeasonRewardId\n7,Gold,1\n8,Master,9",
        "ID : 7|RewardData가 존재하지 않습니다. PromotionRewardId 0||ID : 8|RewardData가 존재하지 않습니다. SeasonRewardId 9"
        + "|RewardData가 존재하지 않습니다. WinRewardId 0|RewardData가 존재하지 않습니다. ChampionRewardId 0")]
    [InlineData("league_war_bot_data", "Id,UnitId1,UnitId2,UnitId3,UnitId4,UnitId5\n7,1,1,0,1,1", "ID : 7|UnitData가 존재하지 않습니다. UnitId3:0")]
    [InlineData("user_title_data", "Id,ItemId\n6,1\n7,9", "ID : 7|ItemData 가 존재하지 않습니다. ItemId:9")]
    [InlineData("flea_market_stall_data", "Id,BuyUnlockConditionType,BuyUnlockConditionValue,BuyCurrencyId,VisitCustomerId1,VisitCustomerId2\n7,StageReach,9,9,1,",
        "ID : 7|CampaignData BuyUnlockConditionValue가 존재하지 않습니다.|CurrencyData BuyCurrencyId가 존재하지 않습니다."
        + "|FleaMarketCustomerData VisitCustomers 1 가 존재하지 않습니다.|FleaMarketCustomerData VisitCustomers 2 가 존재하지 않습니다.")]
    [InlineData("flea_market_stall_lv_data", "Id,StallLvGroupNum,UpgradeCurrencyId1,UpgradeCurrencyId2,UpgradeCurrencyId3\n7,9,1,1,9",
        "ID : 7|CurrencyData UpgradeCurrencies 2 가 존재하지 않습니다.|FleaMarketStallData StallLvGroupNum 가 존재하지 않습니다.")]
    [InlineData("flea_market_customer_data", "Id,CustomerType,GiftRewardId1,GiftRewardId2\n6,PublicVip,1,\n7,HeroCommon,1,9",
        "ID : 7|HeroData ReferenceHeroId가 존재하지 않습니다.|RewardData GiftRewards 1 가 존재하지 않습니다.")]
    [InlineData("flea_market_commission_data", "Id,CustomerId,QuestId\n7,9,9",
        "ID : 7|FleaMarketCustomerData CustomerId가 존재하지 않습니다.|QuestData QuestId가 존재하지 않습니다.")]
    [InlineData("hero_gacha_group_data", "Id,GachaNum,Rate\n7,9,0", "ID : 7|HeroGachaData가 존재하지 않습니다. GachaNum:9|Rate값이 비 정상적입니다. 0")]
    [InlineData("hero_gacha_data", "Id,CharTableId\n6,1\n7,9", "ID : 7|UnitData가 존재하지 않습니다. CharTableId 9")]
    [InlineData("helper_gacha_type_data",
        "Id,GachaGroupId,CurrencyId1,CurrencyAmountForOne1,CurrencyAmountForTen1,CurrencyId2,CurrencyAmountForOne2,CurrencyAmountForTen2\n6,1,1,1,1,1,1,1\n7,9,1,0,1,9,1,0",
        "ID : 7|HelperGachaGroupData가 존재하지 않습니다. 9|CurrencyAmountForOne1이 잘못된 값입니다. 0|CurrencyData가 존재하지 않습니다. 9"
        + "|CurrencyAmountForTen2이 잘못된 값입니다. 0")]
    [InlineData("helper_gacha_custom_data", "Id,CustomGroupId,HelperId\n7,9,9",
        "ID : 7|HelperGachaGroupData가 존재하지 않습니다. CustomGroupId 9|HelperData가 존재하지 않습니다. 9")]
    [InlineData("helper_gacha_group_data", "Id,CustomGroupId,GachaNum\n7,9,9",
        "ID : 7|HelperGachaCustomData에 CustomGroupId가 존재하지 않습니다. 9|Rate값이 0 이하입니다.|HelperGachaData가 존재하지 않습니다. GachaNum 9")]
    [InlineData("helper_gacha_data", "Id,GachaType,GachaId,Rate\n6,Item,1,1\n7,CustomHelper,5,1\n8,Undefined,42,0\n9,Currency,9,1",
        "ID : 7|CustomHelper 는 GachaId가 0이어야 합니다.||ID : 8|invalid GachaType 42|invalid Rate value 0||ID : 9|CurrencyData doesn't exist 9")]
    [InlineData("legend_gacha_data", "Id,GachaType,GachaId,Rate\n6,Hero,1,1\n7,Hero,9,1\n8,UserExp,42,1",
        "ID : 7|UnitData doesn't exist 9||ID : 8|invalid GachaType 42")]
    public Task A_broken_row_is_reported(string table, string csv, string findings) => SmallWorld.AssertReported(table, csv, findings);
}
