using QvApiModels.Endpoints;
using QvApiModels.Member;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of the player's account, profile and insignia.</summary>
public sealed class Member(QvClientImpl client)
{
    public Task<InsigniaModifyResponse> ModifyInsigniaAsync(int? thumbnailMetaId, int? frameMetaId, int? titleMetaId, int? flagMetaId) =>
        client.SendAsync(MemberApi.ModifyInsignia, new()
        {
            ThumbnailMetaId = thumbnailMetaId,
            FrameMetaId = frameMetaId,
            TitleMetaId = titleMetaId,
            FlagMetaId = flagMetaId,
        });

    public Task<MemberLobbyResponse> GetLobbyAsync() => client.CallAsync(MemberApi.GetLobby);

    public Task<RegisterResponse> RegisterAsync(string? nickname, int thumbnailMetaId) =>
        client.SendAsync(MemberApi.Register, new() { Nickname = nickname, ThumbnailMetaId = thumbnailMetaId });

    public Task<UnregisterResponse> UnregisterAsync() => client.CallAsync(MemberApi.Unregister);

    public Task<UnregisterResponse> CancelUnregisterAsync() => client.CallAsync(MemberApi.CancelUnregister);

    public Task<ModifyResponse> ModifyAsync(string? nickname, int? thumbnailMetaId) =>
        client.SendAsync(MemberApi.Modify, new() { Nickname = nickname, ThumbnailMetaId = thumbnailMetaId });

    public Task<ProfileResponse> GetProfileAsync() => client.CallAsync(MemberApi.GetProfile);

    public Task<ProfileResponse> GetProfileAsync(long userId) => client.CallAsync(MemberApi.GetUserProfile, userId);

    public Task<NicknameModifyResponse> ModifyNicknameAsync(string? nickname, string? transactionId) =>
        client.SendAsync(MemberApi.ModifyNickname, new() { Nickname = nickname, TransactionId = transactionId });

    public Task<AccessTouchResponse> AccessTouchAsync() => client.CallAsync(MemberApi.AccessTouch);

    public Task<ChatProfileResponse> GetChatProfileAsync(long userId) => client.CallAsync(MemberApi.GetChatProfile, userId);

    public Task<ChatProfilesResponse> GetChatProfilesAsync(List<long>? userIds) =>
        client.SendAsync(MemberApi.GetChatProfiles, new() { UserIds = userIds });

    public Task<UserResponse> GetUserByVeskMemberIdAsync(long veskMemberId) => client.CallAsync(MemberApi.GetUserByVeskMemberId, veskMemberId);

    public Task<bool> SwapVeskMappingUserAsync(string? veskAccessToken, ConflictVeskMember? conflictVeskMember) =>
        client.SendAsync(MemberApi.SwapVeskMappingUser, new() { VeskAccessToken = veskAccessToken, ConflictVeskMember = conflictVeskMember });

    public Task<bool> ForwardVeskMappingUserAsync() => client.SendAsync(MemberApi.ForwardVeskMappingUser, new());
}
