using System.Numerics;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;

namespace QvEngine.Tests.Animation.Tweens;

public sealed class TweenTests : EngineTest
{
    private readonly Image _image;

    public TweenTests()
    {
        MainThread.Install();
        _image = new GameObject("image").Add<Image>();
    }

    private float X => MathF.Round(_image.Transform.AnchoredPosition.X, 2);

    [Fact]
    public void A_value_goes_its_way_after_its_delay_and_reports()
    {
        var seen = new List<string>();
        var tween = _image.Transform.MoveXTo(60, 0.5f).From(30).SetDelay(0.1f).SetEase(Ease.Linear)
            .OnStart(() => seen.Add("start")).OnComplete(() => seen.Add("complete")).OnKill(() => seen.Add("kill"));
        Step(5);
        Assert.Equal(30, X);
        Assert.Empty(seen);
        Step(16);
        Assert.Equal(45, X);
        Step(15);
        Assert.Equal(60, X);
        Assert.Equal(["start", "complete", "kill"], seen);
        Assert.False(tween.IsAlive);
    }

    [Theory]
    [InlineData(false, 10, 0)]
    [InlineData(true, 60, 1)]
    public void All_of_a_target_end_where_they_are_or_at_their_end(bool completes, float x, int completed)
    {
        int count = 0;
        _image.Transform.MoveXTo(60, 1).SetEase(Ease.Linear).OnComplete(() => count++);
        var fade = _image.FadeTo(0, 1);
        Step(10);
        Tween.KillAll(_image.Transform, completes);
        Step(5);
        Assert.Equal((x, completed), (X, count));
        Assert.True(fade.IsAlive);
        Tween.KillAll(_image.GameObject);
        Assert.False(fade.IsAlive);
    }

    [Fact]
    public void Parts_of_a_sequence_follow_each_other_whenever_it_is_played()
    {
        int completed = 0;
        var sequence = new Sequence()
            .Append(_image.Transform.MoveXTo(10, 0.1f).SetEase(Ease.Linear))
            .Join(_image.FadeTo(0, 0.2f).SetEase(Ease.Linear))
            .AppendInterval(0.1f)
            .Append(_image.Transform.MoveXTo(0, 0.1f).SetEase(Ease.Linear))
            .Keep().OnComplete(() => completed++);
        var places = new List<float>();
        for (int i = 0; i < 48; i++)
        {
            Step(1);
            if (i % 6 == 5) places.Add(X);
            if (i == 23) sequence.Restart();
        }

        Assert.Equal([10, 10, 10, 0, 10, 10, 10, 0], places);
        Assert.Equal(2, completed);
        Assert.Equal(0, _image.Color.A);
        Assert.True(sequence.IsOver());
    }

    [Fact]
    public void A_sequence_that_one_of_its_parts_ends_moves_nothing_more()
    {
        var sequence = new Sequence();
        sequence.Append(_image.Transform.MoveXTo(10, 0.1f).OnComplete(() => sequence.Kill())).Append(_image.Transform.MoveXTo(60, 0.1f).From(50));
        Step(10);
        Assert.Equal(10, X);
    }

    [Fact]
    public void One_that_is_kept_plays_again()
    {
        int completed = 0;
        var tween = _image.Transform.MoveXTo(60, 0.5f).SetEase(Ease.Linear).Keep().OnComplete(() => completed++);
        for (int round = 1; round <= 2; round++)
        {
            Step(15);
            Assert.Equal(30, X);
            Step(15);
            Assert.Equal((60, round), (X, completed));
            tween.Restart();
        }

        _image.GameObject.Destroy();
        Step(1);
        Assert.False(tween.IsAlive);
    }

    [Theory]
    [InlineData("end")]
    [InlineData("kill")]
    [InlineData("destroy")]
    [InlineData("error")]
    public void Whatever_ends_a_tween_its_waiters_go_on(string how)
    {
        var other = new GameObject("other").Add<Image>();
        Tween tween = _image.Transform.ScaleTo(2, how == "end" ? 0.1f : 9);
        if (how == "error") tween = _image.Run(0, 1, 9, _ => throw new InvalidOperationException());
        var routine = other.StartRoutine(Routine());
        var task = Task();
        Step(2);
        if (how == "kill") tween.Kill();
        if (how == "destroy") _image.GameObject.Destroy();
        Step(7);
        Assert.False(routine.IsRunning);
        Assert.True(task.IsCompletedSuccessfully);
        Assert.Equal(how == "error" ? 1 : 0, Errors.Count);

        System.Collections.IEnumerator Routine()
        {
            yield return tween;
        }

        async Task Task() => await tween;
    }

    [Fact]
    public void Punches_and_shakes_end_where_they_began()
    {
        _image.Transform.PunchScale(new Vector2(0.2f), 0.5f, 4);
        _image.Transform.Shake(10, 0.5f);
        float largest = 0, farthest = 0;
        for (int i = 0; i < 31; i++)
        {
            Step(1);
            largest = MathF.Max(largest, _image.Transform.WorldMatrix.M11);
            farthest = MathF.Max(farthest, _image.Transform.WorldMatrix.Translation.Length());
        }

        Assert.InRange(largest, 1.1f, 1.2f);
        Assert.InRange(farthest, 3, 10);
        Assert.Equal(Matrix3x2.Identity, _image.Transform.WorldMatrix);
    }

    [Fact]
    public void However_many_shakes_overlap_their_object_moves_on_and_arrives()
    {
        _image.Transform.MoveXTo(100, 1);
        for (int i = 0; i < 60; i++)
        {
            _image.Transform.Shake(20, 0.3f);
            var punch = _image.Transform.PunchScale(new Vector2(0.3f), 0.3f);
            Step(1);
            if (i == 59) punch.Kill();
        }

        _image.GameObject.SetParent(new GameObject("other"), keepWorldPlace: true);
        Step(30);
        Assert.Equal(Matrix3x2.CreateTranslation(100, 0), _image.Transform.WorldMatrix);
    }

    [Fact]
    public void Of_two_tweens_of_one_value_the_newer_one_has_it_and_both_report()
    {
        int completed = 0;
        _image.Transform.MoveTo(new Vector2(600, 60), 1).SetEase(Ease.Linear).OnComplete(() => completed++);            // a panel opens
        _image.FadeTo(0, 5);
        Step(20);
        _image.Transform.MoveXTo(0, 0.3f).OnComplete(() => completed++);                                                // and is closed meanwhile
        _image.FadeTo(1, 0.1f);
        Step(60);
        Assert.Equal((new Vector2(0, 60), 2), (_image.Transform.AnchoredPosition, completed));
        Assert.Equal(1, _image.Color.A);

        // One that begins later takes over later, and a part of a sequence only from what is older than the sequence.
        new Sequence().Append(_image.Transform.ScaleTo(2, 0.1f)).Append(_image.Transform.ScaleTo(1, 5));
        Step(3);
        _image.Transform.ScaleTo(5, 1).SetEase(Ease.Linear);
        Step(59);
        Assert.InRange(_image.Transform.Scale.X, 4.5f, 5);
    }

    [Fact]
    public void A_tween_that_ends_with_another_object_still_changes_its_own()
    {
        var page = new GameObject("page").Add<Image>();
        _image.FadeTo(0, 0.1f).SetTarget(page);
        Step(7);
        Assert.Equal((0, 1, 0), (_image.Color.A, page.Color.A, Errors.Count));
    }

    [Fact]
    public void Easings_begin_at_0_and_end_at_1()
    {
        foreach (var method in typeof(Ease).GetMethods().Where(static method => method.IsStatic))
        {
            var ease = method.CreateDelegate<Func<float, float>>();
            Assert.Equal(0, ease(0), 0.002f);
            Assert.Equal(1, ease(1), 0.002f);
            for (float t = 0; t < 1; t += 0.001f) Assert.True(MathF.Abs(ease(t + 0.001f) - ease(t)) < 0.02f, $"{method.Name} jumps at {t}");
        }
    }

    [Fact]
    public void A_laid_out_movement_plays_when_shown_and_again_when_asked()
    {
        int finished = 0;
        var holder = new GameObject("holder");
        holder.SetActive(false);
        var move = new GameObject("row", holder).Add<TweenPosition>();
        (move.Start, move.End, move.Duration, move.Delay) = (new(0, 0), new(100, 0), 0.5f, 0.1f);
        move.Finished += () => finished++;
        holder.SetActive(true);
        Step(21);
        Assert.Equal(50, move.Transform.AnchoredPosition.X, 0.01f);
        Step(16);
        Assert.Equal((100, 1), (move.Transform.AnchoredPosition.X, finished));
        move.ResetToBeginning();
        move.PlayForward();
        Assert.Equal(0, move.Transform.AnchoredPosition.X);
        Step(37);
        Assert.Equal((1f, 2), (move.Progress, finished));
    }
}
