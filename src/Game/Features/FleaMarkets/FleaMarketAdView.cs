using Game.Data;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Features.FleaMarkets;

/// <summary>The clip that hangs on the commission board: whether there is one now, or when the next one comes.</summary>
public sealed class FleaMarketAdView : ContentViewBase
{
    [Bind] private GameObject _goImage;
    [Bind] private GameObject _goText;
    [Bind] private Countdown _time;

    private bool _isRefresh;

    public static bool HasAds => GameService.Instance.CDNConfig.AdMob;

    /// <summary>"59:05", "1:02:03", and more than a day goes on in hours.</summary>
    public static string Write(TimeSpan left) => left.TotalHours < 1
        ? $"{left.Minutes:D2}:{left.Seconds:D2}"
        : Countdown.PlainHours(left);

    public void ClickAd()
    {
        if (DataManager.AdSee.IsAdShow(AdSeeType.Board)) PopupManager.Instance.OpenPopup(PopupId.AdSee, isDimmedCloseable: false);
        else if (_isRefresh) UpdateView();
    }

    protected override void OnShown()
    {
        DataManager.AdSee.Action_AdRewardedCompleted += UpdateAdState;
        UpdateView();
    }

    protected override void OnHidden() => DataManager.AdSee.Action_AdRewardedCompleted -= UpdateAdState;

    /// <summary>Asks the server how many are left.</summary>
    private void UpdateView()
    {
        _isRefresh = false;
        _goImage.SetActive(false);
        _goText.SetActive(false);
        if (HasAds) GameService.Instance.NetworkHandler.InBackground(() => DataManager.AdSee.RequestAddSeeInfoAsync(UpdateAdState));
    }

    private void UpdateAdState()
    {
        if (IsGone || DataManager.AdSee.GetAddSee(AdSeeType.Board) is not { } clips) return;
        bool isUsedUp = clips.RemainCount < 1;
        long end = isUsedUp ? clips.NextTime : clips.CoolTime;
        _goImage.SetActive(end < 1);
        _goText.SetActive(end >= 1);
        _time.Begin(end * 1000, isUsedUp ? OnRefilled : OnRested, Write);
    }

    /// <summary>The next tap asks how many there are now.</summary>
    private void OnRefilled()
    {
        _isRefresh = true;
        _goText.SetActive(false);
        _goImage.SetActive(true);
    }

    private void OnRested()
    {
        DataManager.AdSee.SetCoolTime(AdSeeType.Board, 0);
        UpdateAdState();
    }
}
