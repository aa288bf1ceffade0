using System.Reflection;

namespace QvEngine;

/// <summary>
/// Calls methods by their name, for what a designer ties together in files. It does not matter whether anybody has the method. A method may
/// take the message's argument or nothing.
/// </summary>
public static class Messages
{
    private const BindingFlags OwnMethods = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<(Type, string, Type?), (MethodInvoker Method, bool TakesArgument)?> Known = [];

    /// <summary>Answers how many components had the method.</summary>
    /// <param name="target">The object to begin with.</param>
    /// <param name="method">Its name.</param>
    /// <param name="argument">A whole number, a text, or nothing.</param>
    /// <param name="reach">Whose components are asked.</param>
    public static int Send(this GameObject target, string method, object? argument = null, Reach reach = Reach.Own)
    {
        int count = 0;
        if (reach == Reach.Parents)
        {
            for (GameObject? here = target; here != null; here = here.Parent) count += Tell(here, method, argument);
            return count;
        }

        count = Tell(target, method, argument);
        if (reach == Reach.Children)
            for (int i = 0; i < target.ChildCount; i++) count += target.Child(i).Send(method, argument, reach);
        return count;
    }

    private static int Tell(GameObject target, string method, object? argument)
    {
        int count = 0;
        for (int i = 0; i < target.Components.Length; i++)
        {
            var component = target.Components[i];
            if (component == null || Find(component.GetType(), method, argument?.GetType()) is not var (found, takesArgument)) continue;
            count++;
            try
            {
                if (takesArgument) found.Invoke(component, argument);
                else found.Invoke(component);
            }
            catch (Exception error)
            {
                Log.Error(component, method, error);
            }
        }

        return count;
    }

    private static (MethodInvoker Method, bool TakesArgument)? Find(Type type, string name, Type? argument)
    {
        if (Known.TryGetValue((type, name, argument), out var known)) return known;
        for (var level = type; level is not null && level != typeof(Component); level = level.BaseType)
            foreach (var method in level.GetMethods(OwnMethods))
            {
                if (method.Name != name) continue;
                var parameters = method.GetParameters();
                bool takesArgument = parameters.Length == 1 && argument is not null && parameters[0].ParameterType.IsAssignableFrom(argument);
                if (parameters.Length == 0 || takesArgument) return Known[(type, name, argument)] = (MethodInvoker.Create(method), takesArgument);
            }

        return Known[(type, name, argument)] = null;
    }
}
