using System.Reflection;
using Game.Shell;
using QvEngine;

namespace Journey.Tests.Start;

/// <summary>Who listens to the events of the game.</summary>
internal static class Listeners
{
    private const BindingFlags All = BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Every event of a class, or of a component that is there, with the number of its listeners.</summary>
    public static string Count(List<Component> components)
    {
        var counts = new SortedDictionary<string, int>(StringComparer.Ordinal);
        foreach (var type in new[] { typeof(GameService).Assembly, typeof(Component).Assembly }.SelectMany(static assembly => assembly.GetTypes()))
            if (!type.ContainsGenericParameters) Add(type, null);
        foreach (var component in components)
            for (var type = component.GetType(); type != typeof(Component) && type != null; type = type.BaseType) Add(type, component);
        return string.Join('\n', counts.Select(static count => $"{count.Key}: {count.Value}"));

        void Add(Type type, object? owner)
        {
            foreach (var declared in type.GetEvents(All))
            {
                if (type.GetField(declared.Name, All) is not { } field || field.IsStatic != (owner == null)) continue;
                int listeners = (field.GetValue(owner) as Delegate)?.GetInvocationList().Length ?? 0;
                string name = $"{type.Name}.{declared.Name}";
                if (listeners > 0) counts[name] = counts.GetValueOrDefault(name) + listeners;
            }
        }
    }
}
