using Game.Data;
using Game.Features.Events;
using Game.Features.Shops.Packages;
using Game.Features.Shops.Pass;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Play.Tests.Data;
using QvApiModels.Attendance;
using QvEngine.Input;
using QvMetaTable.Defines;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>Somebody who leaves the game open over midnight, with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class NewDayTest : IDisposable
{
    private const int SeasonPassPackage = 1030;
    private readonly SignedInGame _game = new();
    private readonly Player _player = new();

    private static DataManager Data => SignedInGame.Data;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_lobby_shows_the_sales_the_events_and_the_present_of_each_day()
    {
        Arrive();
        var signs = new HashSet<bool>();
        var events = new HashSet<int>();
        for (int day = 0; day < 7; day++)
        {
            var (schedule, attendance) = (Data.Tavern.ScheduleResponse, Data.Event.AttendanceInfoResponse);
            PassTo(_game.Clock.GetUtcNow().AddDays(1));
            LookAtTown();
            _player.Until(() => Data.Tavern.ScheduleResponse != schedule && Data.Event.AttendanceInfoResponse != attendance);
            _player.Until(static () => !Data.IsNewDay);
            _player.Until(Player.CloseWhatCame);
            signs.Add(ScreenSearch.Find("_isTavernSale", out _) != null);
            events.UnionWith(Data.Event.GetEventInfos(EventPopupType.Banner)!.Select(static info => info.MetaId));
        }

        Assert.Equal(2, signs.Count);
        Assert.True(events.Count > 1);
    }

    [Fact]
    public void A_pass_ends_with_its_month_and_the_next_one_is_on_sale()
    {
        _game.OpenStore();
        Arrive();
        var shop = ContentBase.OfScene<PackageshopMainContent>();
        Open(shop);
        var buying = shop.ReqBuyItem(SeasonPassPackage, null, null);
        _game.Tap("StoreYes");
        _player.Until(() => buying.IsCompleted && Data.Mission.IsSeasonPassActive());
        GameService.Instance.PopupManager.CloseAll();

        PassTo(DateTimeOffset.FromUnixTimeMilliseconds(Data.Mission.SeasonPassInfo!.EndAt));
        LookAtTown();
        _player.Until(static () => !Data.Mission.IsSeasonPassActive());

        // Who goes straight to the shop finds the new one there, too.
        PassTo(DateTimeOffset.FromUnixTimeMilliseconds(Data.Mission.SeasonPassInfo.EndAt));
        Open(shop);
        Assert.True(Util.GetTimeMs(PackageshopMainContent.GetPassEnd(shop.CurrentShelf!.Packages[0])) > TimeSpan.Zero);
    }

    [Fact]
    public void Who_looks_at_the_season_over_its_end_sees_the_next_one()
    {
        Arrive();
        GameService.Instance.SceneController.LobbyScene!.OnSelectSeasonPass();
        _player.Until(static () => Outing.Page == PageId.Seasonpass);
        int season = Data.Mission.SeasonPassInfo!.MetaId;

        // The answer that brings the new time may have missions for the page, too.
        var page = (SeasonPassPage)GameService.Instance.PageManager.CurrentPage!;
        _game.Clock.Ahead += DateTimeOffset.FromUnixTimeMilliseconds(Data.Mission.SeasonPassInfo.EndAt) - _game.Clock.GetUtcNow() + TimeSpan.FromMinutes(5);
        _game.Ask(done => Data.Ap.RequestInventoryAp(() =>
        {
            page.UpdateView();
            done();
        }));
        _player.Until(() => Data.Mission.SeasonPassInfo.MetaId != season);
        string title = LocalText.GetString(GameService.Instance.MetaTableManager.SeasonPassRepository.GetOrThrow(Data.Mission.SeasonPassInfo.MetaId).SeasonTitleStr);
        _player.Until(() => Player.Texts().Contains(title));
        Assert.Equal(PageId.Seasonpass, Outing.Page);
    }

    /// <summary>An event of an account's second day, with a pass of its own.</summary>
    [Fact]
    public void Who_rests_in_the_lobby_over_midnight_can_buy_what_the_new_day_brings()
    {
        Arrive();
        PassTo(_game.Clock.GetUtcNow().AddDays(1));
        Data.Event.OnReqEventAccessTimeTouch(false);
        _player.Until(static () => Data.Event.GetEventInfo(EventType.EventSeasonPass, 4) is { } info && EventBannerContent.IsPassOnSale(info));
    }

    [Fact]
    public void Who_goes_straight_to_the_shop_after_midnight_sees_the_mark_of_the_days_present()
    {
        Arrive();
        var shop = ContentBase.OfScene<PackageshopMainContent>();
        Open(shop);
        var buying = shop.ReqBuyItem(PackageshopDataManager.DAILY_FREE_ID, null, null);
        _player.Until(() => buying.IsCompleted && !Data.Packageshop.CanReceiveDailyReward());
        GameService.Instance.PopupManager.CloseAll();

        PassTo(_game.Clock.GetUtcNow().AddDays(1));
        Open(shop);
        Data.Event.OnReqEventAccessTimeTouch(false);
        _player.Until(static () => Data.Packageshop.CanReceiveDailyReward());
    }

    /// <summary>With what the login asks for and a new day changes.</summary>
    private void Arrive()
    {
        new Outing(_game, _player).Arrive();
        Data.BeginDay();
        _game.Ask(static done => Data.Event.OnReqGetUserAllEventMissionsAsync(done, true));
        Data.Event.SetAttendanceInfoResponse(_game.Ask<AttendanceInfoResponse>(static done => GameService.Instance.NetworkHandler.Event.AttendanceInfoAsync(done)));
        _game.Ask(Data.Mission.RequestSeasonPass);
    }

    /// <summary>Some minutes later than that.</summary>
    private void PassTo(DateTimeOffset time) => _game.PassTo(time.AddMinutes(5));

    private void LookAtTown()
    {
        var lobby = GameService.Instance.SceneController.LobbyScene!;
        lobby.OnSelectCampaign(false);
        _player.Until(static () => Outing.Page == PageId.Campaign);
        lobby.OnSelectTerritory(false, null);
        _player.Until(static () => Outing.Page == PageId.Territory);
    }

    private void Open(PackageshopMainContent shop)
    {
        var opening = shop.OpenAsync(SeasonPassPackage);
        _player.Until(() => opening.IsCompleted);
    }
}
