using System.Globalization;
using Game.Features.Account;
using Game.Platform;
using Game.Platform.Bridge;
using Game.Services.Texts;
using Game.Ui.Popups;
using Conflict = Game.Platform.PlatformService.LinkSNSWithFirebaseAuthFailConflict;

namespace Game.Features.Options;

/// <content>Accounts of others that lead to this player.</content>
public sealed partial class SettingContent
{
    /// <summary>The platform's word for an account that leads to somebody else.</summary>
    private const string IsTaken = "17025";

    /// <summary>Ties an account to the player, or unties it. A guest's own line signs out.</summary>
    public void SnsConnect(SnsProvider provider)
    {
        if (provider == SnsProvider.Guest) Logout();
        else if (!Platform.IsSnsLogin(provider)) Interconnect(provider);
        else if (!Platform.CheckUnlickSnsLogin()) GameToast("Account_SNS_Double_Connection");
        else
            PopupManager.OpenMessagePopup_Deed(
                "", LocalText.GetStringFormat("Account_SNS_Disconnecting", provider.GetName()), LocalText.GetString("Account_SNS_Disconnect"), Stake.Loses,
                () => UnlinkConnect(provider));

        static void GameToast(string key) => ToastManager.ShowSystemMsgGetSystemStringId(key);
    }

    private void Interconnect(SnsProvider provider) => Platform.LinkSNSWithFirebaseAuth_Android(provider.GetTypeString(), answer =>
    {
        PlatformService.connectingSnsProvider = provider;
        Platform.SnsProviderType = provider.GetTypeString();
        DataManager.User.AccessToken = answer.value.access_token;
        Refresh();
    }, failure =>
    {
        // Who thinks better of it has nothing to read.
        if (failure.response_code == (int)Constants.ResponseCode.USER_CANCEL) return;
        bool isTaken = failure.value.result_code == IsTaken;
        if (Platform.IsGuestConnected() && !isTaken) return;
        if (isTaken && Platform.IsGuestConnected() && failure.value.conflict_list is [var conflict, ..]) AskWhichStays(provider, conflict);
        else SayTaken();
    });

    private void UnlinkConnect(SnsProvider provider) => Platform.UnLinkSNSWithFirebaseAuth_Android(provider.GetTypeString(), _ => Refresh(), null);

    /// <summary>When the other player was deleted, there is only one to choose.</summary>
    private static void AskWhichStays(SnsProvider provider, Conflict conflict)
    {
        if (!long.TryParse(conflict.member_id, NumberStyles.None, CultureInfo.InvariantCulture, out long memberId)) SayTaken();
        else NetworkHandler.Member.GetUserByVeskMemberIdAsync(memberId, answer =>
        {
            if (answer.User is { } other) OfScene<AccountConflictContent>().Ask(provider, conflict, memberId, other);
            else SayTaken();
        }, () => OfScene<AccountConflictContent>().TakeOver(conflict, memberId));
    }

    private static void SayTaken() => PopupManager.OpenMessagePopup(LocalText.GetString("SYS_MSG_USED_LINK_ACCOUNT"));

    private void Refresh()
    {
        if (_view != null && _view.IsOpened) _view.UpdateAccounts();
    }
}
