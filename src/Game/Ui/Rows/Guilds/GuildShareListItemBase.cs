using System.Globalization;
using Game.Ui.Rows.Rankings;
using Game.Ui.Widgets;
using QvApiModels.Guild;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Guilds;

/// <summary>What somebody did for the guild, measured against the best of all. The number follows the end of the bar.</summary>
public abstract class GuildShareListItemBase : RankingListItemBase
{
    private const float ScoreGap = 12;

    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtLevel;
    [Bind] private Text _txtName;
    [Bind] private ProgressBar _gauge;
    [Bind] private Text _txtScore;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        SetActive(listItemData is ShareData);
        if (listItemData is not ShareData data) return;
        ShowRank(data);
        if (data.IsMine) ShowOwnGround();
        ShowRankText(data.Rank);
        _userThumbnail.UpdateView(data.ThumbnailId, data.FrameId);
        _txtLevel.Value = data.UserLv.ToString(CultureInfo.InvariantCulture);
        _txtName.Value = data.UserName;
        _gauge.Jump(data.Percent);
        _txtScore.Value = data.Score.ToString("N0", CultureInfo.InvariantCulture);
        _txtScore.Transform.AnchoredPosition = _txtScore.Transform.AnchoredPosition with { X = (_gauge.Transform.Width * _gauge.Value) + ScoreGap };
    }

    public abstract class ShareData : RankingListItemDataBase
    {
        /// <param name="rank">The player's entry.</param>
        /// <param name="percent">How much that is of the best.</param>
        /// <param name="isMine">Whether it is the player who looks.</param>
        /// <param name="index">Its place in the list.</param>
        protected ShareData(Rank rank, float percent, bool isMine, int index)
        {
            (Index, IsMine, Rank, IsNone, Percent) = (index, isMine, rank.Order, rank.Order < 1, percent);
            (ThumbnailId, FrameId, UserLv, UserName, Score) = (rank.ThumbnailId, rank.FrameMetaId, rank.UserLevel, rank.NickName ?? "", rank.Score);
        }

        public int ThumbnailId { get; }

        public int FrameId { get; }

        public int UserLv { get; }

        public string UserName { get; }

        public int Score { get; }

        public float Percent { get; }
    }
}
