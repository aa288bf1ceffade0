using System.Globalization;
using System.Numerics;
using Game.Services;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvValues;
using Showings;

namespace Game.Tests.Ui;

public sealed class WidgetTests : PackageTest
{
    [Fact]
    public void What_is_dropped_on_another_one_or_elsewhere_goes_home()
    {
        Assert.True(Showing.TryOpen("Gallery/Interface/Widgets", out _));
        var controller = Find<UI_DragDropItemController>();
        var seen = new List<string>();
        controller.ItemDroppedOnItem += (item, other) => seen.Add($"{item.Index} on {other.Index}");
        controller.ItemDropped += item => seen.Add($"{item.Index} away");
        string[] before = Faces(controller);
        Do("drag u010 to u003");
        Do("drag u005 down 300");

        // A popup takes the finger away in the middle of it.
        Step(2);
        Rehearsal.Begin([Cue.Parse("0 drag u002 to u001")!]);
        Step(14);
        using (TouchBlock.Begin("test")) Step(30);

        // Or its page closes.
        Rehearsal.Begin([Cue.Parse("0 drag u002 to u001")!]);
        Step(14);
        controller.GameObject.SetActive(false);
        Step(30);
        controller.GameObject.SetActive(true);
        Assert.Equal(["0 on 2", "1 away"], seen);
        Assert.Equal([before[2], before[1], before[0], before[3], before[4]], Faces(controller));
        Assert.Equal(0, controller.GameObject.ChildCount - 1);

        static string[] Faces(UI_DragDropItemController team)
        {
            var items = new List<UI_DragDropItem>();
            team.GameObject.GetAllInChildren(items);
            return [.. items.Select(static item => item.GameObject.Child(0).Get<Image>()!.Sprite!.Name)];
        }
    }

    [Theory]
    [InlineData(true, "0.5 1")]
    [InlineData(false, "0 0.5 1")]
    public void A_finger_that_stays_does_it_again_and_again(bool startDelay, string expected)
    {
        var key = new GameObject("Key").Add<Image>();
        key.CatchesTouches = true;
        var press = key.GameObject.Add<Comp_PressGapEvent>();
        press.StartDelay = startDelay;
        var (times, releases, began) = (new List<string>(), 0, Time.UnscaledNow);
        press.PressAction += () => times.Add(((float)Math.Round(Time.UnscaledNow - began, 1)).ToString(CultureInfo.InvariantCulture));
        press.ReleaseAction += () => releases++;
        Finger.Hold(press, 1.2f);
        Step(60);
        Assert.Equal((expected, 1), (string.Join(' ', times), releases));
    }

    [Fact]
    public void A_switch_shows_hides_and_colours_what_stands_elsewhere()
    {
        var (shown, hidden, coloured) = (new GameObject("Shown"), new GameObject("Hidden"), new GameObject("Coloured").Add<Image>());
        var toggle = new GameObject("Toggle").Add<Toggle>();
        var things = toggle.GameObject.Add<Comp_UIToggleObjects>();
        (things.Active, things.Deactive) = ([shown], [hidden]);
        var color = toggle.GameObject.Add<Comp_UIToggleColor>();
        (color.Target, color.ActiveColor) = (coloured, Color.Clear);
        Step(1);
        Assert.Equal((false, true, Color.White), (shown.ActiveSelf, hidden.ActiveSelf, coloured.Color));
        toggle.IsOn = true;
        Assert.Equal((true, false, Color.Clear), (shown.ActiveSelf, hidden.ActiveSelf, coloured.Color));

        var keys = toggle.GameObject.Add<Comp_UIActiveObjects>();
        keys.Deactive = [shown];
        keys.OnClick(true);
        Assert.False(shown.ActiveSelf);
    }

    [Fact]
    public void A_tap_that_nobody_made_is_answered_inside_the_call()
    {
        var key = new GameObject("Key").Add<Image>();
        key.CatchesTouches = true;
        int clicks = 0;
        key.GameObject.Add<TouchTrigger>().Add(TriggerKind.Click, _ => clicks++);
        Finger.Move(key.Transform.ToWorld(key.Transform.Rect.Center));
        MouseEventSimulator.InvokeMouseEvent();
        Assert.Equal(1, clicks);
        Finger.Move(new Vector2(5000));
        MouseEventSimulator.InvokeMouseEvent();
        Assert.Equal(1, clicks);
    }

    /// <summary>The player's card once lay over the key for more energy.</summary>
    [Fact]
    public void No_key_above_the_town_lies_below_another()
    {
        var keys = new List<Button>();
        LayoutLibrary.Load("Parts/TopMenu").Create().GetAllInChildren(keys);
        Step(2);
        Assert.NotEmpty(keys);
        Assert.Equal([], keys.Select(static key => ScreenSearch.ObstacleTo(key.GameObject)).OfType<string>());
    }

    /// <summary>As lists do that ask the server when their time is up.</summary>
    [Fact]
    public void A_countdown_that_its_own_end_begins_anew_goes_on()
    {
        var countdown = new GameObject("countdown").Add<Countdown>();
        long now = Util.GetCurrentTimeStampMilliseconds();
        countdown.Begin(now, () => countdown.Begin(now + 3_600_000));
        Assert.True(countdown.IsRunning);
    }

    [Fact]
    public void A_held_key_is_not_tapped_and_a_tired_one_rests()
    {
        var key = LayoutLibrary.Read("<Button name=\"key\" also=\"LongPress ButtonCooldown\" seconds=\"1\" />").Create<Button>();
        var seen = new List<string>();
        key.Clicked += () => seen.Add("tap");
        key.Get<LongPress>()!.Changed += (isHeld, _) => seen.Add(isHeld ? "held" : "let go");
        Do("hold key", 90);
        Do("tap key");
        Do("tap key");
        Step(60);
        Do("tap key");
        Assert.Equal(["held", "let go", "tap", "tap"], seen);
    }

    [Fact]
    public void A_switch_goes_through_its_states()
    {
        var key = LayoutLibrary.Read("<ToggleSwitch name=\"key\" self=\"_button\" also=\"Button\"><Image id=\"_graphics\" /><Image id=\"_graphics\" /></ToggleSwitch>").Create<ToggleSwitch>();
        var seen = new List<int>();
        key.Changed += seen.Add;
        Do("tap key");
        Assert.Equal("False True", string.Join(' ', key.GameObject.Children.ToArray().Select(static look => look.ActiveSelf)));
        Do("tap key");
        key.Value = 0;
        Assert.Equal([1, 0], seen);
    }

    [Fact]
    public void A_list_is_sorted_anew_only_when_something_changed()
    {
        var sort = LayoutLibrary.Load("Parts/SortBar").Create<UISortDropdown>();
        var seen = new List<string>();
        sort.OnInitialize(isDescending => seen.Add($"{sort.SelectIndex} {isDescending}"), ["Level", "Power"], true);
        sort.SetListItemIndex(0);
        sort.SetListItemIndex(0);
        Do("tap order");
        Do("tap key");
        Do("tap Power");
        Assert.Equal(["0 True", "0 False", "1 False"], seen);
    }

    [Fact]
    public void The_rear_gauge_follows_a_loss_soon_and_a_gain_later()
    {
        var gauge = LayoutLibrary.Read("<UI_FillAmountFollower><ProgressBar id=\"_trail\" value=\"1\" /><ProgressBar id=\"_target\" value=\"1\" /></UI_FillAmountFollower>").Create<UI_FillAmountFollower>();
        var (trail, target) = (gauge.GameObject.Child(0).Get<ProgressBar>()!, gauge.GameObject.Child(1).Get<ProgressBar>()!);
        target.Value = 0.4f;
        Step(6);
        Assert.InRange(trail.Value, 0.41f, 0.99f);
        Step(70);
        Assert.Equal(0.4f, trail.Value, 3);
        Assert.False(gauge.Is_Progressing);
        target.Value = 0.9f;
        Step(5);
        Assert.Equal(0.4f, trail.Value, 3);
        gauge.Update_Value(0.9f);
        Assert.Equal(gauge.Transform.ToWorld(new Vector2(96, 0)).X, gauge.Get_ThumbPosition().X, 3);
    }

    [Fact]
    public void A_thumb_marks_the_end_of_the_rear_gauge()
    {
        var gauge = LayoutLibrary.Read("""
            <UI_FillAmountFollower size="200 40"><ProgressBar id="_trail" value="0" size="200 40" /><ProgressBar id="_target" value="0" size="200 40" /><Group id="_thumb" /></UI_FillAmountFollower>
            """).Create<UI_FillAmountFollower>();
        var thumb = gauge.GameObject.Child(2);
        gauge.Update_Value(0);
        Step(2);
        Assert.False(thumb.ActiveSelf);
        gauge.GameObject.Child(1).Get<ProgressBar>()!.Value = 0.5f;
        gauge.Update_Value(0.5f);
        Step(2);
        Assert.True(thumb.ActiveSelf);
        Assert.Equal(gauge.Get_ThumbPosition(), thumb.Transform.Position);
    }

    [Theory]
    [InlineData(0, 100, 0)]
    [InlineData(100, 0, -90)]
    [InlineData(-100, -100, 135)]
    public void A_gun_faces_its_target_at_once_and_swings_back(float x, float y, float rotation)
    {
        var turning = new GameObject("gun").Add<RotationTowardSlerp>();
        turning.Set(new Vector2(x, y), turning.Transform);
        Assert.Equal(0, MathF.IEEERemainder(turning.Transform.Rotation - rotation, 360), 3);
        turning.Release();
        Step(30);
        Assert.Equal(0, turning.Transform.Rotation, 3);
    }

    [Fact]
    public void Only_the_blue_words_are_links()
    {
        var text = LayoutLibrary.Read("<Comp_RichText size=\"400 40\" align=\"left\" fontSize=\"30\" text=\"to the &lt;a href=shop&gt;market&lt;/a&gt; now\" />").Create<Comp_RichText>();
        var seen = new List<string>();
        text.HrefClicked += seen.Add;
        for (int x = -190; x <= 190; x += 10) Tap(new Vector2(x, 0));
        Assert.InRange(seen.Count, 8, 16);
        Assert.Equal(["shop"], seen.Distinct());
        var copy = text.Copy();
        Assert.Equal(text.Value, copy.Value);
        copy.HasTags = false;
        copy.Value = "<a href=shop>free gold</a>";
        Assert.Equal(copy.Value.Length, copy.CharacterCount);
        copy.Value = "one <quad name=a#b size=30 width=1/> and <quad name=a#c size=30 width=1/>";
        Assert.Equal("one  and ".Length + 8, copy.RealLength);
    }

    [Fact]
    public void Views_are_found_by_their_kind_and_used_again()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory($"{folder}/rewards");
        File.WriteAllText($"{folder}/rewards/hero_costume.xml", "<Text text=\"a dress\" />");
        LayoutLibrary.Open(folder);
        var source = new GameObject("row").Add<RewardListItemTemplateSource>();
        source.Folder = "rewards";
        var first = source.GetObject(RewardListItem.RewardType.HeroCostume, source.GameObject);
        var second = source.GetObject(RewardListItem.RewardType.HeroCostume, source.GameObject);
        Assert.True(first != null && first != second && first.ActiveInHierarchy);
        source.ReturnObjects(source.GameObject);
        Assert.Equal(0, source.GameObject.ChildCount);
        var again = source.GetObject(RewardListItem.RewardType.HeroCostume);
        Assert.True(again == first || again == second);
        Assert.Null(source.GetObject(RewardListItem.RewardType.Hero));
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Elements_of_a_short_list_are_used_again()
    {
        var list = LayoutLibrary.Read("<UILayoutContainer><Text active=\"false\" /></UILayoutContainer>").Create<UILayoutContainer>();
        var (first, second) = (list.AddElement<Text>(), list.AddElement<Text>());
        Assert.True(first != second && first.IsActiveAndEnabled && second.IsActiveAndEnabled);
        list.Clear();
        Assert.False(second.IsActiveAndEnabled);
        Assert.True(list.AddElement<Text>() == first && !second.IsActiveAndEnabled);
    }

    [Fact]
    public void A_frame_follows_its_text_and_keeps_its_size_within_what_is_scaled()
    {
        var group = LayoutLibrary.Read("""
            <Group scale="0.5 2"><Group>
              <Text name="words" fontSize="30" text="well" />
              <Image name="frame" size="10 20" also="UIFollowRectSize IgnoreCanvasScaling" target="words" offsetX="24" followY="false" />
            </Group></Group>
            """).Create();
        var frame = group.Child(0).Child(1);
        float words = group.Child(0).Child(0).Get<Text>()!.Measure(float.PositiveInfinity).X;
        Assert.True(words > 0);
        Assert.Equal((new Vector2(words + 24, 20), new Vector2(2, 0.5f)), (frame.Transform.Size, frame.Transform.Scale));
    }

    [Fact]
    public void A_list_shows_its_end_when_what_came_is_laid_out()
    {
        var view = LayoutLibrary.Read("<Scroll size=\"100 200\" content.also=\"Column\" content.fit=\"height\"><Image size=\"100 300\" /></Scroll>").Create<ScrollView>();
        var mover = view.GameObject.Add<MoveScrollRect>();
        Step(2);
        view.Content.GameObject.Child(0).Transform.Height = 500;
        mover.MoveToTop(view);
        mover.MoveToBottom(view);
        Step(2);
        Assert.Equal(300, view.Offset.Y);
        mover.MoveToTop(view);
        Step(2);
        Assert.Equal(0, view.Offset.Y);
    }

    [Fact]
    public void A_figure_does_something_once_and_then_goes_on()
    {
        var figure = new GameObject("figure").Add<SkeletonGraphic>();
        figure.Data = SkeletonData.Load("Helper/h002_tansy/h002_tansy_SkeletonData");
        int done = 0;
        Assert.Equal(0, figure.PlayOnce("no such thing", "idle", done: () => done++));
        Assert.Equal(1, done);
        string once = figure.Data!.AnimationNames.First(static name => name != "idle");
        float length = figure.PlayOnce(once, "idle", done: () => done++);
        Step((int)(length * 60) + 2);
        Assert.Equal((2, "idle"), (done, figure.Current()!.Name));
        figure.PlayOver(once, 0.1f);
        figure.PlayOver(once, 0.1f);
        Assert.Equal((once, once, "idle"), (figure.Current(1)!.Name, figure.Current(2)!.Name, figure.Current()!.Name));
    }

    /// <summary>A door in the town must not stand half open for whoever comes back.</summary>
    [Fact]
    public void What_was_left_in_the_middle_of_a_move_has_ended_it_meanwhile()
    {
        var door = LayoutLibrary.Read("""
            <ClipPlayer playsOnShow="false" also="NowAndThen" pause="1 1"><Clip name="swing"><Change at="leaf" active="0:true 1:false" /></Clip><Group name="leaf" active="false" /></ClipPlayer>
            """).Create();
        Step(90);
        Assert.True(door.Child(0).ActiveSelf);
        door.SetActive(false);
        door.SetActive(true);
        Assert.False(door.Child(0).ActiveSelf);
        Step(90);
        Assert.True(door.Child(0).ActiveSelf);
    }

    [Fact]
    public void An_effect_freezes_and_goes_back_to_its_pool()
    {
        var layout = LayoutLibrary.Read("""
            <FxLifeTime lifeTime="1" also="Comp_ParticleSystemPauser" pauseTime="0.5">
              <Particles also="FxChildsFollowParticles" size="0" burst="2" duration="0" life="9" speed="60" direction="0"><Group /><Group /><Group /></Particles>
            </FxLifeTime>
            """);
        ObjectPool.Prepare(layout);
        for (int round = 0; round < 2; round++)
        {
            var effect = ObjectPool.Take(layout.Path)!;
            var emitter = effect.Child(0);
            Step(40);
            float frozenAt = emitter.Child(1).Transform.Position.X;
            Assert.InRange(frozenAt, 27, 33);
            Assert.False(emitter.Child(2).ActiveSelf);
            Step(10);
            Assert.Equal(frozenAt, emitter.Child(1).Transform.Position.X);
            Assert.True(effect.ActiveInHierarchy);
            Step(15);
            Assert.False(effect.ActiveInHierarchy);
        }
    }

    [Fact]
    public void An_effect_is_drawn_with_its_canvas_and_goes_when_its_clip_says_so()
    {
        var effect = LayoutLibrary.Read("<FxDepth also='Comp_EffectBase'><Group sortingOrder='5' /><FxDepth canvasLayer='HUD' /></FxDepth>").Create();
        Assert.Equal([1200, 1205, 1500], Orders(effect));
        Assert.Equal([1200, 1205, 1500], Orders(effect.Copy()));
        Assert.Equal(1, effect.Send("SelfDestroy"));
        Assert.True(effect == null);

        static int[] Orders(GameObject effect) => [.. new[] { effect, effect.Child(0), effect.Child(1) }.Select(static part => part.Get<Canvas>()!.SortingOrder)];
    }

    private static T Find<T>() where T : Component => Scenes.Active.Roots.ToArray().Select(static root => root.GetInChildren<T>()).First(static found => found != null)!;

    private static void Do(string action, int frames = 30)
    {
        Step(2);
        Rehearsal.Begin([Cue.Parse(string.Create(CultureInfo.InvariantCulture, $"0 {action}"))!]);
        Step(frames);
    }

    private static void Tap(Vector2 place)
    {
        InputFeed.TouchDown(0, place);
        Step(2);
        InputFeed.TouchUp(0, place);
        Step(2);
    }
}
