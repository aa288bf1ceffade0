using System.Globalization;
using Game.Services.Texts;

namespace Game.Ui.Rows.Rewards;

/// <content>What of a reward the player has already.</content>
public partial class RewardListItem
{
    public partial class RewardListItemData
    {
        /// <summary>For what is there only once, whether the player has it; else how many.</summary>
        public string GetHasCount() => RewardType switch
        {
            RewardType.Hero or RewardType.HelperPortrait or RewardType.UserFlag or RewardType.UserTitle or RewardType.UserFrame =>
                LocalText.GetString(HasItem(RewardType, MetaId) ? "Shop_Popup_Notice_Earn" : "Shop_Popup_Notice_NotEarn"),
            _ => LocalText.GetStringFormat("Boost_Storage_Quantity", GetHasAmount().ToString("n0", CultureInfo.InvariantCulture)),
        };

        public bool HasItem(RewardType type, int itemId) => type switch
        {
            RewardType.UserFlag or RewardType.UserTitle or RewardType.UserFrame => DataManager.Inventory.GetItemAmount(itemId) > 0,
            RewardType.HelperPortrait => DataManager.Helper.ContainsHelper(MetaId),
            RewardType.Hero => DataManager.Hero.ContainsUnitMetaId(MetaId),
            _ => false,
        };

        private long GetHasAmount() => RewardType switch
        {
            RewardType.Item or RewardType.SoulStone or RewardType.HelperBattleBoost or RewardType.LegendPiece => DataManager.Inventory.GetItemAmount(MetaId),
            RewardType.Currency => DataManager.Inventory.GetCurrencyAmount(MetaId),
            _ => 0,
        };
    }
}
