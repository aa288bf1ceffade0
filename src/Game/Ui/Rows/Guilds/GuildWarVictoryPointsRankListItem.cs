using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows.Rankings;
using Game.Ui.Widgets;
using QvApiModels.Guild;
using QvApiModels.Guild.War;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>How many points a member has won so far. Those who have not fought come last.</summary>
public sealed class GuildWarVictoryPointsRankListItem : RankingListItemBase
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtName;
    [Bind] private Text _txtScore;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemData data) return;
        ShowRank(data);
        ShowRankText(data.IsNone ? 0 : data.Rank);
        _userThumbnail.UpdateView(data.ThumbnailId, data.FrameId);
        _txtName.Value = data.UserName;
        _txtScore.Value = data.Score < 0 ? LocalText.GetString("Rank_Not_Play") : data.Score.ToString("n0", CultureInfo.InvariantCulture);
    }

    public sealed class ItemData : RankingListItemDataBase
    {
        public ItemData(Rank rank, int index)
        {
            (Index, UserId, Rank, IsNone) = (index, rank.UserId, rank.Order, rank.Order < 1);
            (ThumbnailId, FrameId, Score, UserName) = (rank.ThumbnailId, rank.FrameMetaId, rank.Score, rank.NickName ?? "");
        }

        /// <summary>A member without an entry.</summary>
        public ItemData(WarMemberState member, int index)
        {
            (Index, UserId, Rank, IsNone) = (index, member.UserId, int.MaxValue, true);
            (ThumbnailId, FrameId, Score, UserName) = (member.ThumbnailMetaId, member.FrameMetaId, -1, member.NickName ?? "");
        }

        public long UserId { get; }

        public int ThumbnailId { get; }

        public int FrameId { get; }

        /// <summary>-1 without an entry.</summary>
        public int Score { get; }

        public string UserName { get; }
    }
}
