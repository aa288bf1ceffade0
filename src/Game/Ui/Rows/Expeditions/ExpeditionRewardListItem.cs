/*
 * Shows one possible find of an expedition as a reward cell, with its chance as a percentage where
 * that is wanted. ItemData builds the cell's data once from the find, and Show then writes the
 * count into it and passes it to RewardCells.
 */
using System.Globalization;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Expeditions;

/// <summary>Something that an expedition may find, and in the popup about it how likely.</summary>
public sealed class ExpeditionRewardListItem : ListItem<ExpeditionRewardListItem.ItemData>
{
    [Bind] private RewardListItem _reward;
    [Bind] private GameObject _goPercent;
    [Bind] private Text _txtPercent;

    public enum ViewType
    {
        Page,
        Popup,
    }

    protected override void Show(ItemData data)
    {
        var find = data.ExpeditionRewardData;
        // The chance appears only in the popup, and there only for finds whose Type is not 0.
        bool hasChance = data.ViewType == ViewType.Popup && find.Type != 0;
        _goPercent.SetActive(hasChance);
        if (hasChance) _txtPercent.Value = data.GetPercentString();
        // Has to come before RewardCells.Show, which is handed this same object.
        if (data.RewardListItemData != null) data.RewardListItemData.Amount = find.RewardCount;
        RewardCells.Show(_reward, data.RewardListItemData);
    }

    public override void Clear()
    {
        base.Clear();
        _reward.Clear();
    }

    /// <param name="totalRewardRate">That of all finds of the list together.</param>
    public sealed class ItemData(ExpeditionRewardData find, float totalRewardRate, ViewType viewType) : ListItemData
    {
        public ExpeditionRewardData ExpeditionRewardData => find;

        public RewardListItem.RewardListItemData? RewardListItemData { get; } = UIUtils.GetRewardData(find.RewardType, find.RewardId, find.RewardCount, 0);

        public ViewType ViewType => viewType;

        /// <summary>
        /// The find's share of the total, to two decimals: a rate of 1 in a total of 3 gives
        /// "33.33%". A total of 0 or less gives "0%" instead of a division by zero.
        /// </summary>
        public string GetPercentString() =>
            string.Create(CultureInfo.InvariantCulture, $"{(totalRewardRate > 0 ? MathF.Round(find.RewardRate * 100 / totalRewardRate, 2) : 0)}%");
    }
}
