using Game.Shell;
using Game.Ui.Pages;
using QvEngine;
using QvMetaTable.Tables.Client;

namespace Game.Tests.Ui;

/// <summary>The short show under which some pages open.</summary>
public sealed class PageTransitionTests : FramedTest
{
    [Fact]
    public void A_page_that_has_one_opens_with_its_effect_and_is_soon_free()
    {
        OpenStage();
        var view = Scenes.Find<PageTransitionView>()!;
        var (blocker, petals) = (view.GameObject.Child(0), view.GameObject.Find("petals")!);
        view.Show(PageId.SkyIsland);
        Step(2);
        Assert.True(blocker.ActiveSelf && petals.ActiveSelf);
        Step(15);
        Assert.True(!blocker.ActiveSelf && petals.ActiveSelf);
        view.Show(PageId.Inbox);
        Assert.False(petals.ActiveSelf);
        Assert.Empty(Errors);
    }

    /// <summary>One goes there all day.</summary>
    [Fact]
    public void Next_door_nobody_waits_longer_than_a_third_of_a_second()
    {
        OpenStage();
        var view = Scenes.Find<PageTransitionView>()!;
        var (blocker, breeze) = (view.GameObject.Child(0), view.GameObject.Find("breeze")!);
        view.Show(PageId.Tavern);
        Step(2);
        Assert.True(breeze.ActiveSelf);
        Step(18);
        Assert.False(blocker.ActiveSelf);
        Step(40);
        Assert.False(breeze.ActiveSelf);
    }

    [Fact]
    public void Rows_without_weight_are_never_drawn()
    {
        Assert.Null(SceneTransition.Draw([new LoadingSceneData { Id = 1 }]));
        Assert.Equal(2, SceneTransition.Draw([new LoadingSceneData { Id = 1 }, new LoadingSceneData { Id = 2, Rate = 1 }])!.Id);
    }
}
