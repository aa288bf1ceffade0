using QvApiModels.Advent.ClientLog;
using QvApiModels.Common;
using QvApiModels.Guild.ClientLog;
using QvApiModels.Inventory.Private;
using QvApiModels.LogMq.Common.ClientLog;
using QvApiModels.Logs.ClientLog;
using QvApiModels.Store;

namespace QvApiModels.Tests;

/// <summary>How records appear in logs and in the columns of the battle log.</summary>
public sealed class LogTextTest
{
    [Fact]
    public void Records_show_themselves_as_pairs()
    {
        TransactionItem gold = TransactionItem.Create(TransactionItemType.Currency, 1, 50);
        Assert.Equal("Name: , HeroIds: 4, 0, HelperId: 2", new SkyIsland.Deck { HeroIds = [4, 0], HelperId = 2 }.ToString());
        Assert.Equal("UserId:7 SlotIds:", new Hero.Private.GuildDuelRequest { UserId = 7 }.ToString());
        Assert.Equal(
            "TransactionId: , Reason: Undefined, Consumes: Type: Currency, Id: 1, Count: 50, ",
            new TransactionRequest { Consumes = [gold] }.ToString());
    }

    [Fact]
    public void A_purchase_does_not_show_its_receipt() => Assert.DoesNotContain("proof", new CashPackagePurchaseRequest { Receipt = "proof" }.ToString());

    [Theory]
    [InlineData(typeof(InitHero), 6)]
    [InlineData(typeof(UpdateCommon), 9)]
    [InlineData(typeof(UpdateHero), 21)]
    [InlineData(typeof(UpdateHelper), 6)]
    [InlineData(typeof(UpdateField), 3)]
    [InlineData(typeof(LogGuildRaid), 10)]
    [InlineData(typeof(LogAdventRaid), 9)]
    [InlineData(typeof(LogInit), (5 * 6) + 2)]
    [InlineData(typeof(LogUpdate), (5 * 21) + 1)]       // ends with a comma
    [InlineData(typeof(LogEnemy), (5 * 21) + 1)]
    public void Names_values_and_blanks_have_the_same_columns(Type type, int columns)
    {
        var row = (LogCsv)Activator.CreateInstance(type)!;
        Assert.All([row.ToKey(0), row.ToValue(), row.ToNull()], text => Assert.Equal(columns, text.Split(',').Length));
    }

    [Fact]
    public void A_short_team_is_filled_up()
    {
        var start = new LogInit { Heroes = [new() { SlotId = 9, Level = 3, SkillLevels = [2, 1] }], Fates = [5, 6], HelperId = 8 };
        Assert.StartsWith("9, 0, 3, 0, 2/ 1, 0/ 0/ 0,0, 0, 0, 0, 0/ 0/ 0,", start.ToValue());
        Assert.EndsWith(",5/6, 8", start.ToValue());
        Assert.EndsWith("Hero_5_SkillLevels, Hero_5_EquipLevels,Fates, HelperId", start.ToKey(0));
        Assert.Contains("Turn_Hero_1_AbuseDodgeCount,Enemy_2_MetaId,", new LogEnemy { Heroes = [new()] }.ToKey(0));
    }
}
