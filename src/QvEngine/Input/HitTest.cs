using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Input;

/// <summary>Finds what lies under a point of the screen, in the reverse of the order in which it is drawn.</summary>
public static class HitTest
{
    private static readonly List<GameObject> First = [];

    /// <summary>The topmost object that catches touches there, or null. Nothing at or below <paramref name="ignored"/> counts.</summary>
    public static GameObject? Top(Vector2 point, GameObject? ignored = null)
    {
        First.Clear();
        Collect(point, ignored, First, 1);
        var top = First.Count > 0 ? First[0] : null;
        // A filter may ask in the middle of somebody else's question, which has found nothing yet.
        First.Clear();
        return top;
    }

    /// <summary>Adds all objects there that catch touches, the topmost first.</summary>
    public static void All(Vector2 point, List<GameObject> hits) => Collect(point, null, hits, int.MaxValue);

    private static void Collect(Vector2 point, GameObject? ignored, List<GameObject> hits, int limit)
    {
        // What waits beside the screen is not seen, also when the window is wider.
        if (Math.Abs(point.X) > Screen.Width / 2 || Math.Abs(point.Y) > Screen.Height / 2) return;
        var canvases = Canvas.InOrder();
        int next = canvases.Length - 1;
        for (; next >= 0 && canvases[next].SortingOrder >= 0; next--)
            if (CollectCanvas(canvases[next], point, ignored, hits, limit)) return;
        for (int i = Scenes.Loaded.Count - 1; i >= 0; i--)
        {
            var roots = Scenes.Loaded[i].Roots;
            for (int j = roots.Length - 1; j >= 0; j--)
                if (CollectTree(roots[j], true, point, ignored, hits, limit)) return;
        }

        for (; next >= 0; next--)
            if (CollectCanvas(canvases[next], point, ignored, hits, limit)) return;
    }

    private static bool CollectCanvas(Canvas canvas, Vector2 point, GameObject? ignored, List<GameObject> hits, int limit)
    {
        if (!canvas.OverridesSorting) return false;
        for (var above = canvas.GameObject.Parent; above != null; above = above.Parent)
        {
            if (above == ignored) return false;
            for (var scope = above.Scope; scope != null; scope = scope.Next)
                if (scope is CanvasGroup { IsShown: true, CatchesTouches: false } or Canvas { Enabled: false }) return false;
        }

        return CollectTree(canvas.GameObject, canvas.TakesTouches, point, ignored, hits, limit, canvas);
    }

    /// <summary>Goes over an object and all below it, but for canvases with an order of their own. True: enough was found.</summary>
    private static bool CollectTree(GameObject here, bool takesTouches, Vector2 point, GameObject? ignored, List<GameObject> hits, int limit, Canvas? from = null)
    {
        if (!here.ActiveSelf || here == ignored) return false;
        bool showsChildren = true;
        for (var scope = here.Scope; scope != null; scope = scope.Next)
        {
            if (scope is CanvasGroup { IsShown: true, CatchesTouches: false }) return false;
            if (scope is Canvas canvas && !ReferenceEquals(canvas, from))
            {
                if (!canvas.Enabled || canvas.OverridesSorting) return false;
                takesTouches = canvas.TakesTouches;
            }

            showsChildren &= !scope.IsShown || scope.Shows(point);
        }

        for (int i = here.ChildCount - 1; showsChildren && i >= 0; i--)
            if (CollectTree(here.Child(i), takesTouches, point, ignored, hits, limit)) return true;

        if (takesTouches && here.Graphic is { CatchesTouches: true, IsShown: true } && here.Transform.Contains(point) && !IsLetThrough(here, point))
            hits.Add(here);
        return hits.Count >= limit;
    }

    private static bool IsLetThrough(GameObject here, Vector2 point)
    {
        foreach (var component in here.Components)
            if (component is ITouchFilter filter && component.IsShown && !filter.Catches(point)) return true;
        return false;
    }
}
