using Game.Services;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvApiModels.ErrorCodes;
using QvApiModels.Member;
using QvSdk;

namespace Game.Requests;

/// <summary>The account, its name, marks and profile.</summary>
public sealed class MemberRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void RegisterAsync(string? nickName, int thumbnail, Action<RegisterResponse>? done) =>
        Send(() => Client.Member.RegisterAsync(nickName, thumbnail), done);

    public void UnregisterAsync(Action<UnregisterResponse>? done) => Send(() => Client.Member.UnregisterAsync(), done);

    public void CancelUnregisterAsync(Action<UnregisterResponse>? done) => Send(() => Client.Member.CancelUnregisterAsync(), done);

    public void ModifyAsync(string? nickName, int? thumbnail, Action<ModifyResponse>? done) =>
        Send(() => Client.Member.ModifyAsync(nickName, thumbnail), done);

    public void ModifyNicknameAsync(string? nickName, string? transactionId, Action<NicknameModifyResponse>? done) =>
        Send(() => Client.Member.ModifyNicknameAsync(nickName, transactionId), done);

    public void AccessTouchAsync(Action<AccessTouchResponse>? done) => Send(() => Client.Member.AccessTouchAsync(), done);

    public void GetLobbyAsync(Action<MemberLobbyResponse>? done) => Send(() => Client.Member.GetLobbyAsync(), done);

    /// <summary>The player's own. Null when it could not be fetched.</summary>
    public Task<ProfileResponse?> GetProfileAsync(Action<ProfileResponse>? done = null) => SendAsync(() => Client.Member.GetProfileAsync(), done);

    public void GetProfileAsync(long userId, Action<ProfileResponse>? done, Action<QvApiException>? apiExceptionError) =>
        Send(new Order<ProfileResponse>(nameof(GetProfileAsync), () => Client.Member.GetProfileAsync(userId), done)
        {
            Refused = refusal => { apiExceptionError?.Invoke(refusal); return false; },
        });

    public void ModifyInsigniaAsync(int? thumbnailMetaId, int? frameMetaId, int? titleMetaId, int? flagMetaId, Action<InsigniaModifyResponse>? done) =>
        Send(() => Client.Member.ModifyInsigniaAsync(thumbnailMetaId, frameMetaId, titleMetaId, flagMetaId), done);

    /// <param name="userNotFound">Nobody plays there, or no longer.</param>
    public void GetUserByVeskMemberIdAsync(long veskMemberId, Action<UserResponse>? done, Action userNotFound) =>
        Send(new Order<UserResponse>(nameof(GetUserByVeskMemberIdAsync), () => Client.Member.GetUserByVeskMemberIdAsync(veskMemberId), done)
        {
            Refused = refusal => When(refusal, QvErrorCode.ECM_VESK_MAPPING_NOT_FOUND, userNotFound),
        });

    public void SwapVeskMappingUserAsync(string? veskAccessToken, ConflictVeskMember? conflictVeskMember, Action<bool>? done) =>
        Send(() => Client.Member.SwapVeskMappingUserAsync(veskAccessToken, conflictVeskMember), done);

    /// <summary>The other account keeps its mapping: then there is nothing to do.</summary>
    public void ForwardVeskMappingUserAsync(Action<bool>? done) =>
        Send(new Order<bool>(nameof(ForwardVeskMappingUserAsync), () => Client.Member.ForwardVeskMappingUserAsync(), done)
        {
            Refused = static refusal => When(refusal, QvErrorCode.ECM_VESK_MAPPING_EXIST, null),
        });

    /// <summary>Whoever is banned reads so, and can only leave.</summary>
    protected override void ExceptionProcess(QvApiException refusal, string name, Retry retry)
    {
        if (refusal.ResultCode == QvErrorCode.ECM_USER_BANNED)
            PopupManager.Instance.OpenMessagePopup(LocalText.GetString(nameof(QvErrorCode.ECM_USER_BANNED)), Util.ApplicationQuit);
        else base.ExceptionProcess(refusal, name, retry);
    }
}
