using System.Reflection;

namespace QvSdk.Tamo;

/// <summary>Looks into modules that a build may or may not contain.</summary>
public static class TamoReflectionUtil
{
    /// <summary>Finds a public method, for the caller to call; null if it, its class or its module is missing.</summary>
    public static MethodInfo? CallStatic(string assemblyName, string className, string methodName)
    {
        try
        {
            Type? type = Assembly.Load(assemblyName).GetType(className);
            return type == null
                ? None($"{className} not found")
                : type.GetMethod(methodName) ?? None($"{assemblyName}.{className}.{methodName} not found");
        }
        catch (Exception error)
        {
            return None(error is FileNotFoundException ? $"{assemblyName} not found" : error.Message);
        }
    }

    private static MethodInfo? None(string reason)
    {
        TamoLogger.Debug("[Reflection] " + reason);
        return null;
    }
}
