using Game.Services.Texts;
using Game.Ui.Rows.Rankings;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Rankings;

/// <summary>Somebody's place on a board.</summary>
public sealed class RankingListItem : RankingListItemBase
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtName;
    [Bind] private Text _txtValue;
    [Bind] private Text _txtHighValue;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemData { Data: var player } data) return;
        bool isHigh = ShowRank(data);
        if (data.IsMine) ShowOwnGround();
        if (player.Order < 1) ShowRankText(LocalText.GetString("Common_Ranking_No_Rank"));
        else ShowRankText(player.Order);
        _userThumbnail.UpdateView(player.ProfileMetaId, player.FrameMetaId);
        _txtName.Value = player.Nickname;
        _txtHighValue.GameObject.SetActive(isHigh);
        if (isHigh) _txtHighValue.Material = HighRankScoreRims[(int)data.Rank - 1];
        _txtValue.GameObject.SetActive(!isHigh);
        (isHigh ? _txtHighValue : _txtValue).Value = player.Description;
    }

    public sealed class ItemData : RankingListItemDataBase
    {
        public ItemData(RankUIData player) => (Data, Rank, IsMine, IsNone) = (player, player.Order, player.IsMine, player.Order < 1);

        public RankUIData Data { get; }
    }
}
