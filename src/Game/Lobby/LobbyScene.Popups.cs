using System.Globalization;
using Game.Data;
using Game.Features.Events;
using Game.Features.GuildRaids;
using Game.Features.Notices;
using Game.Features.Review;
using Game.Features.Shops.Packages;
using Game.Features.Tavern;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Input;
using QvEngine.Routines;
using QvEngine.Storage;

namespace Game.Lobby;

/// <content>What opens by itself when the player arrives, one after the other.</content>
public sealed partial class LobbyScene
{
    /// <summary>The notice board and the events that call by themselves on a day. Whoever comes to play has to close them all.</summary>
    private const int MostCallers = 3;
    private const double FirstSightSeconds = 0.5;

    /// <summary>Whoever came while the game was closed has the stage alone.</summary>
    private Task _unseenGuests = Task.CompletedTask;
    private bool _isShowingSeries;

    /// <summary>The question whether the game is fun is on its way or stands there.</summary>
    public bool IsShowingReviewPopup { get; private set; }

    /// <summary>Offers for a short time are being shown.</summary>
    public bool IsShowingTriggerPopup { get; set; }

    /// <summary>A popup is open, or the player is tapping something, or its answer is still under way: what comes by itself would lie over it, or take the tap.</summary>
    private static bool IsPlayerBusy =>
        PopupManager.GetTopPopup() != null || InputState.Touches is [{ IsDown: true }, ..] || GameService.Instance.SceneController.LobbyScene is { IsEntering: true };

    private static bool IsAtHome => PageManager.CurrentPage is { } page && page != null && page.GetId() is PageId.Territory or PageId.Outside or PageId.Campaign;

    /// <summary>Set once the player has seen the notice board today.</summary>
    public static string NoticeKey => string.Create(
        CultureInfo.InvariantCulture, $"OpenNoticePopup_{DataManager.User.UserId}_{Util.ToUtcDateTimeMilliseconds(Util.GetCurrentTimeStampMilliseconds()):yyyy-MM-dd}");

    /// <summary>After a lesson: the chapter's opening, then the popups that waited.</summary>
    public void PlayStoryAndOpenPopupsAfterOutgameTutorialEnd() => PlayStoryThen(() => CallLater(0, OpenPopupsOnOutgameTutorialEnds));

    /// <summary>Each time one of the places is shown. What was shown once does not come again, and one round runs at a time.</summary>
    /// <param name="withOffers">Off while the player is on the way somewhere: an offer can wait.</param>
    public void OpenPopupsOnPurpose(bool withOffers = true) => _ = OpenPopupsSeriesOnLobby(withOffers);

    /// <summary>Rewards of the guild's battles are handed out once, so whoever asks for them shows them too.</summary>
    public async Task OpenGuildContentsResultConfirmPopup()
    {
        while (await DataManager.Guild.GetGuildLobbyAsync(null) is { } lobby)
        {
            await ShowGuildRewards(lobby.GuildRaid?.Acquires, rewards => GuildRaidContent.ShowResult(lobby.GuildRaid!.Raid, rewards));
            await ShowGuildRewards(lobby.GuildWar?.Acquires, static rewards => PopupManager.OpenRewardPopup(rewards, null, LocalText.GetString("Guild_War_Reward_Toast")));

            // With its rewards comes the raid that is over. The one that goes on is in the next answer.
            if (IsSceneGone || lobby.GuildRaid?.Acquires is not { Count: > 0 }) return;
        }
    }

    private async Task ShowGuildRewards(List<QvApiModels.Common.RewardItem>? acquires, Action<List<RewardListItem.RewardListItemData>> show)
    {
        if (acquires is not { Count: > 0 }) return;
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, acquires);
        // Whoever has gone into a battle meanwhile has them all the same.
        if (IsSceneGone) return;
        show(UIUtils.GetRewardList(acquires));
        await WaitForTopPopup();
    }

    /// <summary>The first arrival of the day begins with the notice board, if there is news on it.</summary>
    private void OpenNotice() => _ = OpenNoticeAsync();

    private async Task OpenNoticeAsync()
    {
        // The place is seen first.
        await Wait.Frames(1);
        if (IsSceneGone || IsInLesson) return;
        await _guildResults;
        if (IsSceneGone) return;
        await (_unseenGuests = TavernSwipeContent.ShowUnseen());
        await WaitForTopPopup();
        if (IsSceneGone) return;
        int callers = await OpenNoticePopup() ? MostCallers - 1 : MostCallers;
        if (!IsSceneGone && !IsInLesson) await ContentBase.OfScene<EventBannerContent>().ShowAllOfToday(callers, WaitUntilAtHome);
        if (!IsSceneGone) OpenPopupsOnPurpose();
    }

    /// <summary>A board that has hung there like that before waits behind its key.</summary>
    /// <returns>Whether it was shown.</returns>
    private async Task<bool> OpenNoticePopup()
    {
        string key = NoticeKey;
        if (Preferences.HasKey(key)) return false;
        if (!await NetworkHandler.InBackgroundAsync(() => Notice.GetAll(false, 0))) return false;
        await WaitUntilAtHome();
        if (IsSceneGone) return false;
        Preferences.SetInt(key, 1);
        if (!NoticeContent.TakeNews()) return false;
        NoticeContent.Open(0);
        return true;
    }

    private void OpenPopupsOnOutgameTutorialEnds()
    {
        if (IsInLesson || !IsAtHome) return;
        LookForGuildResults();
        if (PopupManager.GetTopPopup() == null) OpenPopupsOnPurpose();
    }

    private async Task OpenPopupsSeriesOnLobby(bool withOffers)
    {
        if (_isShowingSeries || IsInLesson) return;
        _isShowingSeries = IsShowingReviewPopup = true;
        try
        {
            if (withOffers) await WaitUntilSeen();
            await _guildResults;
            await _unseenGuests;
            if (IsSceneGone) return;
            await ContentBase.OfScene<TriggerPopupContent>().ShowReviewPopupAsync(WaitUntilAtHome);
            IsShowingReviewPopup = false;
            if (!withOffers || IsSceneGone) return;
            var shop = ContentBase.OfScene<PackageshopMainContent>();
            shop.RetryUnfinishedPurchase();

            // On arrival the list of packages is still on its way.
            while (!IsSceneGone && DataManager.Packageshop.PackageDisplayStands.Count == 0) await Wait.Frames(1);
            IsShowingTriggerPopup = true;
            await shop.OpenTimeDealTriggerdPopups();
        }
        catch (Exception fault)
        {
            Log.Error("The popups of the lobby", fault);
        }
        finally
        {
            _isShowingSeries = IsShowingReviewPopup = IsShowingTriggerPopup = false;
        }
    }

    /// <summary>What comes only once is not spent below the loading picture.</summary>
    private static async Task WaitUntilSeen()
    {
        while (GameService.Instance.SceneController.IsCovered) await Wait.Frames(1);
    }

    /// <summary>
    /// Ends when a popup may come by itself: in the very frame in which the one before has closed, or when the player has seen the place for a moment and
    /// does nothing. In between the place would flash.
    /// </summary>
    /// <param name="isAway">Whether the player is elsewhere.</param>
    public static async Task WaitUntilFree(Func<bool>? isAway = null)
    {
        double freeSince = Time.UnscaledNow;
        while (true)
        {
            if (IsPlayerBusy || isAway?.Invoke() == true) freeSince = Time.UnscaledNow;
            else if (PopupManager.HasJustClosed || Time.UnscaledNow >= freeSince + FirstSightSeconds) return;
            await Wait.Frames(1);
        }
    }

    /// <summary>What calls by itself does not fall over what the player has opened in the meantime.</summary>
    private Task WaitUntilAtHome() => WaitUntilFree(() => !IsSceneGone && (IsInLesson || !IsAtHome));

    private async Task WaitForTopPopup()
    {
        var top = PopupManager.GetTopPopup();
        while (!IsSceneGone && top != null && top.IsOpened) await Wait.Frames(1);
    }
}
