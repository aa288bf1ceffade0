using System.Numerics;
using Game.Features.Tavern;
using Game.Platform.Bridge;
using Game.Tests.Platform;
using Game.Ui;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Input;
using QvEngine.Widgets;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class TavernPageTest : InterfaceTest
{
    private readonly RecordingFacade _platform = new();

    public override void Dispose()
    {
        ZLPlugController.Facade = null;
        base.Dispose();
    }

    [Fact]
    public void A_notch_of_the_wheel_shows_the_next_call_whole_and_that_is_the_one_that_is_paid()
    {
        PageExamples.All[PageId.TavernSwipe](Game);
        Step(60);
        ZLPlugController.Facade = _platform;
        var pages = Game.PageManager.CurrentPage!.GameObject.GetInChildren<Pager>()!;
        var calls = ContentBase.OfScene<TavernSwipeContent>();
        Finger.Drag(Vector2.Zero, new Vector2(40, 0), 1);                                        // falls back, and is no new visit
        Step(30);
        Assert.Equal((1, pages.Transform.Width, 0), (calls.CurrentSwipePageIndex, pages.Offset.X, Visits()));
        InputFeed.Wheel(Vector2.Zero, -1);
        Step(30);
        Assert.Equal((2, 2 * pages.Transform.Width, 1), (calls.CurrentSwipePageIndex, pages.Offset.X, Visits()));

        int Visits() => _platform.Calls.Count(static call => call.Contains("ts1_shop_begin", StringComparison.Ordinal));
    }

    [Fact]
    public void Lanterns_stand_in_a_ring()
    {
        var ring = new GameObject("Ring").Add<UICreateChildCircular>();
        ring.Create();
        ring.NumberOfObjects = 4;
        ring.Create();
        Assert.Equal([new(100, 0), new(0, 100), new(-100, 0), new(0, -100)], ring.ChildObjects.Select(static place => Vector2.Round(place.Transform.LocalPosition)));
        Assert.Equal(4, ring.GameObject.ChildCount);
    }
}
