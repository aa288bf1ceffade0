using Game.Features.Shops.Pass;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvMetaTable.Defines;
using Tab = Game.Features.Shops.Pass.SeasonPassContent.SeasonPassTabType;

namespace Play.Tests.Data;

/// <summary>The season pass with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class SeasonPassTest : IDisposable
{
    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_mission_that_is_done_pays_once_and_its_points_open_the_steps()
    {
        _game.Arrive();
        var popups = _game.OpenStage();
        // Whatever the day's missions are, they are done.
        _game.Arrange(static player =>
        {
            foreach (var deed in Enum.GetValues<QuestObject>()) player.Did(deed, 100_000);
        });
        var season = ContentBase.OfScene<SeasonPassContent>();
        var opening = season.OnStartContentAsync();
        _game.Until(() => opening.IsCompleted && GameService.Instance.PageManager.CurrentPage is SeasonPassPage { IsOpened: true });
        int done = SeasonPassContent.DailyItems.Count(static mission => mission.AccCount >= mission.ObjectValue);
        Assert.True(done > 0);

        var taking = season.ReceiveMission(Tab.Daily, 0);
        _ = season.ReceiveMission(Tab.Daily, 0);
        _game.Until(() => taking.IsCompleted && popups.GetTopPopup() is CommonRewardPopup { IsOpened: true });
        Assert.Equal(done, SeasonPassContent.DailyItems.Count(static mission => mission.HasRewarded));
        Assert.True(SignedInGame.Data.Mission.SeasonPassInfo!.SeasonPoint > 0);
        popups.CloseAll();
        taking = season.ReceiveMission(Tab.Season, 0);
        _game.Until(() => taking.IsCompleted && popups.GetTopPopup() is CommonRewardPopup { IsOpened: true });
        popups.CloseAll();

        season.SelectTab(Tab.Reward);
        int reached = SignedInGame.Data.Mission.SeasonPassInfo.SeasonStep;
        Assert.True(reached > 0);
        taking = season.ReceiveReward(0);
        _game.Until(() => taking.IsCompleted);
        Assert.All(SeasonPassContent.RewardItems.Where(step => !step.IsMaxPointRepeatReward && step.SeasonStep <= reached), static step => Assert.Equal((true, false), (step.HasRewarded, step.HasRewardedForPaid)));
    }

    [Fact]
    public void After_the_last_step_the_list_shows_its_end()
    {
        _game.Arrive();
        _game.OpenStage();
        var season = ContentBase.OfScene<SeasonPassContent>();
        var opening = season.OnStartContentAsync();
        _game.Until(() => opening.IsCompleted && GameService.Instance.PageManager.CurrentPage is SeasonPassPage { IsOpened: true });
        season.SelectTab(Tab.Reward);
        _game.Until(() => season.CurrentSeasonPassTab == Tab.Reward);
        for (int i = 0; i < 60; i++) QvEngine.FrameLoop.Step();
        var pass = SignedInGame.Data.Mission.SeasonPassInfo!;
        var steps = SignedInGame.Data.Mission.SeasonPointRewards;
        pass.SeasonStep = steps.Values.Where(static step => !step.IsMaxPointRepeatReward).Max(static step => step.SeasonStep);
        foreach (var step in steps.Values) step.HasRewarded = true;
        SignedInGame.Data.Mission.SetSeasonPointRewardCount();
        var page = (SeasonPassPage)GameService.Instance.PageManager.CurrentPage!;
        page.OnInitialize(season);
        page.Open();
        for (int i = 0; i < 5; i++) QvEngine.FrameLoop.Step();
        var rows = new List<SeasonPassRewardListItem>();
        page.GameObject.GetAllInChildren(rows);
        Assert.Contains(rows, static row => row.GameObject.ActiveInHierarchy && row.GetData() is SeasonPassRewardListItem.ItemData { Reward.IsMaxPointRepeatReward: true });
    }

    [Fact]
    public void Whoever_comes_back_from_where_a_mission_led_finds_it_done()
    {
        _game.Arrive();
        _game.OpenStage();
        var pages = GameService.Instance.PageManager;
        var season = ContentBase.OfScene<SeasonPassContent>();
        var opening = season.OnStartContentAsync();
        _game.Until(() => opening.IsCompleted && pages.CurrentPage is SeasonPassPage { IsOpened: true });
        Assert.DoesNotContain(SeasonPassContent.DailyItems, static mission => mission.AccCount >= mission.ObjectValue);

        pages.OpenPage(PageId.Shop);
        _game.Arrange(static player => player.Did(QuestObject.UseAp, 100));
        pages.CurrentPage!.Close();
        _game.Until(static () => SeasonPassContent.DailyItems.Exists(static mission => mission.AccCount >= mission.ObjectValue));
        Assert.IsType<SeasonPassPage>(pages.CurrentPage);

        // Time in the game passes while one looks at the missions, too.
        int done = SeasonPassContent.DailyItems.Count(static mission => mission.AccCount >= mission.ObjectValue);
        _game.Arrange(static player => player.Did(QuestObject.AccessTime, 100));
        _game.Ask(static done => SignedInGame.Data.Event.OnReqGetUserAllEventMissionsAsync(done, init: true));
        SignedInGame.Data.Event.OnReqEventAccessTimeTouch(false);
        _game.Until(() => SeasonPassContent.DailyItems.Count(static mission => mission.AccCount >= mission.ObjectValue) > done);
    }
}
