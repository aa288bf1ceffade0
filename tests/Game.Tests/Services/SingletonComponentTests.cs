using Game.Services;
using Game.Tests.Views;
using QvEngine;

namespace Game.Tests.Services;

public class SingletonComponentTests : FreshEngine
{
    [Fact]
    public void There_is_one_instance_whoever_makes_it_and_a_second_one_destroys_itself()
    {
        var made = Bell.Instance;
        Assert.Equal(nameof(Bell), made.GameObject.Name);
        var second = new GameObject("second").Add<Bell>();
        Assert.True(second == null);
        Assert.Same(made, Bell.Instance);
        Assert.Equal((1, 0), (made.Awakened, second!.Awakened + second.Ended));
    }

    [Fact]
    public void One_that_stands_in_a_scene_is_found_before_another_is_made()
    {
        var shelf = new GameObject("shelf");
        shelf.SetActive(false);
        var placed = shelf.Add<Bell>();
        Assert.Same(placed, Bell.Instance);
        Assert.Equal(0, placed.Awakened);
        shelf.SetActive(true);
        Assert.Equal(1, placed.Awakened);
    }

    [Fact]
    public void A_destroyed_one_ends_once_also_when_its_successor_is_there_already()
    {
        var old = Bell.Instance;
        old.GameObject.Destroy();
        var next = Bell.Instance;
        Assert.NotSame(old, next);
        Pass(0.1f);
        Assert.Equal((1, 0), (old.Ended, next.Ended));
        Assert.Same(next, Bell.Instance);
    }

    private sealed class Bell : SingletonComponent<Bell>
    {
        public int Awakened { get; private set; }

        public int Ended { get; private set; }

        protected override void OnAwakeSingleton() => Awakened++;

        protected override void OnDestroySingleton() => Ended++;
    }
}
