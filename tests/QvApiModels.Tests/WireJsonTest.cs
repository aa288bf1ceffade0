using System.Text.Json;
using QvApiModels.Auth;
using QvApiModels.ChallengeTower;
using QvApiModels.Chat;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.Expedition;
using QvApiModels.InGameVerifier;
using QvApiModels.Inventory.Private;
using QvApiModels.Json;
using QvApiModels.League.TopHonor;
using QvApiModels.Logs.Mq.Guild;
using QvApiModels.Member;
using QvApiModels.Notice;
using QvApiModels.Notification;
using QvApiModels.Postbox.Private;
using QvApiModels.Tavern;

namespace QvApiModels.Tests;

/// <summary>The JSON that client and server agree on.</summary>
public sealed class WireJsonTest
{
    [Theory]
    [InlineData(typeof(ModifyRequest), """{"ThumbnailMetaId":3}""", """{"Nickname":null,"ThumbnailMetaId":3}""")]
    [InlineData(typeof(ModifyRequest), """{"nickNAME":"등불","Unknown":[1]}""", """{"Nickname":"등불","ThumbnailMetaId":null}""")]
    [InlineData(typeof(ChatProfilesRequest), """{"UserIds":[]}""", """{"UserIds":[]}""")]
    [InlineData(typeof(RewardExp), """{"CurrentLevel":2}""", """{"PrevLevel":0,"CurrentLevel":2,""")]                   // fields count too
    [InlineData(typeof(RewardItem), """{"Type":"currency"}""", """{"Type":3,""")]
    [InlineData(typeof(RewardItem), """{"Type":"3"}""", """{"Type":3,""")]
    [InlineData(typeof(RewardItem), """{"Type":99}""", """{"Type":99,""")]                                              // from a newer server
    [InlineData(typeof(Ban), """{"ReasonType":"abusing"}""", "\"ReasonType\":5,\"StartDt\":null")]
    [InlineData(typeof(Banner), """{"BannerType":3,"Launguage":"ja"}""", "\"BannerType\":\"Sns\"")]
    [InlineData(typeof(TypeNotice), """{"Type":"System","Language":3}""", "\"Type\":1,\"TitleText\":null,\"TitleImageUrl\":null,\"Contents\":null,\"Order\":0,\"Language\":\"JA\"")]
    [InlineData(typeof(Responses.ChatMessage), """{"ChannelId":"x","m":"hi"}""", """{"cid":null,"mid":null,"uid":0,"mt":0,"m":"hi","dt":0}""")]
    [InlineData(typeof(Responses.ListTabResponse), """{"Tab":{"2":[],"all":[]}}""", """{"Tab":{"PERSONAL":[],"ALL":[]}}""")]
    [InlineData(typeof(Guild.Raid.RaidResponse), """{"RecentHistories":{"17":[]}}""", "\"RecentHistories\":{\"17\":[]}")]
    [InlineData(typeof(Advent.AdventShop), """{"Count":[{"key":4,"value":2}]}""", """[{"Key":4,"Value":2}]""")]
    [InlineData(typeof(ExpeditionDiary), """{"BonusPointRate":1,"BonusPointApplyRate":0.25}""", "\"BonusPointRate\":1.0,\"BonusPointApplyRate\":0.25,")]
    [InlineData(typeof(RankResponse), """{"MyPercentileRank":0.1}""", "\"MyPercentileRank\":0.1}")]                     // not the double's digits
    [InlineData(typeof(Stage), """{"MaxScore":4294967295}""", "\"MaxScore\":4294967295")]
    [InlineData(typeof(PostboxItem), """{"ExpiresAt":"2026-03-01T10:00:00.1200Z"}""", "\"2026-03-01T10:00:00.12Z\",\"CreatedAt\":\"0001-01-01T00:00:00\"")]
    [InlineData(typeof(GachaScheduleData), """{"StartDate":"2026-03-01T10:00:00+09:00"}""", "\"2026-03-01T10:00:00+09:00\"")]
    [InlineData(typeof(GlobalPostboxItem), """{"ExpireTimeSpan":"2.03:04:05"}""", "\"2.03:04:05\"")]
    [InlineData(typeof(InventoryAccess), """{"CurrentInterval":0,"ChargeAt":null}""", "\"CurrentCapacity\":0,\"CurrentInterval\":0}")]
    [InlineData(typeof(InGameVerificationLog), """{"PlayTurn":9,"Steps":[{"CommandType":1},{"CommandType":4},{"CommandType":3}]}""", "\"PlayTurn\":2")]
    [InlineData(typeof(GuildRaidClearRequest), """{"TypeCode":99}""", "\"TypeCode\":11")]
    [InlineData(typeof(BettingUpdateResponse), "{}", "\"VotePosition\":-1")]
    [InlineData(typeof(GetDefenceDeckResponse), """{"FateIds":null}""", """{"Decks":[],"FateIds":null}""")]
    [InlineData(typeof(QvResponse<long>), """{"resultcode":5,"Value":null}""", "\"Value\":0")]
    [InlineData(typeof(QvResponse<bool>), """{"value":true}""", "\"Value\":true")]
    public void What_is_read_is_written_in_the_wire_form(Type type, string read, string written) =>
        Assert.Contains(written, WireJson.ToText(JsonSerializer.Deserialize(read, type, WireJson.Options)));

    [Theory]
    [InlineData("""{"MetaId":"7"}""")]
    [InlineData("""{"MetaId":null}""")]
    [InlineData("""{"MetaId":2147483648}""")]
    [InlineData("""{"MetaId":1.5}""")]
    [InlineData("""{"Type":null}""")]
    [InlineData("""{"Type":"Gold"}""")]
    [InlineData("""{"Type":"Item,Ap"}""")]
    [InlineData("""{"Type":[3]}""")]
    [InlineData("""{"Type":99999999999}""")]
    [InlineData("""{"MetaId":1""")]
    [InlineData("")]
    public void What_does_not_fit_fails_the_whole_read(string json) => Assert.ThrowsAny<JsonException>(() => WireJson.Read<RewardItem>(json));

    [Fact]
    public void An_open_value_arrives_as_what_it_looks_like()
    {
        static object? Payload(string json) => WireJson.Read<SystemNotification>($$"""{"Payload":{{json}}}""")!.Payload;

        Assert.Equal(7L, Assert.IsType<long>(Payload("7")));
        Assert.Equal("BAN", Payload("\"BAN\""));
        Assert.Null(Payload("null"));
        Assert.Equal(12, WireJson.FromOpenValue<Maintenance>(Payload("""{"StartDt":12}"""))!.StartDt);
    }

    [Fact]
    public void A_file_may_begin_with_a_byte_order_mark() => Assert.Empty(WireJson.Read<BannerResponse>("\uFEFF{\"Banner\":[]}"u8)!.Banner!);

    /// <summary>Finds, for one, two members whose names differ only in case, which would throw at the first use of that record.</summary>
    [Fact]
    public void Every_record_comes_back_as_it_was_written()
    {
        Type[] records = [.. typeof(WireJson).Assembly.GetExportedTypes()
            .Where(type => !type.IsGenericType && !type.IsAssignableTo(typeof(Attribute)) && type.GetConstructor([]) != null)];
        Assert.All(EndpointTable.All.Select(row => row.BodyType).Where(type => type != typeof(Nothing)), body => Assert.Contains(body, records));
        Assert.All(records, type =>
        {
            object record = Activator.CreateInstance(type)!;
            string json = WireJson.ToText(record);
            Assert.Equal(json, WireJson.ToText(JsonSerializer.Deserialize(json, type, WireJson.Options)));
            Assert.NotEmpty(record.ToString()!);
        });
    }
}
