using System.Text.Json;
using System.Text.Json.Serialization;

namespace LocalServer.Storage;

/// <summary>
/// Stored state as plain objects, one JSON document for each class and key. Whatever a call has fetched is compared with the file when
/// the call ends, so no rule can forget to save. The class's name is what the file knows, and a property that the class does not have is
/// refused instead of dropped: renaming either needs a step in <see cref="Migrations"/>.
/// </summary>
internal sealed class Documents(Database database)
{
    private const int MostKept = 20_000;

    /// <summary>How documents are written. Tests read old files by it.</summary>
    internal static readonly JsonSerializerOptions Json = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    private readonly Dictionary<(Type Type, string Key), Entry> _kept = [];
    private readonly Dictionary<(Type Type, string Key), Entry> _fetched = [];
    private readonly Dictionary<string, Type> _kinds = [];

    public T? Find<T>(string key) where T : class => (T?)Fetch(typeof(T), key).Value;

    /// <summary>Not compared when the call ends, so it must not be changed.</summary>
    public T? Peek<T>(string key) where T : class => (T?)Load(typeof(T), key).Value;

    public T GetOrAdd<T>(string key) where T : class, new() => (T)(Fetch(typeof(T), key).Value ??= new T());

    public void Remove<T>(string key) where T : class => Fetch(typeof(T), key).Value = null;

    public IEnumerable<string> Keys<T>() where T : class
    {
        var keys = database.ReadKeys(KindOf(typeof(T))).ToHashSet();
        foreach (((Type type, string key), Entry entry) in _fetched)
        {
            if (type != typeof(T)) continue;
            if (entry.Value == null) keys.Remove(key);
            else keys.Add(key);
        }

        return keys;
    }

    public void Commit(Changes changes)
    {
        foreach (((Type type, string key), Entry entry) in _fetched)
        {
            byte[]? json = entry.Value == null ? null : JsonSerializer.SerializeToUtf8Bytes(entry.Value, type, Json);
            if (!json.AsSpan().SequenceEqual(entry.Stored)) changes.Documents.Add((type.Name, key, entry.Stored = json));
        }

        if (!changes.IsEmpty) database.Write(changes);
        _fetched.Clear();
        if (_kept.Count > MostKept) _kept.Clear();
    }

    /// <summary>Forgets what the call has fetched, changed or not. The next one reads it from the file.</summary>
    public void Abandon()
    {
        foreach ((Type, string) name in _fetched.Keys) _kept.Remove(name);
        _fetched.Clear();
    }

    private Entry Fetch(Type type, string key) => _fetched[(type, key)] = Load(type, key);

    private Entry Load(Type type, string key)
    {
        if (!_kept.TryGetValue((type, key), out Entry? entry))
        {
            byte[]? json = database.ReadDocument(KindOf(type), key);
            _kept[(type, key)] = entry = new Entry { Stored = json, Value = json == null ? null : Read(json, type) };
        }

        return entry;
    }

    /// <summary>A newer game may have added a property without a step in <see cref="Migrations"/>. The document stays as it is, for that game.</summary>
    private static object? Read(byte[] json, Type type)
    {
        try
        {
            return JsonSerializer.Deserialize(json, type, Json);
        }
        catch (JsonException fault)
        {
            throw new NewerFileException($"This game cannot read a {type.Name}: {fault.Message}", fault);
        }
    }

    private string KindOf(Type type)
    {
        if (!_kinds.TryAdd(type.Name, type) && _kinds[type.Name] != type)
            throw new InvalidOperationException($"{type} and {_kinds[type.Name]} would be stored under one name. Rename the newer one.");
        return type.Name;
    }

    private sealed class Entry
    {
        public object? Value { get; set; }

        public byte[]? Stored { get; set; }
    }
}
