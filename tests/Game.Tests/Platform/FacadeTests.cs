using QvEngine;
using Game.Platform.Bridge;
using QvMetaTable.Defines;
using static Game.Platform.PlatformService;

namespace Game.Tests.Platform;

public sealed class FacadeTests : PlatformRig
{
    private readonly RecordingFacade _facade;

    public FacadeTests()
        : this(new RecordingFacade())
    {
    }

    private FacadeTests(RecordingFacade facade)
        : base(facade) => _facade = facade;

    [Fact]
    public void After_a_restart_every_listener_is_there_once()
    {
        int heard = 0;
        Platform.InitializeZorlaPlus();
        Platform.CheckInspection(state => heard += state is { IsInspection: true, IsKillApp: false } ? 1 : 100);
        ZLPlugController.Instance.OnEvent("""main|onInspection|{"value":{"inspection":"Y","kill_app":"n"}}""");
        Assert.Equal(1, heard);
    }

    [Theory]
    [InlineData("API_ERR {0} {x", "7", "API_ERR 7 {x")]
    [InlineData("API_ERR", "20000", null)]
    [InlineData("", "7", null)]
    public void A_failure_is_shown_in_the_platforms_words(string message, string code, string? shown)
    {
        Platform.ProcessVeskError(new VeskFailCallback { response_code = 400, value = new VeskFailValue { result_code = code, result_msg = message } }, true);
        Assert.Equal(shown == null ? [] : [shown], Host.Shown);
        Assert.Contains("crashes exception", Written);
    }

    [Theory]
    [InlineData("4990000", "USD4.99")]
    [InlineData("1100000000", "USD1,100")]
    [InlineData("999999", "USD1.00")]
    [InlineData("free", "")]
    [InlineData(null, "")]
    public void A_price_shows_its_decimals_when_it_has_any(string? price, string expected)
    {
        string label = "?";
        _ = Platform.GetPrice("p", answer => label = answer);
        string prices = price == null ? "{}" : $$"""{"p":"{{price}}"}""";
        ZLPlugController.Instance.OnEvent($$$"""main|onPriceLocalization|{"value":{"price_currency_code":"USD","price":{{{prices}}}},"response_code":0}""");
        Pass();
        Assert.Equal(expected, label);
    }

    [Fact]
    public void Requests_for_prices_take_turns_whatever_comes_back()
    {
        // As in the game, what waits for a frame goes on in that frame.
        var usual = SynchronizationContext.Current;
        MainThread.Install();
        int answers = 0;
        _ = Platform.GetPriceLocalization(["a"], () => answers++);
        _ = Platform.GetPriceLocalization(["b"], () => answers++);
        Pass();
        Assert.DoesNotContain("getPriceLocalization([b])", _facade.Calls);
        ZLPlugController.Instance.OnEvent("main|onPriceLocalization|nonsense");
        Pass();
        Assert.Contains("getPriceLocalization([b])", _facade.Calls);
        ZLPlugController.Instance.OnEvent("main|onPriceLocalizationFail|{}");
        ZLPlugController.Instance.OnEvent("main|onPriceLocalizationCacheFail|{}");
        SynchronizationContext.SetSynchronizationContext(usual);
        Assert.Equal(2, answers);
    }

    [Fact]
    public void Only_what_the_server_has_granted_is_finished_by_itself()
    {
        ZLPlugController.Instance.OnEvent("""main|onRetryPurchase|{"value":[{"pay_id":"1","is_token_finish":true,"google_purchase_token":"t"},{"pay_id":"2","transaction_id":"r"}]}""");
        Assert.Equal(["finishPurchaseWithToken(t, 1)"], _facade.Calls.FindAll(static call => call.StartsWith("finish", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData(0, true, true, "cancelAlarm(5003)")]
    [InlineData(1000, false, true, "cancelAlarm(5003)")]
    [InlineData(1000, true, false, "cancelAlarm(5003)")]
    [InlineData(1000, true, true, """registerAlarm(5003, 1000, {"type":"game","title":"Push_Msg_Title","content":"Push_Msg_Expedition_Complete"})""")]
    public void An_alarm_is_set_only_when_it_is_wanted(long interval, bool news, bool expeditions, string call)
    {
        (_facade.Results["isAdvertiseTerm"], _facade.Results["isAdvertiseNightTerm"]) = (news, true);
        Platform.SetUserAllowedLocalPushType(AlarmId.ALARM_EXPEDITION_RETURN, expeditions);
        Platform.AddExpeditionReturnAlarm(2, interval);
        Assert.Equal(call, _facade.Calls[^1]);
    }

    [Fact]
    public void The_consent_of_this_start_is_sent_once()
    {
        Platform.SetAgree(true, true, false);
        Platform.SetAdvertisePolicyAfterPlatformLogin();
        Platform.SetAdvertisePolicyAfterPlatformLogin();
        Assert.True(Platform.IsAgreePolicy());
        Assert.Single(_facade.Calls, "setAdvertisePolicy(True, False, False)");
        Assert.Single(Host.Shown);
    }

    [Fact]
    public void Milestones_are_told_once_each()
    {
        foreach (int level in new[] { 4, 5, 25 }) Platform.AppEventLevelup(level);
        foreach (var (chapter, stage) in new[] { (1, 7), (2, 7), (3, 14), (7, 3) }) Platform.AppEventClearCampaign(chapter, stage);
        Platform.AppEventPurchase(1, 2, 9_000, 60_000, "4.99");
        Platform.AppEventLogin(8);
        Platform.AppEventLogin(14);
        var told = Written.Split('\n').Where(static line => line.Contains(" analytics ", StringComparison.Ordinal)).Select(static line => line.Split(' ')[3]);
        Assert.Equal(["af_AppStart", "af_lv05", "af_campaign_0207", "af_campaign_0703", "af_purchase", "af_purchase_50k", "af_login_14"], told);
    }

    [Fact]
    public void Trouble_with_tracking_stops_nobody()
    {
        _facade.Results.Clear();
        Platform.InitializeVeskEvent(0, 0);
        Platform.SendVeskEventIngame(GameMode.Campaign, TS_EventProcessType.begin);
        ZLPlugController.Facade = new FailingFacade();
        Platform.SendVeskEvent(TS1_EventType.ts1_shop, TS2_EventType.ts2_shop, TS_EventProcessType.begin, "a", "b");
    }

    [Theory]
    [InlineData(LocalizeType.JPN, "JP", "JA")]
    [InlineData((LocalizeType)9, "US", "EN")]
    public void Pages_follow_the_language(LocalizeType language, string nation, string code)
    {
        Host.Language = language;
        Platform.OpenTermsAndPolicy();
        Platform.OpenCustomerCenterV2();
        Assert.Equal([$"openTermsAndPolicy({nation})", $"openCustomerCenter({code}, b)"], _facade.Calls[^2..]);
    }

    [Fact]
    public void A_letter_to_the_support_keeps_blanks_and_ampersands()
    {
        Platform.SetCrashlyticsNickname("Tom & Ann");
        Platform.SendEMail();
        Assert.Contains("Tom%20%26%20Ann", Host.Shown[0]);
    }

    private sealed class FailingFacade : IZLFacade
    {
        public object? Call(string method, params object?[] arguments) => method == "initialize" ? null : throw new InvalidOperationException("broken");
    }
}
