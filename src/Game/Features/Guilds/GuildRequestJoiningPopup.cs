/*
 * Lists the people who asked to join, and sends approval or refusal straight to the content.
 * UpdateView redraws the counts and rows from the content, on opening and again once an answer has
 * changed its lists.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Guilds;

/// <summary>Who would like to join.</summary>
public sealed class GuildRequestJoiningPopup : Popup<GuildMemberManagementContent>
{
    [Bind] private Text _txtMemberCount;
    [Bind] private Text _txtRequestCount;
    [Bind] private ListView _loopScroll;
    [Bind] private GameObject _objNoneJoinList;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        // Needed only on opening, since UpdateView by itself leaves the list where it was.
        _loopScroll.Clear();
        UpdateView();
    }

    /// <summary>Whoever decides on several people goes on where they were in the list.</summary>
    public void UpdateView()
    {
        var constants = MetaTableManager.ConstantRepository;
        // One count feeds the label, the note for an empty list and the list itself, so they
        // cannot disagree.
        int count = _content.JoiningDatas.Count;
        _txtMemberCount.Value = $"{_content.MemberCount}/{constants.GetInt(ConstantKeys.MaxGuildMember)}";
        _txtRequestCount.Value = LocalText.GetStringFormat("Guild_Application_Count", count, constants.GetInt(ConstantKeys.GuildApplicationMaxCount));
        _objNoneJoinList.SetActive(count == 0);
        // Set up again on each update, because a decision can change the number of rows.
        _loopScroll.Init<GuildMemberListItemJoining>(count, UpdateScrollItem);
        _loopScroll.Refresh();
    }

    private void UpdateScrollItem(GuildMemberListItemJoining row, int index)
    {
        row.UpdateView(_content.JoiningDatas[index]);
        // The handlers are assigned, not added, so filling the same row again does not make a tap
        // count twice. A tap on the row itself opens that person's info.
        row.ClickEvent = static data => DataManager.User.OnOtherUserInfoPopup(((GuildMemberListItem.GuildMemberListItemData)data).Member.UserId, null);
        row.ClickEventApproveJoin = _content.OnReqApprove;
        row.ClickEventRefuse = _content.OnReqRefuse;
    }
}
