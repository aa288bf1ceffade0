using System.Buffers.Binary;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Text;

namespace ContentBuilder;

/// <summary>
/// The instructions of one method as text that stays the same until they change, and what of ours they name: methods, static fields, and texts.
/// Of a static field it has the instructions that work out its first value.
/// </summary>
internal sealed class MethodCode
{
    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private const int TwoBytes = 0xFE;

    private static readonly Dictionary<int, OpCode> Codes = typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value & 0xFFFF);

    private static readonly string Home = AppContext.BaseDirectory;
    private static readonly ConditionalWeakTable<Assembly, object> Ours = [];

    private readonly StringBuilder _text = new();
    private readonly List<MemberInfo> _next = [];
    private readonly List<string> _words = [];
    private readonly MethodBase _method;
    private readonly FieldInfo? _field;
    private bool _isWhole;

    private MethodCode(MethodBase method, FieldInfo? field) => (_method, _field) = (method, field);

    public string Text => _text.ToString();

    public IReadOnlyList<MemberInfo> Next => _next;

    public IReadOnlyList<string> Words => _words;

    /// <summary>Nothing for a method without instructions and a field without a first value.</summary>
    public static MethodCode? Read(MemberInfo member)
    {
        var field = member as FieldInfo;
        var method = member as MethodBase ?? field!.DeclaringType!.TypeInitializer;
        if (method?.GetMethodBody() is not { } body || body.GetILAsByteArray() is not { } bytes) return null;
        var code = new MethodCode(method, field);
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
        return Plain(type).GetMethods(All).Where(static method => method.IsVirtual && !method.IsAbstract);
    }

    private void ReadAll(ReadOnlySpan<byte> bytes)
    {
        for (int at = 0; at < bytes.Length && !_isWhole;)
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
                case OperandType.InlineString:
                    _words.Add(_method.Module.ResolveString(BinaryPrimitives.ReadInt32LittleEndian(operand)));
                    _text.Append(_words[^1]);
                    break;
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
                if ((called.IsStatic || called.IsConstructor) && !WaitsForFields(home) && Plain(home).TypeInitializer is { } start) _next.Add(start);
                break;
            case FieldInfo field:
                // The compiler names tables of numbers after their content.
                _text.Append(Name(field.DeclaringType)).Append('.').Append(field.DeclaringType!.Name.StartsWith("<Private", StringComparison.Ordinal) ? field.Name : Plain(field.Name));
                if (!field.IsStatic || !IsOurs(field.DeclaringType)) break;
                if (_field != null && code == OpCodes.Stsfld && field.DeclaringType == _field.DeclaringType) EndValue(field);
                else if (WaitsForFields(field.DeclaringType)) _next.Add(Plain(field.DeclaringType).Module.ResolveField(field.MetadataToken)!);
                else if (Plain(field.DeclaringType).TypeInitializer is { } first) _next.Add(first);
                break;
            case Type named:
                _text.Append(Name(named));
                if (code == OpCodes.Initobj || code == OpCodes.Box || code == OpCodes.Newarr) Made(named);
                break;
        }
    }

    private void Made(Type type) => _next.AddRange(Overrides(type));

    /// <summary>A class works out its static fields one after the other: what was read so far belongs to this one.</summary>
    private void EndValue(FieldInfo field)
    {
        if (field.MetadataToken == _field!.MetadataToken)
        {
            _isWhole = true;
            return;
        }
        _text.Clear();
        _next.Clear();
        _words.Clear();
    }

    /// <summary>Whether nothing but first values stands in the class's initializer, so that it matters only to those who read them.</summary>
    private static bool WaitsForFields(Type type) => (type.Attributes & TypeAttributes.BeforeFieldInit) != 0;

    private static Type Plain(Type type) => type.IsConstructedGenericType ? type.GetGenericTypeDefinition() : type;

    private static MethodBase Definition(MethodBase method) => method.Module.ResolveMethod(method.MetadataToken)!;

    private static string Name(Type? type) => type == null ? "" : Plain(type.ToString());

    // Lambdas are numbered by their place in the class: a new one must not change its neighbours.
    private static string Plain(string name) => !name.Contains('<') ? name : string.Concat(name.Where(static letter => !char.IsAsciiDigit(letter)));
}
