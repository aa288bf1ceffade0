using Game.Platform.Bridge;
using Game.Services.Texts;
using QvEngine;
using static Game.Platform.PlatformService;

namespace Game.Platform.Parts;

/// <content>Signing out, which always leads back to the title.</content>
internal sealed partial class Account
{
    /// <summary>Signs out for good: the terms are asked for again. A guest, who cannot come back, is warned first.</summary>
    public void Logout()
    {
        if (GuestLogin) Host.AskBeforeLoss(LocalText.GetString("SYS_MSG_WARNING_GUEST_LOGOUT"), LocalText.GetSystemString("SYS_MSG_LOGOUT"), LogoutInternal);
        else LogoutInternal();
    }

    /// <summary>Signs out after the player has changed to another account; the consent stays.</summary>
    public void LogoutSns() => LogoutByFirebaseAuth(StartAgain);

    /// <summary>Leads to the sign-in of another server. A guest who signed out could never come back, and so stays known to the platform.</summary>
    public void ChangeServer()
    {
        if (GuestLogin) StartAgain();
        else LogoutSns();
    }

    /// <summary>Whoever comes next is asked who they are, and nobody loses anything by it.</summary>
    public void MakeRoom()
    {
        Bridge.MakeRoom();
        Platform.CancelAllAlarm();
        Platform.UserId = "";
    }

    public void LogoutSigninWithApple() => LogoutByFirebaseAuth(StartAgain);

    /// <summary>When the platform refuses, the member stays signed in and the game goes on.</summary>
    public void LogoutByFirebaseAuth(Action? done)
    {
        Log.Info("LogoutByFirebaseAuth");
        Bridge.LogoutByFirebaseAuth(new ZLEventHandler(_ => done?.Invoke(), msg => ProcessFirebaseError_Android(Read<LoginByFirebaseAuthFailCallback_Android>(msg).value, null)));
    }

    /// <summary>The game's server deletes accounts; the platform has nothing to do for it.</summary>
    public void LeaveMember(Action<bool>? done)
    {
        Log.Info("LeaveMember");
        done?.Invoke(true);
    }

    private void LogoutInternal()
    {
        LogoutByFirebaseAuth(() =>
        {
            Platform.SetAgree(false, false, false);
            StartAgain();
        });
    }

    /// <summary>Whoever comes next gets no reminders of this player.</summary>
    private void StartAgain()
    {
        Platform.CancelAllAlarm();
        Platform.UserId = "";
        Host.LeaveChat(Platform.Restart);
    }

    /// <summary>The player may take the game's rights back outside of it.</summary>
    public void OnCredentialStatus(string msg)
    {
        Say($"OnCredentialStatus : {msg}");
        var status = Read<CredentialStatusSigninWithAppleCallback>(msg).value;
        if (status is { ACTION: "LOGOUT", SNS_STATUS.APPLE: "REVOKE" } && IsSnsSigninWithApple() && Platform.IsExistUserId) LogoutSigninWithApple();
    }
}
