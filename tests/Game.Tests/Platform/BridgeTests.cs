using Game.Platform.Bridge;
using QvEngine;
using QvEngine.Drawing;
using Permission = Game.Platform.Bridge.Constants.Android.Permission;

namespace Game.Tests.Platform;

public sealed class BridgeTests : IDisposable
{
    private readonly RecordingFacade _facade = new();
    private readonly List<string> _heard = [];
    private readonly List<string> _log = [];
    private readonly ZLPlugController _bridge;

    public BridgeTests()
    {
        FrameLoop.Reset();
        ZLPlugController.Facade = _facade;
        _bridge = ZLPlugController.Instance;
        _facade.Calls.Clear();
        Log.Written += Note;
    }

    private ZLEventHandler Listener => new(param => _heard.Add($"success {param}"), param => _heard.Add($"fail {param}"));

    public void Dispose()
    {
        Log.Written -= Note;
        ZLPlugController.Facade = null;
        FrameLoop.Reset();
    }

    [Fact]
    public void An_answer_reaches_its_caller_once()
    {
        _bridge.GetPushGroup(Listener);
        _bridge.OnEvent($"{_facade.LastId}|onPushGroupFail|a|b");
        _bridge.OnEvent($"{_facade.LastId}|onPushGroupFail|a|b");
        Assert.Equal(["fail a|b"], _heard);
        Assert.Contains("Unregistered callback handler: onPushGroupFail", _log);
    }

    [Fact]
    public void A_listener_that_fails_is_not_called_again()
    {
        int calls = 0;
        string id = ZLPlugController.RegisterCallback(new ZLEventHandler(_ => throw new InvalidOperationException($"{++calls}"), _ => { }));
        Assert.Throws<InvalidOperationException>(() => _bridge.OnEvent($"{id}|onLink|"));
        _bridge.OnEvent($"{id}|onLink|");
        Assert.Equal(1, calls);
    }

    [Fact]
    public void What_belongs_to_no_call_reaches_slots_and_events()
    {
        _bridge.OnViewClose += _heard.Add;
        _bridge.OnRetryPurchase += _heard.Add;
        _bridge.OnEvent("main|onViewClose|closed");
        _bridge.OnEvent("main|onPurchase|retried");
        _bridge.Purchase("p", Listener);
        _bridge.OnEvent("main|onPurchase|bought");
        _bridge.OnEvent("main|onPurchaseFail|refused");
        _bridge.OnEvent("somebody|onViewClose|lost");
        Assert.Equal(["closed", "retried", "success bought", "fail refused"], _heard);
        Assert.Equal(2, _log.Count(static line => line.Contains("Unregistered callback handler: onViewClose", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_long_answer_is_put_together_from_its_chunks()
    {
        string id = ZLPlugController.RegisterCallback(Listener);
        _bridge.OnEvent2($"{id}|onLink|2|2|c|d");
        _bridge.OnEvent2($"{id}|onLink|2|2|again");
        _bridge.OnEvent2($"{id}|onLink|1|2|ab");
        Assert.Equal(["success abc|d"], _heard);
        Assert.Single(_log, static line => line.Contains("parse error", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("no bars")]
    [InlineData("one|bar")]
    public void What_is_no_answer_is_a_line_in_the_log(string message)
    {
        _bridge.OnEvent(message);
        _bridge.OnEvent2(message);
        Assert.Equal(2, _log.Count(static line => line.Contains("parse error", StringComparison.Ordinal)));
    }

    [Fact]
    public void Calls_have_the_arguments_that_the_platform_expects()
    {
        _bridge.OpenTermsAndPolicy("", "");
        _bridge.OpenTermsAndPolicy("KR", "");
        _bridge.OpenTermsAndPolicy("KR", "refund");
        _bridge.CheckPublisherPolicy("", Listener);
        _bridge.CheckPublisherPolicy(null, Listener);
        _bridge.SetPushGroup("group", "locale", Listener);
        _bridge.GetPriceLocalization(["a", "b"], Listener);
        _bridge.GetPriceLocalizationCache(["a"], "", Listener);
        _bridge.GrantPermissions([Permission.CAMERA, Permission.POST_NOTIFICATIONS], Listener);
        _bridge.EventTracking("event", new() { ["time"] = "1" });
        Assert.Equal(
        [
            "openTermsAndPolicy()", "openTermsAndPolicy(KR)", "openTermsAndPolicy(KR, refund)", "checkPublisherPolicy(id, )", "checkPublisherPolicy(id)",
            "setPushGroup(id, locale, group)", "getPriceLocalization([a b])", "getPriceLocalizationCache([a], , id)",
            "grantPermissions(id, android.permission.CAMERA:android.permission.POST_NOTIFICATIONS)", "eventTracking(event, {time})",
        ], _facade.Calls);
    }

    [Fact]
    public void Receipts_and_tokens_stay_out_of_the_log()
    {
        _bridge.FinishPurchase("secret", "1", null);
        _bridge.FinishPurchaseWithToken("secret", "1", null);
        _bridge.Request("/", """{"access_token": "secret"}""", "GET", true, "", Listener);
        _bridge.OnEvent2("main|onLogin|1|2|access_token\":\"secret");
        Assert.DoesNotContain(_log, static line => line.Contains("secret", StringComparison.Ordinal));
    }

    [Fact]
    public void Parameters_come_in_their_own_order_and_forms()
    {
        Assert.Equal("device_cd=IPHONE locale=KR", Write(new ParamBuilder().Build()));
        Assert.Equal("device_cd=IPHONE locale=KR allow=True app_friend_only=1 new_friend=Y", Write(new ParamBuilder().NewFriend(true).AppFriendOnly(true).Allow(true).Build()));
        Assert.Equal("score=-5 provider=", Write(new ZLParams { Provider = "", AppKey = "", Score = -5 }.ToDictionary()));
        Assert.Equal("""{"response_code":200,"result_msg":"HTTP_STATUS_FAIL"}""", Constants.RESPONSE_HTTP_FAIL);
        Assert.Equal(
            """{"app_id":1,"app_key":"k","app_secret":"s","target_server":0,"log_level":0,"external_platform_code":0,"android_target_market":0,"android_screen_orientation":0,"android_csboard_orientation":0}""",
            new PropertyBuilder(1, "k", "s").WsaAppVersion("1").ToJSON());
    }

    [Fact]
    public void A_picture_for_the_platform_is_never_longer_than_it_takes()
    {
        byte[] dot = Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==");
        using var scaled = ZLPlugController.ScaleTexture(Texture.FromBytes("dot", dot)!, 500, 40);
        Assert.Equal((300, 40), (scaled.Width, scaled.Height));
    }

    [Fact]
    public void Arranged_json_has_a_line_for_each_member() =>
        Assert.Equal("{\n   \"a\":1,\n   \"b\":[\n      2\n   ]\n}", ZLUtils.ArrangeJSON("""{"a":1,"b":[2]}"""));

    private static string Write(Dictionary<string, string> map) => string.Join(' ', map.Select(static pair => $"{pair.Key}={pair.Value}"));

    private void Note(LogLevel level, string line) => _log.Add(line);
}
