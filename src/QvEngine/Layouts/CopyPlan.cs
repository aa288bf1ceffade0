using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using QvEngine.Drawing;

namespace QvEngine.Layouts;

/// <summary>
/// How to copy a component, or a record of parts, of one class: what layouts can set, and the [Bind] fields. It is compiled once,
/// so that a copy costs about as much as assignments written by hand.
/// </summary>
internal sealed class CopyPlan
{
    private static readonly ConcurrentDictionary<Type, CopyPlan> Cache = [];
    private static readonly MethodInfo PartOf = typeof(PartMap).GetMethod(nameof(PartMap.Of), [typeof(object)])!;

    private readonly Action<object, object, PartMap> _copy;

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

        // One method for all of them: to compile one for each takes most of the time in which a page first opens.
        _copy = Compile<Action<object, object, PartMap>>(type, [typeof(object), typeof(object), typeof(PartMap)], null, code =>
        {
            code.DeclareLocal(typeof(object));

            // Parts come first, because a widget passes on to them what it is told.
            foreach (var member in parts) CopyPart(code, type, member);
            foreach (var member in values)
            {
                Load(code, OpCodes.Ldarg_1, type);
                Load(code, OpCodes.Ldarg_0, type);
                Get(code, member);
                Set(code, member);
            }
        });
    }

    public Func<object> New { get; }

    public static CopyPlan Of(Type type) => Cache.GetOrAdd(type, static type => new CopyPlan(type));

    /// <summary>Makes the plans for these classes on other threads, so that their first copy does not wait for the compiler.</summary>
    public static Task PrepareAsync(IEnumerable<Type> types)
    {
        Type[] unknown = [.. types.Distinct().Where(static type => !Cache.ContainsKey(type))];
        return unknown.Length == 0 ? Task.CompletedTask : Task.Run(() => Parallel.ForEach(unknown, static type => Cache.TryAdd(type, new CopyPlan(type))));
    }

    public void Copy(object template, object copy, PartMap parts) => _copy(template, copy, parts);

    private static bool IsCopied(MemberInfo member) => member switch
    {
        PropertyInfo property => LayoutMembers.IsOpen(property) && (SceneTypes.HoldsParts(property.PropertyType) || IsPlain(property.PropertyType)),
        FieldInfo field => field.IsDefined(typeof(BindAttribute)),
        _ => false,
    };

    /// <summary>Whether template and copy may share the value. A list, for example, belongs to one of them alone.</summary>
    private static bool IsPlain(Type type) =>
        type.IsValueType || LayoutValues.Knows(type) || type.IsSubclassOf(typeof(Effect)) || type == typeof(Effect) || type == typeof(Texture);

    private static Type TypeOf(MemberInfo member) => member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;

    /// <summary>A part that the template does not have leaves the copy's own as it is.</summary>
    private static void CopyPart(ILGenerator code, Type type, MemberInfo member)
    {
        var next = code.DefineLabel();
        Load(code, OpCodes.Ldarg_0, type);
        Get(code, member);
        code.Emit(OpCodes.Stloc_0);
        code.Emit(OpCodes.Ldloc_0);
        code.Emit(OpCodes.Brfalse, next);
        Load(code, OpCodes.Ldarg_1, type);
        code.Emit(OpCodes.Ldarg_2);
        code.Emit(OpCodes.Ldloc_0);
        code.Emit(OpCodes.Call, PartOf);
        code.Emit(OpCodes.Castclass, TypeOf(member));
        Set(code, member);
        code.MarkLabel(next);
    }

    private static void Load(ILGenerator code, OpCode argument, Type type)
    {
        code.Emit(argument);
        code.Emit(OpCodes.Castclass, type);
    }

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
        var compiled = method.CreateDelegate<T>();
        RuntimeHelpers.PrepareDelegate(compiled);
        return compiled;
    }
}
