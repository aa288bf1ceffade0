using QvEngine.Layouts;

namespace QvEngine;

/// <summary>
/// Copies of built objects: rows, marks, effects. A copy stands below its parent with the template's local placement and is switched on
/// or off like the template. If it is active, its created and shown hooks have run when the call returns.
/// </summary>
public static class Copying
{
    public static GameObject Copy(this GameObject template, GameObject? parent = null) => ObjectCopier.Copy(template, parent);

    /// <summary>Copies the whole object that carries the component and returns the copy's component.</summary>
    public static T Copy<T>(this T template, GameObject? parent = null) where T : Component =>
        (T)ObjectCopier.Copy(template.GameObject, parent).Components[PartMap.IndexOf(template)];
}
