namespace QvEngine;

/// <summary>The loaded scenes. New objects without a parent go to the active one.</summary>
public static class Scenes
{
    private static readonly List<Scene> All = [new("Persistent"), new("Main")];

    /// <summary>Holds what stays when scenes change.</summary>
    public static Scene Persistent => All[0];

    public static Scene Active { get; private set; } = All[1];

    public static IReadOnlyList<Scene> Loaded => All;

    /// <summary>Opens an empty scene beside the others. Whoever asked for it fills it.</summary>
    public static Scene Add(string name)
    {
        var scene = new Scene(name);
        All.Add(scene);
        return scene;
    }

    public static void Activate(Scene scene)
    {
        if (!All.Contains(scene)) throw new ArgumentException($"Scene {scene.Name} is not loaded.", nameof(scene));
        Active = scene;
    }

    /// <summary>Destroys all objects of a scene at once and closes it. If it was active, the newest other scene takes its place.</summary>
    public static void Unload(Scene scene)
    {
        if (ReferenceEquals(scene, Persistent)) throw new ArgumentException("The persistent scene stays.", nameof(scene));
        scene.Clear();
        All.Remove(scene);
        if (All.Count == 1) Add("Main");
        if (ReferenceEquals(Active, scene)) Active = All[^1];
    }

    /// <summary>The first component of the type in all loaded scenes, hidden objects included.</summary>
    public static T? Find<T>() where T : class
    {
        foreach (var scene in All)
            foreach (var root in scene.RootList)
                if (root.GetInChildren<T>() is { } found) return found;
        return null;
    }

    internal static int IndexOf(Scene scene) => All.IndexOf(scene);

    internal static void Reset()
    {
        for (int i = All.Count - 1; i >= 1; i--) Unload(All[i]);
        Persistent.Clear();
    }
}
