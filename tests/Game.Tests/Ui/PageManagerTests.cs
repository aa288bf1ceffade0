using System.Numerics;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Input;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class PageManagerTests : InterfaceTest
{
    private readonly List<TestPage> _pages = [];

    public PageManagerTests()
    {
        foreach (var id in new[] { PageId.Territory, PageId.Heroes, PageId.Inventory })
        {
            var page = new TestPage(id);
            new GameObject(id.ToString(), Stage.GetPageView()!.GameObject).Add(page);
            _pages.Add(page);
        }

        Pages.OnSceneChange(Stage);
    }

    private static PageManager Pages => Game.PageManager;

    [Fact]
    public void Closing_a_page_leads_back_the_way_one_came()
    {
        Open(PageId.Territory, PageId.Heroes, PageId.Inventory, PageId.Heroes);
        Assert.Equal(PageId.Heroes, Shown());
        Press(Key.Back);
        Assert.Equal(PageId.Inventory, Shown());
        Press(Key.Back);
        Assert.Equal(PageId.Territory, Shown());
        Press(Key.Back);
        Assert.Null(Shown());

        // One that was closed as the last one can be opened again.
        Open(PageId.Territory);
        Assert.Equal(PageId.Territory, Shown());
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_page_that_is_shown_is_not_opened_again()
    {
        Open(PageId.Territory, PageId.Heroes);
        int filled = 0;
        Pages.OpenPage(PageId.Heroes, _ => filled++);
        Assert.Equal(0, filled);
        Assert.Equal([PageId.Heroes], _pages[0].Released);
        Assert.Empty(_pages[1].Released);
    }

    [Fact]
    public void While_a_page_is_read_no_other_way_can_be_gone()
    {
        var opening = Pages.OpenPageAsync(PageId.Library);
        Assert.NotEmpty(TouchBlock.Reasons);
        while (!opening.IsCompleted) Step(1);
        Assert.Empty(TouchBlock.Reasons);
        Assert.Equal(PageId.Library, Pages.CurrentPage!.GetId());
    }

    [Fact]
    public void An_impatient_tap_on_a_page_that_is_still_read_opens_nothing_in_it()
    {
        int taps = 0;
        _pages[0].GameObject.Add<TouchArea>();
        _pages[0].GameObject.Add<TouchTrigger>().Add(TriggerKind.Click, _ => taps++);
        using (TouchBlock.Begin("a page that is read")) Tap(default(Vector2));
        Open(PageId.Territory);
        Step(6);
        Tap(default(Vector2));
        Assert.Equal(0, taps);
        Step(18);
        Tap(default(Vector2));
        Assert.Equal(1, taps);
    }

    [Fact]
    public void A_page_that_is_still_read_when_the_scene_changes_opens_in_the_new_one_when_it_is_asked_for_there()
    {
        var left = Pages.OpenPageAsync(PageId.Library);
        Stage.GameObject.DestroyNow();
        InterfaceStage.Show(static _ => { });
        var opening = Pages.OpenPageAsync(PageId.Library);
        while (!left.IsCompleted || !opening.IsCompleted) Step(1);
        Assert.Equal(PageId.Library, Pages.CurrentPage!.GetId());
        Assert.Empty(Errors);
    }

    [Fact]
    public void Several_pages_close_at_once()
    {
        Open(PageId.Territory, PageId.Heroes, PageId.Inventory);
        _pages[2].ForceClose([_pages[1], _pages[2]]);
        Assert.Equal(PageId.Territory, Shown());
        Press(Key.Back);
        Assert.Null(Shown());
    }

    [Fact]
    public void A_page_may_give_the_back_key_something_else_to_do_once()
    {
        Open(PageId.Territory);
        int done = 0;
        _pages[0].EscapeCloseEvent = () => done++;
        Press(Key.Back);
        Assert.Equal((1, PageId.Territory), (done, Shown()));
        Press(Key.Back);
        Assert.Equal((1, null), (done, Shown()));
    }

    [Fact]
    public void A_page_that_opens_below_a_question_leaves_it_the_back_key()
    {
        Open(PageId.Territory);
        Game.PopupManager.OpenMessagePopup_ConfirmCancel("Stay?", null);
        Open(PageId.Heroes);
        Press(Key.Back);
        Assert.Null(Game.PopupManager.GetTopPopup());
        Assert.Equal(PageId.Heroes, Shown());
        Press(Key.Back);
        Assert.Equal(PageId.Territory, Shown());
    }

    [Fact]
    public void A_page_without_a_layout_leaves_the_player_where_they_are()
    {
        Open(PageId.Territory);
        Pages.OpenPage(PageId.None);
        Assert.Equal(PageId.Territory, Shown());
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_page_that_cannot_be_filled_leaves_the_player_where_they_are()
    {
        Open(PageId.Territory);
        Pages.OpenPage(PageId.Heroes, static _ => throw new InvalidOperationException());
        Assert.Equal(PageId.Territory, Shown());
        Assert.Single(Errors);
    }

    private static void Open(params PageId[] ids)
    {
        foreach (var id in ids) Pages.OpenPage(id);
    }

    private PageId? Shown() => _pages.Where(static page => page.GameObject.ActiveSelf).Select(static page => (PageId?)page.GetId()).SingleOrDefault();

    private sealed class TestPage(PageId id) : Page
    {
        public List<PageId> Released { get; } = [];

        public override PageId GetId() => id;

        public override void Release(PageId nextPageID) => Released.Add(nextPageID);
    }
}
