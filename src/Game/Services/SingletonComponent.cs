using QvEngine;

namespace Game.Services;

/// <summary>A component of which the game has one. It is made when it is first asked for, and outlives changes of scene.</summary>
public abstract class SingletonComponent<T> : Component
    where T : SingletonComponent<T>, new()
{
    private static T? _instance;

    public static T Instance
    {
        get
        {
            if (_instance != null) return _instance;
            var holder = new GameObject(typeof(T).Name);
            holder.KeepAcrossScenes();
            return holder.Add<T>();
        }
    }

    protected override void OnCreated()
    {
        if (_instance == null) _instance = (T)this;
    }
}
