using System.Net;
using Game.Platform.Bridge;
using Game.Platform.Sponsors;

namespace Game.Tests.Platform;

public sealed class SponsorTests
{
    private const string Luna = """{"sc":1,"resultCode":1,"data":{"payCode":"LUNA","channelName":"Moonlight"}}""";

    [Fact]
    public async Task The_player_supports_a_creator_until_they_cancel()
    {
        var line = new Line(HttpStatusCode.OK, Luna);
        var sponsors = Make(line);
        Assert.Equal("Moonlight", (await sponsors.GetSponsor("12345"))?.ChannelName);
        Assert.Equal(("POST https://live.test/api/v2/sponsor/get", """{"sponsorUid":"12345"}""", "key"), line.Heard);
        await sponsors.CreatePayment("r", "2027-01-02 13:00:00", "12345", sponsors.CreatorPayCode, 1100, "Ada", "LIVE");
        Assert.Equal(
            ("POST https://live.test/api/v2/payment/create", """{"receipt":"r","receiptDate":"2027-01-02 13:00:00","sponsorUid":"12345","payCode":"LUNA","amount":1100,"sponsorNickname":"Ada","gameServer":"LIVE"}""", "key"),
            line.Heard);
        line.Answer = """{"sc":1,"resultCode":1,"data":[{"payCode":"LUNA","sponsorCount":7,"creatorGameId":5000000000}]}""";
        Assert.Equal([("LUNA", 7, 5_000_000_000)], (await sponsors.ListCreator(-1)).Select(static creator => (creator.PayCode, creator.SponsorCount, creator.CreatorGameId)));
        Assert.Equal(("POST https://live.test/api/v2/creator/list", """{"active":-1}""", "key"), line.Heard);
        line.Answer = """{"sc":1,"resultCode":-400}""";
        await Assert.ThrowsAsync<CPSApiException>(() => sponsors.CancelSponsor("12345"));
        Assert.Equal("LUNA", sponsors.SupportingCreatorInfo?.PayCode);
        line.Answer = """{"sc":1,"resultCode":1,"data":{}}""";
        await sponsors.CancelSponsor("12345");
        Assert.Null(sponsors.SupportingCreatorInfo);
        Assert.False(sponsors.ShouldSendPaymentToCPS);
    }

    [Theory]
    [InlineData(200, """{"sc":0,"resultCode":1}""", 1000)]
    [InlineData(500, """{"sc":1,"resultCode":-400}""", -400)] // the service's own word counts more than the status
    [InlineData(400, "no json", 1)]
    [InlineData(404, Luna, 1002)]
    [InlineData(200, "", 1004)]
    [InlineData(0, "", 1001)]
    public async Task A_failure_says_what_it_was(int status, string answer, int type)
    {
        var fault = await Assert.ThrowsAnyAsync<CPSNetworkException>(() => Make(new Line((HttpStatusCode)status, answer)).GetSponsor("1"));
        Assert.Equal(type, fault.Type);
        if (fault is CPSApiException) Assert.Equal("-400 SponsorIsNull", fault.Message);
        else Assert.EndsWith($"ResponseCode : {status}, ErrorText : {fault.Message}, DownloadHandlerText : {answer}", fault.ToLogString(), StringComparison.Ordinal);
    }

    [Fact]
    public void Without_an_address_there_is_no_service() => Assert.False(new WithCPS(new ZorlaPlusSettings.Sponsorship(), static () => true, new HttpClient()).IsCPSAvailable);

    private static WithCPS Make(Line line) => new(new ZorlaPlusSettings.Sponsorship { LiveHost = "live.test", GameKey = "key" }, static () => true, new HttpClient(line));

    /// <summary>Answers everything in the same way, or with status 0 is cut.</summary>
    private sealed class Line(HttpStatusCode status, string answer) : HttpMessageHandler
    {
        public string Answer { get; set; } = answer;

        public (string Request, string Body, string Key) Heard { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            if (status == 0) throw new HttpRequestException("The line is cut.");
            Heard = ($"{request.Method} {request.RequestUri}", await request.Content!.ReadAsStringAsync(cancellationToken), request.Headers.GetValues("game_key").Single());
            return new HttpResponseMessage(status) { Content = new StringContent(Answer) };
        }
    }
}
