using System.Globalization;
using Game.Data;
using Game.Services.Texts;
using QvCore.Logics;
using ItemPopupType = QvMetaTable.Defines.ItemPopupType;

namespace Game.Ui.Rows.Rewards;

/// <content>How many of a reward the player has.</content>
public partial class RewardListItem
{
    public partial class RewardListItemData
    {
        /// <summary>In words. Of some things one has one or none.</summary>
        public string GetHasCount() => RewardType switch
        {
            RewardType.Hero or RewardType.HeroCostume or RewardType.HelperPortrait or RewardType.UserFlag or RewardType.UserTitle or RewardType.UserFrame =>
                LocalText.GetString(HasItem(RewardType, MetaId) ? "Shop_Popup_Notice_Earn" : "Shop_Popup_Notice_NotEarn"),
            RewardType.Currency when DataManager.Ap.GetApItem(MetaId) is { } energy => Owned(energy.ApCount),
            _ => Owned(DataManager.Inventory.GetHasItemCount(RewardType, MetaId)),
        };

        /// <summary>How many there are already, or what those would become that are offered and needed no more.</summary>
        public string GetOwnedNotice() => (IsOffered ? GetSpareNotice() : null) ?? GetHasCount();

        /// <summary>For who chooses or buys: what nobody should learn afterwards. Null: nothing but what everybody expects.</summary>
        public string? GetNotice() => GetSpareNotice() ?? RewardType switch
        {
            RewardType.Hero => GetLeftNotice(),
            RewardType.HeroCostume when MetaTableManager.UnitCostumeRepository.Get(MetaId) is { } costume && !HasItem(RewardType.Hero, costume.UnitId) =>
                LocalText.GetString("Shop_Popup_Costume_Notice_Absent"),
            RewardType.SoulStone or RewardType.LegendPiece when GetPromoted() is { } unit && !HasItem(RewardType.Hero, unit.Id) => Useless("Shop_Popup_Stone_Notice_Absent"),
            RewardType.HelperBattleBoost when !DataManager.Helper.CanCarry(MetaId) => Useless("Shop_Popup_Boost_Notice_Nobody"),
            _ => null,
        };

        /// <summary>
        /// Heroes, clothes, soul stones and legend pieces that are needed no more become guest coins, which nobody should
        /// learn afterwards.
        /// </summary>
        public string? GetSpareNotice()
        {
            if (RewardType == RewardType.HeroCostume)
                return HasItem(RewardType, MetaId) && ItemData is { Value: > 0 and var worth } ? InCoins("Shop_Popup_Stone_Notice_Full", worth) : null;

            if (ItemData?.PopupType == ItemPopupType.ConsumableSelectBox) return GetSpareChoiceNotice();
            if (ItemData?.PopupType == ItemPopupType.ConsumableBox) return GetSpareLuckNotice();
            if (GetSpare() is not var (needed, coins)) return null;
            string key = needed > 0 ? "Shop_Popup_Stone_Notice_Rest" : RewardType == RewardType.Hero ? "Shop_Popup_Hero_Notice_Full" : "Shop_Popup_Stone_Notice_Full";
            return InCoins(key, coins, needed);
        }

        /// <summary>A box from which one chooses is of use as long as anything in it is.</summary>
        private string? GetSpareChoiceNotice()
        {
            int boxes = Math.Max(1, Amount);
            var spares = MetaTableManager.ConsumableSelectRepository.Get(MetaId)
                .Select(choice => UIUtils.GetRewardData(choice.Type, choice.RewardId, choice.RewardAmount * boxes, 0)?.GetSpare()).ToList();
            long needed = spares.Sum(static spare => spare?.Needed ?? 0);
            if (needed >= boxes || spares.Contains(null) || spares[0] is not var (first, coins)) return null;
            return InCoins(needed > 0 ? "Shop_Popup_Stone_Notice_Rest" : "Shop_Popup_Stone_Notice_Full", coins / (boxes - first) * (boxes - needed), needed);
        }

        /// <summary>One from which chance chooses may still bring what is of use, until nothing in it is.</summary>
        private string? GetSpareLuckNotice()
        {
            var spares = MetaTableManager.ConsumableBoxRepository.Get(MetaId)
                .Select(static prize => UIUtils.GetRewardData(prize.RewardType, prize.RewardId, prize.RewardCount, 0)?.GetSpare()).ToList();
            return spares is [(0, var coins), ..] && spares.TrueForAll(static spare => spare is (0, _)) ? InCoins("Shop_Popup_Stone_Notice_Full", coins * Math.Max(1, Amount)) : null;
        }

        /// <summary>How many of them are still of use, and how many guest coins the others become; null when all are of use.</summary>
        private (long Needed, long Coins)? GetSpare()
        {
            if (GetPromoted() is not { } unit) return null;

            // A hero who comes again leaves stones or pieces. The first time they stay themselves.
            var left = MetaTableManager.ItemRepository.GetOrThrow(Logics.Growth.GetPromotionItemId(unit));
            int step = RewardType == RewardType.Hero ? Math.Max(1, left.LegendPieceCount) : 1, first = FirstVisit;
            long lacking = DataManager.Hero.GetLackingStones(unit), spare = ((Math.Max(1L, Amount) - first) * step) - lacking;
            return spare > 0 ? (first + ((lacking + step - 1) / step), spare * left.Value) : null;
        }

        /// <summary>The hero who comes, or whom it helps to a promotion.</summary>
        private QvMetaTable.Tables.UnitData? GetPromoted() => RewardType switch
        {
            RewardType.Hero => MetaTableManager.UnitRepository.Get(MetaId),
            RewardType.SoulStone => MetaTableManager.UnitRepository.GetBySoulStoneId(MetaId),
            RewardType.LegendPiece => MetaTableManager.UnitRepository.GetByLegendPieceId(MetaId),
            _ => null,
        };

        /// <summary>What heroes leave who come more often than once.</summary>
        private string? GetLeftNotice()
        {
            int visits = Math.Max(1, Amount) - FirstVisit;
            if (visits == 0 || GetPromoted() is not { } unit) return null;
            var left = MetaTableManager.ItemRepository.GetOrThrow(Logics.Growth.GetPromotionItemId(unit));
            return LocalText.GetStringFormat(
                FirstVisit > 0 ? "Shop_Popup_Hero_Notice_Joins" : "Shop_Popup_Hero_Notice_Left", LocalText.GetString(left.StrName), visits * Math.Max(1, left.LegendPieceCount));
        }

        /// <summary>A text that says why it is of no use yet, and how many are there.</summary>
        private string Useless(string key) => LocalText.GetStringFormat(key, DataManager.Inventory.GetItemAmount(MetaId));

        /// <summary>A text that names so many guest coins, and how many things are still of use.</summary>
        private static string InCoins(string key, long coins, long needed = 0) =>
            LocalText.GetStringFormat(key, coins, UIUtils.GetRewardData(QvMetaTable.Defines.RewardType.Currency, InventoryDataManager.MileageId, 1, 0)?.GetName() ?? "", needed);

        /// <summary>1 for a hero who is not there yet: the first time they stay.</summary>
        private int FirstVisit => RewardType == RewardType.Hero && !HasItem(RewardType, MetaId) ? 1 : 0;

        public bool HasItem(RewardType type, int itemId) => type switch
        {
            RewardType.UserFlag or RewardType.UserTitle or RewardType.UserFrame => DataManager.Inventory.GetItemAmount(itemId) > 0,
            RewardType.HelperPortrait => DataManager.Helper.ContainsHelper(itemId),
            RewardType.Hero => DataManager.Hero.ContainsUnitMetaId(itemId),
            RewardType.HeroCostume => DataManager.Hero.GetHeroInventoryCostumeMetaId(itemId) != null,
            _ => false,
        };

        private static string Owned(long amount) => LocalText.GetStringFormat("Boost_Storage_Quantity", amount.ToString("n0", CultureInfo.InvariantCulture));
    }
}
