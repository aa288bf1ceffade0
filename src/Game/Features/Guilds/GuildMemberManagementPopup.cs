/*
 * Lists the guild's members and moves one shared set of buttons to the row that is tapped.
 * UpdateView fills the list from the content, on opening and after each answer from the server.
 * Select alone changes _selected and updates the buttons with it, so the two stay in step.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Guilds;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Member = Game.Ui.Rows.Guilds.GuildMemberListItemManagement.GuildMemberListItemManagementData;

namespace Game.Features.Guilds;

/// <summary>Who has which post. A tap on somebody opens the keys for them; scrolling closes them.</summary>
public sealed class GuildMemberManagementPopup : Popup<GuildMemberManagementContent>
{
    [Bind] private Text _txtMemberCount;
    [Bind] private ListView _loopScroll;
    [Bind] private GuildMemberManageBtns _manageBtns;

    private Member? _selected;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        // UpdateView keeps the place in the list, so a fresh opening has to clear it first.
        _loopScroll.Clear();
        UpdateView();
    }

    /// <summary>Whoever sends several people away goes on where they were in the list.</summary>
    public void UpdateView()
    {
        // SetData builds new row objects, so a selection kept from before would point at an
        // outdated one.
        Select(null);
        _txtMemberCount.Value = $"{_content.MemberCount}/{MetaTableManager.ConstantRepository.GetInt(ConstantKeys.MaxGuildMember)}";
        _loopScroll.Init<GuildMemberListItemManagement>(_content.ManagementDatas.Count, UpdateScrollItem);
        _loopScroll.Refresh();
    }

    private void UpdateScrollItem(GuildMemberListItemManagement row, int index)
    {
        // The buttons stand where the row was when it was tapped. Once rows are filled anew that
        // place may be wrong, so the selection goes.
        if (_selected != null) Select(null);
        row.UpdateView(_content.ManagementDatas[index]);
        row.ClickEvent = OnClick_ListItem;
    }

    private void OnClick_ListItem(ListItem.ListItemData data) => Select(data == _selected ? null : (Member)data);

    private void Select(Member? member)
    {
        _selected = member;
        // RowAt can come back null, and the buttons then get the default position.
        var row = member == null ? null : _loopScroll.RowAt<GuildMemberListItemManagement>(member.Index);
        _manageBtns.UpdateView(member, row == null ? default : row.RtManageBtn.Position);
    }
}
