using System.Runtime.InteropServices;

namespace QvEngine.Drawing;

/// <summary>
/// A layer of the picture. All canvases, nested ones too, are drawn by their <see cref="SortingOrder"/>; equal orders keep the order of
/// the tree. Objects without a canvas count as order 0. A canvas that is switched off hides all below it.
/// </summary>
[Layouts.EveryElement]
public sealed class Canvas : DrawScope
{
    private static readonly List<Canvas> Sorted = [];

    /// <summary>Higher orders are drawn over lower ones, and touched first.</summary>
    public int SortingOrder { get; set; }

    /// <summary>False: the canvas is drawn at its place in the tree, as part of the canvas above it.</summary>
    public bool OverridesSorting { get; set; } = true;

    /// <summary>Whether touches reach anything in this canvas. Other canvases below it in the tree have their own switch.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>All shown canvases with an order of their own, lowest first.</summary>
    internal static ReadOnlySpan<Canvas> InOrder()
    {
        // The order hardly ever changes, so this is one pass over a sorted list.
        for (int i = 1; i < Sorted.Count; i++)
        {
            var canvas = Sorted[i];
            int at = i;
            for (; at > 0 && IsAfter(Sorted[at - 1], canvas); at--) Sorted[at] = Sorted[at - 1];
            Sorted[at] = canvas;
        }

        return CollectionsMarshal.AsSpan(Sorted);
    }

    /// <inheritdoc />
    protected internal override void OnShown() => Sorted.Add(this);

    /// <inheritdoc />
    protected internal override void OnHidden() => Sorted.Remove(this);

    private static bool IsAfter(Canvas a, Canvas b) =>
        a.SortingOrder != b.SortingOrder ? a.SortingOrder > b.SortingOrder : a.GameObject.StandsAfter(b.GameObject);
}
