using Game.Data;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Shops.Packages;

/// <summary>The pass of the season, or that of an event. Shortly before the end the player is told so before paying.</summary>
public sealed class PackageshopSeasonPassItemView : PackageshopPagedItemView
{
    [Bind] private PackageOffer _offer;
    [Bind] private Image _imgPass;
    [Bind] private Text _txtSeason;
    [Bind] private Text _txtDiamonds;
    [Bind] private Text _txtEnd;

    public override void SetData(PackageshopMainContent shop, PackageShelf shelf)
    {
        base.SetData(shop, shelf);
        _offer.BuyEvent = OnClick_Buy;
    }

    protected override void ShowPackage()
    {
        _offer.Show(_content, Package);
        var season = Package.PackageLayoutType == PackageLayoutType.SeasonPass ? PackageshopMainContent.CurrSeasonPassData : null;
        _imgPass.Sprite = season == null ? AtlasService.GetEvent(Package.PackageResource) : null;
        _imgPass.GameObject.SetActive(season == null);
        _txtSeason.Value = LocalText.GetString(season != null ? season.SeasonTitleStr : Package.StrLabelTitle);
        var diamonds = PackageshopMainContent.GetProducts(Package).Find(static product => InventoryDataManager.IsDiaId(product.MetaId));
        _txtDiamonds.Value = LocalText.GetStringFormat("Package_Pass_Gain_1", diamonds?.Amount);
        _txtEnd.Value = season is { StrSaleDate.Length: > 0 }
            ? LocalText.GetString(season.StrSaleDate)
            : UIUtils.GetDateTimeString(Util.ToUtcDateTimeMilliseconds(PackageshopMainContent.GetPassEnd(Package)));
    }

    private void OnClick_Buy()
    {
        long end = PackageshopMainContent.GetPassEnd(Package);
        var left = Util.GetTimeMs(end);
        if (left <= TimeSpan.Zero) return;
        if (left > TimeSpan.FromHours(MetaTableManager.ConstantRepository.GetInt("Seasonpass_PackageShop_EndDate_NoticeTime"))) _content.OnClick_CommonEvent(Package);
        else
        {
            GameService.Instance.PopupManager.OpenPopup(
                PopupId.PackageshopSeasonpassEndNotice, popup => ((PackageshopSeasonpassEndNoticePopup)popup).UpdateView(_content, Package, end));
        }
    }
}
