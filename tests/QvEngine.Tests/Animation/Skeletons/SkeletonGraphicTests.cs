/*
 * Plays the two animations of the shared test figure and compares bones, bounds and reports with
 * values worked out by hand. "walk" lasts 2 s and moves the hip to x = 10 and back; "wave" lasts 1
 * s, turns the arm by 90 degrees and reports "hit" halfway. Play returns an entry that carries the
 * time, the speed and the events of that run, and a later Play on the same track replaces it. Step
 * runs 60 frames to a second.
 */
using System.Numerics;
using QvEngine.Animation.Skeletons;
using QvEngine.Routines;
using QvValues;

namespace QvEngine.Tests.Animation.Skeletons;

public sealed class SkeletonGraphicTests : SkeletonTest
{
    private readonly SkeletonGraphic _figure;

    public SkeletonGraphicTests()
    {
        _figure = new GameObject("figure").Add<SkeletonGraphic>();
        // Without mixing a new animation shows its full pose at once, which the exact positions
        // below rely on. Tests of blending set their own time.
        _figure.MixSeconds = 0;
        _figure.Data = SkeletonData.Load("figure");
    }

    [Fact]
    public void Bones_move_as_their_animation_says_and_carry_what_hangs_on_them()
    {
        // The box reaches from the left edge of the body at -10 to the right edge of the hand at
        // 45, and from the foot of the body at 10 to the top of the hat at 65.
        Assert.Equal(new Rect(-10, 10, 55, 55), _figure.Bounds);
        _figure.Play("walk");
        Step(30);
        AssertNear(new(5, 10), _figure.BonePosition("hip"));
        AssertNear(new(25, 50), _figure.BonePosition("arm"));
        _figure.IsFlipped = true;
        AssertNear(new(-25, 50), _figure.BonePosition("arm"));

        // The hand stood 20 beside and 20 below its joint; the arm turns it to 20 beside and 20 above.
        _figure.IsFlipped = false;
        _figure.Play("wave", loops: false);
        Step(60);
        var hand = _figure.Bounds;
        AssertNear(new(45, 75), hand.Max);
    }

    [Fact]
    public void Another_animation_takes_over_bit_by_bit()
    {
        // Both animations are held still, so only the mixing changes the pose. "wave" does not
        // move the hip, which therefore slides from 10 to 0 within 30 frames, a third of the way
        // every 10.
        _figure.Play("walk")!.TimeScale = 0;
        _figure.Current()!.Time = 1;
        var hit = _figure.Play("wave");
        hit!.MixSeconds = 0.5f;
        hit.TimeScale = 0;
        var seen = new List<float>();
        for (int i = 0; i < 5; i++)
        {
            seen.Add(MathF.Round(_figure.BonePosition("hip").X, 2));
            Step(i < 4 ? 10 : 0);
        }

        Assert.Equal([10, 6.67f, 3.33f, 0, 0], seen);
    }

    [Fact]
    public void Entries_report_in_order_and_make_room_for_the_next()
    {
        var seen = new List<string>();
        _figure.Happened += (entry, happening) => seen.Add($"{entry.Name}.{happening.Name}");
        var first = _figure.Play("wave", loops: false, done: () => seen.Add("done"))!;
        first.Ended += entry => seen.Add($"end {entry.IsComplete}");
        // The delay counts from the end of "wave": 1 s + 0.5 s is frame 90, so frame 89 still
        // shows the old entry and frame 91 the new one.
        _figure.Queue("walk", delay: 0.5f);
        Step(89);
        Assert.Equal("wave", _figure.Current()!.Name);
        Step(2);
        Assert.Equal("walk", _figure.Current()!.Name);
        Assert.Equal(["wave.hit", "done", "end True"], seen);

        seen.Clear();
        _figure.Play("wave")!.Ended += entry => seen.Add($"end {entry.IsComplete}");
        Step(10);
        _figure.Play("walk");
        // Replaced after 10 frames, the entry ends without being complete and without having
        // reached its event at 0.5.
        Assert.Equal(["end False"], seen);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(40 * 86400)]               // a window that stayed open for weeks
    public void Loops_report_every_round_and_a_receiver_may_change_the_track(int since)
    {
        int hits = 0;
        var wave = _figure.Play("wave")!;
        // Starts at a whole number of rounds. 215 frames are 3.58 s and meet the event at 0.5,
        // 1.5, 2.5 and 3.5 of them, even where a float can no longer hold single frames.
        wave.Time = since * wave.Length;
        wave.Happened += (_, _) => hits++;
        Step(215);
        Assert.Equal(4, hits);
        // Replaces the entry from inside its own report, while the track is being updated.
        wave.Completed += _ => _figure.Play("walk");
        Step(60);
        Assert.Equal("walk", _figure.Current()!.Name);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_missing_animation_keeps_nobody_waiting()
    {
        var walk = _figure.Play("walk");
        bool isDone = false;
        // Returns null but still calls done, so a caller that waits for the end goes on. The
        // running animation stays, and the second attempt adds no second warning.
        Assert.Null(_figure.Play("dance", done: () => isDone = true));
        Assert.Null(_figure.Play("dance"));
        Assert.True(isDone);
        Assert.Same(walk, _figure.Current());
        Assert.Single(Warnings);

        // Any component can host the routine. It sits on another object, so hiding the figure does
        // not stop it directly; it ends because the wait for the looping "wave" is released.
        var other = new GameObject("other").Add<BoneFollower>();
        var routine = other.StartRoutine(Until(_figure.Play("wave")!));
        Step(5);
        Assert.True(routine.IsRunning);
        _figure.GameObject.SetActive(false);
        Step(1);
        Assert.False(routine.IsRunning);

        static System.Collections.IEnumerator Until(Wait wait)
        {
            yield return wait;
        }
    }

    [Fact]
    public void Higher_tracks_lie_over_lower_ones_and_fade_out()
    {
        _figure.Play("walk")!.TimeScale = 0;
        _figure.Current()!.Time = 1;
        _figure.Play("wave", loops: false, track: 1);
        Step(60);
        // "walk" is held at its widest point, and "wave" on track 1 changes only the arm. The hip
        // stays at 10 while the hand rises to 75.
        AssertNear(new(10, 10), _figure.BonePosition("hip"));
        Assert.Equal(75, _figure.Bounds.MaxY, 0.01f);
        _figure.FadeOut(1, 0.5f);
        Step(31);
        Assert.Null(_figure.Current(1));
        // With track 1 empty the hand is down again and the hat is the highest part.
        Assert.Equal(65, _figure.Bounds.MaxY, 0.01f);
    }

    [Fact]
    public void Slots_and_skins_are_chosen_by_name()
    {
        Assert.True(_figure.SetAttachment("hat", null));
        // Without the hat the top of the hand, at 35, is the highest point. An unknown slot or
        // attachment gives false and changes nothing here.
        Assert.Equal(35, _figure.Bounds.MaxY);
        Assert.False(_figure.SetAttachment("shadow", null));
        Assert.False(_figure.SetAttachment("hat", "crown"));

        // The slot starts empty, so its box can be found only after "touch" has been attached.
        Assert.False(_figure.TryGetBox("front", out _));
        Assert.True(_figure.SetAttachment("front", "touch"));
        Assert.True(_figure.TryGetBox("front", out var box));
        Assert.Equal(new Rect(-10, 0, 20, 40), box);
        Assert.True(_figure.HasSkin("red"));
    }

    [Fact]
    public void A_flash_of_colour_goes_back()
    {
        _figure.SetDark(Color.Parse("#FF0000"), 0.5f, fades: true);
        // The flash fades evenly within 30 frames: half is left after 15, nothing after 35.
        // Without "fades" the colour stays until it is set again.
        Step(15);
        Assert.Equal(0.5f, _figure.Dark.R, 0.02f);
        Step(20);
        Assert.Equal(0, _figure.Dark.R);
        _figure.SetDark(Color.Parse("#FF0000"));
        Step(35);
        Assert.Equal(1, _figure.Dark.R);
    }

    [Fact]
    public void A_follower_stays_on_its_bone()
    {
        _figure.Transform.Scale = new(2);
        _figure.Transform.AnchoredPosition = new(100, 0);
        var glow = new GameObject("glow").Add<BoneFollower>();
        (glow.Figure, glow.Bone, glow.Turns) = (_figure, "arm", true);
        _figure.Play("wave", loops: false);
        Step(30);
        // The arm rests at (20, 50). Doubled by the scale and moved by 100 it is at (140, 100),
        // and half of "wave" has turned it by 45 degrees.
        AssertNear(new(140, 100), glow.Transform.Position);
        Assert.Equal(45, glow.Transform.Rotation, 0.01f);
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}");
}
