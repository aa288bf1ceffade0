using System.Diagnostics;
using System.Net;
using Game.Features.Sponsors;
using Game.Platform.Bridge;
using Game.Platform.Sponsors;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Input;

namespace Game.Tests.Ui;

/// <summary>What a player sees where the service is switched on.</summary>
public sealed class SponsorPopupTest : InterfaceTest
{
    [Fact]
    public void A_creator_is_supported_by_their_code_until_the_player_stops()
    {
        var content = ContentBase.OfScene<CPSContent>();
        content.WithCPS = new WithCPS(new ZorlaPlusSettings.Sponsorship { LiveHost = "live.test", GameKey = "key" }, static () => true, new HttpClient(new Service()));
        _ = content.OnStartContentAsync();
        Support("NOBODY");
        Until(static () => Popups.IsOpenPopup(PopupId.CommonMessageConfirm));
        Popups.GetTopPopup()!.Close();
        Assert.Null(content.MyCreatorInfo);

        Support("LUNA");
        Until(static () => ScreenSearch.Find("_btnSupportCancel", out _) != null);
        Assert.Equal("Moonlight", content.MyCreatorInfo?.ChannelName);
        TapSoon("_btnSupportCancel");
        TapSoon("_btnConfirm");
        Until(() => content.MyCreatorInfo == null);

        // Who does not know the code finds them by a part of their name.
        content.OnSearchTextChanged("light");
        Assert.False(Assert.Single(content.ViewData).IsSupporting);
        TapSoon("Moonlight");
        TapSoon("_btnConfirm");
        Until(() => content.MyCreatorInfo != null);
        Assert.True(Assert.Single(content.ViewData).IsSupporting);
        Assert.Empty(Errors);
    }

    private static void Support(string code)
    {
        TapSoon("_inputSearch");
        InputFeed.KeyDown(Key.Control);
        Press(Key.A);
        InputFeed.KeyUp(Key.Control);
        InputFeed.Text(code);
        TapSoon("_btnSupport");
        TapSoon("_btnConfirm");
    }

    private static void TapSoon(string what)
    {
        Until(() => ScreenSearch.Find(what, out _) != null);
        Step(30);
        Tap(what);
    }

    /// <summary>Some steps go on beside the frames.</summary>
    private static void Until(Func<bool> condition)
    {
        var patience = Stopwatch.StartNew();
        while (!condition())
        {
            Assert.True(patience.Elapsed < Patience.Long, "Nothing came.");
            Step(1);
            Thread.Yield();
        }
    }

    /// <summary>Knows one creator by their code, and another by name.</summary>
    private sealed class Service : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            string question = await request.Content!.ReadAsStringAsync(cancellationToken);
            string answer = question.Contains("active", StringComparison.Ordinal)
                    ? """{"sc":1,"resultCode":1,"data":[{"payCode":"LUNA","channelName":"Moonlight"},{"payCode":"FEET","channelName":"Two Left Feet"}]}"""
                : question.Contains("NOBODY", StringComparison.Ordinal) ? """{"sc":1,"resultCode":-100}"""
                : question.Contains("LUNA", StringComparison.Ordinal) ? """{"sc":1,"resultCode":1,"data":{"payCode":"LUNA","channelName":"Moonlight"}}"""
                : """{"sc":1,"resultCode":1,"data":{}}""";
            return new HttpResponseMessage(HttpStatusCode.OK) { Content = new StringContent(answer) };
        }
    }
}
