using System.Buffers.Binary;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Text;

namespace ContentBuilder;

/// <summary>The instructions of one method as text that stays the same until they change, and the methods of ours that they name.</summary>
internal sealed class MethodCode
{
    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private const int TwoBytes = 0xFE;

    private static readonly Dictionary<int, OpCode> Codes = typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value & 0xFFFF);

    private static readonly string Home = AppContext.BaseDirectory;
    private static readonly ConditionalWeakTable<Assembly, object> Ours = [];

    private readonly StringBuilder _text = new();
    private readonly List<MethodBase> _next = [];
    private readonly MethodBase _method;

    private MethodCode(MethodBase method) => _method = method;

    public string Text => _text.ToString();

    public IReadOnlyList<MethodBase> Next => _next;

    /// <summary>Nothing for a method without instructions.</summary>
    public static MethodCode? Read(MethodBase method)
    {
        if (method.GetMethodBody() is not { } body || body.GetILAsByteArray() is not { } bytes) return null;
        var code = new MethodCode(method);
        foreach (var local in body.LocalVariables) code._text.Append(Name(local.LocalType)).Append(' ');
        code.ReadAll(bytes);
        return code;
    }

    /// <summary>Whether the code is written in this repository: only ours has its symbols beside it.</summary>
    public static bool IsOurs(Type type) => (bool)Ours.GetValue(type.Assembly, static assembly => File.Exists(Path.Combine(Home, assembly.GetName().Name + ".pdb")));

    /// <summary>What others may call on an object without naming its type.</summary>
    public static IEnumerable<MethodBase> Overrides(Type type)
    {
        if (!IsOurs(type)) return [];
        var plain = type.IsConstructedGenericType ? type.GetGenericTypeDefinition() : type;
        return plain.GetMethods(All).Where(static method => method.IsVirtual && !method.IsAbstract);
    }

    private void ReadAll(ReadOnlySpan<byte> bytes)
    {
        for (int at = 0; at < bytes.Length;)
        {
            int value = bytes[at++];
            if (value == TwoBytes) value = value << 8 | bytes[at++];
            var code = Codes[value];
            _text.Append(code.Name).Append(' ');
            int size = code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BinaryPrimitives.ReadInt32LittleEndian(bytes[at..]),
                _ => 4,
            };
            var operand = bytes.Slice(at, size);
            at += size;
            switch (code.OperandType)
            {
                case OperandType.InlineString: _text.Append(_method.Module.ResolveString(BinaryPrimitives.ReadInt32LittleEndian(operand))); break;
                case OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineType: Name(BinaryPrimitives.ReadInt32LittleEndian(operand), code); break;
                case OperandType.InlineSig: break;
                default: _text.Append(Convert.ToHexString(operand)); break;
            }
            _text.Append('\n');
        }
    }

    private void Name(int token, OpCode code)
    {
        Type[]? ofType = _method.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null;
        Type[]? ofMethod = _method.IsGenericMethod ? _method.GetGenericArguments() : null;
        var member = _method.Module.ResolveMember(token, ofType, ofMethod)!;
        switch (member)
        {
            case MethodBase called:
                _text.Append(Name(called.DeclaringType)).Append('.').Append(Plain(called.Name));
                if (called.IsGenericMethod) foreach (var argument in called.GetGenericArguments()) _text.Append(' ').Append(Name(argument));
                if (called.DeclaringType is not { } home || !IsOurs(home)) return;
                _next.Add(Definition(called));
                if (called.IsConstructor) Made(home);
                if (called.IsStatic || called.IsConstructor) Started(home);
                break;
            case FieldInfo field:
                // The compiler names tables of numbers after their content.
                _text.Append(Name(field.DeclaringType)).Append('.').Append(field.DeclaringType!.Name.StartsWith("<Private", StringComparison.Ordinal) ? field.Name : Plain(field.Name));
                if (field.IsStatic && IsOurs(field.DeclaringType)) Started(field.DeclaringType);
                break;
            case Type named:
                _text.Append(Name(named));
                if (code == OpCodes.Initobj || code == OpCodes.Box || code == OpCodes.Newarr) Made(named);
                break;
        }
    }

    private void Made(Type type) => _next.AddRange(Overrides(type));

    private void Started(Type type)
    {
        if ((type.IsConstructedGenericType ? type.GetGenericTypeDefinition() : type).TypeInitializer is { } start) _next.Add(start);
    }

    private static MethodBase Definition(MethodBase method) => method.Module.ResolveMethod(method.MetadataToken)!;

    private static string Name(Type? type) => type == null ? "" : Plain(type.ToString());

    // Lambdas are numbered by their place in the class: a new one must not change its neighbours.
    private static string Plain(string name) => !name.Contains('<') ? name : string.Concat(name.Where(static letter => !char.IsAsciiDigit(letter)));
}
