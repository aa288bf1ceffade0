using System.Collections.Concurrent;
using System.Reflection;

namespace QvEngine;

/// <summary>Which hooks a component type overrides, looked up once per type, so that the frame only visits those who want it.</summary>
internal sealed class ComponentHooks
{
    private static readonly ConcurrentDictionary<Type, ComponentHooks> Cache = new();

    private ComponentHooks(Type type)
    {
        Frame = Overrides(type, nameof(Component.OnFrame));
        Animate = Overrides(type, nameof(Component.Animate));
        LateFrame = Overrides(type, nameof(Component.OnLateFrame));
        Started = Overrides(type, nameof(Component.OnStarted));
        FocusChanged = Overrides(type, nameof(Component.OnFocusChanged));
        Quit = Overrides(type, nameof(Component.OnQuit));
    }

    public bool Frame { get; }

    public bool Animate { get; }

    public bool LateFrame { get; }

    public bool Started { get; }

    public bool FocusChanged { get; }

    public bool Quit { get; }

    public static ComponentHooks Of(Type type) => Cache.GetOrAdd(type, static t => new ComponentHooks(t));

    private static bool Overrides(Type type, string hook)
    {
        var method = type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!;
        return method.DeclaringType != typeof(Component);
    }
}
