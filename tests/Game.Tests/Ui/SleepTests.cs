using Game.Data;
using Game.Features.Decks;
using Game.Features.FleaMarkets.Lane;
using Game.Features.Guilds;
using Game.Services;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Guild;
using QvApiModels.League.TopHonor;
using QvEngine;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Showings.Interface;

namespace Game.Tests.Ui;

/// <summary>What waits for a time of the server while the computer sleeps: hours pass, but hardly a frame.</summary>
public sealed class SleepTests : InterfaceTest
{
    private const int Second = 60;
    private const long Hour = 3_600_000;

    private static DataManager Data => Game.DataManager;

    [Fact]
    public void The_till_of_the_flea_market_is_full_in_the_morning()
    {
        PartExamples.All["Market"](Game);
        Step(Second);
        var lane = Scenes.Find<FleaMarketSaleActionController>()!;
        Assert.True(lane.SaleState.IsSelling());
        Sleep();
        Assert.Equal(FleaMarketSaleState.Closed, lane.SaleState);
    }

    [Fact]
    public void Whoever_had_to_wait_for_another_guild_may_join_in_the_morning()
    {
        Data.Guild.SetGuildAndUser(new GuildAndUser { State = GuilAndUserState.NotGuild, AvailableJoinAt = Util.GetCurrentTimeStampMilliseconds() + Hour });
        PopupExamples.All[PopupId.GuildInfo](Popups);
        Step(Second);
        var key = Popups.GetTopPopup()!.GameObject.GetInChildren<GuildAvailableJoinCheck>()!.GameObject.GetInChildren<Button>()!;
        Assert.False(key.LooksEnabled);
        Sleep();
        Assert.True(key.LooksEnabled);
    }

    [Fact]
    public void A_troop_for_a_season_that_ended_at_night_is_put_away()
    {
        Data.TopHonor.SetSelectResponse(new SelectResponse { TopHonor = new SelectTopHonor { EndAt = Util.GetCurrentTimeStampMilliseconds() + Hour } });
        Data.GameMode.SetGameMode(GameMode.TopHonorLeague);
        var opening = ContentBase.OfScene<DeckSetupContent>().OnStartContentAsync();
        while (!opening.IsCompleted) FrameLoop.Step();
        Step(Second);
        var page = Game.PageManager.CurrentPage;
        Assert.True(page is DeckSetupPage { IsOpened: true });
        Sleep();
        Assert.False(page.IsOpened);
    }

    public override void Dispose()
    {
        Util.SetTimeGap(DateTime.UtcNow);
        base.Dispose();
    }

    private static void Sleep()
    {
        Util.SetTimeGap(Util.GetCurrentDateTime().AddHours(9));
        Step(2 * Second);
    }
}
