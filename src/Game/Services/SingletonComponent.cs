using QvEngine;

namespace Game.Services;

/// <summary>
/// A component of which the game has one. It registers itself when it is created; a second one destroys itself at once. One that is asked
/// for before anybody placed it is made on an object of its own, which goes with its scene unless it says otherwise.
/// </summary>
public abstract class SingletonComponent<T> : Component
    where T : SingletonComponent<T>, new()
{
    private static T? _instance;
    private bool _isAwake;

    public static T Instance
    {
        get
        {
            if (_instance != null) return _instance;
            _instance = Scenes.Find<T>();
            if (_instance != null) return _instance;
            return new GameObject(typeof(T).Name).Add<T>();
        }
    }

    /// <summary>Subclasses begin in <see cref="OnAwakeSingleton"/>, so that none can leave out the registration.</summary>
    protected sealed override void OnCreated()
    {
        if (_instance != null && !ReferenceEquals(_instance, this))
        {
            GameObject.Remove(this);
            return;
        }

        _instance = (T)this;
        _isAwake = true;
        OnAwakeSingleton();
    }

    /// <summary>Subclasses end in <see cref="OnDestroySingleton"/>.</summary>
    protected sealed override void OnDestroyed()
    {
        // A successor may have registered between the call of Destroy and the end of the frame.
        if (ReferenceEquals(_instance, this)) _instance = null;
        if (_isAwake) OnDestroySingleton();
    }

    /// <summary>Runs once, when this is the registered instance.</summary>
    protected virtual void OnAwakeSingleton() { }

    /// <summary>Runs when the instance that was awake is destroyed. It is registered no more.</summary>
    protected virtual void OnDestroySingleton() { }
}
