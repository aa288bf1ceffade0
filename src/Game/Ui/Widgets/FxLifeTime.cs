using System.Collections;
using QvEngine;
using QvEngine.Routines;

namespace Game.Ui.Widgets;

/// <summary>Gives an effect back to its pool after a while, each time it is shown. It waits when the game does.</summary>
public sealed class FxLifeTime : Component
{
    public float LifeTime { get; set; } = 5;

    protected override void OnShown() => StartRoutine(Live());

    private IEnumerator Live()
    {
        yield return Wait.Seconds(LifeTime);
        ObjectPool.GiveBack(GameObject);
    }
}
