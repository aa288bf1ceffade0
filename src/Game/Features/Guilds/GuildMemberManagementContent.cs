/*
 * Backs both the guild's member list and its list of join requests with row data built from the
 * shared guild users. SetData has to run before OnStartContent, because ManageType picks the popup
 * and the popup reads the lists as it initializes. Each decision goes to the server, and its
 * answer ends in OnDecided, which hands the new users to the lobby content, rebuilds the lists and
 * redraws the popup that is open.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using static Game.Data.GuildDataManager;

namespace Game.Features.Guilds;

/// <summary>Lets people in, gives and takes posts, and sends people away. What the player may do of it, the server decides.</summary>
public sealed class GuildMemberManagementContent : ContentBase
{
    private GuildMemberManagementPopup? _memberManagementView;
    private GuildRequestJoiningPopup? _requestJoiningView;

    public GuildManagementType ManageType { get; private set; }

    public List<GuildMemberListItemJoining.GuildMemberListItemJoiningData> JoiningDatas { get; private set; } = [];

    public List<GuildMemberListItemManagement.GuildMemberListItemManagementData> ManagementDatas { get; private set; } = [];

    public int MemberCount { get; private set; }

    public void SetData(GuildManagementType type)
    {
        // Set ahead of the early return, so OnStartContent still knows which popup to open when no
        // user list is loaded. The lists and the count then keep their earlier values.
        ManageType = type;
        if (DataManager.Guild.GuildUsers is not { Members: { } members } users) return;
        MemberCount = members.Count;
        int commanders = members.Count(static member => member.Grade == GuildUserGrade.COMMANDER);
        // Each row gets the same commander total, and its place in this list as index. The popup
        // later finds the row on screen by that index.
        ManagementDatas = [.. members.Select((member, index) => new GuildMemberListItemManagement.GuildMemberListItemManagementData(member, commanders, index))];
        JoiningDatas = [.. (users.Joinings ?? []).Select(static (joining, index) => new GuildMemberListItemJoining.GuildMemberListItemJoiningData(joining, index))];
    }

    public override void OnStartContent()
    {
        if (ManageType == GuildManagementType.RequestJoining)
            PopupManager.OpenPopup(PopupId.GuildRequestJoining, popup =>
            {
                _requestJoiningView = (GuildRequestJoiningPopup)popup;
                _requestJoiningView.OnInitialize(this);
            });
        else
            PopupManager.OpenPopup(PopupId.GuildMemberManagement, popup =>
            {
                _memberManagementView = (GuildMemberManagementPopup)popup;
                _memberManagementView.OnInitialize(this);
            });
    }

    /// <summary>
    /// When isDone is false the toast is null, so OnDecided says nothing but still takes over the
    /// users that came with the answer.
    /// </summary>
    public void OnReqApprove(long joinId, string nickname) =>
        NetworkHandler.Guild.AcceptJoinGuildAsync(joinId, (users, isDone) => OnDecided(users, isDone ? "Guild_Application_Toast_Approve" : null, nickname));

    public void OnReqRefuse(long joinId, string nickname) =>
        NetworkHandler.Guild.RejectJoinGuildAsync(joinId, (users, isDone) => OnDecided(users, isDone ? "Guild_Application_Toast_Refuse" : null, nickname));

    /// <summary>
    /// Handing over the manager's post asks first. Passing true for isDelegate also makes the
    /// player's own grade CREW once the server has answered.
    /// </summary>
    public void OnReqManager(long userId, string nickname) => PopupManager.OpenMessagePopup_Deed(
        "", LocalText.GetStringFormat("Guild_HumanResource_Delegate_Manager_Confirm", nickname), LocalText.GetString("Guild_Post_Master"), Stake.Loses,
        () => Grade(userId, nickname, GuildUserGrade.MANAGER, true, "Guild_HumanResource_Delegate_Manager_Toast"));

    /// <summary>
    /// Appoint and Dismiss are sent at once and leave the player's own grade alone. Any other type
    /// hands the player's own commander post over, so it asks first and sends isDelegate as true.
    /// </summary>
    public void OnReqCommander(long userId, string nickname, GuildMemberManagementType type)
    {
        switch (type)
        {
            case GuildMemberManagementType.Appoint:
                Grade(userId, nickname, GuildUserGrade.COMMANDER, false, "Guild_HumanResource_Appoint_Commander_Toast");
                break;
            case GuildMemberManagementType.Dismiss:
                Grade(userId, nickname, GuildUserGrade.CREW, false, "Guild_HumanResource_Dismiss_Commander_Toast");
                break;
            default:
                PopupManager.OpenMessagePopup_Deed(
                    "", LocalText.GetStringFormat("Guild_HumanResource_Delegate_Commander_Confirm", nickname),
                    LocalText.GetString("Guild_HumanResource_Delegate_Commander"), Stake.Loses,
                    () => Grade(userId, nickname, GuildUserGrade.COMMANDER, true, "Guild_HumanResource_Delegate_Commander_Toast"));
                break;
        }
    }

    /// <summary>
    /// Unlike a change of grade, sending somebody away leaves the popup open, and OnDecided redraws
    /// it. The last callback, OnLeft, fetches the list again instead.
    /// </summary>
    public void OnReqKickOut(long userId, string nickname) => PopupManager.OpenMessagePopup_Deed(
        "", LocalText.GetStringFormat("Guild_HumanResource_KickOut_Confirm", nickname), LocalText.GetString("Guild_Post_Remove"), Stake.Loses,
        () => NetworkHandler.Guild.KickGuildUserAsync(userId, users => OnDecided(users, "Guild_HumanResource_KickOut_Toast", nickname), () => OnLeft(nickname)));

    /// <summary>
    /// Shared end of all changes of post. The popup closes after each successful one, while the
    /// OnLeft path only reloads the list and leaves it open.
    /// </summary>
    private void Grade(long userId, string nickname, GuildUserGrade grade, bool isDelegate, string toast) =>
        NetworkHandler.Guild.GradeGuildUserAsync(userId, grade, isDelegate, users =>
        {
            // Who hands their post over is one of the crew from then on.
            if (isDelegate && DataManager.Guild.GuildAndUser is { } own) own.GuildUserGrade = GuildUserGrade.CREW;
            // Comes after the change to the player's own grade, so whatever is redrawn from here
            // on already sees them as CREW.
            OnDecided(users, toast, nickname);
            if (_memberManagementView != null) _memberManagementView.Close();
        }, () => OnLeft(nickname));

    /// <summary>They went while the player had their row open.</summary>
    private void OnLeft(string nickname) =>
        NetworkHandler.Guild.ListGuildUserAsync(DataManager.Guild.GuildAndUser?.GuildId, users => OnDecided(users, "Guild_System_Chatting_Leave", nickname));

    /// <summary>Both lists follow the server's answer, whatever it was.</summary>
    private void OnDecided(GuildUsers? users, string? toast, string nickname)
    {
        // Shown before the check below, so the player gets the message even when no users came
        // back or this content is gone.
        if (toast != null) ToastManager.ShowSystemMsg(LocalText.GetStringFormat(toast, nickname), isAboveWindow: true);
        if (users == null || IsGone) return;
        OfScene<GuildLobbyInfoContent>().UpdateData(users);
        // SetData reads DataManager.Guild.GuildUsers and not the users passed in here, so it runs
        // only after the lobby content has been given the answer.
        SetData(ManageType);
        // The view fields are not cleared when a popup closes, so IsOpened has to be asked as well
        // as null.
        if (_requestJoiningView != null && _requestJoiningView.IsOpened) _requestJoiningView.UpdateView();
        if (_memberManagementView != null && _memberManagementView.IsOpened) _memberManagementView.UpdateView();
    }
}
