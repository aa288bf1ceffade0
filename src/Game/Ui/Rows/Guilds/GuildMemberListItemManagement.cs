/*
 * Shows a guild member in the list where posts are managed, with their presence as text. The base
 * draws the person and this row adds the status. RtManageBtn gives callers the place for the
 * member's menu.
 */
using QvApiModels.Guild;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>A member whose post can be changed.</summary>
public sealed class GuildMemberListItemManagement : GuildMemberListItem
{
    [Bind] private Text _txtStatus;
    [Bind] private Transform _rtManageBtn;

    /// <summary>Where the keys for this member open.</summary>
    public Transform RtManageBtn => _rtManageBtn;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        // Stricter than the base, which accepts any member data: without the management data the
        // row is hidden and its status is left alone.
        GameObject.SetActive(listItemData is GuildMemberListItemManagementData);
        if (listItemData is GuildMemberListItemManagementData data) _txtStatus.Value = GetPresence(data.IsOnline, data.LastLogout);
    }

    public sealed class GuildMemberListItemManagementData(ListGuildUserMember member, int commanderCount, int index) : GuildMemberListItemData(member, index)
    {
        /// <summary>How many officers the guild has.</summary>
        public int CommanderCount { get; } = commanderCount;

        public bool IsSelect { get; set; }

        /// <summary>
        /// Fixed when the data is built, together with LastLogout, so both describe the same
        /// moment.
        /// </summary>
        public bool IsOnline { get; } = IsHere(member);

        public long LastLogout { get; } = member.LastLogout;
    }
}
