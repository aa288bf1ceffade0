using Game.Platform;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Member;
using QvEngine;

namespace Game.Features.Account;

/// <summary>An account that the player wants to use leads to another player already. Only one of the two can stay.</summary>
public sealed class AccountConflictContent : ContentBase
{
    private ConflictVeskMember? _member;

    /// <summary>The other player.</summary>
    public User? Other { get; private set; }

    public void Ask(SnsProvider provider, PlatformService.LinkSNSWithFirebaseAuthFailConflict conflict, long memberId, User other)
    {
        // The member's number stays out of the log: it is the right to take their place.
        Log.Info(string.Join(", ", provider.GetTypeString(), DataManager.User.User?.Nickname, DataManager.User.User?.Level, other.Nickname, other.Level));
        Other = other;
        _member = MemberOf(conflict, memberId);
        OnStartContent();
    }

    /// <summary>The account leads to a player who is gone, so nobody has to make room.</summary>
    public void TakeOver(PlatformService.LinkSNSWithFirebaseAuthFailConflict conflict, long memberId)
    {
        _member = MemberOf(conflict, memberId);
        OnSelectCurrentAccount();
    }

    public override void OnStartContent() =>
        PopupManager.OpenPopup(PopupId.UserAccountConflict, popup => ((AccountConflictPopup)popup).OnInitialize(this));

    /// <summary>The account shall lead to the player who asks.</summary>
    public void OnSelectCurrentAccount() => PopupManager.OpenMessagePopup_Deed(
        "", LocalText.GetString("Common_Choose_Current_Account"), LocalText.GetString("Account_Conflict_Keep"), Stake.Loses,
        () => NetworkHandler.Member.SwapVeskMappingUserAsync(DataManager.User.AccessToken, _member, isDone =>
        {
            if (isDone) GameService.Instance.PlatformService.LogoutSns();
            else PopupManager.OpenMessagePopup(LocalText.GetString("Common_Cannot_Select_Account"));
        }),
        isDimmedCloseable: true);

    /// <summary>The other player goes on; signing in with the account leads there.</summary>
    public void OnSelectConflictAccount() =>
        PopupManager.OpenMessagePopup_Deed(
            "", LocalText.GetString("Common_Choose_Existing_Account"), LocalText.GetString("Account_Conflict_Switch"), Stake.Loses,
            static () => GameService.Instance.PlatformService.LogoutSns(), isDimmedCloseable: true);

    private static ConflictVeskMember MemberOf(PlatformService.LinkSNSWithFirebaseAuthFailConflict conflict, long memberId) => new()
    {
        VeskMemberId = memberId,
        ProviderSns = conflict.provider_sns,
        ProviderSnsSrl = conflict.provider_sns_srl,
        ProviderUserSrl = conflict.provider_user_srl,
    };
}
