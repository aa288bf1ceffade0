namespace QvEngine.Widgets;

/// <summary>
/// Lays out rows, columns, grids, lists and everything that fits its content. What changed is found at the end of each frame and before
/// each picture, so nobody has to ask for it, except who needs the new sizes at once.
/// </summary>
public static class LayoutPass
{
    /// <summary>What still changes after so many rounds waits for the next frame.</summary>
    private const int MaxRounds = 8;

    private static readonly List<LayoutGroup> Groups = [];
    private static readonly List<LayoutItem> Items = [];
    private static readonly List<ILaidOut> Others = [];
    private static int _changes;
    private static int _settled = -1;

    /// <summary>Lays out an object and all below it inside this call. An object that is switched off stays as it is.</summary>
    public static void Run(GameObject root)
    {
        if (!root.ActiveInHierarchy) return;
        Apply(root, 0);
        Apply(root, 1);
        Remember(root);
    }

    internal static void Watch(LayoutGroup group) => Groups.Add(group);

    internal static void Watch(LayoutItem item) => Items.Add(item);

    internal static void Watch(ILaidOut other) => Others.Add(other);

    internal static void Forget(LayoutGroup group) => Groups.Remove(group);

    internal static void Forget(LayoutItem item) => Items.Remove(item);

    internal static void Forget(ILaidOut other) => Others.Remove(other);

    /// <summary>Notes that a size, a switch or the order of children changed. While there was no such change, nobody is asked.</summary>
    internal static void Note() => _changes++;

    /// <summary>Lays out what changed since the last call.</summary>
    internal static void Settle()
    {
        // A text that grows lengthens its row, which moves the list, which fills another row: so it goes round until all is at rest.
        for (int round = 0; round < MaxRounds && _settled != _changes; round++)
            if (!RunRound()) _settled = _changes;
    }

    /// <summary>False: everything was in order.</summary>
    private static bool RunRound()
    {
        bool found = false;

        // Laying one out also settles all below it, so most of the others that changed are done when their turn comes.
        for (int i = 0; i < Groups.Count; i++)
        {
            if (!Groups[i].NeedsLayout) continue;
            Run(Outermost(Groups[i].GameObject));
            found = true;
        }

        for (int i = 0; i < Items.Count; i++)
        {
            if (!Items[i].NeedsLayout) continue;
            Run(Outermost(Items[i].GameObject));
            found = true;
        }

        for (int i = 0; i < Others.Count; i++)
        {
            if (!Others[i].NeedsLayout) continue;
            Others[i].Follow();
            found = true;
        }

        return found;
    }

    /// <summary>The length that an element wants: that of its content if it fits it, else the one it has.</summary>
    internal static float Length(GameObject element, int axis)
    {
        var item = element.Get<LayoutItem>();
        if (item == null) return element.Transform.Size.On(axis);
        return item.Limit(item.Fits(axis) ? Content(element, item, axis) : element.Transform.Size.On(axis), axis);
    }

    private static float Content(GameObject element, LayoutItem item, int axis)
    {
        if (element.Get<LayoutGroup>() is { } group) return group.Preferred(axis);
        if (element.Get<IMeasured>() is not { } content) return element.Transform.Size.On(axis);
        return axis == 0 ? content.Measure(item.MaxWidth > 0 ? item.MaxWidth : float.PositiveInfinity).X : content.Measure(element.Transform.Width).Y;
    }

    private static void Apply(GameObject here, int axis)
    {
        if (here.Get<LayoutItem>() is { } item && item.Fits(axis) && item.Flex == 0)
        {
            var size = here.Transform.Size;
            size.Set(axis, Length(here, axis));
            here.Transform.Size = size;
        }

        if (here.Get<LayoutGroup>() is { Enabled: true } group) group.Arrange(axis);
        foreach (var child in here.Children)
            if (child.ActiveSelf) Apply(child, axis);
    }

    private static void Remember(GameObject here)
    {
        if (here.Get<LayoutItem>() is { } item) item.RememberFit();
        if (here.Get<LayoutGroup>() is { } group) group.Remember();
        foreach (var child in here.Children)
            if (child.ActiveSelf) Remember(child);
    }

    /// <summary>Whoever gives the element its place, or grows with it, has to be laid out with it.</summary>
    private static GameObject Outermost(GameObject element)
    {
        while (element.Parent is { } parent && (parent.Get<LayoutGroup>() is { Enabled: true } || parent.Get<LayoutItem>() is { Fit: not FitSides.None }))
            element = parent;
        return element;
    }
}
