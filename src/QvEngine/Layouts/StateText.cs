namespace QvEngine.Layouts;

/// <summary>An attribute that an element takes on while the widget around it is in a certain state.</summary>
internal sealed record StateText(object WidgetKey, string State, string Name, LayoutText Text);
