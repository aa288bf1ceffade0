using System.Globalization;
using Game.Services.Texts;

namespace Game.Ui.Rows.Rewards;

/// <content>How many of a reward the player has.</content>
public partial class RewardListItem
{
    public partial class RewardListItemData
    {
        /// <summary>In words. Of some things one has one or none.</summary>
        public string GetHasCount() => RewardType switch
        {
            RewardType.Hero or RewardType.HelperPortrait or RewardType.UserFlag or RewardType.UserTitle or RewardType.UserFrame =>
                LocalText.GetString(HasItem(RewardType, MetaId) ? "Shop_Popup_Notice_Earn" : "Shop_Popup_Notice_NotEarn"),
            RewardType.Item or RewardType.SoulStone or RewardType.HelperBattleBoost or RewardType.LegendPiece => Owned(DataManager.Inventory.GetItemAmount(MetaId)),
            RewardType.Currency when DataManager.Ap.GetApItem(MetaId) is { } energy => Owned(energy.ApCount),
            RewardType.Currency => Owned(DataManager.Inventory.GetCurrencyAmount(MetaId)),
            _ => Owned(0),
        };

        public bool HasItem(RewardType type, int itemId) => type switch
        {
            RewardType.UserFlag or RewardType.UserTitle or RewardType.UserFrame => DataManager.Inventory.GetItemAmount(itemId) > 0,
            RewardType.HelperPortrait => DataManager.Helper.ContainsHelper(MetaId),
            RewardType.Hero => DataManager.Hero.ContainsUnitMetaId(MetaId),
            _ => false,
        };

        private static string Owned(long amount) => LocalText.GetStringFormat("Boost_Storage_Quantity", amount.ToString("n0", CultureInfo.InvariantCulture));
    }
}
