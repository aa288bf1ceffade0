using System.Numerics;

namespace QvEngine.Widgets;

/// <summary>
/// Places its children and gives some of them their size. Hidden children take no room. It follows every change at the end of the frame;
/// <see cref="LayoutPass.Run"/> does so at once.
/// </summary>
public abstract class LayoutGroup : Component
{
    private float _seen = float.NaN;

    /// <summary>Free edges: left, top, right, bottom.</summary>
    public Vector4 Padding
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Where the children stand when there is room to spare.</summary>
    public Alignment Align
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Whether the group, a child or a child's size changed since it was laid out.</summary>
    internal bool NeedsLayout => _seen != SumUp();

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        LayoutPass.Watch(this);
        Forget();
    }

    /// <inheritdoc />
    protected internal override void OnHidden() => LayoutPass.Forget(this);

    /// <summary>The length that the children need, with the edges. Axis 0 is the width, 1 the height.</summary>
    internal abstract float Preferred(int axis);

    /// <summary>Gives the children their place and size along one axis. Widths come first, because heights may depend on them.</summary>
    internal abstract void Arrange(int axis);

    internal void Remember() => _seen = SumUp();

    internal void Forget()
    {
        _seen = float.NaN;
        LayoutPass.Note();
    }

    private protected static bool Counts(GameObject child) => child.ActiveSelf && !(child.Get<LayoutItem>() is { StandsFree: true });

    /// <summary>How much of the spare room goes before what is aligned: nothing, a half or all.</summary>
    internal static float Share(Alignment align, int axis) => (axis == 0 ? (int)align % 3 : (int)align / 3) / 2f;

    /// <summary>Puts a child so far from the left or upper edge.</summary>
    internal static void Put(GameObject child, int axis, float from, float length)
    {
        var place = child.Transform;
        var (min, max, size, pos) = (place.AnchorMin, place.AnchorMax, place.SizeDelta, place.AnchoredPosition);
        min.Set(axis, axis);
        max.Set(axis, axis);
        size.Set(axis, length);
        pos.Set(axis, axis == 0 ? from + (length * place.Pivot.X) : -from - (length * (1 - place.Pivot.Y)));
        (place.AnchorMin, place.AnchorMax, place.SizeDelta, place.AnchoredPosition) = (min, max, size, pos);
    }

    private protected void Change<T>(ref T value, T wanted)
    {
        value = wanted;
        Forget();
    }

    /// <summary>The free edges before and after the children.</summary>
    private protected (float Before, float After) Edges(int axis) => axis == 0 ? (Padding.X, Padding.Z) : (Padding.Y, Padding.W);

    /// <summary>Where children begin that need so much room, by <see cref="Align"/>.</summary>
    private protected float Begin(int axis, float needed)
    {
        var (before, after) = Edges(axis);
        return before + ((Transform.Size.On(axis) - before - after - needed) * Share(Align, axis));
    }

    /// <summary>A number that changes with the group's size and with the children and their sizes.</summary>
    private float SumUp()
    {
        var own = Transform.Size;
        float sum = own.X + (own.Y * 1.37f);
        float weight = 1;
        foreach (var child in GameObject.Children)
        {
            weight += 0.618f;
            if (!child.ActiveSelf) continue;
            var size = child.Transform.Size;
            sum += weight * (1 + (child.Id % 997) + size.X + (size.Y * 1.73f));
        }

        return sum;
    }
}
