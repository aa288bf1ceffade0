using System.Collections.Concurrent;

namespace QvMetaTable.CsvSerializer;

/// <summary>Knows the row classes that bring a reader of their own.</summary>
public sealed class CsvSerializerResolver
{
    private readonly ConcurrentDictionary<Type, ISerializerResolver> _resolvers = new();

    public static CsvSerializerResolver Current { get; } = new();

    public void RegisterResolvers(IEnumerable<KeyValuePair<Type, ISerializerResolver>> map)
    {
        foreach (var (type, resolver) in map)
            _resolvers[type] = resolver;
    }

    public ISerializer<T>? GetSerializer<T>() => _resolvers.TryGetValue(typeof(T), out ISerializerResolver? resolver) ? resolver.Resolve<T>() : null;
}
