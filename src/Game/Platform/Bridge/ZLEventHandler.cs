namespace Game.Platform.Bridge;

/// <summary>Who hears the answer to one call of the platform.</summary>
public sealed class ZLEventHandler(ZLEventHandler.OnListener success, ZLEventHandler.OnListener fail)
{
    public delegate void OnListener(string param);

    public OnListener Success { get; } = success;

    public OnListener Fail { get; } = fail;
}
