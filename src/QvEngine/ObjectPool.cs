using QvEngine.Layouts;

namespace QvEngine;

/// <summary>
/// Keeps copies of templates for things that come and go all the time. A pool has the name of its template, or the path of its layout; its
/// objects wait switched off, outlive changes of scene, and become twice as many when they run out.
/// </summary>
public static class ObjectPool
{
    private static readonly Dictionary<string, (GameObject Template, Stack<GameObject> Waiting, int Count)> Pools = [];
    private static GameObject? _shelf;

    /// <summary>Opens a pool for a template, unless there is one of its name.</summary>
    public static void Prepare(GameObject template, int size = 1) => Prepare(template.Name, template, size);

    /// <summary>Opens a pool for a layout, unless there is one. It ends when the layouts are read anew, in another language for example.</summary>
    public static void Prepare(Layout layout, int size = 1) => Prepare(layout.Path, layout.Template, size);

    public static bool Has(string name) => Pools.TryGetValue(name, out var pool) && pool.Template != null;

    /// <summary>An object of the pool, switched on below the parent. Null, and a line in the log, when there is no such pool.</summary>
    public static GameObject? Take(string name, GameObject? parent = null)
    {
        if (!Has(name))
        {
            Log.Error($"There is no pool '{name}'. Prepare it with a template first.");
            return null;
        }

        var (_, waiting, count) = Pools[name];
        if (waiting.Count == 0) Grow(name, Math.Max(1, count));
        var taken = waiting.Pop();
        taken.SetParent(parent);
        taken.SetActive(true);
        return taken;
    }

    /// <summary>Puts an object back that was taken from a pool. One that came from elsewhere is destroyed.</summary>
    public static void GiveBack(GameObject taken)
    {
        if (!Has(taken.Name))
        {
            taken.Destroy();
            return;
        }

        if (taken == null || taken.Parent == _shelf) return;
        taken.SetActive(false);
        taken.SetParent(_shelf);
        Pools[taken.Name].Waiting.Push(taken);
    }

    /// <summary>Ends all pools. What is in use stays, and is destroyed when it comes back.</summary>
    internal static void Clear()
    {
        Pools.Clear();
        if (_shelf != null) _shelf.Destroy();
    }

    internal static void Reset() => Pools.Clear();

    private static void Prepare(string name, GameObject template, int size)
    {
        if (Has(name)) return;
        if (_shelf == null) _shelf = new GameObject("Pools", null, false, Scenes.Persistent);

        // The template itself may stand in a scene that ends before the pool.
        var kept = template.Copy(_shelf);
        kept.Name = name;
        Pools[name] = (kept, new Stack<GameObject>(), 0);
        Grow(name, size);
    }

    private static void Grow(string name, int count)
    {
        var (template, waiting, made) = Pools[name];
        Pools[name] = (template, waiting, made + count);
        for (int i = 0; i < count; i++)
        {
            var copy = template.Copy(_shelf);
            copy.SetActive(false);
            waiting.Push(copy);
        }
    }
}
