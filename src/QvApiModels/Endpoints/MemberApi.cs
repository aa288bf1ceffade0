using QvApiModels.Member;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of the player's account, profile and insignia.</summary>
public static class MemberApi
{
    public static readonly Endpoint<InsigniaModifyRequest, InsigniaModifyResponse> ModifyInsignia =
        new("POST", "/insignia/");

    public static readonly Endpoint<Nothing, MemberLobbyResponse> GetLobby =
        new("GET", "/member/lobby/");

    public static readonly Endpoint<RegisterRequest, RegisterResponse> Register =
        new("POST", "/member/register");

    public static readonly Endpoint<Nothing, UnregisterResponse> Unregister =
        new("DELETE", "/member/unregister");

    public static readonly Endpoint<Nothing, UnregisterResponse> CancelUnregister =
        new("POST", "/member/unregister/cancel");

    public static readonly Endpoint<ModifyRequest, ModifyResponse> Modify =
        new("POST", "/member/modify");

    public static readonly Endpoint<Nothing, ProfileResponse> GetProfile =
        new("GET", "/member/profile");

    public static readonly Endpoint<Nothing, ProfileResponse> GetUserProfile =
        new("GET", "/member/{0}/profile");

    public static readonly Endpoint<NicknameModifyRequest, NicknameModifyResponse> ModifyNickname =
        new("POST", "/member/nickname");

    public static readonly Endpoint<Nothing, AccessTouchResponse> AccessTouch =
        new("POST", "/member/access/touch");

    public static readonly Endpoint<Nothing, ChatProfileResponse> GetChatProfile =
        new("GET", "/member/chat/profile", "userId");

    public static readonly Endpoint<ChatProfilesRequest, ChatProfilesResponse> GetChatProfiles =
        new("POST", "/member/chat/profiles");

    public static readonly Endpoint<Nothing, UserResponse> GetUserByVeskMemberId =
        new("GET", "/member/vesk/{0}/user");

    public static readonly Endpoint<VeskMappingUserSwapRequest, bool> SwapVeskMappingUser =
        new("POST", "/member/vesk/user/swap");

    public static readonly Endpoint<VeskMappingUserForwardRequest, bool> ForwardVeskMappingUser =
        new("POST", "/member/vesk/user/forward");
}
