using System.Collections;
using System.Numerics;
using Game.Battle.Hud;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Battle.Effects;

/// <summary>Places effects on the canvases of a battle.</summary>
public sealed class IngameFx(UICanvas canvases)
{
    private readonly IngameFxPool _pool = new(canvases.GameObject);

    /// <summary>What stays on the units as long as their status effects.</summary>
    private readonly List<FxLinker> _lasting = [];

    /// <summary>The middle of the board on the screen.</summary>
    public Vector2 BoardCenter => canvases.GameObject.GetInParents<IngameSceneView>() is var view && view != null ? view.PuzzleUIRoot.Transform.Position : default;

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

    /// <summary>Puts an effect on a unit, where it stays until <see cref="CancelStatusEffect"/>. Views without a body show none.</summary>
    /// <param name="template">Carries an <see cref="FxLinker"/>.</param>
    public void Attach(GameObject template, UIUnitBase view, int statusEffect, long unitId)
    {
        if (view.Body is not { } body || _pool.Take(template, body.GameObject, ReqType.UnLimit) is not { } effect) return;
        effect.Transform.Stretch();
        var linker = effect.Get<FxLinker>()!;
        linker.SetDerive(statusEffect, unitId);
        _lasting.Add(linker);
        effect.SetActive(true);
    }

    /// <summary>Takes away what a unit's status effect has placed on it.</summary>
    public void CancelStatusEffect(int tableId, long unitId)
    {
        // Some have gone with their units.
        _lasting.RemoveAll(static linker => linker == null);
        for (int i = _lasting.Count - 1; i >= 0; i--)
        {
            if (_lasting[i].Derived != (tableId, unitId)) continue;
            _pool.Release(_lasting[i].GameObject);
            _lasting.RemoveAt(i);
        }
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

    public IEnumerator ReleaseLater(GameObject effect, float seconds)
    {
        int use = _pool.UseOf(effect);
        yield return Wait.Seconds(seconds);
        // It may have ended before, and its object may be another effect by now.
        if (_pool.UseOf(effect) == use) Release(effect);
    }
}
