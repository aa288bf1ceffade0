namespace QvSdk.Tamo;

/// <summary>A module of the base library that has work to do at the start. <see cref="TamoBase"/> finds it.</summary>
public interface ITamoInit
{
    Task InitAsync(string environment);
}
