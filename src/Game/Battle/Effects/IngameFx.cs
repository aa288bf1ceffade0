using System.Numerics;
using Game.Battle.Hud;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>Places effects on the canvases of a battle.</summary>
public sealed class IngameFx(UICanvas canvases)
{
    private readonly IngameFxPool _pool = new(canvases.GameObject);

    /// <summary>An effect of a layout.</summary>
    /// <returns>Null when the pool refuses it.</returns>
    public GameObject? Create(string path, Vector2 position, CanvasLayer layer, ReqType request) =>
        Create(LayoutLibrary.Load(path).Template, position, layer, request);

    public GameObject? Create(GameObject template, Vector2 position, CanvasLayer layer, ReqType request)
    {
        var effect = Prepare(template, position, layer, request);
        if (effect != null) effect.SetActive(true);
        return effect;
    }

    /// <summary>The same, but it waits to be switched on by who has set it up.</summary>
    public GameObject? Prepare(GameObject template, Vector2 position, CanvasLayer layer, ReqType request)
    {
        var effect = _pool.Take(template, canvases[layer].GameObject, request);
        if (effect != null) effect.Transform.Position = position;
        return effect;
    }

    public void Release(GameObject effect) => _pool.Release(effect);
}
