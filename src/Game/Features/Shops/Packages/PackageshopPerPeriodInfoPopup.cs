using Game.Services;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>Before something is bought that comes every day: the first day is today, and this is how much of it is left.</summary>
public sealed class PackageshopPerPeriodInfoPopup : Popup
{
    [Bind] private PackageOffer _offer;
    [Bind] private Countdown _restTime;

    public void SetData(PackageshopMainContent shop, PackageShopData package)
    {
        _offer.BuyEvent = () => _ = shop.ReqBuyItem(package.Id, null, this);
        _offer.Show(shop, package);
        long midnight = Util.GetNextDayTimeStampMilliseconds();
        _restTime.Begin(midnight, Close, static left => LocalText.GetString("Common_Remaining_TodayRemainTime")
            + LocalText.GetStringFormat("Common_Remaining_Time_Hour_Minute_Second", left.Hours, left.Minutes, left.Seconds));
    }
}
