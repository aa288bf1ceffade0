using System.Numerics;
using QvEngine.Widgets;

namespace QvEngine.Layouts;

/// <summary>
/// The elements that stand at the sides of this one. When one is shown or hidden, the others make room or take it, and keep what code has
/// changed of their places.
/// </summary>
internal sealed class Docks : Component, IOwnCopy, ILaidOut
{
    private Docked[] _elements = [];
    private bool[] _shown = [];

    bool ILaidOut.NeedsLayout
    {
        get
        {
            for (int i = 0; i < _elements.Length; i++)
                if (TakesRoom(_elements[i]) != _shown[i]) return true;
            return false;
        }
    }

    /// <summary>Places the elements for the first time.</summary>
    public void Begin(Docked[] elements)
    {
        _elements = elements;
        _shown = Array.ConvertAll(elements, TakesRoom);
        var left = Vector4.Zero;
        for (int i = 0; i < elements.Length; i++)
        {
            var area = elements[i].Find(_shown[i], ref left);
            (elements[i].Place.AnchorMin, elements[i].Place.AnchorMax) = (area.AnchorMin, area.AnchorMax);
            elements[i].Place.SetOffsets(area.Low, area.High);
        }
    }

    /// <inheritdoc />
    protected internal override void OnShown() => LayoutPass.Watch(this);

    /// <inheritdoc />
    protected internal override void OnHidden() => LayoutPass.Forget(this);

    void ILaidOut.Follow()
    {
        Vector4 left = Vector4.Zero, before = Vector4.Zero;
        for (int i = 0; i < _elements.Length; i++)
        {
            var element = _elements[i];
            var old = element.Find(_shown[i], ref before);
            _shown[i] = TakesRoom(element);
            var area = element.Find(_shown[i], ref left);
            if (area != old && IsHere(element)) element.Place.SetOffsets(element.Place.OffsetMin + area.Low - old.Low, element.Place.OffsetMax + area.High - old.High);
        }
    }

    private bool TakesRoom(Docked element) => IsHere(element) && element.Place.GameObject.ActiveSelf;

    /// <summary>Code may have destroyed it or taken it elsewhere.</summary>
    private bool IsHere(Docked element) => element.Place.GameObject != null && element.Place.GameObject.Parent == GameObject;

    void IOwnCopy.CopyFrom(Component template, PartMap parts)
    {
        var from = (Docks)template;
        _elements = Array.ConvertAll(from._elements, element => element with { Place = parts.Of(element.Place.GameObject).Transform });
        _shown = [.. from._shown];
    }
}
