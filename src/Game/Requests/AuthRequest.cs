using Game.Services;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvApiModels.Auth;
using QvApiModels.ErrorCodes;
using QvApiModels.Common;
using QvSdk;

namespace Game.Requests;

/// <summary>The session at the game server.</summary>
public sealed class AuthRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void LoginAsync(string accessToken, StoreType storeType, string version, int region, string? extraInfo, Action<LoginResponse>? done) =>
        Send(() => Client.Auth.LoginAsync(accessToken, storeType, version, region, extraInfo), done);

    public void UserListAsync(string accessToken, Action<LoginCharactersResponse>? done) => Send(() => Client.Auth.LoginAsync(accessToken), done);

    /// <summary>A second try might come after the next login.</summary>
    public void LogoutAsync() => Report(() => Client.Auth.LogoutAsync(), repeats: 0);

    public void GetMaintenanceExtraAsync(Action<MaintenanceExtraInfo>? done) => Send(() => Client.Maintenance.GetMaintenanceExtraAsync(), done);

    /// <summary>This build cannot play here any more.</summary>
    protected override void ExceptionProcess(QvApiException refusal, string name, Retry retry)
    {
        if (refusal.ResultCode is QvErrorCode.ECA_INVALID_STORE_TYPE or QvErrorCode.ECA_INVALID_APP_VERSION)
            PopupManager.Instance.OpenMessagePopup(LocalText.GetString(ErrorCodeNames.NameOf(refusal.ResultCode)), Util.ApplicationQuit);
        else base.ExceptionProcess(refusal, name, retry);
    }
}
