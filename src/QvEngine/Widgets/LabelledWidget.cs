using QvEngine.Drawing;
using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>A widget that says what it does.</summary>
public abstract class LabelledWidget : Widget
{
    [Bind] private Text? _label;

    /// <summary>What the label says. A widget without one ignores it.</summary>
    public string Text
    {
        get => _label == null ? "" : _label.Value;
        set
        {
            if (_label != null) _label.Value = value;
        }
    }
}
