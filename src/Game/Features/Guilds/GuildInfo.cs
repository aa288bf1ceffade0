using System.Globalization;
using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Guilds;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Guilds;

/// <summary>What a guild is like, and who is in it. A tap on somebody tells more about them.</summary>
public sealed class GuildInfo : ContentPart<GuildInfoContentBase>
{
    [Bind] private UIGuildMark _guildMark;
    [Bind] private Text _txtName;
    [Bind] private Text _txtRank;
    [Bind] private Text _txtJoinType;
    [Bind] private Text _txtPower;
    [Bind] private Text _txtLanguage;
    [Bind] private GameObject _goIntro;
    [Bind] private Text _txtIntro;
    [Bind] private GameObject _goNoneIntro;
    [Bind] private GameObject _goPoints;
    [Bind] private Text _txtPowerScore;
    [Bind] private Text _txtWarScore;
    [Bind] private Text _txtRaidScore;
    [Bind] private Text _txtCount;
    [Bind] private ListView _loopScroll;

    public Transform List => _loopScroll.Transform;

    /// <param name="beginsAtTop">Whether the list is read from its first member on, or goes on where it was.</param>
    public void Show(bool beginsAtTop = true)
    {
        UpdateInfoView();
        UpdateMemberView();
        if (beginsAtTop) _loopScroll.Refill();
    }

    public void UpdateInfoView()
    {
        if (_content.Data is not { GuildData: { } guild } data) return;
        _guildMark.Show(guild.MarkId);
        _txtName.Value = guild.Name ?? "";
        _txtJoinType.Value = UIUtils.GetGuildJoinTypeString(GuildDataManager.ConvertServerTypeToJoinType(guild.JoinType));
        _txtPower.Value = guild.BattlePower.ToString("n0", CultureInfo.InvariantCulture);
        _txtLanguage.Value = UIUtils.GetLanguageString((GuildLanguageType)guild.Language);
        _txtRank.Value = MetaTableManager.GuildRankRewardRepository.Get(guild.RankRewardDataId) is { } rank
            ? LocalText.GetString(rank.StringId)
            : UIUtils.GetNoGuildRankString();
        bool hasPoints = _content.PopupType == GuildInfoContentBase.PopupOpenType.Rank;
        _goIntro.SetActive(!hasPoints);
        _txtIntro.Value = guild.Intro ?? "";
        _goNoneIntro.SetActive(string.IsNullOrEmpty(guild.Intro));
        _goPoints.SetActive(hasPoints);
        _txtPowerScore.Value = data.Power.ToString("n0", CultureInfo.InvariantCulture);
        _txtWarScore.Value = data.WarPoint.ToString("n0", CultureInfo.InvariantCulture);
        _txtRaidScore.Value = data.RaidPoint.ToString("n0", CultureInfo.InvariantCulture);
    }

    public void UpdateMemberView()
    {
        if (_content.Data is not { } data) return;
        _txtCount.Value = $"{data.GuildData.MemberCount}/{MetaTableManager.ConstantRepository.GetInt(ConstantKeys.MaxGuildMember)}";
        _loopScroll.Init<GuildMemberListItemLarge>(data.Members.Count, (row, index) =>
        {
            row.UpdateView(data.Members[index]);
            row.ClickEvent = static member => DataManager.User.OnOtherUserInfoPopup(((GuildMemberListItem.GuildMemberListItemData)member).Member.UserId, null);
        });
        _loopScroll.Refresh();
    }
}
