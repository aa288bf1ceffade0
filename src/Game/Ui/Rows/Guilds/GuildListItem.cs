/*
 * Shows one guild in a list of guilds to join, with its mark, name, rank, member count, way of
 * joining and required power. GuildListItemData turns the guild's ids into a mark name, a rank
 * text and a join type when it is built, so UpdateView only has to place them. The largest member
 * count is read from the constants at each update.
 */
using System.Globalization;
using Game.Data;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Guilds;

/// <summary>A guild that one could join.</summary>
public sealed class GuildListItem : ListItem
{
    [Bind] private UIGuildMark _guildMark;
    [Bind] private Text _txtName;
    [Bind] private Text _txtRank;
    [Bind] private Text _txtMemberCount;
    [Bind] private Text _txtJoinType;
    [Bind] private GameObject _goNeedPower;
    [Bind] private Text _txtNeedPower;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        // A row given any other kind of data hides itself and keeps its old contents, and comes
        // back with the next guild.
        GameObject.SetActive(listItemData is GuildListItemData);
        if (listItemData is not GuildListItemData data) return;
        _guildMark.Show(data.MarkName);
        _txtName.Value = data.GuildName;
        // GuildRank is never null, and its empty default means that there is no rank to show.
        _txtRank.GameObject.SetActive(data.GuildRank.Length > 0);
        _txtRank.Value = data.GuildRank;
        _txtMemberCount.Value = $"{data.MemberCount}/{MetaTableManager.ConstantRepository.GetInt(ConstantKeys.MaxGuildMember)}";
        _txtJoinType.Value = UIUtils.GetGuildJoinTypeString(data.JoinType);
        // A requirement of 0 is no requirement, so its whole block is hidden.
        _goNeedPower.SetActive(data.NeedPower >= 1);
        _txtNeedPower.Value = data.NeedPower.ToString("n0", CultureInfo.InvariantCulture);
    }

    public sealed class GuildListItemData : ListItemData
    {
        /// <summary>
        /// NeedPower is filled from the guild's BattlePower, and a guild without a name gets an
        /// empty one.
        /// </summary>
        public GuildListItemData(QvApiModels.Guild.Guild guild, int index)
        {
            (Index, GuildId, GuildName, MemberCount, NeedPower) = (index, guild.GuildId, guild.Name ?? "", guild.MemberCount, guild.BattlePower);
            // Null when the mark's id has no table row; UpdateView passes that on to the mark as
            // it is.
            MarkName = MetaTableManager.GuildMarkRepository.Get(guild.MarkId)?.GuildMarkResource;
            // The brackets are added only when a rank row is found. Added in the view they would
            // surround nothing for guilds without one.
            if (MetaTableManager.GuildRankRewardRepository.Get(guild.RankRewardDataId) is { } rank) GuildRank = $"({LocalText.GetString(rank.StringId)})";
            JoinType = GuildDataManager.ConvertServerTypeToJoinType(guild.JoinType);
        }

        public long GuildId { get; }

        public string? MarkName { get; }

        public string GuildName { get; }

        /// <summary>In brackets, or empty for a guild without a place.</summary>
        public string GuildRank { get; } = "";

        public int MemberCount { get; }

        public GuildJoinType JoinType { get; }

        /// <summary>The power that one must have to join.</summary>
        public int NeedPower { get; }
    }
}
