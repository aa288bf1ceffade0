using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>A pass is bought shortly before it ends.</summary>
public sealed class PackageshopSeasonpassEndNoticePopup : Popup
{
    [Bind] private PackageOffer _offer;
    [Bind] private Countdown _message;
    [Bind] private Image _imgPass;

    /// <summary>The sale ends some minutes before the pass, and this with it.</summary>
    /// <param name="shop">Where it is sold.</param>
    /// <param name="package">The pass.</param>
    /// <param name="endTime">When the pass ends, in Unix milliseconds.</param>
    public void UpdateView(PackageshopMainContent shop, PackageShopData package, long endTime)
    {
        _offer.BuyEvent = () => _ = shop.ReqBuyItem(package.Id, null, this);
        _offer.Show(shop, package);
        _imgPass.Sprite = package.PackageLayoutType == PackageLayoutType.EventSeasonPass
            ? AtlasService.GetEvent(package.PackageResource)
            : AtlasService.GetCommon("common_i_seasonpass");
        long saleEnd = DataManager.Packageshop.GetDisplayStand(package.Id)?.EndDate ?? endTime;
        _message.Begin(saleEnd, Close, _ => LocalText.GetStringFormat("Package_Seasonpass_EndDateNotice_str", UIUtils.GetRemainingDateString(Util.GetTimeMs(endTime))));
    }

    [Bind] private void OnClick_Cancel() => Close();
}
