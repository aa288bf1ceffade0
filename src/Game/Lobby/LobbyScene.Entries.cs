using Game.Features.Bag;
using Game.Features.Events;
using Game.Features.Options;
using Game.Features.Players;
using Game.Features.Shops.Packages;
using Game.Features.Shops.Pass;
using Game.Ui;
using QvMetaTable.Defines;

namespace Game.Lobby;

/// <content>The ways into what is not a place of its own.</content>
public sealed partial class LobbyScene
{
    public void OnSelectInventory() => _ = Enter(() =>
    {
        Inventory.SetFilterType(InventoryContent.FilterType.All);
        return Inventory.OnStartContentAsync();
    });

    /// <param name="tableId">The package to show; 0 for none.</param>
    public Task OnSelectPackageShop(int tableId = 0) => ContentBase.OfScene<PackageshopMainContent>().OpenAsync(tableId);

    public void OnSelectMail() => _ = Enter(Inbox.OnStartContentAsync);

    public void OnSelectSeasonPass() => _ = Enter(ContentBase.OfScene<SeasonPassContent>().OnStartContentAsync);

    public void OnOpenSetting()
    {
        if (!IsEntering) ContentBase.OfScene<SettingContent>().OnStartContent();
    }

    /// <param name="shortCutId">The banner to show first; 0 for none.</param>
    public void OnSelectNotice(int shortCutId) => _ = Enter(() => Notice.GetAll(true, shortCutId));

    public void OnOpenUserSetup() => _ = Enter(ContentBase.OfScene<UserSetupContent>().OnStartContentAsync);

    /// <summary>The page of events. Returns whether the player got there.</summary>
    /// <param name="eventId">The event to show first; 0 for none.</param>
    public Task<bool> OnSelectEvent(int eventId = 0) => Enter(() => ContentBase.OfScene<EventContent>().OnReqGetEventInfo(eventId));

    /// <summary>An event that calls at the door. Returns whether the player got there.</summary>
    public Task<bool> OpenEventBannerPopup(EventType eventType, int groupNum) => Enter(() => ContentBase.OfScene<EventBannerContent>().Show(eventType, groupNum));
}
