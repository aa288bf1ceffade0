using Game.Requests;
using Game.Services;
using Game.Services.Sounds;
using Game.Services.Texts;
using QvEngine;

namespace Game.Data;

/// <content>
/// From the player's wish to the reward: the platform loads an advert, the server prepares the reward, the advert is shown, and the server
/// gives what was earned.
/// </content>
public sealed partial class AdSeeDataManager
{
    /// <summary>The platform reports the reward a moment after the advert has closed. When none comes in this time, there is none.</summary>
    private const double RewardPatience = 1;

    private double _rewardMayComeUntil;
    private bool _isClaiming;
    private bool _isAdRequesting;
    private bool _isAdOpen;
    private string _transactionId = "";

    public event Action? Action_AdRewardedCompleted;
    public event Action? Action_AdRewardedOpening;
    public event Action? Action_AdRewardedClosed;

    private bool IsRewarding => _isClaiming || Time.UnscaledNow < _rewardMayComeUntil;

    public void Initialize()
    {
        Device.Action_AdLoaded += UpdateAdLoaded;
        Device.Action_AdOpening += UpdateAdOpening;
        Device.Action_AdClosed += UpdateAdClosed;
        Device.Action_AdRewarded += UpdateAdRewarded;
    }

    /// <summary>Adverts are none of its business any more.</summary>
    public void Clear()
    {
        Device.Action_AdLoaded -= UpdateAdLoaded;
        Device.Action_AdOpening -= UpdateAdOpening;
        Device.Action_AdClosed -= UpdateAdClosed;
        Device.Action_AdRewarded -= UpdateAdRewarded;
    }

    /// <summary>The player wants to watch one.</summary>
    public void ShowAd()
    {
        _isAdRequesting = true;
        Action_AdRewardedOpening?.Invoke();
        Device.ThreadSafe_RequestAndShowAd();
    }

    private void UpdateAdLoaded(int errorCode, string errorMessage, bool requestToServer)
    {
        var board = GetBoard();
        (board.ErrorCode, board.ErrorMessage) = ((AdSeeErrorCode)errorCode, errorMessage);

        // The player may have asked while the next advert was being loaded ahead: then this is the one that is waited for.
        if (!requestToServer && !_isAdRequesting) return;
        if (board.ErrorCode == AdSeeErrorCode.Success)
        {
            _transactionId = NetworkHandler.TransactionId;
            Network.Inventory.PrepareAsync(Util.GetCurrentTimeStamp(), _transactionId, _ => Device.ThreadSafe_ShowAd(), () => _isAdRequesting = false);
            return;
        }

        _isAdRequesting = false;
        ShowErrorCode(board.ErrorCode, errorMessage);
    }

    private void UpdateAdOpening()
    {
        if (!_isAdOpen) SoundManager.PauseSounds();
        _isAdOpen = true;
    }

    private void UpdateAdClosed()
    {
        _isAdRequesting = false;
        _rewardMayComeUntil = Time.UnscaledNow + RewardPatience;
        Action_AdRewardedClosed?.Invoke();

        // An advert that could not be shown closes without having opened.
        if (_isAdOpen) SoundManager.ResumeSounds();
        _isAdOpen = false;
    }

    private void UpdateAdRewarded()
    {
        GetBoard().ErrorCode = AdSeeErrorCode.ClearRequest;
        _isClaiming = true;
        Network.Inventory.RewardAsync(Util.GetCurrentTimeStamp(), _transactionId, answer =>
        {
            SetAdSeeReward(answer);
            Action_AdRewardedCompleted?.Invoke();
            EndClaim();
        }, EndClaim);
    }

    /// <summary>The next advert is loaded ahead.</summary>
    private void EndClaim()
    {
        _isClaiming = false;
        Device.ThreadSafe_RequestAndLoadRewardedAd(false);
    }

    private static void ShowErrorCode(AdSeeErrorCode code, string message)
    {
        Device.CrashlyticsLogException($"Advert: {code}, {message}");
        if (code is < AdSeeErrorCode.ERROR_CODE_INTERNAL_ERROR or > AdSeeErrorCode.ERROR_AD_NULL) return;
        string key = code == AdSeeErrorCode.ERROR_CODE_INVALID_REQUEST ? "SYS_MSG_NOT_READY_ADVERTISING" : "SYS_MSG_NO_WATCHING_ADVERTISING";
        Popups.OpenMessagePopup(LocalText.GetStringFormat(key, (int)code, message));
    }
}
