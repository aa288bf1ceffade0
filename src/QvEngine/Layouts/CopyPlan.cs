using System.Reflection;
using System.Reflection.Emit;
using QvEngine.Drawing;

namespace QvEngine.Layouts;

/// <summary>
/// How to copy a component, or a record of parts, of one class: what layouts can set, and the [Bind] fields. It is compiled once,
/// so that a copy costs about as much as assignments written by hand.
/// </summary>
internal sealed class CopyPlan
{
    private static readonly Dictionary<Type, CopyPlan> Cache = [];
    private readonly Action<object, object> _copyValues;
    private readonly (Func<object, object?> Get, Action<object, object?> Set)[] _parts;

    private CopyPlan(Type type)
    {
        New = Compile<Func<object>>(type, [], typeof(object), code => code.Emit(OpCodes.Newobj, type.GetConstructor(SceneTypes.OwnFields, Type.EmptyTypes)!));

        var values = new List<MemberInfo>();
        var parts = new List<MemberInfo>();
        for (var level = type; level is not null && level != typeof(object); level = level.BaseType)
        {
            var own = level.GetMembers(SceneTypes.OwnFields).Where(IsCopied).OrderBy(static member => member.MetadataToken).ToList();
            values.InsertRange(0, own.Where(static member => !SceneTypes.HoldsParts(TypeOf(member))));
            parts.InsertRange(0, own.Where(static member => SceneTypes.HoldsParts(TypeOf(member))));
        }

        _copyValues = Compile<Action<object, object>>(type, [typeof(object), typeof(object)], null, code =>
        {
            foreach (var member in values)
            {
                code.Emit(OpCodes.Ldarg_1);
                code.Emit(OpCodes.Castclass, type);
                code.Emit(OpCodes.Ldarg_0);
                code.Emit(OpCodes.Castclass, type);
                Get(code, member);
                Set(code, member);
            }
        });
        _parts = [.. parts.Select(member => (
            Compile<Func<object, object?>>(type, [typeof(object)], typeof(object), code =>
            {
                code.Emit(OpCodes.Ldarg_0);
                code.Emit(OpCodes.Castclass, type);
                Get(code, member);
            }),
            Compile<Action<object, object?>>(type, [typeof(object), typeof(object)], null, code =>
            {
                code.Emit(OpCodes.Ldarg_0);
                code.Emit(OpCodes.Castclass, type);
                code.Emit(OpCodes.Ldarg_1);
                code.Emit(OpCodes.Castclass, TypeOf(member));
                Set(code, member);
            })))];
    }

    public Func<object> New { get; }

    public static CopyPlan Of(Type type)
    {
        if (!Cache.TryGetValue(type, out var plan)) Cache[type] = plan = new CopyPlan(type);
        return plan;
    }

    public void Copy(object template, object copy, PartMap parts)
    {
        // Parts come first, because a widget passes on to them what it is told.
        foreach (var (get, set) in _parts)
            if (get(template) is { } value) set(copy, parts.Of(value));
        _copyValues(template, copy);
    }

    private static bool IsCopied(MemberInfo member) => member switch
    {
        PropertyInfo property => LayoutMembers.IsOpen(property) && (SceneTypes.HoldsParts(property.PropertyType) || IsPlain(property.PropertyType)),
        FieldInfo field => field.IsDefined(typeof(BindAttribute)),
        _ => false,
    };

    /// <summary>Whether template and copy may share the value. A list, for example, belongs to one of them alone.</summary>
    private static bool IsPlain(Type type) => type.IsValueType || LayoutValues.Knows(type) || type.IsSubclassOf(typeof(Effect)) || type == typeof(Effect) || type == typeof(Texture);

    private static Type TypeOf(MemberInfo member) => member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;

    private static void Get(ILGenerator code, MemberInfo member)
    {
        if (member is PropertyInfo property) code.Emit(OpCodes.Callvirt, property.GetMethod!);
        else code.Emit(OpCodes.Ldfld, (FieldInfo)member);
    }

    private static void Set(ILGenerator code, MemberInfo member)
    {
        if (member is PropertyInfo property) code.Emit(OpCodes.Callvirt, property.SetMethod!);
        else code.Emit(OpCodes.Stfld, (FieldInfo)member);
    }

    private static T Compile<T>(Type type, Type[] parameters, Type? result, Action<ILGenerator> write) where T : Delegate
    {
        var method = new DynamicMethod($"{type.Name} copy", result, parameters, typeof(CopyPlan).Module, true);
        var code = method.GetILGenerator();
        write(code);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<T>();
    }
}
