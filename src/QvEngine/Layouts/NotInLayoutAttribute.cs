namespace QvEngine.Layouts;

/// <summary>A property that belongs to the running object alone: layouts cannot set it and copies do not take it over.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class NotInLayoutAttribute : Attribute;
