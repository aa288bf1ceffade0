namespace Game.Platform.Bridge;

/// <summary>
/// The platform behind the bridge. It is called by the names of its methods; what takes time it answers later by a message to the scene
/// object <see cref="Constants.ZORLAPLUS_OBJECT"/>, in the form that <see cref="ZLPlugController.OnEvent"/> reads.
/// </summary>
internal interface IZLFacade
{
    object? Call(string method, params object?[] arguments);
}
