/*
 * Fills the row of one season tier: its picture, its localized name, its rewards, and a mark when
 * the tier is the player's own. ItemData works out the mark and the reward list while it is
 * constructed, so Show only hands finished values to the bound parts.
 */
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Advents;

/// <summary>What a tier of the season brings.</summary>
public sealed class AdventTierRewardListItem : ListItem<AdventTierRewardListItem.ItemData>
{
    [Bind] private GameObject _goMine;
    [Bind] private Image _imgTier;
    [Bind] private Text _txtTier;
    [Bind] private RewardCells _rewards;

    protected override void Show(ItemData data)
    {
        _goMine.SetActive(data.IsMine);
        _imgTier.Sprite = AtlasService.GetAdventTier(data.TierRewardData.TierType);
        _txtTier.Value = LocalText.GetString(data.TierRewardData.StrName);
        _rewards.Show(data.ListItemDatas);
    }

    /// <param name="ownId">The row of the player's tier.</param>
    public sealed class ItemData(AdventTierRewardData row, int ownId) : ListItemData
    {
        /// <summary>
        /// Compared once, at construction, so new row data is needed after the player's tier
        /// changes.
        /// </summary>
        public bool IsMine { get; } = row.Id == ownId;

        public AdventTierRewardData TierRewardData => row;

        public List<RewardListItem.RewardListItemData> ListItemDatas { get; } = UIUtils.GetRewardItemDatas(row.RewardId);
    }
}
