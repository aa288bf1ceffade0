using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Data;

/// <content>The offer of more energy.</content>
public sealed partial class ApDataManager
{
    public sealed partial class ApItemInfo
    {
        private const int UsualNeed = 10;

        /// <summary>Whether more would be of use. The honour league gives more keys than its heroes can ever need, so only who has none is offered one.</summary>
        public bool CanBeOffered => !IsHonourKey || (ApCount == 0 && GameService.Instance.DataManager.TopHonor.HasLeagueTroop());

        private bool IsHonourKey => GameService.Instance.DataManager.TopHonor is { LeagueData.CostId: var key } && key == Item.ApCurrencyId;

        public static string GetApChargeTitle(GameMode gameMode) => LocalText.GetString($"BuyAP_{Kind(gameMode)}Title");

        public static string GetApChargeMainDesc(GameMode gameMode, ChargeApOpenType type) =>
            LocalText.GetString($"BuyAP_{(type == ChargeApOpenType.NotEnough ? "NeedAp_" : "")}{Kind(gameMode)}Desc");

        /// <summary>
        /// What comes anew every day comes up to its limit, so the text names the time until then: a purchase shortly before is soon lost. On the last
        /// day waiting for it would be in vain.
        /// </summary>
        public static string GetApChargeSubDesc(GameMode gameMode)
        {
            long nextDay = Util.GetNextDayTimeStampMilliseconds();
            string last = EndOf(gameMode) is { } end && end <= nextDay ? "Last_" : "";
            return LocalText.GetStringFormat($"BuyAP_AP_{Kind(gameMode)}{last}Desc", UIUtils.GetRemainingTimeHourMinuteOrMinuteSecond(Util.GetTimeMs(nextDay)));
        }

        /// <summary>Asks how often the player has bought today, and then makes the offer. Of what is not for sale it says that there is not enough.</summary>
        public void OpenApChargingPopup(ChargeApOpenType type, PopupManager? popups = null)
        {
            var tables = GameService.Instance.MetaTableManager;
            if (GetApCurrencyData() is not { } row || tables.PackageShopRepository.Get(row.PackageShopId) is not { } package)
            {
                GameService.Instance.ToastManager.ShowLack(Item.ApCurrencyId);
                return;
            }

            GameService.Instance.NetworkHandler.PackageShop.PackagePurchaseCountASync(
                package.Id, answer => (popups != null ? popups : GameService.Instance.PopupManager).OpenChargeApPopup(MakeOffer(type, row, package, answer.PurchaseCount)));
        }

        /// <summary>The tower, the islands and the honour league have words of their own.</summary>
        private static string Kind(GameMode gameMode) => gameMode switch
        {
            GameMode.Challenge_Tower => "Tower_",
            GameMode.Sky_Island => "Sky_",
            GameMode.TopHonorLeague => "TopHonorLeague_",
            _ => "",
        };

        /// <summary>When that for which it is spent goes; null for what stays.</summary>
        private static long? EndOf(GameMode gameMode) => gameMode switch
        {
            GameMode.Sky_Island => GameService.Instance.DataManager.SkyIsland.TicketsEndAt,
            GameMode.TopHonorLeague => GameService.Instance.DataManager.TopHonor.TopHonorLobby?.EndAt,
            _ => null,
        };

        private ApCharge MakeOffer(ChargeApOpenType type, ApCurrencyData row, PackageShopData package, int boughtToday)
        {
            var tables = GameService.Instance.MetaTableManager;
            var mode = tables.GameModeRepository.GetDataToCurrencyId(row.Id)?.GameMode ?? GameMode.Campaign;
            var product = tables.PackageProductRepository.GetByProductListId(package.ProductListId)
                .FirstOrDefault(product => product.ProductAmountType == ProductAmountType.Normal && product.ProductId == row.Id);
            int need = type == ChargeApOpenType.NotEnough ? GameService.Instance.DataManager.GameMode.NeedCurrencyCost : UsualNeed;
            return new ApCharge(
                GetApChargeTitle(mode),
                boughtToday >= package.PackagePurchaseCount ? LocalText.GetString("BuyAP_AP_RemainingChargeCount_Zero") : GetApChargeMainDesc(mode, type),
                GetApChargeSubDesc(mode),
                row, package.PackagePurchaseCount, boughtToday,
                product?.ProductAmount ?? MaxApCount,
                type == ChargeApOpenType.NotEnough ? need - ApCount : 1,
                need);
        }
    }
}
