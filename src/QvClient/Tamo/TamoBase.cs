using System.Reflection;

namespace QvSdk.Tamo;

/// <summary>Starts the modules of the base library, one after the other. One that fails is logged and does not hold up the rest.</summary>
public static class TamoBase
{
    public static Task InitTamoModulesAsync(string environment) => InitTamoModulesAsync(environment, typeof(TamoBase).Assembly);

    internal static async Task InitTamoModulesAsync(string environment, Assembly modules)
    {
        foreach (Type type in modules.GetTypes().Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(ITamoInit))))
        {
            try
            {
                await ((ITamoInit)Activator.CreateInstance(type)!).InitAsync(environment);
            }
            catch (Exception error)
            {
                TamoLogger.Error(error);
            }
        }
    }
}
