using System.Reflection;

namespace QvEngine.Layouts;

/// <summary>The component classes that layouts can name: those of the engine and of every registered assembly.</summary>
internal static class LayoutTypes
{
    private static readonly HashSet<Assembly> Known = [];
    private static readonly Dictionary<string, List<Type>> ByName = [];

    static LayoutTypes() => Register(typeof(Component).Assembly);

    /// <summary>Classes whose attributes every element may use.</summary>
    public static List<Type> Extras { get; } = [];

    public static void Register(Assembly assembly)
    {
        if (!Known.Add(assembly)) return;
        foreach (var type in assembly.GetTypes())
        {
            if (type.IsAbstract || type.IsGenericType || !type.IsSubclassOf(typeof(Component)) || type.GetConstructor(Type.EmptyTypes) is null) continue;
            string name = type.GetCustomAttribute<LayoutNameAttribute>(false)?.Name ?? type.Name;
            if (!ByName.TryGetValue(name, out var types)) ByName[name] = types = [];
            types.Add(type);
            if (type.IsDefined(typeof(EveryElementAttribute), false)) Extras.Add(type);
        }
    }

    /// <summary>Finds the class of an element; where there is none, says why.</summary>
    public static Type? Find(string name, out string problem)
    {
        problem = "";
        if (!ByName.TryGetValue(name, out var types))
            problem = $"there is no component class '{name}'. Is its assembly registered?";
        else if (types.Count > 1)
            problem = $"'{name}' may be {string.Join(" or ", types.Select(static type => type.FullName))}. Give one of them another name with [LayoutName].";
        else
            return types[0];
        return null;
    }
}
