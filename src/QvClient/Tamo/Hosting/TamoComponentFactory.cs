namespace QvSdk.Tamo.Hosting;

/// <summary>Holds the base library's long-lived parts. The library knows no scenes, so its host is a plain list that outlives them all.</summary>
public static class TamoComponentFactory
{
    private static readonly List<object> Components = [];

    /// <summary>What to do when the host has no part of the type asked for.</summary>
    public enum IfNotExist
    {
        AddNew = 0,
        ReturnNull = 1,
    }

    public static T? GetComponent<T>(IfNotExist ifNotExist = IfNotExist.AddNew)
        where T : class, new() => Components.OfType<T>().FirstOrDefault() ?? (ifNotExist == IfNotExist.AddNew ? AddComponent<T>() : null);

    public static T AddComponent<T>()
        where T : class, new()
    {
        var component = new T();
        Components.Add(component);
        return component;
    }
}
