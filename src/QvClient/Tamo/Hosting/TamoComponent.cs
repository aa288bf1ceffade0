namespace QvSdk.Tamo.Hosting;

/// <summary>Passes the window's focus on to the base library's modules. Whoever owns the window calls <see cref="OnApplicationFocus"/>.</summary>
public sealed class TamoComponent
{
    public static event Action<bool>? OnAppFocusEvent
    {
        add => TamoComponentFactory.GetComponent<TamoComponent>()!.OnApplicationFocusEvent += value;
        remove => TamoComponentFactory.GetComponent<TamoComponent>()!.OnApplicationFocusEvent -= value;
    }

    public event Action<bool>? OnApplicationFocusEvent;

    public void OnApplicationFocus(bool hasFocus)
    {
        TamoLogger.Debug($"OnApplicationFocus: {hasFocus}");
        OnApplicationFocusEvent?.Invoke(hasFocus);
    }
}
