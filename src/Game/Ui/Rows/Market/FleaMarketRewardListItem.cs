/*
 * Fills one row with a present, drawn by RewardCells, and the small picture of the customer who
 * left it.
 */
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Market;

/// <summary>A present and who left it.</summary>
public sealed class FleaMarketRewardListItem : ListItem<FleaMarketRewardListItem.FleaMarketRewardListItemData>
{
    [Bind] private RewardListItem _item;
    [Bind] private Image _imgIcon;

    protected override void Show(FleaMarketRewardListItemData data)
    {
        RewardCells.Show(_item, data.RewardListItemData);
        // Runs without a customer too, so that a row shown again with other data does not simply
        // keep the last face.
        _imgIcon.Sprite = AtlasService.GetCustomerSmall(data.CustomerData?.ResourceName ?? "");
    }

    public sealed class FleaMarketRewardListItemData : ListItemData
    {
        public RewardListItem.RewardListItemData? RewardListItemData { get; set; }

        public FleaMarketCustomerData? CustomerData { get; set; }
    }
}
