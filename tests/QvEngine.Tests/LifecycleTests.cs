using System.Collections;
using System.Numerics;
using QvEngine.Routines;

namespace QvEngine.Tests;

public class LifecycleTests : EngineTest
{
    private static readonly List<string> Seen = [];

    public LifecycleTests() => Seen.Clear();

    [Fact]
    public void Hooks_run_in_the_order_of_a_life()
    {
        var parent = new GameObject("parent");
        parent.SetActive(false);
        var probe = new GameObject("child", parent).Add<Probe>();
        Assert.Empty(Seen);

        parent.SetActive(true);
        Assert.Equal(["created", "shown"], Seen);
        Step(2);
        parent.SetActive(false);
        parent.SetActive(true);
        parent.Destroy();
        Assert.True(probe == null);
        Assert.Equal(7, probe!.Field);
        Step(1);
        Assert.Equal(["created", "shown", "started", "frame", "frame", "hidden", "shown", "hidden", "destroyed"], Seen);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_failing_component_is_reported_and_its_neighbours_go_on()
    {
        new GameObject("bad").Add<Thrower>();
        new GameObject("good").Add<Probe>();
        Step(2);
        Assert.Equal(2, Errors.Count);
        Assert.Equal(2, Seen.Count(line => line == "frame"));
    }

    [Fact]
    public void A_routine_runs_at_once_to_its_first_wait_and_ends_with_its_owner()
    {
        var probe = new GameObject().Add<Probe>();
        var routine = probe.StartRoutine(Steps());
        Assert.Equal("a", Seen[^1]);
        Step(1);
        Assert.Equal("b", Seen[^1]);
        Step(59);
        Assert.Equal("b", Seen.Last(line => line != "frame"));
        Step(2);
        Assert.Equal("c", Seen.Last(line => line != "frame"));
        probe.GameObject.SetActive(false);
        Assert.False(routine.IsRunning);

        static IEnumerator Steps()
        {
            Seen.Add("a");
            yield return null;
            yield return Inner();
            Seen.Add("c");
            yield return Wait.Until(() => false);
        }

        static IEnumerator Inner()
        {
            Seen.Add("b");
            yield return Wait.Seconds(1);
        }
    }

    [Fact]
    public void A_delayed_call_does_not_outlive_its_object()
    {
        var victim = new GameObject().Add<Probe>();
        int calls = 0;
        victim.CallLater(1 / 60f, () => calls++);
        new GameObject().Add<Killer>().Victim = victim.GameObject;
        Step(3);
        Assert.Equal(0, calls);
    }

    [Fact]
    public void Anchors_place_a_child_in_its_parent()
    {
        var parent = new GameObject();
        parent.Transform.Size = new Vector2(200, 100);
        parent.Transform.AnchoredPosition = new Vector2(10, 0);
        var child = new GameObject("child", parent).Transform;
        child.AnchorMin = child.AnchorMax = new Vector2(1, 1);
        child.AnchoredPosition = new Vector2(-5, -5);
        Assert.Equal(new Vector2(105, 45), child.Position);

        child.Stretch();
        Assert.Equal(new Vector2(200, 100), child.Size);
        parent.Transform.Rotation = 90;
        child.GameObject.SetParent(null, keepWorldPlace: true);
        Assert.Equal(90, child.Rotation, 3);
        Assert.Equal(new Vector2(10, 0), child.Position);
    }

    private sealed class Killer : Component
    {
        public GameObject? Victim { get; set; }

        protected internal override void OnFrame()
        {
            if (Victim != null) Victim.Destroy();
        }
    }

    private sealed class Probe : Component
    {
        public int Field { get; } = 7;

        protected internal override void OnCreated() => Seen.Add("created");

        protected internal override void OnShown() => Seen.Add("shown");

        protected internal override void OnStarted() => Seen.Add("started");

        protected internal override void OnFrame() => Seen.Add("frame");

        protected internal override void OnHidden() => Seen.Add("hidden");

        protected internal override void OnDestroyed() => Seen.Add("destroyed");
    }

    private sealed class Thrower : Component
    {
        protected internal override void OnFrame() => throw new InvalidOperationException("bad");
    }
}
