namespace QvEngine.Layouts;

/// <summary>
/// Marks a field that the layout fills: an object, its <see cref="Transform"/>, a component, an array or a record of these, or a plain value.
/// A field may stay unfilled only when its type ends with <c>?</c>; a plain value keeps what the class gives it.
/// On a private method it says that a layout or a clip calls it by name.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Method)]
public sealed class BindAttribute : Attribute;
