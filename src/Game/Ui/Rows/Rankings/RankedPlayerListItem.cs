/*
 * Fills a ranking row with a player's picture, level, name, guild and score. The base class draws
 * medal or mark and ground; its answer whether the place has a medal also decides which of two
 * score labels is used. Subclasses supply the data through the protected setters of PlayerData.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Rankings;

/// <summary>Somebody in a ranking, with their guild and their score.</summary>
public abstract class RankedPlayerListItem : RankingListItemBase
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtLv;
    [Bind] private Text _txtName;
    [Bind] private GameObject _goGuild;
    [Bind] private UIGuildMark _guildMark;
    [Bind] private Text _txtGuildName;
    [Bind] private Text _txtHighScore;
    [Bind] private Text _txtLowScore;

    public override void UpdateView(ListItemData? listItemData)
    {
        // Null or data of another kind hides the row, and nothing below runs.
        SetActive(listItemData is PlayerData);
        if (listItemData is not PlayerData data) return;
        base.UpdateView(data);
        bool isHigh = ShowRank(data);
        // Words take precedence over the number, so Rank may still hold a place that the row does
        // not spell out.
        if (data.StrRank is { } words) ShowRankText(words);
        else ShowRankText(data.Rank);
        _userThumbnail.UpdateView(data.ThumbnailId, data.FrameId);
        _txtLv.Value = UIUtils.ToLevelString(data.UserLv);
        _txtName.Value = data.UserName;
        _goGuild.SetActive(data.HasGuild);
        _guildMark.Show(data.GuildMarkId);
        _txtGuildName.Value = data.GuildName;
        _txtHighScore.GameObject.SetActive(isHigh);
        // ShowRank returns true only for ranks 1 to 3, which keeps the index within the three
        // rims: rank 2 takes rim 1. Without that check rank 0 would give -1.
        if (isHigh) _txtHighScore.Material = HighRankScoreRims[(int)data.Rank - 1];
        _txtLowScore.GameObject.SetActive(!isHigh);
        (isHigh ? _txtHighScore : _txtLowScore).Value = data.Score < 1 ? LocalText.GetString("Rank_No_Get_Score") : data.Score.ToString("n0", CultureInfo.InvariantCulture);
    }

    public abstract class PlayerData : RankingListItemDataBase
    {
        public long UserId { get; protected init; }

        public int ThumbnailId { get; protected init; }

        public int FrameId { get; protected init; }

        public int UserLv { get; protected init; }

        public string UserName { get; protected init; } = "";

        public bool HasGuild { get; protected init; }

        public int GuildMarkId { get; protected init; }

        public string GuildName { get; protected init; } = "";

        /// <summary>
        /// A score below 1 is shown as words; 12345 becomes "12,345" in any language of the device.
        /// </summary>
        public long Score { get; protected init; }

        /// <summary>What the place is called, when it is not told by its number.</summary>
        public string? StrRank { get; protected init; }
    }
}
