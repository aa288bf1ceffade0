namespace QvEngine.Drawing;

/// <summary>Walks the scenes' objects and lets them add to the draw list, canvas by canvas and then in tree order.</summary>
internal static class SceneDrawing
{
    public static void DrawAll(DrawList list)
    {
        var canvases = Canvas.InOrder();
        int next = 0;
        while (next < canvases.Length && canvases[next].SortingOrder < 0) DrawCanvas(list, canvases[next++]);
        for (int i = 0; i < Scenes.Loaded.Count; i++)
        {
            list.GroupAlpha = 1;
            foreach (var root in Scenes.Loaded[i].Roots) DrawTree(list, root);
        }

        while (next < canvases.Length) DrawCanvas(list, canvases[next++]);
    }

    /// <summary>Draws an object and all below it, but for canvases with an order of their own.</summary>
    public static void DrawTree(DrawList list, GameObject here)
    {
        if (!here.ActiveSelf) return;
        if (here.Scope != null)
        {
            DrawScoped(list, here, isCanvas: false);
            return;
        }

        if (here.Graphic is { } graphic) DrawGraphic(list, graphic);
        foreach (var child in here.Children) DrawTree(list, child);
    }

    private static void DrawCanvas(DrawList list, Canvas canvas)
    {
        if (!canvas.OverridesSorting) return;
        list.GroupAlpha = 1;
        for (var above = canvas.GameObject.Parent; above != null; above = above.Parent)
            if (!ReadScopes(list, above, isCanvas: true)) return;
        DrawScoped(list, canvas.GameObject, isCanvas: true);
    }

    private static void DrawScoped(DrawList list, GameObject here, bool isCanvas)
    {
        float alpha = list.GroupAlpha;
        if (ReadScopes(list, here, isCanvas) && !IsReplaced(list, here)) DrawOpen(list, here);
        list.GroupAlpha = alpha;
    }

    /// <summary>Draws an object and all below it, with its masks.</summary>
    public static void DrawOpen(DrawList list, GameObject here)
    {
        for (var scope = here.Scope; scope != null; scope = scope.Next)
            if (scope.IsShown) scope.Enter(list);
        if (here.Graphic is { } graphic) DrawGraphic(list, graphic);
        for (var scope = here.Scope; scope != null; scope = scope.Next)
            if (scope.IsShown) scope.EnterChildren(list);
        foreach (var child in here.Children) DrawTree(list, child);
        for (var scope = here.Scope; scope != null; scope = scope.Next)
            if (scope.IsShown) scope.LeaveChildren(list);
        for (var scope = here.Scope; scope != null; scope = scope.Next)
            if (scope.IsShown) scope.Leave(list);
    }

    private static bool IsReplaced(DrawList list, GameObject here)
    {
        for (var scope = here.Scope; scope != null; scope = scope.Next)
            if (scope.IsShown && scope.DrawInstead(list)) return true;
        return false;
    }

    /// <summary>Takes an object's groups into account. False: nothing below is drawn, or not now because it has an order of its own.</summary>
    private static bool ReadScopes(DrawList list, GameObject here, bool isCanvas)
    {
        for (var scope = here.Scope; scope != null; scope = scope.Next)
        {
            if (scope is CanvasGroup { IsShown: true } group) list.GroupAlpha *= group.Alpha;
            if (scope is Canvas canvas && (!canvas.Enabled || (canvas.OverridesSorting && !isCanvas))) return false;
        }

        return list.GroupAlpha > 0;
    }

    private static void DrawGraphic(DrawList list, Graphic graphic)
    {
        if (!graphic.IsShown || graphic.HasFailed) return;
        try
        {
            graphic.Draw(list);
        }
        catch (Exception error)
        {
            // It would fail again sixty times a second.
            graphic.HasFailed = true;
            Log.Error(graphic, nameof(Graphic.Draw), error);
        }
    }
}
