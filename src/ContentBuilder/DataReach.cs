using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text;

namespace ContentBuilder;

/// <summary>Writes down the data that an object holds, and reports the methods, types and texts that it leads to: what a piece of work was given decides its result as much as its code.</summary>
/// <param name="text">Takes the data.</param>
/// <param name="root">The content folder: where it lies decides nothing, so paths in it count from there.</param>
internal sealed class DataReach(StringBuilder text, string root, Action<MethodBase> onMethod, Action<Type> onType, Action<string> onText)
{
    private const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly Dictionary<object, int> _seen = new(ReferenceEqualityComparer.Instance);

    public void Visit(object? value)
    {
        switch (value)
        {
            case null: text.Append("- "); return;
            case string words:
                text.Append(ContentFolder.Below(root, words)).Append(' ');
                onText(words);
                return;
            case Enum or decimal or Guid or DateTime or TimeSpan: text.Append(value).Append(' '); return;
            case Type or MemberInfo or Assembly: text.Append(value).Append(' '); return;
            case IntPtr or UIntPtr or Pointer: return;
        }

        var type = value.GetType();
        if (type.IsPrimitive)
        {
            text.Append(((IFormattable)(value is bool yes ? yes ? 1 : 0 : value is char letter ? (int)letter : value)).ToString(null, CultureInfo.InvariantCulture)).Append(' ');
            return;
        }

        if (!type.IsValueType)
        {
            if (_seen.TryGetValue(value, out int index))
            {
                text.Append('#').Append(index).Append(' ');
                return;
            }
            _seen[value] = _seen.Count;
        }

        if (value is Delegate work) VisitWork(work);
        else if (value is ContentFolder) return;
        else if (MethodCode.IsOurs(type)) VisitFields(value, type);
        else if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Lazy<>)) VisitLater(value, type);
        else if (value is IEnumerable items) foreach (object? item in items) Visit(item);
        else VisitFields(value, type);
    }

    private void VisitWork(Delegate work)
    {
        foreach (var one in work.GetInvocationList())
        {
            if (one.Method.DeclaringType is { } home && MethodCode.IsOurs(home)) onMethod(one.Method.Module.ResolveMethod(one.Method.MetadataToken)!);
            Visit(one.Target);
        }
    }

    private void VisitLater(object value, Type type)
    {
        try
        {
            Visit(type.GetProperty(nameof(Lazy<>.Value))!.GetValue(value));
        }
        catch (TargetInvocationException)
        {
            // A broken file is reported by the work that needs it.
            text.Append("broken ");
        }
    }

    private void VisitFields(object value, Type type)
    {
        onType(type);
        for (var level = type; level != null && level != typeof(object); level = level.BaseType)
            foreach (var field in level.GetFields(Fields))
                if (!field.FieldType.IsPointer && !field.Name.Contains("initialThreadId", StringComparison.Ordinal)) Visit(field.GetValue(value));
    }
}
