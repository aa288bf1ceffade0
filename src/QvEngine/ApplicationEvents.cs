using QvEngine.Storage;

namespace QvEngine;

/// <summary>What happens to the program as a whole, told to every active component that listens.</summary>
public static class ApplicationEvents
{
    /// <summary>Whether the player's window is the one in front.</summary>
    public static bool HasFocus { get; private set; } = true;

    public static void SetFocus(bool hasFocus)
    {
        if (HasFocus == hasFocus) return;
        HasFocus = hasFocus;
        Tell(static component => component.Hooks.FocusChanged, static component => component.OnFocusChanged(HasFocus), nameof(Component.OnFocusChanged));
        if (!hasFocus) Preferences.Save();
    }

    public static void Quit()
    {
        Tell(static component => component.Hooks.Quit, static component => component.OnQuit(), nameof(Component.OnQuit));
        Preferences.Save();
    }

    private static void Tell(Func<Component, bool> listens, Action<Component> hook, string name)
    {
        var listeners = new List<Component>();
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots) root.GetAllInChildren(listeners);
        foreach (var component in listeners)
        {
            if (!component.IsShown || !listens(component)) continue;
            try
            {
                hook(component);
            }
            catch (Exception error)
            {
                Log.Error(component, name, error);
            }
        }
    }
}
