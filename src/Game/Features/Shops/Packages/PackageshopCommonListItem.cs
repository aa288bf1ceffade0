using Game.Services;
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Rows.Packages;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Shops.Packages;

/// <summary>A package in a list. One that brings something every day has that to collect in the place of its price.</summary>
public sealed class PackageshopCommonListItem : ListItem<PackageData>
{
    [Bind] private PackageOffer _offer;
    [Bind] private Image _imgItem;
    [Bind] private PackageshopProductListItemView[] _boardProductListPresets = [];
    [Bind] private UIBadge? _badge;
    [Bind] private GameObject? _goReceiveBoard;
    [Bind] private Button? _btnReceive;
    [Bind] private Countdown? _nextReceive;

    protected override void Show(PackageData data)
    {
        var package = data.Package;
        DataManager.Packageshop.ShowPicture(_imgItem, PackageShelf.RowOf(package));
        _offer.Show(data.Shop, package);
        PackageshopProductListItemView.ShowOneOf(_boardProductListPresets, package);
        if (_badge != null)
        {
            _badge.ClearFlags();
            _badge.SetFlag(PackageBadge.Of(package.Id));
        }

        bool isPaid = DataManager.Packageshop.GetExpireItem(package.Id) != null;
        if (_goReceiveBoard != null) _goReceiveBoard.SetActive(isPaid);
        if (isPaid) ShowDaily(package.Id);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        if (_btnReceive != null) _btnReceive.Clicked += OnClickReceive;
    }

    private static string NextDelivery(TimeSpan left) => LocalText.GetStringFormat("Package_MonthlyDia_RewardDone_NextDay", (int)Math.Ceiling(left.TotalHours));

    private void ShowDaily(int tableId)
    {
        if (_btnReceive == null || _nextReceive == null) return;
        bool canReceive = DataManager.Packageshop.CanReceiveExpireItem(tableId);
        _btnReceive.GameObject.SetActive(canReceive);
        _nextReceive.GameObject.SetActive(!canReceive);
        _nextReceive.Stop();

        // An answer that tells of midnight has taken a period away whose last day is over. The row is drawn anew right after.
        if (canReceive || DataManager.Packageshop.GetExpireItem(tableId) is not { } period) return;
        long midnight = Util.GetNextDayTimeStampMilliseconds();
        bool isLast = period.ExpiryAt <= midnight;
        _nextReceive.Begin(midnight, () => ShowDaily(tableId), isLast ? static _ => LocalText.GetString("Package_MonthlyDia_RewardDone_Expire") : NextDelivery);
    }

    private void OnClickReceive()
    {
        if (Data is PackageData data) data.Shop.ReqPeriodReceive(data.Package.Id);
    }
}
