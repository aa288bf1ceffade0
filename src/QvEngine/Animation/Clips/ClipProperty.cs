using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace QvEngine.Animation.Clips;

/// <summary>Something made of numbers that clips can change, and how it is written on an object that has it.</summary>
internal sealed record ClipProperty(int Width, Action<object, ReadOnlySpan<float>> Write)
{
    private static readonly Dictionary<PropertyInfo, ClipProperty> Known = [];

    private static readonly Dictionary<string, ClipProperty> Places = new()
    {
        ["pos"] = Of<Transform, Vector2>(static (t, value) => t.AnchoredPosition = value),
        ["scale"] = Of<Transform, Vector2>(static (t, value) => t.Scale = value),
        ["size"] = Of<Transform, Vector2>(static (t, value) => t.SizeDelta = value),
        ["x"] = Of<Transform, float>(static (t, value) => t.AnchoredPosition = t.AnchoredPosition with { X = value }),
        ["y"] = Of<Transform, float>(static (t, value) => t.AnchoredPosition = t.AnchoredPosition with { Y = value }),
        ["rotation"] = Of<Transform, float>(static (t, value) => t.Rotation = value),
    };

    private static readonly ClipProperty GroupAlpha = Of<CanvasGroup, float>(static (g, value) => g.Alpha = value);
    private static readonly ClipProperty GraphicAlpha = Of<Graphic, float>(static (g, value) => g.Color = g.Color.WithAlpha(value));

    /// <summary>Finds who has the property on an object. Null: nobody, or it has another number of values.</summary>
    public static (object Target, ClipProperty Property)? Find(GameObject on, string name, int width)
    {
        var found = Find(on, name);
        return found is var (_, property) && property.Width == width ? found : null;
    }

    /// <summary>What a layout could set by this name, on any component of the object.</summary>
    public static (Component Target, LayoutMember Member)? FindMember(GameObject on, string name)
    {
        int dot = name.IndexOf('.');
        foreach (var component in on.Components)
            if ((dot < 0 || component.GetType().Name == name[..dot]) && LayoutMembers.Of(component.GetType()).Find(name[(dot + 1)..]) is { } member) return (component, member);
        return null;
    }

    private static (object, ClipProperty)? Find(GameObject on, string name)
    {
        if (Places.TryGetValue(name, out var place)) return (on.Transform, place);
        if (name == "alpha" && on.Get<CanvasGroup>() is { } group) return (group, GroupAlpha);
        if (name == "alpha" && on.Graphic is { } graphic) return (graphic, GraphicAlpha);
        if (FindMember(on, name) is not var (target, member) || member.Property is not { } property) return null;
        if (!Known.TryGetValue(property, out var known))
        {
            var type = property.PropertyType;
            if (type != typeof(float) && type != typeof(int) && type != typeof(Vector2) && type != typeof(Color)) return null;
            var make = typeof(ClipProperty).GetMethod(nameof(OfMember), BindingFlags.Static | BindingFlags.NonPublic)!;
            known = Known[property] = (ClipProperty)make.MakeGenericMethod(property.DeclaringType!, type).Invoke(null, [property])!;
        }

        return (target, known);
    }

    private static ClipProperty OfMember<TTarget, T>(PropertyInfo property) where TTarget : class where T : struct =>
        Of(property.SetMethod!.CreateDelegate<Action<TTarget, T>>());

    private static ClipProperty Of<TTarget, T>(Action<TTarget, T> set) where TTarget : class where T : struct
    {
        // A whole number is the only one whose memory does not look like the numbers of a key.
        if (typeof(T) == typeof(int))
            return new ClipProperty(1, (target, numbers) => set((TTarget)target, (T)(object)(int)MathF.Round(numbers[0])));
        return new ClipProperty(Unsafe.SizeOf<T>() / sizeof(float), (target, numbers) => set((TTarget)target, Unsafe.As<float, T>(ref Unsafe.AsRef(in numbers[0]))));
    }
}
