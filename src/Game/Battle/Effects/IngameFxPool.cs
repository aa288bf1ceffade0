using Game.Board.Effects;
using QvEngine;

namespace Game.Battle.Effects;

/// <summary>Keeps the objects of effects that have played, so that a long fight makes hardly any new ones. It goes with its battle.</summary>
/// <param name="parent">The battle's own object: those at rest lie hidden below it.</param>
public sealed class IngameFxPool(GameObject parent)
{
    private const int Limit = 10;

    private readonly Dictionary<(GameObject Template, GameObject Layer), Kind> _kinds = [];
    private readonly Dictionary<GameObject, (Kind Kind, int Use)> _playing = [];
    private readonly GameObject _shelf = MakeShelf(parent);
    private int _uses;

    /// <summary>An object below a layer. It is switched off until its user has placed it.</summary>
    /// <returns>Null only when it is refused.</returns>
    public GameObject? Take(GameObject template, GameObject layer, ReqType request)
    {
        if (!_kinds.TryGetValue((template, layer), out var kind)) _kinds[(template, layer)] = kind = new Kind([], new Stack<GameObject>());
        if (request != ReqType.UnLimit && kind.Playing.Count >= Limit)
        {
            if (request == ReqType.Null) return null;
            if (request == ReqType.Reuse) return kind.Playing[0];
            Release(kind.Playing[0]);
        }

        if (!kind.Waiting.TryPop(out var taken) || taken == null) taken = Make(template, layer);
        kind.Playing.Add(taken);
        _playing[taken] = (kind, ++_uses);
        taken.MoveToFront();
        return taken;
    }

    /// <summary>Tells an effect from the next one with the same object. 0 when none is playing.</summary>
    public int UseOf(GameObject taken) => _playing.GetValueOrDefault(taken).Use;

    /// <summary>Ends an effect. It may have ended already.</summary>
    public void Release(GameObject taken)
    {
        if (!_playing.Remove(taken, out var playing)) return;
        playing.Kind.Playing.Remove(taken);
        if (taken == null) return;
        taken.SetActive(false);
        playing.Kind.Waiting.Push(taken);
    }

    private static GameObject MakeShelf(GameObject parent)
    {
        var shelf = new GameObject("Effects", parent);
        shelf.SetActive(false);
        return shelf;
    }

    private GameObject Make(GameObject template, GameObject layer)
    {
        // Made in the dark: an effect must not begin before it stands in its place.
        var made = template.Copy(_shelf);
        made.SetActive(false);
        made.SetParent(layer);
        if (made.Get<PassingEffect>() is var passing && passing != null) passing.Keeper = Release;
        return made;
    }

    /// <param name="Playing">The oldest first.</param>
    private sealed record Kind(List<GameObject> Playing, Stack<GameObject> Waiting);
}
