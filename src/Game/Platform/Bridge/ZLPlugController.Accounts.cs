/*
 * Sends sign-in, sign-out, linking and leaving requests to the platform by name and keeps the
 * caller's handler for the later answer. A handler may be held twice: in a slot such as OnLogin,
 * and under a fresh id from RegisterCallback that travels as the first argument. An answer that
 * names the id reaches that handler through OnEvent and uses the id up; an answer addressed to the
 * bridge itself goes to whatever the slot holds by then. The Firebase operations pass IsAuthUsed
 * first and then share Authenticate. Tell and Ask need a facade, which reading Instance creates.
 */
namespace Game.Platform.Bridge;

/// <content>Signing in and out, and the accounts of other providers that a member is tied to.</content>
public sealed partial class ZLPlugController
{
    public void LoginByGamePlayIdGuest(ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::LoginByGamePlayIdGuest");
        // The slot is filled before the call goes out, so that an answer arriving during the call
        // already finds its handler. It still holds the handler after the answer, until another
        // operation writes OnLogin.
        OnLogin = handler;
        Tell("loginByGamePlayIdGuest", RegisterCallback(handler));
    }

    public string LoginByGamePlayIdGuestCache(ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::LoginByGamePlayIdGuestCache");
        OnLogin = handler;
        // There are two results: the text that the platform returns at once, and the later answer
        // that reaches the handler by its id.
        return Ask<string>("loginByGamePlayIdGuestCache", RegisterCallback(handler));
    }

    public void LoginByGlobalGuest(ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::LoginByGamePlayIdGuest_DMQ");
        OnLogin = handler;
        Tell("loginByGlobalGuest", RegisterCallback(handler));
    }

    public void LogoutWithGooglePlay(ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::LogoutWithGooglePlay");
        OnLogin = handler;
        Tell("logoutWithGooglePlay", RegisterCallback(handler));
    }

    public void LoginByProviderSNS(string provider, string providerUserSrl, string accessToken, string accesstokenSecret, string appleAuthCode, ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::LoginByProviderSNS");
        OnLogin = handler;
        Tell("LoginByProviderSNS", RegisterCallback(handler), provider, providerUserSrl, accessToken, accesstokenSecret);
    }

    public void LogoutByProviderSNS()
    {
        ZLUtils.Log("ZL::LoginByProviderSNS UDID Cache Delete");
        // No id goes along and no slot changes, so a caller gets no answer to this call.
        Tell("LogoutByProviderSNS");
    }

    /// <summary>Somebody else may sign in. A guest waits for the next who signs in as one.</summary>
    public void MakeRoom()
    {
        ZLUtils.Log("ZL::MakeRoom");
        Tell("makeRoom");
    }

    public void ConflictCheck(string provider, string providerUserSrl, ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::ConflictCheck");
        Tell("ConflictCheck", RegisterCallback(handler), provider, providerUserSrl);
    }

    public void SwapMemberGuestToSNS(string provider, string providerUserSrl, ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::SwapMemberGuestToSNS");
        OnLogin = handler;
        // A successful swap counts as a sign-in here: the handler sits in OnLogin, while
        // FirebaseMemberForSwap uses OnSwap.
        Tell("swapMemberGuestToSNS", RegisterCallback(handler), provider, providerUserSrl);
    }

    public void CheckOldMember(string username, string password, ZLEventHandler handler)
    {
        ZLUtils.Log("ZL::checkOldMember");
        GetMemberId = handler;
        // Dispatch does not read GetMemberId, so an answer has to name the id to reach this
        // handler.
        Tell("checkOldMember", RegisterCallback(handler), username, password);
    }

    /// <summary>The answer reaches <see cref="OnInspection"/>.</summary>
    public void CheckInspection()
    {
        ZLUtils.Log("ZL::checkInspection");
        Tell("checkInspection");
    }

    /// <summary>Only another platform can take a sign-in back; this one has nothing to check.</summary>
    public void CheckAuthCredential() => ZLUtils.Log("ZL::checkAuthCredential");

    public void LoginByFirebaseAuth(string provider, ZLEventHandler handler)
    {
        // The check stands before the slot is written: with the setting off, the handler of an
        // earlier sign-in stays in OnLogin.
        if (!IsAuthUsed("LoginByFirebaseAuth")) return;
        OnLogin = handler;
        Authenticate("loginByFirebaseAuth", handler, provider);
    }

    public void LogoutByFirebaseAuth(ZLEventHandler handler)
    {
        if (!IsAuthUsed("LogoutByFirebaseAuth")) return;
        OnLogout = handler;
        Authenticate("logoutByFirebaseAuth", handler);
    }

    /// <summary>Signs in whoever the platform remembers.</summary>
    public void AutoLoginWithFirebaseAuth(ZLEventHandler handler)
    {
        if (!IsAuthUsed("AutoLoginWithFirebaseAuth")) return;
        OnLogin = handler;
        Authenticate("autoLoginWithFirebaseAuth", handler);
    }

    public void LinkSNSWithFirebaseAuth(string provider, ZLEventHandler handler)
    {
        if (!IsAuthUsed("LinkSNSWithFirebaseAuth")) return;
        OnLink = handler;
        Authenticate("linkSNSWithFirebaseAuth", handler, provider);
    }

    public void UnlinkSNSFromAuth(string provider, ZLEventHandler handler)
    {
        if (!IsAuthUsed("UnlinkSNSFromAuth")) return;
        OnUnlink = handler;
        Authenticate("unlinkSNSFromAuth", handler, provider);
    }

    public void FirebaseMemberForSwap(string conflictMemberId, string provider, string providerSNSSrl, ZLEventHandler handler)
    {
        if (!IsAuthUsed("FirebaseMemberForSwap")) return;
        OnSwap = handler;
        // The platform reads arguments by position: the id, then the member in conflict, the
        // provider and the provider's own id.
        Authenticate("firebaseMemberForSwap", handler, conflictMemberId, provider, providerSNSSrl);
    }

    public void LeaveMember(int delayDay, ZLEventHandler handler)
    {
        // The log calls this operation LeaveNowMember, while the platform knows it as leaveMember.
        if (!IsAuthUsed("LeaveNowMember")) return;
        OnLeave = handler;
        Authenticate("leaveMember", handler, delayDay);
    }

    /// <summary>Without the setting the call ends here, and its handler never hears of it.</summary>
    private static bool IsAuthUsed(string operation)
    {
        ZLUtils.Log($"ZL::{operation}");
        if (!ZorlaPlusSettings.FirebaseAuthUse) ZLUtils.Log("ZL::Set Firebase Auth Use Property for use Firebase Auth API");
        return ZorlaPlusSettings.FirebaseAuthUse;
    }

    private static void Authenticate(string method, ZLEventHandler handler, params object?[] arguments)
    {
        ZLUtils.Log($"ZL::AOS {method}");
        // The spread puts the id and the arguments side by side in one flat list. LeaveMember(7,
        // handler) sends the id and 7; without the spread, the platform would get the id and an
        // array.
        Tell(method, [RegisterCallback(handler), .. arguments]);
    }
}
