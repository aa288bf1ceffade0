using System.Collections;
using QvEngine.Routines;

namespace QvEngine;

/// <summary>
/// A piece of behaviour on a <see cref="QvEngine.GameObject"/>. Hooks are virtual methods; a type that does not override one costs nothing.
/// Order of a life: <see cref="OnCreated"/> once at the first activation, <see cref="OnShown"/> each time it becomes active (both inside
/// the activating call), <see cref="OnStarted"/> once before its first frame, <see cref="OnFrame"/> and <see cref="OnLateFrame"/> every
/// frame while active, <see cref="OnHidden"/>, <see cref="OnDestroyed"/>.
/// </summary>
public abstract partial class Component
{
    private bool _enabled = true;
    private CancellationTokenSource? _lifetime;

    /// <summary>The object that carries this component. Stays readable after destruction.</summary>
    public GameObject GameObject { get; internal set; } = null!;

    /// <summary>Place and rectangle of the object.</summary>
    public Transform Transform => GameObject.Transform;

    /// <summary>Switches this one component on and off. It is active only while its object is active too.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            GameObject.RefreshComponent(this);
        }
    }

    /// <summary>Enabled, and its object active in the hierarchy.</summary>
    public bool IsActiveAndEnabled => _enabled && !IsDestroyed && GameObject.ActiveInHierarchy;

    /// <summary>Is cancelled when the component is destroyed: for tasks that work for it.</summary>
    public CancellationToken Lifetime => IsDestroyed ? new CancellationToken(true) : (_lifetime ??= new CancellationTokenSource()).Token;

    internal bool IsDestroyed { get; set; }

    internal bool WasCreated { get; set; }

    internal bool WasStarted { get; set; }

    internal bool IsShown { get; set; }

    internal ComponentHooks Hooks { get; set; } = null!;

    internal FrameSlot FrameSlot { get; } = new();

    /// <summary>The routines and delayed calls that end with this component.</summary>
    internal OwnedWork? Work { get; set; }

    /// <summary>A destroyed component equals null.</summary>
    public static bool operator ==(Component? left, Component? right)
    {
        bool leftGone = left is null || left.IsDestroyed;
        bool rightGone = right is null || right.IsDestroyed;
        return leftGone || rightGone ? leftGone && rightGone : ReferenceEquals(left, right);
    }

    /// <summary>A destroyed component equals null.</summary>
    public static bool operator !=(Component? left, Component? right) => !(left == right);

    /// <inheritdoc />
    public sealed override bool Equals(object? obj) => ReferenceEquals(this, obj);

    /// <inheritdoc />
    public sealed override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    /// <summary>The component of this type on the same object, or null.</summary>
    public T? Get<T>() where T : class => GameObject.Get<T>();

    /// <summary>
    /// Starts a routine that belongs to this component. It runs up to its first wait inside this call, then once a frame,
    /// and ends when the component is destroyed, its object becomes inactive, or it is stopped.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => RoutineScheduler.Start(this, steps);

    /// <summary>Ends a routine after its current step. A routine that has ended already is left alone.</summary>
    public void StopRoutine(Routine? routine) => routine?.Stop();

    /// <summary>Ends all routines of this component, each after its current step.</summary>
    public void StopAllRoutines() => RoutineScheduler.StopAll(this);

    /// <summary>
    /// Calls <paramref name="action"/> after so many scaled seconds (0: as soon as a frame's updates are done, often those of this one), then
    /// every <paramref name="repeat"/> seconds if that is above 0. It goes on while the object is hidden and ends with the component.
    /// </summary>
    public DelayedCall CallLater(float seconds, Action action, float repeat = 0) => RoutineScheduler.CallLater(this, seconds, action, repeat);

    /// <summary>Cancels all delayed calls of this component.</summary>
    public void CancelCalls() => RoutineScheduler.CancelCalls(this);

    /// <summary>Once, at the first activation, inside the activating call.</summary>
    protected internal virtual void OnCreated() { }

    /// <summary>Each time the component becomes active.</summary>
    protected internal virtual void OnShown() { }

    /// <summary>Once, before the first frame in which the component is active: the creator has filled its fields by then.</summary>
    protected internal virtual void OnStarted() { }

    /// <summary>Every frame while active.</summary>
    protected internal virtual void OnFrame() { }

    /// <summary>Every frame while active, after all routines and tweens: for clips, skeletons and whatever else plays by itself.</summary>
    internal virtual void Animate() { }

    /// <summary>Every frame while active, after all <see cref="OnFrame"/>, routines and animations.</summary>
    protected internal virtual void OnLateFrame() { }

    /// <summary>Each time the component stops being active, also before its destruction.</summary>
    protected internal virtual void OnHidden() { }

    /// <summary>Once, when the object or the component is destroyed. Not called when it was never created.</summary>
    protected internal virtual void OnDestroyed() { }

    /// <summary>The window lost or regained the focus.</summary>
    protected internal virtual void OnFocusChanged(bool hasFocus) { }

    /// <summary>The program ends.</summary>
    protected internal virtual void OnQuit() { }
}
