using QvEngine.Animation.Tweens;
using QvEngine.Audio;
using QvEngine.Input;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace QvEngine;

/// <summary>
/// One update of the game, in the order that everything relies on: input, work handed over by other threads, first-frame hooks and
/// updates, routines, animations, late updates, layout, end-of-frame waits, destruction. The platform calls <see cref="Step"/> 60 times a second;
/// a headless run calls it as fast as it likes. Drawing never adds a step.
/// </summary>
public static class FrameLoop
{
    private static readonly FrameList Frames = new(static slot => slot.Frame, static (slot, i) => slot.Frame = i);
    private static readonly FrameList Animations = new(static slot => slot.Animate, static (slot, i) => slot.Animate = i);
    private static readonly FrameList LateFrames = new(static slot => slot.LateFrame, static (slot, i) => slot.LateFrame = i);
    private static readonly List<Component> ToStart = [];
    private static readonly List<GameObject> Dying = [];

    /// <summary>Runs one update.</summary>
    public static void Step()
    {
        Time.Advance();
        Mixer.RunFrame();
        InputState.Advance();
        MainThread.RunPosted();
        RunStarts();
        Frames.Run(static component => component.OnFrame(), nameof(Component.OnFrame));
        RoutineScheduler.RunFrame();
        TweenRunner.RunFrame();
        Animations.Run(static component => component.Animate(), nameof(Component.Animate));
        LateFrames.Run(static component => component.OnLateFrame(), nameof(Component.OnLateFrame));
        LayoutPass.Settle();
        RoutineScheduler.RunEndOfFrame();
        RunDestruction();
    }

    /// <summary>Destroys all scenes and forgets all routines and clocks: a fresh engine for the next test or restart.</summary>
    public static void Reset()
    {
        MainThread.Reset();
        Scenes.Reset();
        RunDestruction();
        RoutineScheduler.Reset();
        TweenRunner.Reset();
        ToStart.Clear();
        ObjectPool.Reset();
        InputState.Reset();
        Mixer.Reset();
        SoundEffects.Reset();
        Time.Reset();
    }

    internal static void Enter(Component component)
    {
        if (component.Hooks.Frame) Frames.Add(component);
        if (component.Hooks.Animate) Animations.Add(component);
        if (component.Hooks.LateFrame) LateFrames.Add(component);
        if (component.Hooks.Started && !component.WasStarted) ToStart.Add(component);
    }

    internal static void Leave(Component component)
    {
        if (component.Hooks.Frame) Frames.Remove(component);
        if (component.Hooks.Animate) Animations.Remove(component);
        if (component.Hooks.LateFrame) LateFrames.Remove(component);
    }

    internal static void DestroyLater(GameObject gone) => Dying.Add(gone);

    private static void RunStarts()
    {
        // A started hook may make objects whose own turn comes in this very frame, so the list grows while it is walked.
        for (int i = 0; i < ToStart.Count; i++)
        {
            var component = ToStart[i];
            if (component.WasStarted || !component.IsActiveAndEnabled) continue;
            component.WasStarted = true;
            try
            {
                component.OnStarted();
            }
            catch (Exception error)
            {
                Log.Error(component, nameof(Component.OnStarted), error);
            }
        }

        ToStart.Clear();
    }

    private static void RunDestruction()
    {
        for (int i = 0; i < Dying.Count; i++) Dying[i].EndLife();
        Dying.Clear();
    }
}
