namespace Game.Tests.Platform;

public sealed class AdvertTests : PlatformRig
{
    private readonly List<string> _happened = [];

    public AdvertTests()
    {
        Platform.Action_AdLoaded += (code, _, waits) => _happened.Add($"loaded {code} {waits}");
        Platform.Action_AdOpening += () => _happened.Add("opening");
        Platform.Action_AdClosed += () => _happened.Add("closed");
        Platform.Action_AdRewarded += () => _happened.Add("rewarded");
    }

    [Fact]
    public void A_reward_is_collected_once_and_only_on_purpose()
    {
        Watch("Platform_Advert_Collect");
        Assert.Equal(["loaded -1 True", "opening", "closed", "rewarded"], _happened);
        _happened.Clear();
        Watch("Platform_Advert_Leave");
        Assert.Equal(["loaded -1 True", "opening", "closed"], _happened);
    }

    [Fact]
    public void Whoever_asks_for_an_advert_is_answered_also_without_one()
    {
        Host.HasAdverts = false;
        Platform.ThreadSafe_RequestAndShowAd();
        Pass();
        Platform.ThreadSafe_ShowAd();
        Pass();
        Assert.Equal(["loaded 4 True", "closed"], _happened);
        Host.HasAdverts = true;
        _happened.Clear();
        Watch("Platform_Advert_Collect");
        Assert.Contains("rewarded", _happened);
    }

    [Fact]
    public void Whoever_watches_is_named_also_when_the_advert_was_loaded_for_somebody_else()
    {
        Platform.SetAdMobServerSideVerificationData("player A", "1");
        Platform.ThreadSafe_RequestAndLoadRewardedAd(false);
        Pass();
        Platform.SetAdMobServerSideVerificationData("player B", "2");
        Watch("Platform_Advert_Collect");
        Assert.Contains("player B", Written, StringComparison.Ordinal);
        Assert.DoesNotContain("player A", Written, StringComparison.Ordinal);
    }

    private void Watch(string key)
    {
        Platform.ThreadSafe_RequestAndShowAd();
        Pass();
        Platform.ThreadSafe_ShowAd();
        Pass();
        Tap(key);
        Pass(10);
    }
}
