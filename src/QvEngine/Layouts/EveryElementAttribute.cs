namespace QvEngine.Layouts;

/// <summary>Any element of a layout may use the attributes of this component class. The component is added when one of them occurs.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class EveryElementAttribute : Attribute;
