using QvEngine;

namespace Game.Ui.Widgets;

/// <summary>
/// As many copies of its first element as are needed, for short lists whose length changes. They stay for the next time. In the layout the
/// element is hidden.
/// </summary>
public sealed class UILayoutContainer : Component
{
    private int _shown;

    /// <summary>Takes all elements away.</summary>
    public void Clear()
    {
        _shown = 0;
        foreach (var element in GameObject.Children) element.SetActive(false);
    }

    /// <summary>Shows one more element.</summary>
    public T AddElement<T>() where T : Component
    {
        if (GameObject.ChildCount == 0) throw new InvalidOperationException($"{GameObject} has no element to copy. Put one into it in the layout.");
        if (_shown == GameObject.ChildCount) GameObject.Child(0).Copy(GameObject);
        var element = GameObject.Child(_shown++);
        element.SetActive(true);
        var found = element.Get<T>();
        return found != null ? found : throw new InvalidOperationException($"{element} is no {typeof(T).Name}.");
    }
}
