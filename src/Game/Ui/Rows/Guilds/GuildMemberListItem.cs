/*
 * Shows a person of a guild with picture, level and name, and with grade, power and league record
 * where the layout has room for them. It is also the base for rows that add buttons or presence:
 * they extend UpdateView and derive their data from GuildMemberListItemData. GetPresence and
 * IsHere give those rows one common way to tell who is online and to word it.
 */
using System.Globalization;
using Game.Services;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>Somebody of a guild.</summary>
public class GuildMemberListItem : ListItem
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtLevel;
    [Bind] private Text _txtName;
    /// <summary>
    /// This and the next two are optional in a layout, and UpdateView skips those that are missing.
    /// </summary>
    [Bind] private Image? _imgGrade;
    [Bind] private Text? _txtPower;
    [Bind] private GuildLeagueTierCount? _tierCount;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        // Tests for the base data type, so derived data passes as well. Derived rows narrow this
        // again after calling the base.
        GameObject.SetActive(listItemData is GuildMemberListItemData);
        if (listItemData is not GuildMemberListItemData data) return;
        var member = data.Member;
        _userThumbnail.UpdateView(member.ThumbnailMetaId, member.FrameMetaId);
        _txtLevel.Value = member.Level.ToString(CultureInfo.InvariantCulture);
        _txtName.Value = member.Nickname ?? "";
        if (_imgGrade != null)
        {
            // Plain crew have no grade image. The sprite is asked for only for the other grades.
            _imgGrade.GameObject.SetActive(data.Grade != GuildUserGrade.CREW);
            if (data.Grade != GuildUserGrade.CREW) _imgGrade.Sprite = AtlasService.GetGuildMemberGrade(data.Grade);
        }

        if (_txtPower != null) _txtPower.Value = member.BattlePower.ToString("n0", CultureInfo.InvariantCulture);
        if (_tierCount != null) _tierCount.UpdateView(member.SeasonRecordList);
    }

    /// <summary>Whether somebody is here, or how long ago they were.</summary>
    protected static string GetPresence(bool isOnline, long lastLogout)
    {
        if (isOnline) return $"({LocalText.GetString("Guild_Member_Connecting")})";
        // Both times are in milliseconds. A logout that lies ahead of the current time counts as 0
        // rather than a negative span; one that is 3,600,000 behind gives an hour.
        var away = TimeSpan.FromMilliseconds(Math.Max(0, Util.GetCurrentTimeStampMilliseconds() - lastLogout));
        return $"({LocalText.GetStringFormat("Common_Time_Ago", UIUtils.GetRemainingDateString3(away))})";
    }

    public class GuildMemberListItemData : ListItemData
    {
        /// <summary>
        /// Only a ListGuildUserMember carries a grade. Anybody else becomes CREW, and so has no
        /// grade image.
        /// </summary>
        public GuildMemberListItemData(ListGuildUser member, int index) =>
            (Index, Member, Grade) = (index, member, member is ListGuildUserMember { Grade: var grade } ? grade : GuildUserGrade.CREW);

        public ListGuildUser Member { get; }

        public GuildUserGrade Grade { get; }

        /// <summary>The player is here, whatever the guild's list says.</summary>
        protected static bool IsHere(ListGuildUserMember member) =>
            member.IsLogin || member.UserId == DataManager.User.UserId || DataManager.Guild.IsGuildMemberOnline(member.UserId);
    }
}
