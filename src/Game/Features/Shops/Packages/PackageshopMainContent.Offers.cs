using Game.Data;
using Game.Lobby;
using Game.Services;
using Game.Shell;
using Game.Stories;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvEngine.Routines;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <content>Offers that come by themselves, each once for its time on sale.</content>
public sealed partial class PackageshopMainContent
{
    private Task _wayToShop = Task.CompletedTask;

    private static bool IsInLesson => GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame);

    /// <summary>The player has gone on to something by now, and an offer would be in the way. It comes another time.</summary>
    private static bool IsElsewhere => PageManager.IsLoading
        || (PageManager.CurrentPage is { } page && page != null && page.GetId() is not (PageId.Territory or PageId.Outside or PageId.Campaign));

    /// <summary>Shows what is due, the oldest first, and no more than the tables allow at once. Completes when the player is done with it.</summary>
    public async Task OpenTimeDealTriggerdPopups()
    {
        // A place that calls this while it comes up is the current page in the next frame.
        do await Wait.Frames(1);
        while (!IsGone && DataManager.Packageshop.NeedWaitDisplayStandResponse);
        if (IsGone) return;
        int left = MetaTableManager.ConstantRepository.GetInt("Packageshop_Trigger_MaxCount");
        foreach (var offer in DataManager.Packageshop.GetTimeDealListToShow().Where(static offer => !offer.IsShown))
        {
            // The player may have looked at the one before for long.
            if (offer.EndTime < Util.GetCurrentTimeStampMilliseconds()) continue;
            var package = left-- > 0 ? MetaTableManager.PackageShopRepository.Get(offer.Id) : null;
            if (package != null)
            {
                await DataManager.Packageshop.ReadPictures([PackageshopTriggerPopup.PictureOf(package)]);
                await LobbyScene.WaitUntilFree();
                if (IsGone || IsInLesson || IsElsewhere) return;
                // It may have been bought meanwhile.
                if (CanBuyItem(package)) OpenPopup_TriggigeredTimeDeal(package);
            }

            // One that found no room today does not wait in line for the next visit.
            PackageshopDataManager.CheckTimeDealPackageAsShown(offer.Id, offer.StartTime, offer.EndTime);
            if (package == null) continue;
            await LobbyScene.WaitUntilFree();
            await _wayToShop;
            while (!IsGone && IsOpen) await Wait.Frames(1);
            if (IsGone) return;
        }
    }

    public void OpenPopup_TriggigeredTimeDeal(PackageShopData package) =>
        PopupManager.OpenPopup(PopupId.PackageshopTrigger, popup => ((PackageshopTriggerPopup)popup).SetData(this, package));

    /// <summary>Some offers are made up in the shop. The next one waits until the player is back.</summary>
    public void TriggerPopupGotoShortCut(int tableId) => LobbyScene.Run(lobby => _wayToShop = lobby.Enter(() => OpenAsync(tableId)));
}
