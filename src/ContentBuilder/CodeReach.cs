using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Drawing.Memory;

namespace ContentBuilder;

/// <summary>
/// Finds the code that some work can run, so that a changed painter paints only its own pictures anew. It follows every method that is named
/// in another one's instructions, and all overrides of the types that are made on the way.
/// </summary>
/// <param name="folders">Folders below <c>src</c>, which are namespaces too: only code in them counts. With none, all of ours does.</param>
internal sealed class CodeReach(IReadOnlyList<string> folders)
{
    /// <summary>How pictures are written and found again, not how they look.</summary>
    private static readonly Type[] Plumbing = [typeof(Output), typeof(Builder), typeof(ContentFolder), typeof(Texture), typeof(TexturePixels), typeof(Resources)];
    private static readonly ConcurrentDictionary<MethodBase, (byte[] Hash, MethodBase[] Next)> Known = new();

    private readonly string[] _namespaces = [.. folders.Select(static folder => folder.Replace('/', '.'))];
    private readonly HashSet<MethodBase> _seen = [];
    private readonly Stack<MethodBase> _open = [];
    private readonly IncrementalHash _hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    /// <summary>A fingerprint of the data and the code that an object leads to.</summary>
    public static string Stamp(object start, IReadOnlyList<string> folders)
    {
        var reach = new CodeReach(folders);
        var data = new StringBuilder();
        new DataReach(data, reach.Enter, reach.EnterType).Visit(start);
        reach.Walk();
        reach._hash.AppendData(Encoding.UTF8.GetBytes(data.ToString()));
        return Convert.ToHexString(reach._hash.GetHashAndReset(), 0, 12);
    }

    /// <summary>Whether the work can run this method.</summary>
    public static bool Leads(Delegate work, MethodBase method)
    {
        var reach = new CodeReach([]);
        new DataReach(new StringBuilder(), reach.Enter, reach.EnterType).Visit(work);
        reach.Walk();
        return reach._seen.Contains(method);
    }

    private void Enter(MethodBase method)
    {
        if (_seen.Add(method)) _open.Push(method);
    }

    private void EnterType(Type type)
    {
        foreach (var method in MethodCode.Overrides(type)) Enter(method);
    }

    private void Walk()
    {
        while (_open.TryPop(out var method))
        {
            var (hash, next) = Known.GetOrAdd(method, Read);
            if (Counts(method)) _hash.AppendData(hash);
            foreach (var called in next) Enter(called);
        }
    }

    private bool Counts(MethodBase method)
    {
        if (_namespaces.Length == 0) return true;
        string place = method.DeclaringType?.Namespace ?? "";
        foreach (string name in _namespaces)
            if (place.StartsWith(name, StringComparison.Ordinal) && (place.Length == name.Length || place[name.Length] == '.')) return true;
        return false;
    }

    private static (byte[] Hash, MethodBase[] Next) Read(MethodBase method)
    {
        var code = Plumbing.Contains(method.DeclaringType) ? null : MethodCode.Read(method);
        return code == null ? ([], []) : (SHA256.HashData(Encoding.UTF8.GetBytes(code.Text)), [.. code.Next]);
    }
}
