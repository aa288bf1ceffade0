using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows.Rankings;
using Game.Ui.Widgets;
using QvApiModels.Advent;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Advents;

/// <summary>Somebody in the season's ranking.</summary>
public sealed class AdventChallengerRankListItem : RankingListItemBase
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
        SetActive(listItemData is ItemData);
        if (listItemData is not ItemData data) return;
        base.UpdateView(data);
        bool isHigh = ShowRank(data);
        ShowRankText(data.Rank);
        _userThumbnail.UpdateView(data.ThumbnailId, data.FrameId);
        _txtLv.Value = UIUtils.ToLevelString(data.UserLv);
        _txtName.Value = data.UserName;
        _goGuild.SetActive(data.HasGuild);
        _guildMark.Show(data.GuildMarkId);
        _txtGuildName.Value = data.GuildName;
        ShowScore(data, isHigh);
    }

    private void ShowScore(ItemData data, bool isHigh)
    {
        _txtHighScore.GameObject.SetActive(isHigh);
        _txtLowScore.GameObject.SetActive(!isHigh);
        (isHigh ? _txtHighScore : _txtLowScore).Value = data.Score < 1 ? LocalText.GetString("Rank_No_Get_Score") : data.Score.ToString("n0", CultureInfo.InvariantCulture);
    }

    public sealed class ItemData : RankingListItemDataBase
    {
        public ItemData(AdventRankingList player, int index)
        {
            (Index, Rank, IsNone) = (index, player.RankingOrder, player.RankingOrder < 1);
            (UserId, ThumbnailId, FrameId, UserLv, UserName) = (player.UserId, player.ThumbnailMetaId, player.FrameMetaId, player.Level, player.NickName ?? "");
            (HasGuild, GuildMarkId, GuildName, Score) = (player.HasGuild, player.GuildMarkId, player.GuildName ?? "", player.Point);
        }

        public long UserId { get; }

        public int ThumbnailId { get; }

        public int FrameId { get; }

        public int UserLv { get; }

        public string UserName { get; }

        public bool HasGuild { get; }

        public int GuildMarkId { get; }

        public string GuildName { get; }

        public long Score { get; }
    }
}
