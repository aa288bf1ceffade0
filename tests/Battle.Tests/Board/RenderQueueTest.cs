using Game.Board;
using Game.Board.Effects;
using QvCore.Puzzle.Common;
using QvEngine;

namespace Battle.Tests.Board;

/// <summary>The queue between the rules and the screen. Sounds are the events whose start is easiest to see.</summary>
public sealed class RenderQueueTest : IDisposable
{
    private readonly BoardRig _rig = new();
    private readonly List<(string Clip, long Frame)> _heard = [];
    private readonly long _start;
    private bool _isSoundBroken;

    public RenderQueueTest()
    {
        _rig.Start(Stages.Of("R G B Y P", "G R Y P B", "B R P R- G*", "Y P G B R"));
        _start = Time.Frame;
        QVIngameSoundSystem.PlaySoundAction += Hear;
    }

    private QvClientRenderProcess Shown => _rig.Puzzle.ClientRenderProcess;

    public void Dispose()
    {
        QVIngameSoundSystem.PlaySoundAction -= Hear;
        _rig.Dispose();
    }

    [Fact]
    public void Events_start_by_their_delays_and_hold_the_rules_until_the_last_is_over()
    {
        Shown.PlaySound("late", 0.49f);
        Shown.PlaySound("first", 0.01f);
        Shown.PlaySound("second", 0);
        Shown.PlaySound("soon", 0.09f);
        Assert.Equal(0.49f, Shown.GetBestRenderDirectingTime());
        _rig.Step(30);
        Assert.Equal([("first", 1), ("second", 1), ("soon", 6), ("late", 30)], _heard);
        Assert.True(Shown.IsBlockDirecting());
        _rig.Step();
        Assert.False(Shown.IsBlockDirecting());
    }

    [Fact]
    public void A_pause_of_any_length_freezes_what_waits()
    {
        Time.Scale = 0;
        Shown.PlaySound("later", 0.1f);
        Shown.PlaySound("now", 0);
        _rig.Step(2000);
        Assert.Equal([("now", 1)], _heard);
        Assert.True(Shown.IsBlockDirecting());
    }

    [Fact]
    public void Ignored_events_are_dropped_and_the_board_can_be_built_anew_afterwards()
    {
        Shown.SetIgnoreRenderDirect(true);
        _rig.Swap(0, 0, 1, 0);
        _rig.Watch = () => Assert.False(Shown.IsBlockDirecting());
        _rig.PlayUntilInputOpens();
        Assert.NotNull(_rig.FindDrift());

        Shown.SetIgnoreRenderDirect(false);
        Shown.ClearRenderBlockAll();
        Shown.ResetInfo();
        Shown.SettingRenderBlockList();
        Assert.Null(_rig.FindDrift());
        Assert.Empty(_heard);
    }

    [Fact]
    public void A_reset_drops_all_events_and_ends_the_skipping()
    {
        Shown.PlaySound("dropped", 0.1f);
        Shown.SetFinishTimeSkipMode(true);
        Shown.ResetInfo();
        Assert.False(Shown.IsBlockDirecting());
        Shown.PlaySound("heard", 0);
        Shown.SetFinishTimeSkipMode(true);
        Shown.PlaySound("skipped", 0);
        _rig.Step(30);
        Assert.Equal([("heard", 1)], _heard);
    }

    [Theory]
    [InlineData(0, 0, 1, 0)]
    [InlineData(3, 2, 4, 2)]       // a merge
    public void Processors_that_fail_are_logged_and_the_turn_goes_on(int x, int y, int toX, int toY)
    {
        _isSoundBroken = true;
        _rig.Swap(x, y, toX, toY);
        AssertTurnEndsWell();
        Assert.NotEmpty(_rig.Errors);
    }

    [Fact]
    public void Effects_that_are_destroyed_as_soon_as_they_show_hold_nothing_up()
    {
        var effects = new List<QvPuzzleUIEffect>();
        _rig.Watch = () =>
        {
            _rig.Root.GameObject.GetAllInChildren(effects);
            foreach (QvPuzzleUIEffect effect in effects.Where(effect => effect != null)) effect.GameObject.DestroyNow();
        };
        _rig.Swap(3, 2, 4, 2);
        AssertTurnEndsWell();
        Assert.Empty(_rig.Errors);
    }

    [Fact]
    public void Events_that_got_lost_are_made_good_when_the_board_comes_to_rest()
    {
        Shown.SetFinishTimeSkipMode(true);
        _rig.Puzzle.ProcessForceShuffle();
        _rig.PlayUntilInputOpens();
        Assert.NotNull(_rig.FindDrift());

        Shown.SetFinishTimeSkipMode(false);
        Shown.PlaySound("anything", 0);
        _rig.PlayUntilInputOpens();
        Assert.Null(_rig.FindDrift());
    }

    [Theory]
    [InlineData(float.PositiveInfinity)]
    [InlineData(float.NaN)]
    public void An_event_that_never_comes_is_given_up(float delay)
    {
        _rig.Swap(0, 0, 1, 0);
        _rig.Step();
        Shown.PlaySound("never", delay);
        _rig.Step(16 * 60);
        AssertTurnEndsWell();
        Assert.Contains("nothing new", Assert.Single(_rig.Errors));
    }

    [Fact]
    public void A_board_that_went_down_with_its_scene_can_still_be_released()
    {
        _rig.Swap(3, 2, 4, 2);
        _rig.Step(20);
        _rig.Root.GameObject.DestroyNow();
        _rig.Puzzle.Release();
        _rig.Step(60);
        Assert.Empty(_rig.Errors);
        Assert.Equal(0, QvPuzzleUIEffect.ActiveCount);
    }

    private void AssertTurnEndsWell()
    {
        _rig.PlayUntilInputOpens();
        Assert.Equal(2, _rig.Puzzle.CurrTurn);
        Assert.Null(_rig.FindDrift());
    }

    private void Hear(string clip)
    {
        if (_isSoundBroken) throw new InvalidOperationException("The sound card is on fire.");
        _heard.Add((clip, Time.Frame - _start));
    }
}
