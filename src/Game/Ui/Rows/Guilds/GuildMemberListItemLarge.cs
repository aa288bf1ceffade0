/*
 * Shows a guild member together with an online or offline sign and a text for their presence. The
 * base draws the person, and this row adds the rest from its own data type.
 */
using QvApiModels.Guild;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>A member, and whether they are here.</summary>
public sealed class GuildMemberListItemLarge : GuildMemberListItem
{
    [Bind] private GameObject _goOnline;
    [Bind] private GameObject _goOffline;
    [Bind] private Text _txtStatus;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        // The base has already shown the row for any member data; this hides it again if the
        // presence is missing.
        GameObject.SetActive(listItemData is GuildMemberListItemLargeData);
        if (listItemData is not GuildMemberListItemLargeData data) return;
        _goOnline.SetActive(data.IsOnline);
        _goOffline.SetActive(!data.IsOnline);
        _txtStatus.Value = GetPresence(data.IsOnline, data.LastLogout);
    }

    public sealed class GuildMemberListItemLargeData(ListGuildUserMember member, int index) : GuildMemberListItemData(member, index)
    {
        /// <summary>
        /// Worked out once when the data is built, so a later change shows only with new data.
        /// </summary>
        public bool IsOnline { get; } = IsHere(member);

        public long LastLogout { get; } = member.LastLogout;
    }
}
