using Game.Data;
using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvMetaTable.Tables;
using GuildRecord = QvApiModels.Guild.Guild;

namespace Game.Features.Guilds;

/// <summary>The own guild: its people, and what the player's post allows.</summary>
public sealed class GuildLobbyInfoContent : GuildInfoContentBase
{
    private GuildLobbyInfoPage? _view;

    /// <summary>What the player may do here. Null when nobody knows.</summary>
    public GuildMemberFunctionData? MemberFuncData => MetaTableManager.GuildMemberFunctionRepository.GetData(DataManager.Guild.MemberType);

    public override async Task OnStartContentAsync()
    {
        if (!await ReadAnew()) return;
        await PageManager.OpenPageAsync(PageId.GuildLobbyInfo, page =>
        {
            _view = (GuildLobbyInfoPage)page;
            _view.OnInitialize(this);
        });
    }

    /// <returns>False for who is no member any more. They are led out.</returns>
    private async Task<bool> ReadAnew()
    {
        await DataManager.Guild.GetGuildAsync();
        if (IsGone) return false;
        if (!DataManager.Guild.IsInGuildState())
        {
            GuildContent.LeadOut();
            return false;
        }

        SetData();
        return Data != null;
    }

    public void SetData()
    {
        if (DataManager.Guild.Guild is { } guild) Data = new InfoData(guild, DataManager.Guild.GuildUsers?.Members);
    }

    /// <summary>The guild's name, mark or settings were changed.</summary>
    public void UpdateInfoData(GuildRecord guild)
    {
        DataManager.Guild.SetGuildAndUser(guild);
        DataManager.Guild.Guild = guild;
        if (Data != null) Data.GuildData = guild;
        if (_view != null) _view.UpdateInfoView();
    }

    /// <summary>What it means when the player goes: a guild that nobody is left in is gone, and one without its master gets another.</summary>
    private string LeaveText => Data!.GuildData.MemberCount <= 1 ? "Guild_Leave_Information_Last"
        : DataManager.Guild.GuildAndUser?.GuildUserGrade == GuildUserGrade.MANAGER ? "Guild_Leave_Information_Master" : "Guild_Leave_Information";

    /// <summary>Somebody came or went, or got another post.</summary>
    public void UpdateData(GuildUsers users)
    {
        DataManager.Guild.SetGuildUsers(users);
        SetData();
        ShowMembers();
    }

    private void ShowMembers()
    {
        if (_view == null) return;
        _view.UpdateMemberView();
        _view.UpdateManageBtn();
    }

    public void UpdateRights()
    {
        if (_view != null) _view.UpdateManageBtn();
    }

    public void OnSetting()
    {
        var settings = OfScene<GuildCreateContent>();
        settings.SetData(Data!.GuildData);
        settings.OnStartContent();
    }

    public void OnNotice() => OfScene<GuildNoticeContent>().OnStartContent();

    public static void OnReqSearch() => _ = SceneController.LobbyScene!.Enter(OfScene<GuildSearchContent>().OnStartContentAsync);

    public void OnMemberManagement(GuildDataManager.GuildManagementType type) => NetworkHandler.Guild.ListGuildUserAsync(Data!.GuildData.GuildId, users =>
    {
        UpdateData(users);
        bool may = type == GuildDataManager.GuildManagementType.RequestJoining ? MemberFuncData is { IsGuildApproveJoin: true } : MemberFuncData is { IsGuildHumanResource: true };
        if (!may)
        {
            ToastManager.ShowSystemMsgStringId(nameof(QvErrorCode.ECG_NO_PERMISSION));
            return;
        }

        var management = OfScene<GuildMemberManagementContent>();
        management.SetData(type);
        management.OnStartContent();
    });

    public void OnLeaveConfirmPopup() => _ = AskToLeave();

    private async Task AskToLeave()
    {
        // Others may have gone while the page was open, and then it means something else.
        if (!await ReadAnew()) return;
        ShowMembers();
        PopupManager.OpenMessagePopup_Deed("", LocalText.GetStringFormat(LeaveText, Data!.GuildData.Name), LocalText.GetString("Guild_Leave"), Stake.Loses, static () =>
            NetworkHandler.Guild.WithdrawUserAsync(membership =>
            {
                DataManager.Guild.SetGuildAndUser(membership);
                ToastManager.ShowSystemMsgStringId("Guild_Leave_Toast");
                _ = ChatManager.OnReInitializeAsync(null);
                GuildContent.Leave();
            }));
    }
}
