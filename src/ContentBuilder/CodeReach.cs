using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using ContentBuilder.Art;
using ContentBuilder.Figures;
using ContentBuilder.Icons;
using ContentBuilder.Places;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Drawing.Memory;

namespace ContentBuilder;

/// <summary>
/// Finds the code that some work can run, so that a changed painter paints only its own pictures anew. It follows every method that is named
/// in another one's instructions, the first values of the static fields that they read, and all overrides of the types that are made on the way.
/// Of people, icons and things of a place, which painters ask for by name, it finds those whose names stand in the code or the data.
/// </summary>
/// <param name="folders">Folders below <c>src</c>, which are namespaces too: only code in them counts. With none, all of ours does.</param>
/// <param name="root">The content folder.</param>
internal sealed class CodeReach(IReadOnlyList<string> folders, string root)
{
    /// <summary>How pictures are written and found again, not how they look.</summary>
    private static readonly Type[] Plumbing = [typeof(Troupe), typeof(IconBook), typeof(Vocabulary), typeof(Output), typeof(Builder), typeof(Cores), typeof(Slate), typeof(ContentFolder), typeof(Texture), typeof(TexturePixels), typeof(Resources)];
    private static readonly ConcurrentDictionary<MemberInfo, (byte[] Hash, MemberInfo[] Next, object[] Called)> Known = new();

    private readonly string[] _namespaces = [.. folders.Select(static folder => folder.Replace('/', '.'))];
    private readonly HashSet<MemberInfo> _seen = [];
    private readonly Stack<MemberInfo> _open = [];
    private readonly HashSet<object> _called = new(ReferenceEqualityComparer.Instance);
    private readonly StringBuilder _data = new();
    private readonly IncrementalHash _hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    /// <summary>A fingerprint of the data and the code that an object leads to.</summary>
    public static string Stamp(object start, IReadOnlyList<string> folders, string root)
    {
        var reach = new CodeReach(folders, root);
        reach.Visit(start);
        reach._hash.AppendData(Encoding.UTF8.GetBytes(reach._data.ToString()));
        return Convert.ToHexString(reach._hash.GetHashAndReset(), 0, 12);
    }

    /// <summary>Whether the work can run this method or read this static field.</summary>
    public static bool Leads(Delegate work, MemberInfo member) => Of(work)._seen.Contains(member);

    /// <summary>Whether the work can show who or what has this name.</summary>
    public static bool Shows(Delegate work, string name) => Called(name).Any(Of(work)._called.Contains);

    private static IEnumerable<object> Called(string name) => Troupe.Called(name).Concat(IconBook.Called(name)).Concat(Vocabulary.Called(name));

    private static CodeReach Of(Delegate work)
    {
        var reach = new CodeReach([], "");
        reach.Visit(work);
        return reach;
    }

    private void Visit(object start)
    {
        new DataReach(_data, root, Enter, EnterType, EnterNamed).Visit(start);
        Walk();
    }

    private void Enter(MemberInfo member)
    {
        if (_seen.Add(member)) _open.Push(member);
    }

    private void EnterNamed(string text)
    {
        foreach (object one in Called(text)) Call(one);
    }

    private void Call(object one)
    {
        if (_called.Add(one)) new DataReach(_data, root, Enter, EnterType, static _ => { }).Visit(one);
    }

    private void EnterType(Type type)
    {
        foreach (var method in MethodCode.Overrides(type)) Enter(method);
    }

    private void Walk()
    {
        while (_open.TryPop(out var member))
        {
            var (hash, next, called) = Known.GetOrAdd(member, Read);
            if (Counts(member)) _hash.AppendData(hash);
            foreach (var named in next) Enter(named);
            foreach (object one in called) Call(one);
        }
    }

    private bool Counts(MemberInfo member)
    {
        if (_namespaces.Length == 0) return true;
        string place = member.DeclaringType?.Namespace ?? "";
        foreach (string name in _namespaces)
            if (place.StartsWith(name, StringComparison.Ordinal) && (place.Length == name.Length || place[name.Length] == '.')) return true;
        return false;
    }

    private static (byte[] Hash, MemberInfo[] Next, object[] Called) Read(MemberInfo member)
    {
        var code = Plumbing.Contains(member.DeclaringType) ? null : MethodCode.Read(member);
        return code == null ? ([], [], []) : (SHA256.HashData(Encoding.UTF8.GetBytes(code.Text)), [.. code.Next], [.. code.Words.SelectMany(Called)]);
    }
}
