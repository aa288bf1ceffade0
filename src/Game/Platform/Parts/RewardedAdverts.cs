using System.Collections;
using System.Globalization;
using Game.Platform.Bridge;
using Game.Platform.StandIn;
using QvEngine;
using QvEngine.Routines;

namespace Game.Platform.Parts;

/// <summary>
/// Rewarded adverts: the player asks for one, it is loaded, the server prepares the reward, then it is shown. The operations that begin with
/// ThreadSafe may be called from any thread; all else happens in a frame.
/// </summary>
internal sealed class RewardedAdverts : Component
{
    private const int AdIsLoaded = -1;
    private const int AdIsMissing = 4;
    private const float RewardDelay = 0.1f;

    private PlatformService _platform = null!;
    private RewardedAd? _rewardedAd;
    private string _unitId = "";
    private string _serverSideUserId = "";
    private string _serverSideCustomData = "";
    private Routine? _coRequestAndShowRewardedAd;
    private bool _runningRewardedAd;
    private bool _requestingLoadRewardedAd;

    /// <summary>A load has ended: -1 with "success", or the code and the words of the failure. The flag tells whether the player waits for it.</summary>
    public event Action<int, string, bool>? Action_AdLoaded;
    public event Action? Action_AdOpening;
    public event Action? Action_AdClosed;
    public event Action? Action_AdRewarded;

    protected override void OnCreated() => _platform = Get<PlatformService>()!;

    public void ThreadSafe_InitializeAdMob() => MainThread.Run(static () => Log.Info("InitializeAdMob"));

    /// <summary>Testers get the advert network's own test adverts.</summary>
    public void InitializeAdMobUnitId() =>
        _unitId = _platform.Host is { IsDevServer: true, IsReviewServer: false } ? ZorlaPlusSettings.Adverts.Sample : ZorlaPlusSettings.Adverts.Product;

    /// <summary>By these the advert network tells the server who has earned a reward. An advert that waits already may have been loaded for the player before.</summary>
    public void SetAdMobServerSideVerificationData(string userId, string memberId)
    {
        (_serverSideUserId, _serverSideCustomData) = (userId, memberId);
        _rewardedAd?.SetVerification(userId, memberId);
    }

    /// <summary>The player wants to see an advert.</summary>
    public void ThreadSafe_RequestAndShowAd() => MainThread.Run(RequestAndShowAd);

    public void ThreadSafe_RequestAndLoadRewardedAd(bool requestToServer) => MainThread.Run(() => RequestAndLoadRewardedAd(requestToServer));

    /// <summary>The server is ready for the advert.</summary>
    public void ThreadSafe_ShowAd() => MainThread.Run(ShowAd);

    private void RequestAndShowAd()
    {
        if (!_platform.Host.HasAdverts) Action_AdLoaded?.Invoke(AdIsMissing, "Adverts are switched off", true);
        else if (_rewardedAd is { CanShow: true }) Action_AdLoaded?.Invoke(AdIsLoaded, "success", true);
        else RequestAndLoadRewardedAd(true);
    }

    private void RequestAndLoadRewardedAd(bool requestToServer)
    {
        if (!_platform.Host.HasAdverts || _requestingLoadRewardedAd) return;
        _requestingLoadRewardedAd = true;
        Log.Info("Requesting Rewarded ad.");
        ClearRewardAd();
        RewardedAd.Load(_unitId, ad => MainThread.Run(() => OnRewardedAdLoaded(ad, requestToServer)));
    }

    private void OnRewardedAdLoaded(RewardedAd ad, bool requestToServer)
    {
        ad.SetVerification(_serverSideUserId, _serverSideCustomData);
        Log.Info("Rewarded ad loaded.");
        ad.Opened += OnRewardedAdOpening;
        ad.Closed += OnRewardedAdClosed;
        _rewardedAd = ad;
        _requestingLoadRewardedAd = false;
        Action_AdLoaded?.Invoke(AdIsLoaded, "success", requestToServer);
    }

    private void ShowAd()
    {
        if (_runningRewardedAd) return;
        _runningRewardedAd = true;
        StopRoutine(_coRequestAndShowRewardedAd);
        _coRequestAndShowRewardedAd = StartRoutine(Co_RequestAndShowRewardedAd());
    }

    private IEnumerator Co_RequestAndShowRewardedAd()
    {
        // A load that was dropped meanwhile would be waited for in vain.
        while (_requestingLoadRewardedAd) yield return null;
        if (_rewardedAd is { CanShow: true } ad && _platform.Host.HasAdverts)
        {
            ad.Show(OnRewardedAdEarnedReward);
            yield break;
        }

        Log.Warning("Rewarded ad failed to show with error: there is none.");
        OnRewardedAdClosed();
    }

    private void OnRewardedAdOpening()
    {
        Log.Info("Rewarded ad opening.");
        Action_AdOpening?.Invoke();
    }

    private void OnRewardedAdClosed()
    {
        Log.Info("Rewarded ad closed.");
        _runningRewardedAd = false;
        Action_AdClosed?.Invoke();
    }

    private void OnRewardedAdEarnedReward(double amount)
    {
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"Rewarded ad granted a reward: {amount}"));
        ClearRewardAd();
        StartRoutine(Co_InvokeRewarded());
    }

    private IEnumerator Co_InvokeRewarded()
    {
        yield return Wait.RealSeconds(RewardDelay);
        Action_AdRewarded?.Invoke();
    }

    private void ClearRewardAd() => _rewardedAd = null;
}
