using Game.Board.Sounds;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>Makes the board's effects from their templates, or takes them from the pool, and puts them into their layer.</summary>
public sealed partial class QvPuzzleUIEffectFactory
{
    private const string Folder = "MatchModule/Prefab/UI/Ingame/Effect/";

    /// <summary>A template that could not be loaded is kept as null, so that it is looked for, and complained of, only once.</summary>
    private readonly Dictionary<QvPuzzleUIEffectType, GameObject?> _templates = [];

    private readonly Dictionary<QvPuzzleChunkType, PuzzleFxChunk?> _chunkContainer = [];
    private Transform? _lowEffectParent;
    private Transform? _mediumEffectParent;
    private Transform? _highEffectParent;
    private QvPuzzleSoundSystem? _ingameSoundSystem;
    private Component? _routineHost;
    private QvUIPuzzleDepth? _depth;

    public void Initialize(QvPuzzleSoundSystem? soundSystem, Transform lowEffectParent, Transform mediumEffectParent, Transform highEffectParent,
        Component? routineHost, QvUIPuzzleDepth? depth = null)
    {
        (_lowEffectParent, _mediumEffectParent, _highEffectParent) = (lowEffectParent, mediumEffectParent, highEffectParent);
        (_ingameSoundSystem, _routineHost, _depth) = (soundSystem, routineHost, depth);
        _chunkContainer.Clear();
        AddChunks([QvPuzzleChunkType.Normal]);
        Prepare();
    }

    public void AddChunks(IEnumerable<QvPuzzleChunkType> types)
    {
        foreach (var type in types)
        {
            if (_chunkContainer.ContainsKey(type)) continue;
            var template = Load($"PuzzleChunk/{type}");
            _chunkContainer[type] = template == null ? null : template.Get<PuzzleFxChunk>();
        }
    }

    public PuzzleFxChunk? GetFxChunk(QvPuzzleChunkType type) => _chunkContainer.GetValueOrDefault(type);

    public void Release()
    {
        _templates.Clear();
        if (_routineHost != null) _routineHost.StopAllRoutines();
        (_lowEffectParent, _mediumEffectParent, _highEffectParent) = (null, null, null);
        (_ingameSoundSystem, _routineHost, _depth) = (null, null, null);
    }

    public void PlaySound(QfIngameSoundType soundType)
    {
        if (_ingameSoundSystem != null) _ingameSoundSystem.PlaySound(soundType);
    }

    /// <summary>Shows an effect of this type. Null and a line in the log: its template is missing or broken.</summary>
    public T? Create<T>(QvPuzzleUIEffectType type) where T : QvPuzzleUIEffect
    {
        var pooled = QvPuzzleUIEffectCache.Dequeue(type);
        if (pooled != null) return Show((T)pooled);
        if (!_templates.TryGetValue(type, out var template)) _templates[type] = template = Load(NameOf(type));
        var made = CreateChunk<T>(type, template);
        if (made == null) _templates[type] = null;
        return made;
    }

    /// <summary>Shows a new copy of a template.</summary>
    public T? CreateChunk<T>(QvPuzzleUIEffectType effectType, GameObject? template) where T : QvPuzzleUIEffect
    {
        if (template == null) return null;
        if (template.Get<T>() == null)
        {
            Log.Error($"ret type : {template.Get<Component>()}");
            return null;
        }

        var effect = template.Copy().Get<T>()!;
        effect.Initialize(effectType);
        return Show(effect);
    }

    private static string NameOf(QvPuzzleUIEffectType type) => type switch
    {
        QvPuzzleUIEffectType.BlockDestroyed => "BlockDestroy",
        QvPuzzleUIEffectType.BlockStripe => "BlockStripesEffect",
        _ => type.ToString(),
    };

    private static GameObject? Load(string name)
    {
        try
        {
            return LayoutLibrary.Load(Folder + name).Template;
        }
        catch (LayoutException fault)
        {
            Log.Warning($"The effect {name} is left out: {fault.Message}");
            return null;
        }
    }

    /// <summary>Null where no board has said how deep it lies: the effect is then drawn with its layer.</summary>
    private int? SortingOrderOf(QfUIEffectDepthType depthType)
    {
        if (_depth == null) return null;
        return depthType switch
        {
            QfUIEffectDepthType.Medium => _depth.FxMediumDepth,
            QfUIEffectDepthType.High => _depth.FxHighDepth,
            _ => _depth.FxLowDepth,
        };
    }

    /// <summary>
    /// Reading the atlas and making the first effect of a kind take longer than a frame may: better now than in the middle of a cascade.
    /// </summary>
    private void Prepare()
    {
        Sprites.FindIfAny("fx_flash")?.Texture.Load();
        for (var type = default(QvPuzzleUIEffectType); type < QvPuzzleUIEffectType.MaxCount; type++)
        {
            var first = LayoutLibrary.Has(Folder + NameOf(type)) ? Create<QvPuzzleUIEffect>(type) : null;
            if (first != null) first.SetActive(false);
        }
    }

    private T? Show<T>(T effect) where T : QvPuzzleUIEffect
    {
        var layer = effect.DepthType switch
        {
            QfUIEffectDepthType.Low => _lowEffectParent,
            QfUIEffectDepthType.High => _highEffectParent,
            _ => _mediumEffectParent,
        };
        if (layer is null || layer.GameObject == null)
        {
            // The board is gone.
            effect.GameObject.Destroy();
            return null;
        }

        effect.SetParent(layer);
        if (SortingOrderOf(effect.DepthType) is { } order) effect.UpdateSortingOrder(order);
        effect.SetActive(true);
        return effect;
    }
}
