using System.Globalization;
using Game.Data;
using Game.Platform;
using Game.Platform.Bridge;
using Game.Services;
using Game.Services.Delivery;
using Game.Services.Texts;
using Game.Settings;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Auth;
using QvApiModels.Member;
using QvEngine;
using static Game.Platform.PlatformService;

namespace Game.Requests;

/// <summary>Leads the player from the platform's account to a session at the game server.</summary>
public sealed class UserAuth
{
    private static readonly TimeSpan Farewell = TimeSpan.FromSeconds(1);

    private PlatformService _platformService = null!;
    private NetworkHandler _networkHandler = null!;
    private Action? _donePlatformLogin;
    private Action<bool, LoginResponse, string>? _doneLogin;

    /// <summary>The credential for the game server. It is kept in memory only.</summary>
    private string _accessToken = "";

    /// <summary>What the platform says of the end of the account.</summary>
    private string _unRegStatus = "";

    /// <summary>Whether the platform's account waits for its deletion.</summary>
    public bool CheckUserDel => _unRegStatus.Equals("ready", StringComparison.OrdinalIgnoreCase);

    /// <summary>The latest answer to a login.</summary>
    public LoginResponse? LoginResponse { get; private set; }

    private static GameService Game => GameService.Instance;

    private static DataManager Data => Game.DataManager;

    public void OnInitialize() => (_platformService, _networkHandler) = (Game.PlatformService, Game.NetworkHandler);

    /// <summary>The game ends: the server need not wait for this player any more.</summary>
    public void OnDestroy()
    {
        if (_networkHandler is { Client: not null }) _networkHandler.Auth.LogoutAsync();
    }

    /// <summary>The program ends. No frame will come in which an answer could arrive, so it waits here, and only for a moment.</summary>
    public void OnQuit()
    {
        if (_networkHandler is not { Client: { Impl.SessionId: not null } client }) return;
        client.Impl.WebSocketClient.OnApplicationQuit();
        Task.Run(() => Task.WhenAny(client.Auth.LogoutAsync(), Task.Delay(Farewell))).GetAwaiter().GetResult();
    }

    /// <summary>
    /// Signs in to the platform: whoever played here before without a question, others with the provider that they chose. Then the server of the
    /// player's country is known and the line to it is made. A failure starts the game again.
    /// </summary>
    public void PlatformLogin(Action done)
    {
        _donePlatformLogin = done;
        if (_platformService.IsExistUserId)
        {
            _platformService.AutoLoginWithFirebaseAuth_Android(OnPlatformLogin, failure => _platformService.ProcessFirebaseError_Android(failure, isGone =>
            {
                if (!isGone)
                {
                    StartAgain(failure);
                    return;
                }

                // The account is no more: the player signs in anew.
                _platformService.UserId = "";
                PlatformLogin(done);
            }));
            return;
        }

        Log.Info("QVLog : _platformService.IsExistUserId() == false");
        _platformService.LoginByFirebaseAuth_Android(OnPlatformLogin, failure =>
        {
            Log.Info($"QVLog : fail result_msg - {failure.result_msg}");
            Log.Info($"QVLog : fail result_code - {failure.result_code}");
            _platformService.ProcessFirebaseError_Android(failure, null);
            StartAgain(failure);
        });
    }

    /// <summary>Without a word only what passes by itself.</summary>
    private void StartAgain(LoginByFirebaseAuthFailValue_Android failure)
    {
        // The platform could not keep the sign-in on this device.
        if (failure.result_code == ((int)Constants.ErrorCode.API_ERR_EXEC).ToString(CultureInfo.InvariantCulture))
            Game.PopupManager.OpenSystemPopupOnTop(LocalText.GetSystemString("SYS_MSG_SAVE_DISK_FULL"), _platformService.Restart);
        else _platformService.Restart();
    }

    /// <summary>Signs in to the game server.</summary>
    /// <param name="done">Gets whether the server is closed, its answer, and the platform's token. Who may not play reads why instead.</param>
    public void Login(Action<bool, LoginResponse, string> done)
    {
        _doneLogin = done;
        var build = Game.BuildConfig;
        var store = build.IsOneStore ? StoreType.OneStore : build.IsHuawei ? StoreType.Huawei : StoreType.Android;
        var extraInfo = new Dictionary<string, string> { ["ADID"] = _platformService.ADID };
        if (_platformService.StoreName is { } name) extraInfo[LoginRequest.StoreInfo] = name;
        _networkHandler.Auth.LoginAsync(_accessToken, store, build.GetInfoType(InfoType.Version), HomeRegion.Value, JSON.ToJson(extraInfo), OnResLogin);
    }

    /// <summary>Asks for the player's accounts on all servers.</summary>
    public void UserList(Action<LoginCharactersResponse> done) => _networkHandler.Auth.UserListAsync(_accessToken, done);

    private static void TellAndQuit(string text) => Game.PopupManager.OpenMessagePopup(text, Util.ApplicationQuit);

    private static string ReasonOf(BanReasonType? reason) => LocalText.GetString(reason switch
    {
        BanReasonType.IllegalProgram => "Restrict_IllegalProgram",
        BanReasonType.DataForgery => "Restrict_DataForgery",
        BanReasonType.BugAbusing => "Restrict_BugAbusing",
        BanReasonType.AbnormalPayment => "Restrict_AbnormalPayment",
        BanReasonType.Abusing => "Restrict_Abusing",
        _ => "Restrict_Cause01",
    });

    /// <summary>Why, and for how long.</summary>
    private static string Describe(Ban ban)
    {
        string reason = ReasonOf(ban.ReasonType);
        if (ban.StartDt is not { } start) return reason;
        return ban.EndDt is { } end
            ? LocalText.GetStringFormat("Restrict_Date", reason, $"{Date(start)} ~ {Date(end)}")
            : LocalText.GetStringFormat("Restrict_Lasting", reason, Date(start));

        static string Date(long time) => Util.ToUtcDateTimeMilliseconds(time).ToLocalTime().ToString("yyyy:MM:dd:HH:mm", CultureInfo.InvariantCulture);
    }

    private void OnPlatformLogin(ResLoginByFirebaseAuth member)
    {
        Data.User.MemberId = member.MemberId;
        (_accessToken, _unRegStatus) = (member.AccessToken, member.unreg_status);
        // Whoever chose an account may have gone on as the guest after all.
        if (_platformService.GuestLogin) connectingSnsProvider = SnsProvider.Guest;
        _platformService.SnsProviderType = connectingSnsProvider.GetTypeString();
        Game.CDNConfig.ChangeLiveServer(_platformService.NationCode);
        _networkHandler.OnInitialize();
        _donePlatformLogin?.Invoke();
    }

    private void OnResLogin(LoginResponse response)
    {
        LoginResponse = response;
        if (response.Maintenance is { IsMaintenance: true })
        {
            _doneLogin?.Invoke(true, response, _accessToken);
            return;
        }

        if (response.Ban is { IsBanned: true } ban)
        {
            TellAndQuit(Describe(ban));
            return;
        }

        var user = response.User ?? throw new InvalidOperationException("The login names no player.");
        Data.SessionId = response.SessionId ?? "";
        Data.User.User = user;
        _platformService.IsNameless = user.State == User.STATE_REG;
        _platformService.UserId = user.UserId.ToString(CultureInfo.InvariantCulture);
        _platformService.SavePrefs();
        switch (user.State)
        {
            case User.STATE_OK:
                _doneLogin?.Invoke(false, response, _accessToken);
                break;
            case User.STATE_REG:
                _platformService.AppEventJoin();
                _doneLogin?.Invoke(false, response, _accessToken);
                break;
            case User.STATE_BAN:
                TellAndQuit(LocalText.GetString("ECM_USER_BANNED"));
                break;
            case User.STATE_DEL_REQ:
                OfferToStay(user);
                break;
            default:
                Log.Error($"The player's account has the unknown state {user.State}.");
                Game.PopupManager.OpenMessagePopup(string.Format(CultureInfo.InvariantCulture, LocalText.GetSystemString("API_ERR_UNKNOWN"), user.State), Game.Restart);
                break;
        }
    }

    /// <summary>The account is to be deleted soon. Without an answer the title would stand still, so a tap beside the question does not close it.</summary>
    private void OfferToStay(User user)
    {
        string left = UIUtils.GetRemainingDateString2(Util.GetTimeMs(user.DelExpireAt));
        string question = string.Format(CultureInfo.InvariantCulture, LocalText.GetSystemString("SYS_MSG_CANCEL_LEAVE_MEMBER"), left);
        Game.PopupManager.OpenMessagePopup_YesNo(question, () => _networkHandler.Member.CancelUnregisterAsync(_ => Login(_doneLogin!)), () =>
        {
            if (_platformService.GuestLogin) OfferToBeginAnew();
            else LeaveToOthers();
        });
    }

    /// <summary>The platform knows one guest on this device, so a new one can only come when the old one goes for good.</summary>
    private void OfferToBeginAnew() =>
        Game.PopupManager.OpenMessagePopup_ConfirmCancel(
            "", LocalText.GetSystemString("SYS_MSG_NEW_GUEST"), LocalText.GetSystemString("SYS_MSG_NEW_GUEST_BEGIN"), LocalText.GetSystemString("Sys_Msg_Common_No"),
            _platformService.LogoutSns, LeaveToOthers, LeaveToOthers, stake: Stake.Loses);

    /// <summary>The next start asks who comes in, or nobody else could play here until the account is gone.</summary>
    private void LeaveToOthers()
    {
        _platformService.MakeRoom();
        Util.ApplicationQuit();
    }
}
