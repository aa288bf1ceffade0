using QvEngine;

namespace Game.Board.Effects;

/// <summary>Hidden effects wait here by type, so that a long cascade makes no new objects.</summary>
public static class QvPuzzleUIEffectCache
{
    private const int Capacity = 64;

    private static Queue<QvPuzzleUIEffect>[]? _cacheContainer;
    private static Transform? _cacheParent;

    public static void Initialize(Transform parentTransform)
    {
        _cacheParent = parentTransform;
        _cacheContainer ??= [.. Enumerable.Range(0, (int)QvPuzzleUIEffectType.MaxCount).Select(static _ => new Queue<QvPuzzleUIEffect>(Capacity))];
    }

    /// <summary>False: the effect is gone, or there is no pool for it.</summary>
    public static bool Enqueue(QvPuzzleUIEffectType type, QvPuzzleUIEffect? effect)
    {
        if (effect == null || QueueOf(type) is not { } queue || _cacheParent is null || _cacheParent.GameObject == null) return false;
        effect.SetParent(_cacheParent);
        queue.Enqueue(effect);
        return true;
    }

    /// <summary>The effect that has waited longest, or null. Those that went down with an earlier board are passed over.</summary>
    public static QvPuzzleUIEffect? Dequeue(QvPuzzleUIEffectType type)
    {
        if (QueueOf(type) is not { } queue) return null;
        while (queue.TryDequeue(out var effect))
            if (effect != null) return effect;
        return null;
    }

    public static void Release()
    {
        for (var type = default(QvPuzzleUIEffectType); type < QvPuzzleUIEffectType.MaxCount; type++)
            for (var effect = Dequeue(type); effect != null; effect = Dequeue(type))
                effect.Release();
        (_cacheContainer, _cacheParent) = (null, null);
    }

    private static Queue<QvPuzzleUIEffect>? QueueOf(QvPuzzleUIEffectType type) =>
        type is >= 0 and < QvPuzzleUIEffectType.MaxCount ? _cacheContainer?[(int)type] : null;
}
