using System.Runtime.CompilerServices;

namespace QvEngine.Animation.Tweens;

/// <summary>What <c>await</c> needs to wait for a tween.</summary>
public readonly struct TweenAwaiter(Tween tween) : INotifyCompletion
{
    public bool IsCompleted => tween.IsOver();

    public void OnCompleted(Action continuation) => tween.AddWaiter(continuation);

    public void GetResult() { }
}
