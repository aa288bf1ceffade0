namespace QvEngine.Layouts;

/// <summary>The name by which layouts call a component class, a property or an event, where it differs from the one in the code.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Property | AttributeTargets.Event)]
public sealed class LayoutNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
