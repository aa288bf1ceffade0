using System.Numerics;
using Game.Data;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Input;
using QvEngine.Widgets;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class PopupManagerTests : InterfaceTest
{
    private static readonly Vector2 Beside = new(0, 600);

    private readonly List<string> _answers = [];

    [Fact]
    public void Popups_close_in_the_order_in_which_they_lie_whatever_closes_them()
    {
        Ask("first");
        Ask("second");
        Ask("third");
        Step(20);
        Press(Key.Back);
        Press(Key.Enter);
        Tap(Beside);

        // A tap beside it is no answer.
        Assert.Equal(["third: no", "second: yes"], _answers);
        Assert.Null(Popups.GetTopPopup());
        Assert.False(Dimmer.ActiveSelf);
        Press(Key.Back);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_tap_on_the_board_of_a_popup_is_not_one_beside_it()
    {
        Ask("stays");
        Step(20);
        Tap(ScreenSearch.Find("stays", out _)!.Transform.Position);
        Assert.Empty(_answers);
        Assert.NotNull(Popups.GetTopPopup());
    }

    [Fact]
    public void A_double_tap_answers_once_and_does_not_reach_what_lies_below()
    {
        Ask("below");
        Ask("above");
        Step(20);
        var place = ScreenSearch.Find("OK", out _)!.Transform.Position;
        Tap(place);
        Step(5);
        Tap(place);
        Assert.Equal(["above: yes"], _answers);
        Step(15);
        Tap(place);
        Assert.Equal(["above: yes", "below: yes"], _answers);
    }

    [Fact]
    public void A_double_tap_beside_two_popups_closes_the_one_on_top()
    {
        Ask("below");
        Ask("above");
        Step(20);
        Tap(Beside);
        Step(5);
        Tap(Beside);
        Assert.NotNull(Popups.GetTopPopup());
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]                       // nobody has read the price
    public void A_finger_that_taps_on_and_on_presses_no_key_with_a_price_in_what_it_opened(bool hasPrice, int answers)
    {
        Ask("measured");
        Step(20);
        var place = ScreenSearch.Find("OK", out _)!.Transform.Position;
        Press(Key.Back);
        _answers.Clear();
        Tap(place);
        Ask("opened");
        ScreenSearch.Find("OK", out _)!.GetInParents<Button>()!.NeedsTouch = hasPrice;
        for (int i = 0; i < 3; i++)
        {
            Step(20);
            Tap(place);
        }

        Assert.Equal(answers, _answers.Count);
        Step(32);
        Tap(place);
        Assert.Equal(["opened: yes"], _answers);
    }

    [Theory]
    [InlineData(1, 45, new[] { "first: yes" })]                    // the key with the price has come up under the finger
    [InlineData(2, 34, new[] { "first: yes" })]
    [InlineData(1, 80, new[] { "first: yes", "second: yes" })]
    public void A_finger_that_calmly_taps_on_buys_nothing_that_was_not_seen(int taps, int framesBetween, string[] answers)
    {
        Ask("first");
        Step(20);
        var place = ScreenSearch.Find("OK", out _)!.Transform.Position;
        Tap(place);
        Ask("second");
        ScreenSearch.Find("OK", out _)!.GetInParents<Button>()!.NeedsTouch = true;
        for (int i = 0; i < taps; i++)
        {
            Step(framesBetween);
            Tap(place);
        }

        Assert.Equal(answers, _answers);
    }

    [Theory]
    [InlineData(2, 45)]
    [InlineData(2, 60)]
    [InlineData(3, 30)]
    [InlineData(5, 22)]
    public void A_finger_that_taps_on_loses_nothing_until_it_has_rested(int taps, int framesBetween)
    {
        Ask("first");
        Step(20);
        var place = ScreenSearch.Find("OK", out _)!.Transform.Position;
        Tap(place);
        Popups.OpenMessagePopup_Deed("", "Sign out for good?", "Sign Out", Stake.Loses, () => _answers.Add("lost"));
        for (int i = 0; i < taps; i++)
        {
            Step(framesBetween);
            Tap(place);
        }

        Assert.Equal(["first: yes"], _answers);
        Step(75);
        Tap(place);
        Assert.Equal(["first: yes", "lost"], _answers);
    }

    [Fact]
    public void A_double_click_in_one_frame_does_not_close_what_its_first_half_opened()
    {
        // Near the edge of the popup, which springs up from a smaller size.
        var key = new GameObject("key", Stage.GameObject);
        key.MoveToBack();
        key.Transform.Position = new Vector2(210, -444);
        key.Transform.Size = new Vector2(100);
        key.Add<TouchArea>();
        key.Add<TouchTrigger>().Add(TriggerKind.Click, static _ => PopupExamples.All[PopupId.CampaignStageInfo](Popups));
        for (int click = 0; click < 2; click++)
        {
            InputFeed.TouchDown(0, key.Transform.Position);
            InputFeed.TouchUp(0, key.Transform.Position);
        }

        Step(20);
        Assert.True(Popups.IsOpenPopup(PopupId.CampaignStageInfo));
        Tap(Beside);
        Assert.False(Popups.IsOpenPopup(PopupId.CampaignStageInfo));
    }

    [Fact]
    public void The_dimmer_stands_right_behind_the_popup_on_top_and_follows_its_wish()
    {
        Ask("dimmed");
        var below = Popups.GetTopPopup()!;
        Popups.OpenPopup(PopupId.CommonImageGuide, static popup => popup.NeedDimmed = false);
        Assert.False(Dimmer.ActiveSelf);
        Popups.GetTopPopup()!.Close();
        Assert.True(Dimmer.ActiveSelf);
        Assert.Equal(below.GameObject.SiblingIndex - 1, Dimmer.SiblingIndex);
    }

    [Fact]
    public void A_popup_with_one_instance_is_opened_once_however_often_it_is_asked_for()
    {
        int filled = 0;
        var opened = new List<Popup>();
        for (int i = 0; i < 2; i++)
            Popups.OpenPopup(PopupId.CommonImageGuide, popup =>
            {
                filled++;
                opened.Add(popup);
            });
        Assert.Equal(2, filled);
        Assert.Same(opened[0], opened[1]);
        Popups.GetTopPopup()!.Close();
        Assert.Null(Popups.GetTopPopup());
    }

    [Fact]
    public void A_popup_that_cannot_be_filled_does_not_stay_on_the_screen()
    {
        Popup? broken = null;
        Action<Popup> fill = popup =>
        {
            broken = popup;
            throw new InvalidDataException();
        };
        Assert.Throws<InvalidDataException>(() => Popups.OpenPopup(PopupId.CommonImageGuide, fill));
        Assert.False(broken!.GameObject.ActiveSelf || Dimmer.ActiveSelf);
        var opening = Popups.OpenPopupAsync(PopupId.CommonImageGuide, fill);
        Assert.True(opening.IsCompletedSuccessfully && !broken.GameObject.ActiveSelf && Errors is [var error] && error.Contains(nameof(InvalidDataException), StringComparison.Ordinal));
        Assert.Throws<InvalidDataException>(() => Popups.OpenMultiPopup(PopupId.CommonMessageConfirm, fill));
        Assert.True(broken == null && Popups.GetTopPopup() == null);
        Popups.OpenPopup(PopupId.CommonImageGuide);
        Assert.NotNull(Popups.GetTopPopup());
    }

    [Fact]
    public void Two_requests_at_once_share_one_load()
    {
        var opened = new List<Popup>();
        for (int i = 0; i < 2; i++) _ = Popups.OpenPopupAsync(PopupId.CommonImageGuide, opened.Add);
        while (opened.Count < 2) Step(1);
        Assert.Same(opened[0], opened[1]);
    }

    [Fact]
    public void While_a_popup_is_read_nothing_else_can_be_touched()
    {
        var opening = Popups.OpenPopupAsync(PopupId.CommonImageGuide);
        Assert.NotEmpty(TouchBlock.Reasons);
        while (!opening.IsCompleted) Step(1);
        Assert.Empty(TouchBlock.Reasons);
        Assert.NotNull(Popups.GetTopPopup());
    }

    [Fact]
    public void The_systems_message_lies_above_everything_and_keeps_others_of_the_system_away()
    {
        Ask("scene");
        Popups.OpenSystemPopupOnTop("Somebody else has signed in.", () => _answers.Add("system"));
        Popups.OpenSystemErrorPopup("The line is broken.", () => _answers.Add("retry"));
        Step(20);
        Assert.Equal(PopupId.CommonMessageSystemOnTop, Game.GamePopupManager.GetTopPopup()!.GetId());
        Press(Key.Back);
        Assert.Equal(["system"], _answers);
        Popups.OpenSystemErrorPopup("The line is broken.", () => _answers.Add("retry"));
        Step(20);
        Press(Key.Enter);
        Assert.Equal(["system", "retry"], _answers);
        Assert.True(Popups.IsOpenPopup(PopupId.CommonMessageConfirmCancel));
    }

    [Fact]
    public void A_new_scene_begins_without_popups_and_the_games_own_stay()
    {
        Ask("scene");
        Popups.OpenSystemErrorPopup("The line is broken.");
        Stage.GameObject.DestroyNow();
        InterfaceStage.Show(static _ => { });
        Assert.Null(Popups.GetTopPopup());
        Assert.Equal(PopupId.CommonMessageSystemError, Game.GamePopupManager.GetTopPopup()!.GetId());
        Press(Key.Back);
        Assert.Null(Game.GamePopupManager.GetTopPopup());
        Ask("next");
        Step(20);
        Press(Key.Enter);
        Assert.Equal(["next: yes"], _answers);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_popup_whose_scene_goes_while_it_is_read_does_not_open()
    {
        var opening = Popups.OpenPopupAsync(PopupId.EventBanner, true);
        Stage.GameObject.DestroyNow();
        Assert.False(opening.IsCompleted);
        var patience = System.Diagnostics.Stopwatch.StartNew();
        while (!opening.IsCompleted && patience.Elapsed < Patience.Long) Step(1);

        Assert.True(opening.IsCompletedSuccessfully);
        Assert.Null(Popups.GetTopPopup());
        Assert.Empty(Errors);
    }

    [Fact]
    public void Closing_all_survives_a_popup_that_closes_others()
    {
        Ask("first");
        var first = Popups.GetTopPopup()!;
        Ask("second");
        Popups.GetTopPopup()!.AddCloseAction(first.Close);
        Popups.CloseAll();
        Assert.Null(Popups.GetTopPopup());
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(PopupId.CommonCurrency, "Buy")]
    [InlineData(PopupId.CommonCurrency2, "OK")]
    [InlineData(PopupId.CommonOneMessageCheckBox, "Yes")]
    public void A_question_whose_answer_closes_everything_closes_once_and_its_scene_ends(PopupId id, string key)
    {
        const int Gold = InventoryDataManager.GoldId;
        int closed = 0;
        Action answer = Popups.CloseAll;
        if (id == PopupId.CommonCurrency) Popups.OpenMessageCurrencyPopup_ConfirmCancel("", "Fight on?", Gold, 0, answer);
        else if (id == PopupId.CommonCurrency2) Popups.OpenMessageCurrencyPopup2_ConfirmCancel(Gold, Gold, 0, 0, "", "Fight on?", "OK", answer);
        else Popups.OpenOneMessageCheckBoxPopup("", "Fight on?", "No", "Yes", "", doneRight: answer);
        var asked = Popups.GetTopPopup()!;
        asked.AddCloseAction(() => closed++);
        Step(120);
        Tap(key);
        Assert.True(asked == null && closed == 1);
        Assert.DoesNotContain(Stage.GameObject.Scene.Roots.ToArray(), static root => root == null);
        Stage.GameObject.DestroyNow();
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(Stake.None, 20, "Enter", true)]
    [InlineData(Stake.None, 20, "Alt+Enter", false)]        // asks for a full screen
    [InlineData(Stake.Spends, 20, "tap", true)]
    [InlineData(Stake.Spends, 120, "Enter", false)]
    [InlineData(Stake.Loses, 50, "tap", false)]             // nobody has read it yet
    [InlineData(Stake.Loses, 70, "tap", true)]
    [InlineData(Stake.Loses, 120, "Enter", false)]
    public void The_more_a_question_takes_the_less_it_is_answered_by_accident(Stake stake, int frames, string how, bool isAnswered)
    {
        Popups.OpenMessagePopup_Deed("", "Really?", "Do It", stake, () => _answers.Add("yes"));
        Step(frames);
        if (how == "Alt+Enter") InputFeed.KeyDown(Key.Alt);
        if (how == "tap") Tap("Do It");
        else Press(Key.Enter);
        Assert.Equal(isAnswered, _answers.Count == 1);
        Press(Key.Back);
        Assert.Equal(isAnswered, _answers.Count == 1);
        Assert.Null(Popups.GetTopPopup());
    }

    [Fact]
    public void A_popup_that_waits_keeps_the_back_key_out()
    {
        Ask("waits");
        Popups.GetTopPopup()!.IsWaitEscape = true;
        Press(Key.Back);
        Assert.Empty(_answers);
        Popups.GetTopPopup()!.IsWaitEscape = false;
        Press(Key.Back);
        Assert.Equal(["waits: no"], _answers);
    }

    [Fact]
    public void Back_takes_the_only_way_on()
    {
        Popups.OpenMessagePopup("The lamps are out.", () => _answers.Add("read"));
        Press(Key.Back);
        Assert.Equal(["read"], _answers);
    }

    [Fact]
    public void Back_means_no_also_where_the_second_key_does_it()
    {
        Popups.OpenMessagePopup_ConfirmCancel("", "Call it off?", "Close", "Call Off", null, () => _answers.Add("called off"), doneEsc: null);
        Press(Key.Back);
        Assert.Empty(_answers);
        Assert.Null(Popups.GetTopPopup());
    }

    private static GameObject Dimmer => Stage.GetPopupView()!.GameObject.Children.ToArray().Single(static child => child.Get<Popup>() == null);

    private void Ask(string name) =>
        Popups.OpenMessagePopup_ConfirmCancel(name, "Shall it?", () => _answers.Add(name + ": yes"), () => _answers.Add(name + ": no"), true);
}
