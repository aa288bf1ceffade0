/*
 * Shows a league's mark, name and rewards, with one of two backgrounds depending on whether it is
 * the player's own. The rewards sit in a list view inside the row, which is set up anew for each
 * record.
 */
using Game.Ui.Rows.Rewards;
using QvApiModels.League;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Leagues;

/// <summary>A league and what it pays. The player's own stands out.</summary>
public sealed class LeagueRewardListItem : ListItem<LeagueRewardListItem.LeagueRewardListItemData>
{
    [Bind] private GameObject _goNormalBg;
    [Bind] private GameObject _goMineBg;
    [Bind] private Image _imgMark;
    [Bind] private Text _txtName;
    [Bind] private GameObject _goNoItem;
    [Bind] private ListView _rewards;

    protected override void Show(LeagueRewardListItemData data)
    {
        _goNormalBg.SetActive(!data.IsMine);
        _goMineBg.SetActive(data.IsMine);
        _imgMark.Sprite = AtlasService.GetLeagueRankMark(data.LeagueType);
        _txtName.Value = LeagueUIUtil.GetLeagueName(data.LeagueType);
        var rewards = data.RewardListItemDatas;
        // A missing list and an empty one both count as no reward.
        _goNoItem.SetActive(rewards is not { Count: > 0 });
        // The callback keeps this record's list for cells that are filled later. With no list the
        // count is 0, so no cell asks for an entry.
        _rewards.Init<RewardListItem>(rewards?.Count ?? 0, (cell, i) => RewardCells.Show(cell, rewards![i]));
        _rewards.Refill();
    }

    public sealed class LeagueRewardListItemData : ListItemData
    {
        public LeagueType LeagueType { get; set; }

        public List<RewardListItem.RewardListItemData>? RewardListItemDatas { get; set; }

        public bool IsMine { get; set; }
    }
}
