/*
 * Shows the package shop's shelves and offers, with chosen deals marked as bought. Shelves lists
 * named variants and Shops maps popup ids; both work through the shop's content, found by
 * Packages, and through Package, which turns an id into its table row. OpenShelf opens the shop at
 * a package and then lets Buy mark the Bought deals and redraw. Shelves is a lazy sequence: each
 * enumeration makes its pairs anew, and the shop is touched only when an action is invoked.
 */
using Game.Features.Shops.Packages;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Items;
using QvMetaTable.Tables;

namespace Showings.Interface;

/// <content>The package shop.</content>
public static partial class PopupExamples
{
    /// <summary>Of each kind of deal one, which the player has just bought. It stays on its shelf until they come again.</summary>
    private static readonly int[] Bought = [1001, 1011, 1024, 1028, 1030, 1033];

    /// <summary>Each page of the package shop.</summary>
    internal static IEnumerable<KeyValuePair<string, Action<GameService>>> Shelves { get; } =
        new (string Name, int Package)[]
        {
            ("Starter", 1001), ("Steps", 1003), ("Basket", 1006), ("Surprises", 1010), ("Daily", 1023), ("Weekly", 1026), ("Monthly", 1031), ("DiamondPost", 1014),
            ("SeasonPass", 1030), ("Diamonds", 1045), ("Gold", 1051),
        }.Select(static shelf => KeyValuePair.Create<string, Action<GameService>>("Shelf" + shelf.Name, _ => OpenShelf(shelf.Package)))
            .Append(KeyValuePair.Create<string, Action<GameService>>("ShelfEventPass", static game =>
            {
                // The pass must be on sale before the shop opens at package 1040, as the shop is
                // not refreshed afterwards.
                ExamplePlayer.SellEventPass(game);
                Packages.Open(1040);
            }))
            .Append(KeyValuePair.Create<string, Action<GameService>>("ShelfBasketBought", static game =>
            {
                // The shelf has to be open first, because the choices are gathered from the popup
                // that is then on top.
                OpenShelf(1006);
                var choices = new List<CustomPackageItemListItem>();
                game.PopupManager.GetTopPopup()!.GameObject.GetAllInChildren(choices);
                // Clicks the first option of each choice through its own handler, as a player
                // would. Items without data fail the pattern and are skipped, so GetData can't be
                // null for those that remain.
                foreach (var first in choices.Where(static choice => choice.GetData() is { Index: 0 })) first.ClickEvent!(first.GetData()!);
                // The basket isn't among the Bought deals that OpenShelf marks, so it is bought
                // separately, after its contents are chosen.
                Buy(1006);
            }))
            .Append(KeyValuePair.Create<string, Action<GameService>>("OfferSteps", static _ => Packages.OpenPopup_TriggigeredTimeDeal(Package(1003))))
            .Append(KeyValuePair.Create<string, Action<GameService>>("OfferForDiamonds", static _ => Packages.OpenPopup_TriggigeredTimeDeal(Package(1013))))
            .Append(KeyValuePair.Create<string, Action<GameService>>("OfferBasket", static _ => Packages.OpenPopup_TriggigeredTimeDeal(Package(1006))));

    private static PackageshopMainContent Packages => ContentBase.OfScene<PackageshopMainContent>();

    private static Dictionary<PopupId, Action<PopupManager>> Shops() => new()
    {
        [PopupId.PackageshopMain] = static _ => Packages.Open(0),
        [PopupId.PackageshopProductList] = static _ => Packages.OpenPopup_ProductList(Package(1001), null),
        [PopupId.PackageshopPerPeriodInfo] = static _ => Packages.OnClick_CommonEvent(Package(1015)),
        [PopupId.PackageshopSeasonpassEndNotice] = static popups => popups.OpenPopup(
            PopupId.PackageshopSeasonpassEndNotice,
            static popup => ((PackageshopSeasonpassEndNoticePopup)popup).UpdateView(Packages, Package(1030), DateTimeOffset.UtcNow.AddHours(9).ToUnixTimeMilliseconds())),
        [PopupId.PackageshopTrigger] = static _ => Packages.OpenPopup_TriggigeredTimeDeal(Package(1012)),
        [PopupId.PackageshopOnestoreIap] = static _ => Packages.TestOpenPopup_OnestoreIap(),
    };

    /// <summary>
    /// Marks the same Bought deals whichever shelf is shown; the opening comes first because Buy
    /// ends by refreshing the view.
    /// </summary>
    private static void OpenShelf(int package)
    {
        Packages.Open(package);
        Buy(Bought);
    }

    /// <summary>
    /// Takes either the Bought array or a single id, thanks to params. An empty call would only
    /// refresh the view.
    /// </summary>
    private static void Buy(params int[] packages)
    {
        // Each deal gets its own PackagePurchaseCount from the table, so no limit is repeated
        // here. This alters the player's shared shop data, and the marks last beyond this popup.
        foreach (int id in packages) GameService.Instance.DataManager.Packageshop.UpdateDisplayStand(id, Package(id).PackagePurchaseCount);
        // Once, after the loop, so that the view is redrawn with the new counts of the whole
        // batch.
        Packages.ViewRefresh();
    }

    /// <summary>
    /// An id missing from the table throws here, at the lookup, instead of passing a null on to the
    /// shop.
    /// </summary>
    private static PackageShopData Package(int id) => GameService.Instance.MetaTableManager.PackageShopRepository.GetOrThrow(id);
}
