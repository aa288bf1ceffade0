using System.Collections;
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

    /// <summary>Makes objects before they are needed and reads their pictures, so that the first blow is as smooth as the tenth.</summary>
    public void Preload(string path, CanvasLayer layer, int count)
    {
        var layout = LayoutLibrary.Load(path);
        _ = layout.LoadPicturesAsync();
        Preload(layout.Template, layer, count);
    }

    public void Preload(GameObject template, CanvasLayer layer, int count)
    {
        var made = new GameObject?[count];
        for (int i = 0; i < count; i++) made[i] = _pool.Take(template, canvases[layer].GameObject, ReqType.UnLimit);
        foreach (var one in made) _pool.Release(one!);
    }

    /// <summary>Lets a prepared object fly to a place, where it ends.</summary>
    public IEnumerator Fly(GameObject flying, Vector2 target, float seconds)
    {
        var flight = flying.GetOrAdd<Comp_Bezier>();
        flight.Play(target, seconds, Release);
        while (flight.IsFlying) yield return null;
    }

    public void Release(GameObject effect) => _pool.Release(effect);
}
