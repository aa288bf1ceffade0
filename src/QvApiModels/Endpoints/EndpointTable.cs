using System.Reflection;

namespace QvApiModels.Endpoints;

/// <summary>Every endpoint of the game server: the rows of all classes in this folder.</summary>
public static class EndpointTable
{
    public static IReadOnlyList<Endpoint> All { get; } = [.. typeof(EndpointTable).Assembly.GetTypes().Where(IsGroup).OrderBy(static type => type.Name, StringComparer.Ordinal).SelectMany(RowsOf)];

    private static bool IsGroup(Type type) => type.Namespace == typeof(EndpointTable).Namespace && type.Name.EndsWith("Api", StringComparison.Ordinal);

    private static IEnumerable<Endpoint> RowsOf(Type group) =>
        group.GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => (Endpoint)field.GetValue(null)!);
}
