using Game.Data;
using Game.Requests;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Member;
using QvCore.Logics;

namespace Game.Features.Account;

/// <summary>Asks for the player's name, checks it, and gives it to the server.</summary>
public sealed class NicknameSetupContent : ContentBase
{
    private NicknameSetupPopup? _view;

    /// <summary>Runs when the popup closes.</summary>
    public Action? ActionOnPopupClose { get; set; }

    public NicknameType NicknameType { get; private set; }

    public void SetNicknameType(NicknameType type) => NicknameType = type;

    public override void OnStartContent() => PopupManager.OpenPopup(
        PopupId.CommonNicknameSetup,
        popup =>
        {
            _view = (NicknameSetupPopup)popup;
            _view.OnInitialize(this);
            if (ActionOnPopupClose != null) _view.AddCloseAction(ActionOnPopupClose);
        },
        isDimmedCloseable: NicknameType == NicknameType.Change);

    /// <summary>Tells the player what is wrong with a name. True: it may be asked for.</summary>
    public static bool IsCheckNickname(string nickname)
    {
        string? fault = Logics.Names.IsTooShort(nickname) ? "Sys_Msg_NickName_MinText_Desc"
            : !Util.CheckStringOnlyWord(nickname) ? "Sys_Msg_NickName_NoSpecialCharacters_Desc"
            : MetaTableManager.BanNameCustomRepository.IsBanName(nickname) ? "ECM_BAN_NICKNAME" : null;
        if (fault != null) PopupManager.OpenMessagePopup(LocalText.GetString(fault));
        return fault == null;
    }

    /// <summary>The first name: asks once more, and registers the player with it.</summary>
    public void OnConfirm(string nickname)
    {
        if (!IsCheckNickname(nickname)) return;
        PopupManager.OpenMessagePopup_ConfirmCancel(LocalText.GetStringFormat("Sys_Msg_NickName_Confirm_Desc", nickname), () => OnReqConfirm(nickname));
    }

    /// <summary>Another name: shows its price and pays it.</summary>
    public void OnChangeNickname(string newNickname, int currencyId, int currencyValue)
    {
        if (!IsCheckNickname(newNickname)) return;
        GameObject.GetOrAdd<UserNicknameChangeConfirmContent>().SetData(newNickname, currencyId, currencyValue, () =>
            NetworkHandler.Member.ModifyNicknameAsync(newNickname, NetworkHandler.TransactionId, answer =>
            {
                DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
                DataManager.User.SetNickname(answer.Nickname ?? newNickname);
                ToastManager.ShowSystemMsgStringId("User_Information_Toast_Complete_Nickname");
                CloseView();
            }));
    }

    private void OnReqConfirm(string nickname)
    {
        if (DataManager.User.User?.State == User.STATE_REG)
        {
            NetworkHandler.Member.RegisterAsync(nickname, 0, answer =>
            {
                var platform = GameService.Instance.PlatformService;
                platform.AppEventNickname();
                platform.IsNameless = false;
                platform.SavePrefs();
                TakeOver(answer.User!);
            });
            return;
        }

        // The story was played again: the name may change once more.
        NetworkHandler.Member.ModifyAsync(nickname, 0, answer => TakeOver(answer.User!));
    }

    private void TakeOver(User user)
    {
        DataManager.User.User = user;
        GameService.Instance.PlatformService.SetCrashlyticsNickname(user.Nickname ?? "");
        CloseView();
    }

    private void CloseView()
    {
        if (_view != null) _view.Close();
    }
}
