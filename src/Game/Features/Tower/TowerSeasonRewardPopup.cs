using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Tower;

/// <summary>A season is over: the place, a word about it, and what it brings.</summary>
public sealed class TowerSeasonRewardPopup : CommonRewardPopup
{
    [Bind] private Image _imgRank;
    [Bind] private Text _txtRank;
    [Bind] private Text _txtDesc;

    public void UpdateView(int rank, float rankPercentile, IReadOnlyList<RewardListItem.RewardListItemData> rewards)
    {
        var tier = TowerRankingContent.GetTowerRankingRewardData(rank, rankPercentile);
        bool isOnPodium = tier?.ValueConfigType == ValueConfigType.Constant && rank is >= 1 and <= 3;
        _imgRank.GameObject.SetActive(isOnPodium);
        if (isOnPodium) _imgRank.Sprite = AtlasService.GetRankMarkBig(rank);
        _txtRank.Value = LocalText.GetString(tier?.RankStr);
        _txtDesc.Value = LocalText.GetString(tier?.RankDesc);
        UpdateView(LocalText.GetString("Tower_Season_End_Title"), rewards, null);
    }
}
