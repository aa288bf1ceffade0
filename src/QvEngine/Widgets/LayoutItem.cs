using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>How an element takes its size: from its content, within limits, or as its share of what a row or column has left.</summary>
[EveryElement]
public sealed class LayoutItem : Component
{
    private IMeasured? _content;
    private float _fittedWidth = -1;

    /// <summary>The sides that follow the content: a text, or the children of a row, column or grid.</summary>
    public FitSides Fit
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Above 0: the element grows along its row or column, in proportion to the others that do.</summary>
    public float Flex
    {
        get;
        set => Change(ref field, value);
    }

    public float MinWidth
    {
        get;
        set => Change(ref field, value);
    }

    public float MinHeight
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>0 for no limit. A text wraps there.</summary>
    public float MaxWidth
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>0 for no limit.</summary>
    public float MaxHeight
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The row, column or grid above leaves the element where it is.</summary>
    public bool StandsFree
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The content changed, or the width in which a text wraps.</summary>
    internal bool NeedsLayout => Fit != FitSides.None && _fittedWidth != Transform.Width;

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        LayoutPass.Watch(this);
        _content = Get<IMeasured>();
        if (_content is not null) _content.LayoutChanged += ForgetFit;
        ForgetFit();
    }

    /// <inheritdoc />
    protected internal override void OnHidden()
    {
        LayoutPass.Forget(this);
        if (_content is not null) _content.LayoutChanged -= ForgetFit;
    }

    internal bool Fits(int axis) => (Fit & (axis == 0 ? FitSides.Width : FitSides.Height)) != 0;

    internal float Limit(float length, int axis)
    {
        float max = axis == 0 ? MaxWidth : MaxHeight;
        return Math.Max(max > 0 ? Math.Min(length, max) : length, axis == 0 ? MinWidth : MinHeight);
    }

    internal void RememberFit() => _fittedWidth = Transform.Width;

    private void ForgetFit()
    {
        _fittedWidth = -1;
        LayoutPass.Note();
    }

    private void Change<T>(ref T value, T wanted)
    {
        value = wanted;
        ForgetFit();
        if (GameObject != null && GameObject.Parent is { } parent && parent.Get<LayoutGroup>() is { } group) group.Forget();
    }
}
