using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvApiModels.Guild;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Guilds;

/// <summary>What a share of the work in a war pays. After the war it also says who did that work.</summary>
public sealed class GuildWarRewardInfoListItem : ListItem<GuildWarRewardInfoListItem.ItemData>
{
    [Bind] private GameObject _goMine;
    [Bind] private Text[] _txtRanks = [];
    [Bind] private GameObject _goUserInfo;
    [Bind] private GameObject _goNoUserInfo;
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtLevel;
    [Bind] private Text _txtNickname;
    [Bind] private RewardCells _rewards;

    protected override void Show(ItemData data)
    {
        _goMine.SetActive(data.IsMine);
        foreach (var text in _txtRanks) text.Value = data.StrRank;
        _rewards.Show(data.Rewards);
        _goUserInfo.SetActive(data.IsUserInfo);
        _goNoUserInfo.SetActive(!data.IsUserInfo);
        if (!data.IsUserInfo) return;
        _userThumbnail.UpdateView(data.ThumbnailId, data.FrameId);
        _txtLevel.Value = data.UserLv.ToString(CultureInfo.InvariantCulture);
        _txtNickname.Value = data.UserName;
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(bool isMine, bool isUserInfo, bool isVictory, Rank? rank, GuildWarRewardData row, int index)
        {
            (Index, IsMine, IsUserInfo) = (index, isMine, isUserInfo);
            (ThumbnailId, FrameId, UserLv, UserName) = (rank?.ThumbnailId ?? 0, rank?.FrameMetaId ?? 0, rank?.UserLevel ?? 0, rank?.NickName ?? "");
            StrRank = LocalText.GetString(row.StringId);
            Rewards = UIUtils.GetRewardItemDatas(isVictory ? row.VictoryGuildRewardId : row.DefeatGuildRewardId);
        }

        public bool IsMine { get; }

        public bool IsUserInfo { get; }

        public int ThumbnailId { get; }

        public int FrameId { get; }

        public int UserLv { get; }

        public string UserName { get; }

        /// <summary>The share that the row is about.</summary>
        public string StrRank { get; }

        public IReadOnlyList<RewardListItem.RewardListItemData> Rewards { get; }
    }
}
