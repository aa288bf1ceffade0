namespace Game.Platform;

/// <content>The answers about members and their accounts, field by field as the platform writes them.</content>
public sealed partial class PlatformService
{
    /// <summary>The accounts of each provider that lead to a member.</summary>
    public class LinkLists
    {
        public List<string> google_list { get; init; } = [];
        public List<string> apple_list { get; init; } = [];
        public List<string> facebook_list { get; init; } = [];
        public List<string> gc_apple_list { get; init; } = [];
        public List<string> pg_google_list { get; init; } = [];
    }

    public sealed class LoginByFirebaseAuthFirebaseInfo : LinkLists
    {
        public string provider_user_srl { get; init; } = "";
        public string sign_in_provider { get; init; } = "";
    }

    public sealed class LoginByFirebaseAuthCallback
    {
        public LoginByFirebaseAuthValue value { get; init; } = new();
        public int response_code { get; init; }
        public string fcm_token { get; init; } = "";
    }

    public sealed class LoginByFirebaseAuthValue
    {
        public LoginByFirebaseAuthMember member { get; init; } = new();
        public int conflict_member_id { get; init; }
        public LoginByFirebaseAuthFirebaseInfo firebase_info { get; init; } = new();
        public string fcm_send_lang { get; init; } = "";
        public string unreg_status { get; init; } = "";
        public long call_time { get; init; }
        public string access_token { get; init; } = "";
        public bool is_guest_login { get; init; }
    }

    /// <summary>What all kinds of members have in common.</summary>
    public class GuestMember
    {
        public int recent_app_id { get; init; }
        public string profile_img_url { get; init; } = "";
        public string friend_accept_cd { get; init; } = "";
        public int member_id { get; init; }
        public string status_cd { get; init; } = "";
        public string nickname { get; init; } = "";
        public bool is_guest_login { get; init; }
        public string provider_display_name { get; init; } = "";
        public long upd_dt { get; init; }
        public long crt_dt { get; init; }
        public string anonymous_yn { get; init; } = "";
        public long recent_login_dt { get; init; }
    }

    public sealed class LoginByFirebaseAuthMember : GuestMember
    {
        public int conflict_member_id { get; init; }
        public string reg_nation { get; init; } = "";
        public string locale { get; init; } = "";
        public string reg_path { get; init; } = "";
    }

    public sealed class LoginByFirebaseAuthFailCallback_Android
    {
        public LoginByFirebaseAuthFailValue_Android value { get; init; } = new();
        public int response_code { get; init; }
    }

    public class LoginByFirebaseAuthFailValue_Android
    {
        public string result_code { get; init; } = "";
        public string result_msg { get; init; } = "";
    }

    public sealed class LoginByFirebaseAuthFailCallback_iOS
    {
        public LoginByFirebaseAuthFailValue_iOS value { get; init; } = new();
        public int response_code { get; init; }
    }

    public class LoginByFirebaseAuthFailValue_iOS
    {
        public int result_code { get; init; }
        public string result_msg { get; init; } = "";
    }

    public sealed class LinkSNSWithFirebaseAuthFailCallback_Android
    {
        public LinkSNSWithFirebaseAuthFailValue_Android value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class LinkSNSWithFirebaseAuthFailValue_Android : LoginByFirebaseAuthFailValue_Android
    {
        public List<LinkSNSWithFirebaseAuthFailConflict> conflict_list { get; init; } = [];
    }

    public sealed class LinkSNSWithFirebaseAuthFailCallback_iOS
    {
        public LinkSNSWithFirebaseAuthFailValue_iOS value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class LinkSNSWithFirebaseAuthFailValue_iOS : LoginByFirebaseAuthFailValue_iOS
    {
        public List<LinkSNSWithFirebaseAuthFailConflict> conflict_list { get; init; } = [];
    }

    /// <summary>The other member to whom a provider's account belongs already.</summary>
    public sealed class LinkSNSWithFirebaseAuthFailConflict
    {
        public string member_id { get; init; } = "";
        public string provider_user_srl { get; init; } = "";
        public string provider_sns_srl { get; init; } = "";
        public string provider_sns { get; init; } = "";
    }

    public sealed class UnlinkByFirebaseAuthCallback
    {
        public UnlinkByFirebaseAuthValue value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class UnlinkByFirebaseAuthValue
    {
        public UnlinkByFirebaseAuthFirebaseInfo firebase_info { get; init; } = new();
        public UnlinkByFirebaseAuthLinkList link_list { get; init; } = new();
    }

    public sealed class UnlinkByFirebaseAuthFirebaseInfo : LinkLists
    {
        public string provider_user_srl { get; init; } = "";
    }

    public sealed class UnlinkByFirebaseAuthLinkList : LinkLists;

    public sealed class UnlinkByFirebaseAuthFailCallback_Android
    {
        public LoginByFirebaseAuthFailValue_Android value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class UnlinkByFirebaseAuthFailCallback_iOS
    {
        public LoginByFirebaseAuthFailValue_iOS value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class LogoutByFirebaseAuthCallback
    {
        public bool value { get; init; }
        public int response_code { get; init; }
    }

    public sealed class LoginByGlobalGuestCallback
    {
        public LoginByGlobalGuestValue value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class LoginByGlobalGuestValue
    {
        public LoginByGlobalGuestMember member { get; init; } = new();
        public string access_token { get; init; } = "";
    }

    public sealed class LoginByGlobalGuestMember : GuestMember
    {
        public string profile_img_url_raw { get; init; } = "";
    }

    public sealed class LoginByGamePlayIdGuestCallback
    {
        public LoginByGamePlayIdGuestValue value { get; init; } = new();
        public int response_code { get; init; }
    }

    public sealed class LoginByGamePlayIdGuestValue
    {
        public LoginByGamePlayIdGuestMember member { get; init; } = new();
        public string unreg_status { get; init; } = "";
        public string access_token { get; init; } = "";
    }

    public sealed class LoginByGamePlayIdGuestMember : GuestMember
    {
        public string reg_nation { get; init; } = "";
        public string profile_img_url_raw { get; init; } = "";
        public string reg_path { get; init; } = "";
    }

    public sealed class CredentialStatusSigninWithAppleCallback
    {
        public long response_code { get; init; }
        public CredentialStatusSigninWithAppleValue value { get; init; } = new();
    }

    public sealed class CredentialStatusSigninWithAppleValue
    {
        public string ACTION { get; init; } = "";
        public CredentialStatusSigninWithAppleSnsStatus SNS_STATUS { get; init; } = new();
    }

    public sealed class CredentialStatusSigninWithAppleSnsStatus
    {
        public string APPLE { get; init; } = "";
    }

    /// <summary>Who has signed in. The token is a secret.</summary>
    public class ResLoginByGlobalGuest(string accessToken, int memberId)
    {
        public string AccessToken { get; } = accessToken;
        public int MemberId { get; } = memberId;
    }

    public class ResLoginByGamePlayIdGuest(string accessToken, int memberId, string status) : ResLoginByGlobalGuest(accessToken, memberId)
    {
        /// <summary>"ready" while the account is about to be deleted.</summary>
        public string unreg_status { get; } = status;
    }

    public sealed class ResLoginByFirebaseAuth(string accessToken, int memberId, string status) : ResLoginByGamePlayIdGuest(accessToken, memberId, status);
}
