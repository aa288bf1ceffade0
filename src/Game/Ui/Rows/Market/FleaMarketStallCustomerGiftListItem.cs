using System.Globalization;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Market;

/// <summary>A present that a customer may leave, and how likely it is.</summary>
public sealed class FleaMarketStallCustomerGiftListItem : ListItem<FleaMarketStallCustomerGiftListItem.ItemData>
{
    [Bind] private RewardListItem _reward;
    [Bind] private Text _txtRate;

    protected override void Show(ItemData data)
    {
        RewardCells.Show(_reward, data.RewardListItemData);
        _txtRate.Value = data.StrRate;
    }

    public sealed class ItemData : ListItemData
    {
        /// <param name="gift">The present.</param>
        /// <param name="totalRate">The rates of all presents of the customer together.</param>
        /// <param name="index">Its place.</param>
        public ItemData(FleaMarketCustomerData.GiftReward gift, int totalRate, int index)
        {
            (Index, RewardListItemData) = (index, UIUtils.GetMainRewardItemData(gift.Id, 0));
            StrRate = string.Create(CultureInfo.InvariantCulture, $"{(totalRate < 1 ? 0 : (float)gift.Rate / totalRate * 100):F1}%");
        }

        public RewardListItem.RewardListItemData? RewardListItemData { get; }

        public string StrRate { get; }
    }
}
