using Game.Services;
using Game.Shell;
using QvApiModels.ContentsUnlock;
using EventPopupType = QvMetaTable.Defines.EventPopupType;

namespace Game.Data;

/// <content>
/// What begins and ends at midnight: events, presents for coming, passes, sales and guests of the tavern, seasons of the tower. The login asks
/// for all of it, and a game that stays open asks again on each new day. <c>LobbyRightMenu</c> asks for what the town's keys mark besides, such as letters.
/// </content>
public sealed partial class DataManager
{
    private DateTime _today;

    /// <summary>Whether midnight has passed, and nothing of the new day is known yet.</summary>
    public bool IsNewDay => _today != default && !Util.IsSameDay(_today);

    /// <summary>The login asks for everything from here on.</summary>
    public void BeginDay() => _today = Util.GetCurrentDateTime().Date;

    /// <summary>For whoever shows what may be other than yesterday. Ends at once on the same day, and quietly when the server is silent: the next look asks again.</summary>
    public Task FollowDay() => IsNewDay ? GameService.Instance.NetworkHandler.InBackgroundAsync(AskForToday) : Task.CompletedTask;

    private async Task AskForToday()
    {
        var (today, network) = (Util.GetCurrentDateTime().Date, GameService.Instance.NetworkHandler);
        bool hasTower = ContentUnlock.IsOpen(ContentsType.ChallengeTower);
        var attendance = network.Event.AttendanceInfoAsync(Event.SetAttendanceInfoResponse);

        // The first rush hour of each day is free.
        FleaMarket.OnReqFastCollectAsync();
        await Task.WhenAll(
            Event.GetUserEventMissionsAsync(EventPopupType.Banner),
            Event.GetUserEventMissionsAsync(EventPopupType.List),
            Mission.FollowSeasonPass(),
            network.Tavern.GetListAsync(Tavern.SetGachaScheduleList),
            hasTower ? network.ChallengeTower.GetLobbyAsync(ChallengeTower.OnLobbyResponse) : Task.CompletedTask);
        if (await attendance == null || GameService.IsDestroyed) return;
        _today = today;
        Badge.SetData(BadgeDataManager.Category.Event);
        Badge.SetData(BadgeDataManager.Category.ChallengeTower);
    }
}
