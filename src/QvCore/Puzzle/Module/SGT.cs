namespace QvCore.Puzzle.Module;

/// <summary>
/// Holds the one instance of a type, such as the timing values of the board, which a presentation replaces by its own.
/// Each thread has its own holder: the game server checks games on its threads while the player's battle runs.
/// </summary>
public static class SGT<T>
    where T : class, new()
{
    [ThreadStatic]
    private static T? _instance;

    public static T Get()
    {
        CreateInstance();
        return _instance!;
    }

    public static void CreateInstance() => _instance ??= new T();

    public static void SetInstance(T instance) => _instance = instance;

    public static void DestroyInstance() => _instance = null;

    public static bool IsExistInstance() => _instance != null;
}
