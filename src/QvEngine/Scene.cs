using System.Runtime.InteropServices;

namespace QvEngine;

/// <summary>A set of root objects that come and go together.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;

    public ReadOnlySpan<GameObject> Roots => CollectionsMarshal.AsSpan(RootList);

    internal List<GameObject> RootList { get; } = [];

    /// <summary>The first component of the type on a root object itself, or null.</summary>
    public T? GetOnRoots<T>() where T : class
    {
        foreach (var root in RootList)
            if (root.Get<T>() is { } found) return found;
        return null;
    }

    internal void AddRoot(GameObject root) => RootList.Add(root);

    internal void Clear()
    {
        while (RootList.Count > 0)
        {
            var last = RootList[^1];
            last.DestroyNow();
            RootList.Remove(last);
        }
    }
}
