using System.Numerics;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Tooltips;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class TooltipTests : InterfaceTest
{
    [Theory]
    [InlineData(-360, 640, TooltipPivotType.Down)]
    [InlineData(360, 640, TooltipPivotType.UpLeft)]
    [InlineData(360, -640, TooltipPivotType.Up)]
    [InlineData(0, 0, TooltipPivotType.Center)]
    public void A_tooltip_stands_on_the_screen_as_a_whole(float x, float y, TooltipPivotType pivot)
    {
        Game.TooltipManager.ShowNameTitleBodyTooltip("Gold", "", "Welcome all over town. Heroes grow on it.", pivot, TextAlign.Center, 300);
        Game.TooltipManager.SetPosition(new Vector2(x, y));
        var place = Shown()!.Transform;
        var reach = Vector2.Abs(place.Position) + (place.Size / 2);
        Assert.True(reach.X <= Screen.Width / 2 && reach.Y <= Screen.Height / 2, $"{reach}");
    }

    [Fact]
    public void A_tooltip_finds_a_place_from_the_screen_its_layer_or_its_anchor()
    {
        Game.TooltipManager.ShowNameTooltip("Gold", TooltipPivotType.Up);
        var places = new HashSet<Vector2>();
        foreach (Action<Vector2> put in (Action<Vector2>[])[Game.TooltipManager.SetPosition, Game.TooltipManager.SetLocalPosition, Game.TooltipManager.SetAnchoredPosition])
        {
            put(new Vector2(40, 90));
            places.Add(Shown()!.Transform.Position);
            put(Vector2.Zero);
        }

        Assert.Single(places);
        var canvas = new GameObject("canvas").Add<Canvas>();
        (canvas.Transform.Size, canvas.Transform.Pivot) = (Screen.Size, Vector2.Zero);
        canvas.Transform.Position = -Screen.Size / 2;
        Assert.Equal(UIUtils.WorldToCanvasPosition(canvas, new Vector2(0, 320)), UIUtils.ScreenToCanvasPosition(canvas, new Vector2(360, 960)));
    }

    [Fact]
    public void The_next_press_closes_it_but_not_what_one_reads_about_a_unit()
    {
        PartExamples.All["TooltipText"](Game);
        Step(30);
        Assert.NotNull(Shown());
        Tap(Vector2.Zero);
        Assert.Null(Shown());
        PartExamples.All["TooltipText"](Game);
        Step(1);
        InputFeed.Wheel(Vector2.Zero, -1);
        Step(1);
        Assert.Null(Shown());

        PartExamples.All["TooltipHero"](Game);
        Step(1);
        Tap(Vector2.Zero);
        Assert.NotNull(Shown());
        PartExamples.All["TooltipName"](Game);
        Assert.IsType<NameTooltip>(Shown());
    }

    [Fact]
    public void What_one_reads_about_a_unit_does_not_lie_over_the_next_question()
    {
        PartExamples.All["TooltipHero"](Game);
        Popups.OpenMessagePopup("The tavern is being swept.");
        Assert.Null(Shown());
    }

    [Fact]
    public void The_back_key_closes_the_tooltip_before_the_popup_below()
    {
        Popups.OpenMessagePopup("The tavern is being swept.");
        PartExamples.All["TooltipHero"](Game);
        Step(1);
        Press(Key.Back);
        Assert.Null(Shown());
        Assert.True(Popups.IsOpenPopup(PopupId.CommonMessageConfirm));
        Press(Key.Back);
        Assert.Null(Popups.GetTopPopup());
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_short_message_gives_way_to_another_one_and_not_to_itself()
    {
        Game.ToastManager.ShowSystemMsg("one");
        Step(90);
        Game.ToastManager.ShowSystemMsg("one");
        Step(45);
        Assert.True(Game.ToastManager.IsHide);
        Game.ToastManager.ShowSystemMsg("one");
        Step(90);
        Game.ToastManager.ShowSystemMsg("two");
        Step(45);
        Assert.False(Game.ToastManager.IsHide);
    }

    [Theory]
    [InlineData("Your troop needs five heroes who are free to fight.")]
    [InlineData("このバトルには、戦えるヒーローが5人必要です。")]
    public void A_longer_message_stays_until_it_is_read(string message)
    {
        Game.ToastManager.ShowSystemMsg(message);
        Step(3 * 60);
        Assert.False(Game.ToastManager.IsHide);
        Step(60);
        Assert.True(Game.ToastManager.IsHide);
    }

    [Fact]
    public void A_short_message_without_a_text_goes_as_well()
    {
        Game.ToastManager.ShowSystemMsg("");
        Step(125);
        Assert.True(Game.ToastManager.IsHide);
    }

    private static TooltipBase? Shown()
    {
        var all = new List<TooltipBase>();
        Stage.GetSceneView()!.GetTooltipView()!.GameObject.GetAllInChildren(all);
        return all.SingleOrDefault(static tooltip => tooltip.GameObject.ActiveSelf);
    }
}
