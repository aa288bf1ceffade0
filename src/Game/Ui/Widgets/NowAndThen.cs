using System.Numerics;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Skeletons;
using QvEngine.Routines;

namespace Game.Ui.Widgets;

/// <summary>
/// Lets its object do something now and then, after a pause that nobody can foresee. A figure makes its move and goes on with what it always
/// does; anything else plays its clips, one after the other.
/// </summary>
public sealed class NowAndThen : Component
{
    private DelayedCall? _next;
    private int _played;

    /// <summary>The shortest and the longest pause, in seconds.</summary>
    public Vector2 Pause { get; set; } = new(1.5f, 15);

    /// <summary>What the figure does.</summary>
    public string Move { get; set; } = "";

    protected override void OnShown()
    {
        // Whoever left in the middle of it does not find it stopped there.
        var player = Get<ClipPlayer>();
        if (player != null && player.Current != null) player.JumpToEnd();
        Wait(0);
    }

    protected override void OnHidden() => _next?.Cancel();

    private void Wait(float busy)
    {
        _next?.Cancel();
        _next = CallLater(busy + Chance.Range(Pause.X, Pause.Y), Act);
    }

    private void Act()
    {
        var figure = Get<SkeletonGraphic>();
        Wait(figure != null ? figure.PlayOnce(Move, figure.StartAnimation) : PlayNextClip(Get<ClipPlayer>()!));
    }

    private float PlayNextClip(ClipPlayer player)
    {
        var clips = player.Clips;
        return player.Play(clips[_played++ % clips.Length].Name)?.Length ?? 0;
    }
}
