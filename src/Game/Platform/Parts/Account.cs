using System.Globalization;
using Game.Platform.Bridge;
using QvEngine;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <summary>Signing in to the platform, whose member the game's server then lets in.</summary>
internal sealed partial class Account(PlatformService platform) : PlatformPart(platform)
{
    /// <summary>What the sign-in service says of an account that no longer exists.</summary>
    private const int UserNotFound = 17011;

    /// <summary>Whether the member who is signed in is a guest.</summary>
    public bool GuestLogin { get; private set; }

    /// <summary>The accounts that lead to the member who is signed in. Null before the first sign-in.</summary>
    public LoginByFirebaseAuthFirebaseInfo? FirebaseInfo
    {
        get;
        private set
        {
            field = value;
            SetSigninWithApple();
        }
    }

    public void InitializeSnsProvider() => connectingSnsProvider = GetSnsProviderFromType(Platform.SnsProviderType);

    /// <summary>Signs in with the provider that the player has chosen.</summary>
    public void LoginByFirebaseAuth_Android(Action<ResLoginByFirebaseAuth>? done, Action<LoginByFirebaseAuthFailValue_Android>? fail)
    {
        Log.Info("LoginByFirebaseAuth_Android");
        Bridge.LoginByFirebaseAuth(connectingSnsProvider.GetTypeString(), new ZLEventHandler(msg => Welcome(msg, done), msg =>
        {
            Say($"QvLog : LoginByFirebaseAuthFailCallback_Android fail msg - {msg}");
            var failure = Read<LoginByFirebaseAuthFailCallback_Android>(msg);
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"QvLog : resultCode - {failure.response_code}"));
            fail?.Invoke(failure.value);
        }));
    }

    public void LoginByFirebaseAuth_iOS(Action<ResLoginByFirebaseAuth>? done, Action<LoginByFirebaseAuthFailValue_iOS>? fail)
    {
        Log.Info("LoginByFirebaseAuth_iOS");
        Bridge.LoginByFirebaseAuth(connectingSnsProvider.GetTypeString(), new ZLEventHandler(
            msg => Welcome(msg, done), msg => fail?.Invoke(Read<LoginByFirebaseAuthFailCallback_iOS>(msg).value)));
    }

    /// <summary>Signs in whoever the platform remembers.</summary>
    public void AutoLoginWithFirebaseAuth_Android(Action<ResLoginByFirebaseAuth>? done, Action<LoginByFirebaseAuthFailValue_Android>? fail)
    {
        Log.Info("AutoLoginWithFirebaseAuth_Android");
        Bridge.AutoLoginWithFirebaseAuth(new ZLEventHandler(msg => Welcome(msg, done), msg => fail?.Invoke(Read<LoginByFirebaseAuthFailCallback_Android>(msg).value)));
    }

    public void AutoLoginWithFirebaseAuth_iOS(Action<ResLoginByFirebaseAuth>? done, Action<LoginByFirebaseAuthFailValue_iOS>? fail)
    {
        Log.Info("AutoLoginWithFirebaseAuth_iOS");
        Bridge.AutoLoginWithFirebaseAuth(new ZLEventHandler(msg => Welcome(msg, done), msg => fail?.Invoke(Read<LoginByFirebaseAuthFailCallback_iOS>(msg).value)));
    }

    public void LoginByGlobalGuest(Action<ResLoginByGlobalGuest>? done) => Bridge.LoginByGlobalGuest(new ZLEventHandler(msg =>
    {
        var value = Read<LoginByGlobalGuestCallback>(msg).value;
        done?.Invoke(new ResLoginByGlobalGuest(value.access_token, value.member.member_id));
    }, ReportQuietly));

    public void LoginByGamePlayIdGuest(Action<ResLoginByGamePlayIdGuest>? done) => Bridge.LoginByGamePlayIdGuest(new ZLEventHandler(msg =>
    {
        var value = Read<LoginByGamePlayIdGuestCallback>(msg).value;
        (Platform.NationCode, GuestLogin) = (value.member.reg_nation, value.member.is_guest_login);
        done?.Invoke(new ResLoginByGamePlayIdGuest(value.access_token, value.member.member_id, value.unreg_status));
    }, ReportQuietly));

    /// <summary>Reports a failed sign-in, and tells whether the account no longer exists. The player sees nothing of it here.</summary>
    public void ProcessFirebaseError_Android(LoginByFirebaseAuthFailValue_Android value, Action<bool>? done)
    {
        string text = $"{value.result_msg}({value.result_code})";
        Log.Info($"QvLog : {text}");
        Platform.CrashlyticsLogException($"ProcessFirebaseError_Android : {text}");
        done?.Invoke(value.result_code == UserNotFound.ToString(CultureInfo.InvariantCulture));
    }

    public void ProcessFirebaseError_iOS(LoginByFirebaseAuthFailValue_iOS value, Action<bool>? done)
    {
        string text = string.Create(CultureInfo.InvariantCulture, $"{value.result_msg}({value.result_code})");
        Log.Info(text);
        Platform.CrashlyticsLogException($"ProcessFirebaseError_iOS : {text}");
        done?.Invoke(value.result_code == UserNotFound);
    }

    private void Welcome(string msg, Action<ResLoginByFirebaseAuth>? done)
    {
        var value = Remember(msg, connectingSnsProvider.GetTypeString()).value;
        done?.Invoke(new ResLoginByFirebaseAuth(value.access_token, value.member.member_id, value.unreg_status));
    }

    private LoginByFirebaseAuthCallback Remember(string msg, string provider)
    {
        var answer = Read<LoginByFirebaseAuthCallback>(msg);
        FirebaseInfo = answer.value.firebase_info;
        (GuestLogin, Platform.NationCode) = (answer.value.member.is_guest_login, answer.value.member.reg_nation);
        Log.Info($"provider: {provider}");
        return answer;
    }
}
