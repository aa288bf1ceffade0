namespace QvEngine.Layouts;

/// <summary>
/// Copies an object with all below it: its components with everything that a layout can set on them, their [Bind] fields, which point to
/// the parts of the copy, and the methods that the layout ties to their events. What code subscribed to or keeps in fields of its own is not copied.
/// </summary>
internal static class ObjectCopier
{
    private static readonly Stack<PartMap> Maps = new();

    /// <summary>Puts a copy below <paramref name="parent"/> with the same local placement. Hooks run when the copy is complete.</summary>
    public static GameObject Copy(GameObject template, GameObject? parent)
    {
        // A setter may copy something itself, so each copy has a map of its own.
        if (!Maps.TryPop(out var parts)) parts = new PartMap();
        try
        {
            var copy = CopyTree(template, parent, false, parts);
            FillTree(template, copy, parts);
            copy.SetActive(template.ActiveSelf);
            return copy;
        }
        finally
        {
            parts.Clear();
            Maps.Push(parts);
        }
    }

    private static GameObject CopyTree(GameObject template, GameObject? parent, bool active, PartMap parts)
    {
        var copy = new GameObject(template.Name, parent, active) { Tag = template.Tag, Wires = template.Wires };
        parts.Add(template, copy);
        copy.Transform.CopyFrom(template.Transform);
        foreach (var component in template.Components) copy.Add((Component)CopyPlan.Of(component.GetType()).New());
        foreach (var child in template.Children)
            if (!child.IsMadeAnew) CopyTree(child, copy, child.ActiveSelf, parts);
        return copy;
    }

    private static void FillTree(GameObject template, GameObject copy, PartMap parts)
    {
        for (int i = 0; i < template.Components.Length; i++)
        {
            var (from, to) = (template.Components[i], copy.Components[i]);
            CopyPlan.Of(from.GetType()).Copy(from, to, parts);
            if (to is IOwnCopy own) own.CopyFrom(from, parts);
        }

        foreach (var wire in template.Wires) wire.Tie(copy, template);
        foreach (var child in template.Children)
            if (!child.IsMadeAnew) FillTree(child, parts.Of(child), parts);
    }
}
